#include shared/world_vertex
#ifndef VERTEX
// A bank of fog on the ground around an ellipse that stays clear. It covers the thing it is drawn on.
uniform vec4 _Color = vec4(1.0);
uniform vec4 _GroundFogCenter = vec4(0.0); // x, z and height
uniform vec4 _GroundFogShape = vec4(0.05, 0.05, 0.067, 0.85); // 1 / both radii, 1 / width of the edge, density
uniform vec4 _GroundFogOpaque = vec4(13.0, 0.5, 0.067, 0.0); // where it closes, 1 / how fast, 1 / height
uniform vec4 _GroundFogHorizon = vec4(0.0, 7.2, 4.0, 0.125);
uniform vec4 _FogParam = vec4(0.0, 1.0, 0.0, 0.0); // y: how much of all that shows

void main() {
    vec2 from = world.xz - _GroundFogCenter.xy;
    float reach = length(from * _GroundFogShape.xy);
    float beyond = length(from) * max(0.0, 1.0 - 1.0 / max(reach, 0.0001));
    float low = 1.0 - clamp((world.y - _GroundFogCenter.z) * _GroundFogOpaque.z, 0.0, 1.0);
    float thin = clamp(beyond * _GroundFogShape.z, 0.0, 1.0) * _GroundFogShape.w;
    float thick = clamp((beyond - _GroundFogOpaque.x) * _GroundFogOpaque.y, 0.0, 1.0);
    vec3 look = normalize(fromEye);
    float horizon = clamp((_GroundFogHorizon.x - look.y) * _GroundFogHorizon.y, 0.0, 1.0);
    horizon = max(horizon, 1.0 - clamp((world.y - _GroundFogCenter.z - _GroundFogHorizon.z) * _GroundFogHorizon.w, 0.0, 1.0));
    float alpha = max(thin, thick) * low * horizon * _Color.a * _FogParam.y * opacity;
    color = vec4(_Color.rgb * alpha, alpha);
}
#endif
