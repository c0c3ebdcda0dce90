#include shared/screen_vertex
#ifndef VERTEX
// FINE: averages a square of a picture into another picture. Otherwise: shows the result in the window.
in vec2 uv;
out vec4 color;
uniform sampler2D texture0;
uniform vec4 reach;
uniform float strength;

void main() {
#ifdef FINE
    vec3 sum = vec3(0.0);
    for (int y = 0; y < 4; y++)
        for (int x = 0; x < 4; x++)
            sum += texture(texture0, uv + (vec2(x, y) - 1.5) / 4.0 * reach.xy).rgb;
    color = vec4(sum / 16.0, 1.0);
#else
    color = vec4(texture(texture0, vec2(uv.x, 1.0 - uv.y)).rgb, 1.0) * strength;
#endif
}
#endif
