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
uniform vec4 _Hole5 = vec4(0.0);
uniform vec2 _Edge5 = vec2(0.0);
uniform vec4 _Hole6 = vec4(0.0);
uniform vec2 _Edge6 = vec2(0.0);
uniform vec4 _Hole7 = vec4(0.0);
uniform vec2 _Edge7 = vec2(0.0);
uniform vec4 _Hole8 = vec4(0.0);
uniform vec2 _Edge8 = vec2(0.0);
uniform vec4 _Hole9 = vec4(0.0);
uniform vec2 _Edge9 = vec2(0.0);
uniform vec4 _Hole10 = vec4(0.0);
uniform vec2 _Edge10 = vec2(0.0);
uniform vec4 _Hole11 = vec4(0.0);
uniform vec2 _Edge11 = vec2(0.0);
uniform vec4 _Hole12 = vec4(0.0);
uniform vec2 _Edge12 = vec2(0.0);
uniform vec4 _Hole13 = vec4(0.0);
uniform vec2 _Edge13 = vec2(0.0);
uniform vec4 _Hole14 = vec4(0.0);
uniform vec2 _Edge14 = vec2(0.0);
uniform vec4 _Hole15 = vec4(0.0);
uniform vec2 _Edge15 = vec2(0.0);
uniform vec4 _Hole16 = vec4(0.0);
uniform vec2 _Edge16 = vec2(0.0);

float covered(vec4 hole, vec2 edge) {
    // Most covers have one or two holes.
    if (hole.z <= 0.0)
        return 1.0;
    return smoothstep(-max(edge.y, 1.0), 0.0, beyondBox(spot - hole.xy, hole.zw, edge.x));
}

vec4 look() {
    return texture(texture0, uv) * tint
        * covered(_Hole1, _Edge1) * covered(_Hole2, _Edge2) * covered(_Hole3, _Edge3) * covered(_Hole4, _Edge4)
        * covered(_Hole5, _Edge5) * covered(_Hole6, _Edge6) * covered(_Hole7, _Edge7) * covered(_Hole8, _Edge8)
        * covered(_Hole9, _Edge9) * covered(_Hole10, _Edge10) * covered(_Hole11, _Edge11) * covered(_Hole12, _Edge12)
        * covered(_Hole13, _Edge13) * covered(_Hole14, _Edge14) * covered(_Hole15, _Edge15) * covered(_Hole16, _Edge16);
}
#endif
