#include shared/world_vertex
#include shared/world_light
#ifndef VERTEX
// Lit like everything solid, but see-through.
uniform sampler2D texture0;
uniform vec4 _BaseColor = vec4(1.0);
uniform float _Alpha = 1.0;

void main() {
    vec3 picture = paint.rgb * _BaseColor.rgb;
#ifdef TEXTURE
    picture *= texture(texture0, uv).rgb;
#endif
    float alpha = opacity * _BaseColor.a * _Alpha;
    color = vec4(shade(linear(picture) * surfaces, paint.a) * alpha, alpha);
}
#endif
