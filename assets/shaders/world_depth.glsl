// Only the depth is kept, for the shadow map.
#include world_vertex
#ifndef VERTEX
void main() {}
#endif
