// Only the depth is kept, for the shadow map.
#include shared/world_vertex
#ifndef VERTEX
void main() {}
#endif
