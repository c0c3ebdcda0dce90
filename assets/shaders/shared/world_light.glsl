// Sun, sky, shadows, haze and tone: all that makes a surface look as if it stood in this world.
// FINE adds what only pays where pixels are drawn once and kept: soft shadow edges and the grain of the ground.
#include shared/world_sun
#include shared/world_tone
#ifndef VERTEX

uniform vec3 toSun;
uniform vec3 sun;
uniform vec3 sky;
uniform vec3 bounce;
uniform vec3 surfaces;
uniform float rim;
uniform vec3 haze;
uniform vec3 hazeRange; // start, end, amount
uniform vec3 fogColor;
uniform vec3 fogRange; // for each metre, from the start on, and the exponent of fog that has one

uniform sampler2D contactMap;
uniform vec4 contactArea; // corner, 1 / size

#ifdef GLOW
uniform sampler2D glowMap;
uniform float glow;
#endif

#ifdef LAMPS
// Place and reach, and colour.
uniform vec4 lamp0;
uniform vec4 lamp1;
uniform vec4 lamp2;
uniform vec4 lamp3;
uniform vec4 lamp4;
uniform vec4 lamp5;
uniform vec4 lamp6;
uniform vec4 lamp7;
uniform vec4 lamp8;
uniform vec4 lamp9;
uniform vec4 lamp10;
uniform vec4 lamp11;
uniform vec3 lampTone0;
uniform vec3 lampTone1;
uniform vec3 lampTone2;
uniform vec3 lampTone3;
uniform vec3 lampTone4;
uniform vec3 lampTone5;
uniform vec3 lampTone6;
uniform vec3 lampTone7;
uniform vec3 lampTone8;
uniform vec3 lampTone9;
uniform vec3 lampTone10;
uniform vec3 lampTone11;

vec3 lampOn(vec3 n, vec4 lamp, vec3 lampTone) {
    vec3 way = lamp.xyz - world;
    float far = dot(way, way);
    float near = max(1.0 - far / max(lamp.w * lamp.w, 0.0001), 0.0);
    return lampTone * near * near * (0.3 + 0.7 * max(dot(n, way) * inversesqrt(far + 0.0001), 0.0));
}

vec3 lampsOn(vec3 n) {
    return lampOn(n, lamp0, lampTone0) + lampOn(n, lamp1, lampTone1) + lampOn(n, lamp2, lampTone2) + lampOn(n, lamp3, lampTone3)
        + lampOn(n, lamp4, lampTone4) + lampOn(n, lamp5, lampTone5) + lampOn(n, lamp6, lampTone6) + lampOn(n, lamp7, lampTone7)
        + lampOn(n, lamp8, lampTone8) + lampOn(n, lamp9, lampTone9) + lampOn(n, lamp10, lampTone10) + lampOn(n, lamp11, lampTone11);
}
#endif

// How open a point is to the sky: darker at the foot of walls and under roofs.
float openness() {
    vec2 heights = texture(contactMap, (world.xz - contactArea.xy) * contactArea.zw).ra * 16.0;
    float near = clamp((heights.x - world.y) / 1.6, 0.0, 1.0);
    float far = clamp((heights.y - world.y) / 3.5, 0.0, 1.0);
    return (1.0 - 0.50 * near) * (1.0 - 0.42 * far);
}

vec3 reflectedSky(float up) {
    return mix(vec3(0.58, 0.80, 1.0), vec3(0.20, 0.50, 0.95), smoothstep(-0.05, 0.75, up));
}

#ifdef FINE
float random(vec2 p) {
    p = fract(p * vec2(123.34, 456.21));
    p += dot(p, p + 45.32);
    return fract(p.x * p.y);
}

float noise(vec2 p) {
    vec2 cell = floor(p);
    vec2 t = fract(p);
    t = t * t * (3.0 - 2.0 * t);
    return mix(
        mix(random(cell), random(cell + vec2(1.0, 0.0)), t.x),
        mix(random(cell + vec2(0.0, 1.0)), random(cell + vec2(1.0, 1.0)), t.x), t.y);
}
#endif

// The part of the sun that reaches the surface, known once it is shaded.
float sunny = 0.0;

