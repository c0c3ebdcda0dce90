#include shared/screen_vertex
#ifndef VERTEX
// Shrinks the upper left part of a picture to the size of the target, with its depth.
in vec2 uv;
out vec4 color;
uniform sampler2D texture0;
uniform sampler2D depths;
uniform vec2 part;
void main() {
    vec2 at = uv * part;
    color = texture(texture0, at);
    gl_FragDepth = texture(depths, at).r;
}
#endif
