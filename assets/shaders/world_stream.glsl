#include shared/world_vertex
#include shared/world_light
#ifndef VERTEX
// Running water with streaks of foam. Its coordinates go from 0 to 1 across, and in metres along.
uniform vec4 _Stream = vec4(10.0, 1.0, 0.0, 0.0); // its length, and the metres over which each end fades
uniform float time;

void main() {
    float lane = floor(uv.x * 5.0);
    float along = fract(uv.y * 0.45 - time * (1.6 + 0.2 * mod(lane, 2.0)) + lane * lane * 0.37);
    float streak = 1.0 - smoothstep(0.7, 1.0, length(vec2(fract(uv.x * 5.0) - 0.5, along - 0.5) / vec2(0.3, 0.22)));
    float bank = smoothstep(0.4, 0.48, abs(uv.x - 0.5));
    vec3 picture = mix(paint.rgb, vec3(1.0), max(streak, bank) * 0.85);
    float alpha = opacity * 0.92 * clamp(min(uv.y, _Stream.x - uv.y) / _Stream.y, 0.0, 1.0);
    color = vec4(shade(linear(picture) * surfaces, paint.a) * alpha, alpha);
}
#endif
