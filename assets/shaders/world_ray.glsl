#include shared/world_vertex
#ifndef VERTEX
// Light that one sees in the air: strong where its coordinate begins, gone where it ends, and soft at its sides.
uniform vec4 _BaseColor = vec4(1.0);

void main() {
    float share = clamp(1.0 - uv.y, 0.0, 1.0);
    vec3 flat_ = normalize(vec3(fromEye.x, 0.0, fromEye.z));
    float facing = abs(dot(normalize(vec3(normal.x, 0.0, normal.z)), flat_));
    float alpha = share * smoothstep(0.0, 0.9, facing) * _BaseColor.a * opacity;
    color = vec4(paint.rgb * _BaseColor.rgb * alpha, alpha * 0.45);
}
#endif
