#include shared/screen_vertex
#ifndef VERTEX
// Shows a picture in the window, whose first row is the bottom one.
in vec2 uv;
out vec4 color;
uniform sampler2D texture0;

#ifdef FINE
const vec3 brightness = vec3(0.299, 0.587, 0.114);

// Softens the steps along the edges of what moves: where the corners around a pixel differ in brightness, it is mixed along
// the edge. What rests is smooth already, and thin lines would suffer. Its alpha is 0.8 at least, that of what moves is 0.
vec4 smoothed(vec2 at) {
    vec2 texel = 1.0 / vec2(textureSize(texture0, 0));
    vec4 middle = texture(texture0, at);
    vec4 upLeft = texture(texture0, at + vec2(-0.5, -0.5) * texel);
    vec4 upRight = texture(texture0, at + vec2(0.5, -0.5) * texel);
    vec4 downLeft = texture(texture0, at + vec2(-0.5, 0.5) * texel);
    vec4 downRight = texture(texture0, at + vec2(0.5, 0.5) * texel);
    float nw = dot(upLeft.rgb, brightness);
    float ne = dot(upRight.rgb, brightness);
    float sw = dot(downLeft.rgb, brightness);
    float se = dot(downRight.rgb, brightness);
    float m = dot(middle.rgb, brightness);
    float low = min(m, min(min(nw, ne), min(sw, se)));
    float high = max(m, max(max(nw, ne), max(sw, se)));

    vec2 along = vec2((sw + se) - (nw + ne), (nw + sw) - (ne + se));
    along /= min(abs(along.x), abs(along.y)) + 0.01;
    along = clamp(along, -2.0, 2.0) * texel;
    vec4 mixed = 0.5 * (texture(texture0, at + along * 0.45) + texture(texture0, at - along * 0.45));
    float m2 = dot(mixed.rgb, brightness);
    float moves = step(min(min(upLeft.a, upRight.a), min(downLeft.a, downRight.a)), 0.77);
    float apply = moves * step(max(0.06, high * 0.125), high - low) * step(low, m2) * step(m2, high);
    return mix(middle, mixed, apply);
}
#endif

void main() {
    vec2 at = vec2(uv.x, 1.0 - uv.y);
#ifdef FINE
    color = smoothed(at);
#else
    color = texture(texture0, at);
#endif
}
#endif
