#include shared/world_vertex
#include shared/world_light
#ifndef VERTEX

uniform sampler2D texture0;
uniform vec2 marks; // the alpha in the shade and in the sun, for later passes

void main() {
    vec3 picture = paint.rgb;
#ifdef TEXTURE
    picture *= texture(texture0, uv).rgb;
#endif
    vec3 albedo = linear(picture) * surfaces;
    color = vec4(shade(albedo, paint.a), 1.0) * opacity;
    color.a *= mix(marks.x, marks.y, sunny);
}

#endif
