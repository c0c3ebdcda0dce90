#include shared/screen_vertex
#ifndef VERTEX
// Shows a picture in the window, whose first row is the bottom one.
in vec2 uv;
out vec4 color;
uniform sampler2D texture0;
void main() {
    color = texture(texture0, vec2(uv.x, 1.0 - uv.y));
}
#endif
