#include shared/ui_common
#ifndef VERTEX
// A repeating picture that wanders on. It needs a texture of its own that repeats.
uniform vec2 _Tiling = vec2(4.0);
uniform vec2 _Speed = vec2(0.05, 0.05); // pictures in a second
uniform float _AspectRatio = 1.0; // width by height of the element, so that the picture keeps its shape
uniform float time;

vec4 look() {
    return texture(texture0, local * vec2(_AspectRatio, 1.0) * _Tiling - fract(time * _Speed)) * tint;
}
#endif
