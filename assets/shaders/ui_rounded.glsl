#include shared/ui_common
#include shared/ui_box
#ifndef VERTEX
// A rectangle with round corners and an edge that fades inwards.
uniform vec2 _Size = vec2(100.0);
uniform float _Radius = 0.0;
uniform float _Falloff = 1.0;

vec4 look() {
    float inside = -beyondBox((local - 0.5) * _Size, _Size * 0.5, _Radius);
    return texture(texture0, uv) * tint * clamp(inside / max(_Falloff, 0.001), 0.0, 1.0);
}
#endif
