#include shared/screen_vertex
#ifndef VERTEX
// Shows a picture in the window, whose first row is the bottom one.
in vec2 uv;
out vec4 color;
uniform sampler2D texture0;

#ifdef FINE
const vec3 brightness = vec3(0.299, 0.587, 0.114);

// Softens the steps along the edges of what moves: where the corners of a pixel differ in brightness, it is mixed with its
// neighbours along the edge. What rests is smooth already, and thin lines would suffer. Its alpha is 0.8 at least, that of what
// moves is 0. The picture is as large as the window, so that each pixel is read as it is: that takes half the time.
vec4 smoothed(vec2 at) {
    ivec2 size = textureSize(texture0, 0);
    ivec2 here = ivec2(at * size);
    ivec2 low = max(here - 1, 0);
    ivec2 high = min(here + 1, size - 1);
    vec4 nw = texelFetch(texture0, low, 0);
    vec4 n = texelFetch(texture0, ivec2(here.x, low.y), 0);
    vec4 ne = texelFetch(texture0, ivec2(high.x, low.y), 0);
    vec4 w = texelFetch(texture0, ivec2(low.x, here.y), 0);
    vec4 middle = texelFetch(texture0, here, 0);
    vec4 e = texelFetch(texture0, ivec2(high.x, here.y), 0);
    vec4 sw = texelFetch(texture0, ivec2(low.x, high.y), 0);
    vec4 s = texelFetch(texture0, ivec2(here.x, high.y), 0);
    vec4 se = texelFetch(texture0, high, 0);

    // Upper left, upper right, lower left, lower right.
    vec4 corners = 0.25 * vec4(
        dot((nw + n + w + middle).rgb, brightness), dot((n + ne + middle + e).rgb, brightness),
        dot((w + middle + sw + s).rgb, brightness), dot((middle + e + s + se).rgb, brightness));
    float m = dot(middle.rgb, brightness);
    float dark = min(m, min(min(corners.x, corners.y), min(corners.z, corners.w)));
    float bright = max(m, max(max(corners.x, corners.y), max(corners.z, corners.w)));

    vec2 along = vec2(corners.z + corners.w - corners.x - corners.y, corners.x + corners.z - corners.y - corners.w);
    along = clamp(along / (min(abs(along.x), abs(along.y)) + 0.01), -2.0, 2.0) * 0.45;
    vec2 far = abs(along);
    vec2 near = 1.0 - far;
    vec4 mixed = middle * near.x * near.y + 0.5 * ((w + e) * far.x * near.y + (n + s) * near.x * far.y
        + (along.x * along.y > 0.0 ? nw + se : ne + sw) * far.x * far.y);
    float m2 = dot(mixed.rgb, brightness);
    float rests = min(min(min(min(nw.a, n.a), min(ne.a, w.a)), min(min(sw.a, s.a), min(se.a, e.a))), middle.a);
    float apply = step(rests, 0.5) * step(max(0.06, bright * 0.125), bright - dark) * step(dark, m2) * step(m2, bright);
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
