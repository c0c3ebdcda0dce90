#include shared/world_vertex
#ifndef VERTEX
// A flat pane that shines by itself. Neither sun nor shadow would show on it, and lighting it is dear where it is as large as a road.
void main() {
    color = vec4(paint.rgb * opacity, opacity);
}
#endif
