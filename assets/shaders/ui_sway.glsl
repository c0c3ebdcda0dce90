#define MOVES
#include shared/ui_common
#ifdef VERTEX
// Moves in the wind. The corners carry how much they sway and where in the wave they are.
uniform float _Strength = 30.0;
uniform float _Speed = 0.35; // waves in a second
uniform float time;

vec3 place(vec3 corner) {
    float wave = time * _Speed + cornerLocal.y;
    float gust = sin(wave * 6.2832) + 0.35 * sin(wave * 14.9);
    return corner + vec3(gust * cornerLocal.x * _Strength, 0.0, 0.0);
}
#else
vec4 look() {
    return texture(texture0, uv) * tint;
}
#endif
