#include shared/world_vertex
#include shared/world_light
#ifndef VERTEX
// A bright band where a plane cuts through the thing, and a pulse over all of it.
uniform sampler2D texture0;
uniform vec4 _PlanePos = vec4(0.0, 500.0, 0.0, 0.0);
uniform vec4 _PlaneNormal = vec4(0.0, 1.0, 0.0, 0.0);
uniform float _BlinkPercent = 0.0;
uniform float _HighlightWidth = 0.9;
uniform vec4 _HighlightColor = vec4(1.0, 0.97, 0.8, 0.85);
uniform vec4 _BlinkColor = vec4(1.0);
uniform sampler2D _HighlightTex; // across the band, from left to right

void main() {
    vec3 picture = paint.rgb;
#ifdef TEXTURE
    picture *= texture(texture0, uv).rgb;
#endif
    vec3 c = shade(linear(picture) * surfaces, paint.a);
    float away = dot(world - _PlanePos.xyz, _PlaneNormal.xyz) / _HighlightWidth;
    float band = abs(away) < 1.0 ? texture(_HighlightTex, vec2(away * 0.5 + 0.5, 0.5)).a * (1.0 - away * away) : 0.0;
    c = mix(c, _HighlightColor.rgb, band * _HighlightColor.a);
    color = vec4(mix(c, _BlinkColor.rgb, _BlinkPercent * _BlinkColor.a) * opacity, opacity);
}
#endif
