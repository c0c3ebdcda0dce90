#include shared/ui_common
#ifndef VERTEX
// Coloured by up to four colours along a line. Those that are not used stand at the place of the last.
uniform vec4 _Color1 = vec4(1.0);
uniform vec4 _Color2 = vec4(1.0);
uniform vec4 _Color3 = vec4(1.0);
uniform vec4 _Color4 = vec4(1.0);
uniform vec4 _Stops = vec4(0.0, 1.0, 1.0, 1.0);
uniform float _Angle = 0.0; // degrees from top to bottom, turning towards the right
uniform float _Intensity = 1.0;

float between(float from, float to, float at) {
    return clamp((at - from) / max(to - from, 0.0001), 0.0, 1.0);
}

vec4 look() {
    float turn = radians(_Angle);
    vec2 direction = vec2(sin(turn), cos(turn));
    float at = dot(local - 0.5, direction) / (abs(direction.x) + abs(direction.y)) + 0.5;
    vec4 shade = mix(_Color1, _Color2, between(_Stops.x, _Stops.y, at));
    if (_Stops.z > _Stops.y)
        shade = mix(shade, _Color3, between(_Stops.y, _Stops.z, at));
    if (_Stops.w > _Stops.z)
        shade = mix(shade, _Color4, between(_Stops.z, _Stops.w, at));
    shade = mix(vec4(1.0), shade, _Intensity);
    return texture(texture0, uv) * tint * vec4(shade.rgb * shade.a, shade.a);
}
#endif
