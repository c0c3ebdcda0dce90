// The shadow of a box on what lies below it. The box is the unit cube moved by the instance's matrix. What it falls on is
// read from the picture and its depth, so that it bends over kerbs and has the colours of every other shadow.
#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 5) in vec4 rowX;
layout(location = 6) in vec4 rowY;
layout(location = 7) in vec4 rowZ;
layout(location = 8) in vec4 tint;
uniform mat4 view;
uniform vec3 toSun;
flat out vec4 sides; // half of the box along its own two axes on the ground
flat out float strength;
flat out vec3 foot;
flat out vec2 thrown; // half of the way from the box's foot to the shadow of its top

void main() {
    strength = tint.a;
    sides = vec4(rowX.x, rowZ.x, rowX.z, rowZ.z) * 0.5;
    foot = vec3(rowX.w, rowY.w - rowY.y * 0.5, rowZ.w);
    thrown = -toSun.xz / toSun.y * rowY.y * 0.4;
    vec2 reach = abs(sides.xy) + abs(sides.zw) + abs(thrown) + 0.8;
    vec2 at = foot.xz + thrown + position.xz * reach;
    gl_Position = view * vec4(at.x, foot.y, at.y, 1.0);
}

#else

flat in vec4 sides;
flat in float strength;
flat in vec3 foot;
flat in vec2 thrown;
out vec4 color;
vec3 world;

#endif
#include shared/world_sun
#include shared/world_tone
#ifndef VERTEX

uniform sampler2D below;
uniform sampler2D belowDepth;
uniform mat4 toWorld;
uniform vec2 pictureSize;
uniform vec3 toSun;
uniform vec3 sun;
uniform vec3 sky;

// How far within the band that a shape sweeps out along one of its sides, in metres.
float within(vec2 side, vec2 at, vec2 a, vec2 b, vec2 c) {
    vec2 across = normalize(vec2(-side.y, side.x));
    return abs(dot(across, a)) + abs(dot(across, b)) + abs(dot(across, c)) - abs(dot(across, at));
}

void main() {
    ivec2 pixel = ivec2(gl_FragCoord.xy);
    vec3 place = vec3(gl_FragCoord.xy / pictureSize, texelFetch(belowDepth, pixel, 0).r);
    vec4 point = toWorld * vec4(place * 2.0 - 1.0, 1.0);
    world = point.xyz / point.w;
    // Where the sun's ray through the point meets the ground of the box.
    vec2 at = world.xz + toSun.xz / toSun.y * (foot.y - world.y) - foot.xz;

    vec2 a = sides.xy * 0.92;
    vec2 b = sides.zw * 0.92;
    vec2 shade = at - thrown;
    float depth = min(within(a, shade, a, b, thrown), min(within(b, shade, a, b, thrown), within(thrown, shade, a, b, thrown)));
    float covered = smoothstep(-0.06, 0.14, depth);
    float dark = smoothstep(-0.5, 0.35, min(within(a, at, a, b, vec2(0.0)), within(b, at, a, b, vec2(0.0))));
    vec3 direct = sun * toSun.y * sunlight(vec3(0.0, 1.0, 0.0));
    vec3 left = (direct * (1.0 - covered) + sky) / (direct + sky) * (1.0 - 0.5 * dark);
    left = mix(left, vec3(1.0), max(1.0 - strength, smoothstep(0.3, 0.6, world.y - foot.y)));
    color = vec4(tone(untone(texelFetch(below, pixel, 0).rgb) * left), 1.0);
}

#endif
