// The shadow of a box on what lies below it. The box is the unit cube moved by the instance's matrix. What it falls on is
// read from the picture and its depth, so that it bends over kerbs and has the colours of every other shadow.
#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 4) in vec4 rowX;
layout(location = 5) in vec4 rowY;
layout(location = 6) in vec4 rowZ;
layout(location = 7) in vec4 tint;
uniform mat4 view;
uniform vec3 toSun;
flat out vec4 across; // of both sides, on the ground
flat out vec2 acrossThrown;
flat out vec3 shadeReach; // in metres along these three from the middle of the shadow
flat out vec2 darkReach;
flat out float strength;
flat out vec3 foot;
flat out vec2 thrown; // half of the way from the box's foot to the shadow of its top

vec2 turned(vec2 side) {
    return normalize(vec2(-side.y, side.x));
}

float reach(vec2 across, vec2 a, vec2 b, vec2 c) {
    return abs(dot(across, a)) + abs(dot(across, b)) + abs(dot(across, c));
}

void main() {
    strength = tint.a;
    foot = vec3(rowX.w, rowY.w - rowY.y * 0.5, rowZ.w);
    thrown = -toSun.xz / toSun.y * rowY.y * 0.4;
    vec2 a = vec2(rowX.x, rowZ.x) * 0.5;
    vec2 b = vec2(rowX.z, rowZ.z) * 0.5;
    across = vec4(turned(a), turned(b));
    acrossThrown = turned(thrown);
    darkReach = vec2(reach(across.xy, a, b, vec2(0.0)), reach(across.zw, a, b, vec2(0.0))) * 0.92;
    shadeReach = vec3(darkReach, 0.92 * reach(acrossThrown, a, b, vec2(0.0))) + vec3(abs(dot(across.xy, thrown)), abs(dot(across.zw, thrown)), 0.0);
    vec2 size = abs(a) + abs(b);
    vec2 low = min(-size - 0.5, 2.0 * thrown - size - 0.3);
    vec2 high = max(size + 0.5, 2.0 * thrown + size + 0.3);
    vec2 at = foot.xz + mix(low, high, position.xz * 0.5 + 0.5);
    gl_Position = view * vec4(at.x, foot.y, at.y, 1.0);
}

#else

flat in vec4 across;
flat in vec2 acrossThrown;
flat in vec3 shadeReach;
flat in vec2 darkReach;
flat in float strength;
flat in vec3 foot;
flat in vec2 thrown;
out vec4 color;

#endif
#include shared/world_tone
#ifndef VERTEX

uniform sampler2D below; // its alpha runs from 0.8 in the shade to 1 in the sun
uniform sampler2D belowDepth;
uniform mat4 toWorld;
uniform vec2 pictureSize;
uniform vec3 toSun;
uniform vec3 sun;
uniform vec3 sky;

void main() {
    ivec2 pixel = ivec2(gl_FragCoord.xy);
    vec3 place = vec3(gl_FragCoord.xy / pictureSize, texelFetch(belowDepth, pixel, 0).r);
    vec4 point = toWorld * vec4(place * 2.0 - 1.0, 1.0);
    vec3 world = point.xyz / point.w;
    // Where the sun's ray through the point meets the ground of the box.
    vec2 at = world.xz + toSun.xz / toSun.y * (foot.y - world.y) - foot.xz;

    // How far within the bands that the box and its shadow sweep out along their sides.
    vec2 shade = at - thrown;
    vec3 within = shadeReach - abs(vec3(dot(across.xy, shade), dot(across.zw, shade), dot(acrossThrown, shade)));
    float covered = smoothstep(-0.06, 0.14, min(within.x, min(within.y, within.z)));
    vec2 beneath = darkReach - abs(vec2(dot(across.xy, at), dot(across.zw, at)));
    float dark = smoothstep(-0.5, 0.35, min(beneath.x, beneath.y));
    vec4 lit = texelFetch(below, pixel, 0);
    vec3 direct = sun * toSun.y * clamp(lit.a * 5.0 - 4.0, 0.0, 1.0);
    vec3 left = (direct * (1.0 - covered) + sky) / (direct + sky) * (1.0 - 0.5 * dark);
    left = mix(left, vec3(1.0), max(1.0 - strength, smoothstep(0.3, 0.6, world.y - foot.y)));
    color = vec4(tone(untone(lit.rgb) * left), 1.0);
}

#endif
