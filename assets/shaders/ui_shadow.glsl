#define MOVES
#include shared/ui_common
#ifdef VERTEX
// The soft shadow of a picture, to be drawn before it.
uniform float _Angle = 0.0; // degrees from straight down, towards the right
uniform float _Distance = 5.0;

vec3 place(vec3 corner) {
    float turn = radians(_Angle);
    return corner + vec3(sin(turn), -cos(turn), 0.0) * _Distance;
}
#else
uniform float _Softness = 3.0; // in pixels of the picture

vec4 look() {
    vec2 step = _Softness / vec2(textureSize(texture0, 0));
    float sum = texture(texture0, uv).a * 2.0;
    for (int i = 0; i < 8; i++) {
        float turn = float(i) * 0.7854;
        sum += texture(texture0, uv + vec2(cos(turn), sin(turn)) * step).a;
    }
    return tint * sum / 10.0;
}
#endif
