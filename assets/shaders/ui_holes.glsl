#include shared/ui_common
#include shared/ui_box
#ifndef VERTEX
// A cover with holes, in canvas units: middle and half size, then corner radius and the width over which the hole fades.
uniform vec4 _Hole1 = vec4(0.0);
uniform vec2 _Edge1 = vec2(0.0);
uniform vec4 _Hole2 = vec4(0.0);
uniform vec2 _Edge2 = vec2(0.0);
uniform vec4 _Hole3 = vec4(0.0);
uniform vec2 _Edge3 = vec2(0.0);
uniform vec4 _Hole4 = vec4(0.0);
uniform vec2 _Edge4 = vec2(0.0);

float covered(vec4 hole, vec2 edge) {
    float away = beyondBox(spot - hole.xy, hole.zw, edge.x);
    return hole.z <= 0.0 ? 1.0 : smoothstep(-max(edge.y, 1.0), 0.0, away);
}

vec4 look() {
    return texture(texture0, uv) * tint * covered(_Hole1, _Edge1) * covered(_Hole2, _Edge2) * covered(_Hole3, _Edge3) * covered(_Hole4, _Edge4);
}
#endif
