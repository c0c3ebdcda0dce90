#include shared/world_vertex
#include shared/world_light
#ifndef VERTEX

uniform sampler2D texture0;
uniform float mark; // the alpha by which later passes tell what moves

void main() {
    vec3 picture = paint.rgb;
#ifdef TEXTURE
    picture *= texture(texture0, uv).rgb;
#endif
    vec3 albedo = linear(picture) * surfaces;
    color = vec4(shade(albedo, paint.a) * opacity, opacity * mark);
}

#endif