// Light for a surface of a linear colour. The finish is matte at 1, glossier down to .5, then glowing down to 0.
vec3 shade(vec3 albedo, float finish) {
    float gloss = finish >= 0.5 ? (1.0 - finish) * 2.0 : 0.0;
    float shining = finish < 0.5 ? (0.5 - finish) * 2.0 : 0.0;
    vec3 n = normalize(normal);
    float away = length(fromEye);
    vec3 v = -fromEye / away;

    float facing = max(dot(n, toSun), 0.0);
    sunny = facing > 0.0 ? sunlight(n) : 0.0;
    float open = openness();
#ifdef FINE
    if (n.y > 0.9 && gloss < 0.05 && shining < 0.01)
        albedo *= 0.93 + 0.14 * (noise(world.xz * 1.7) * 0.6 + noise(world.xz * 7.0) * 0.4);
#endif

    vec3 c = albedo * (sun * facing * sunny * mix(1.0, open, 0.35) + mix(bounce, sky, n.y * 0.5 + 0.5) * open);
#ifdef LAMPS
    c += albedo * lampsOn(n);
#endif
#ifdef GLOW
    vec3 lamps = texture(glowMap, (world.xz - contactArea.xy) * contactArea.zw).rgb;
    vec3 lamplight = albedo * lamps * lamps * (0.65 + 0.35 * n.y) * exp(-max(world.y - 2.0, 0.0) * 0.12) * glow;
    // What is pale anyway keeps its colour instead of burning out.
    c += lamplight / (1.0 + 0.5 * max(lamplight.r, max(lamplight.g, lamplight.b)));
#endif
#ifdef STUDIO
    if (gloss > 0.99) {
        // Polished metal: a bright sky, a dark horizon and warm ground.
        vec3 r = reflect(-v, n);
        vec3 above = mix(vec3(1.15, 1.25, 1.35), vec3(0.16, 0.42, 0.86), smoothstep(0.04, 0.75, r.y));
        vec3 below = mix(vec3(0.05, 0.05, 0.09), vec3(0.72, 0.56, 0.48), smoothstep(0.02, 0.7, -r.y));
        vec3 mirror = mix(below, above, smoothstep(-0.03, 0.05, r.y));
        float shine = pow(max(dot(n, normalize(v + toSun)), 0.0), 120.0);
        c = mix(c * 0.35, mirror * albedo * 1.25, 0.88) * (0.55 + 0.45 * open) + sun * shine * sunny * 0.9;
    } else if (gloss > 0.80 && gloss < 0.85) {
        // Lacquer: the sky, the line where it meets the ground, and two long lamps high behind the car.
        vec3 r = reflect(-v, n);
        float edge = 0.10 + 0.90 * pow(1.0 - max(dot(n, v), 0.0), 4.0);
        vec3 above = mix(vec3(1.25, 1.30, 1.40), vec3(0.30, 0.55, 1.0), smoothstep(0.05, 0.8, r.y));
        c = mix(c, mix(vec3(0.10, 0.07, 0.10), above, smoothstep(-0.02, 0.05, r.y)), edge * 0.62);
        float tubes = smoothstep(0.0, 0.03, 0.055 - abs(r.y - 0.30)) + smoothstep(0.0, 0.03, 0.035 - abs(r.y - 0.46));
        float lamps = min(tubes, 1.0) * smoothstep(0.0, 0.25, 0.75 - abs(r.x + 0.1)) * smoothstep(0.0, 0.3, -r.z);
        c += vec3(1.0, 0.98, 0.94) * (lamps * 0.5 + pow(max(dot(n, normalize(v + toSun)), 0.0), 160.0) * sunny * 1.6);
    } else
#endif
    if (gloss > 0.0) {
        float slant = 1.0 - max(dot(n, v), 0.0);
        float edge = 0.05 + 0.95 * slant * slant * slant * slant * slant;
        float shine = pow(max(dot(n, normalize(v + toSun)), 0.0), mix(30.0, 220.0, gloss));
        c = mix(c, reflectedSky(reflect(-v, n).y) * (0.35 + 0.65 * open), clamp(edge * gloss * 0.9 + gloss * gloss * 0.16, 0.0, 0.7));
        c += sun * shine * sunny * gloss * 1.1;
    }
    c = mix(c, albedo * 1.9, shining);
#ifdef RIM
    float behind = smoothstep(-0.1, 0.7, dot(n, normalize(vec3(0.85, 0.35, -0.35))));
    c += (albedo * 0.6 + 0.10) * vec3(0.85, 0.95, 1.2) * pow(1.0 - max(dot(n, v), 0.0), 2.6) * behind * rim;
#endif
#ifdef FOG
    float reach = away * fogRange.x + fogRange.y;
    float hidden = fogRange.z > 0.0 ? 1.0 - exp(-pow(reach, fogRange.z)) : clamp(reach, 0.0, 1.0);
    return mix(tone(c), fogColor, hidden);
#else
    float hazy = smoothstep(hazeRange.x, hazeRange.y, away) * hazeRange.z;
    return tone(mix(c, haze, hazy * (1.0 - shining * 0.5)));
#endif
}

#endif
