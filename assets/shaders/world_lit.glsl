#include world_vertex
#include world_light
#ifndef VERTEX

uniform sampler2D texture0;

void main() {
    vec3 albedo = pow(paint.rgb * texture(texture0, uv).rgb * tint.rgb, vec3(2.2)) * surfaces;
    color = vec4(shade(albedo, paint.a) * tint.a, tint.a);
}

#endif
