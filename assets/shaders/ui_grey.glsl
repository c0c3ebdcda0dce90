#include shared/ui_common
#ifndef VERTEX
// Without colour, as things that can't be had yet.
uniform float _EnableBW = 1.0;

vec4 look() {
    vec4 c = texture(texture0, uv) * tint;
    return vec4(mix(c.rgb, vec3(dot(c.rgb, vec3(0.299, 0.587, 0.114))), _EnableBW), c.a);
}
#endif
