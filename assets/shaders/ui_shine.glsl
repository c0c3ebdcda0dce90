#include shared/ui_common
#ifndef VERTEX
// A gleam that runs over the element. All elements gleam on the same beat.
uniform vec4 _ShineColor = vec4(1.0, 1.0, 1.0, 0.6);
uniform float _ShineWidth = 0.18;
uniform float time;

const float beat = 4.17;
const float crossing = 0.8; // seconds from side to side

vec4 look() {
    vec4 c = texture(texture0, uv) * tint;
    float at = mod(time, beat) / crossing * 1.6 - 0.3;
    float near = 1.0 - smoothstep(0.0, _ShineWidth, abs(local.x + (local.y - 0.5) * 0.35 - at));
    return vec4(c.rgb + _ShineColor.rgb * _ShineColor.a * near * c.a, c.a);
}
#endif
