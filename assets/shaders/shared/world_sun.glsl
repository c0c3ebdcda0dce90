// The sun's map: which points of the world it reaches.
#ifndef VERTEX

uniform sampler2D shadowMap;
uniform mat4 toShadow;
uniform float shadowSize;
uniform float shadowBias;

float lit(vec2 texel, float depth) {
    return step(depth, texelFetch(shadowMap, ivec2(texel), 0).r);
}

// The part of the sun that reaches a point: 1 in the open.
float sunlight(vec3 n) {
    vec3 at = (toShadow * vec4(world + n * 0.07, 1.0)).xyz * vec3(0.5, 0.5, 1.0) + vec3(0.5, 0.5, 0.0);
    float depth = at.z - shadowBias;
#ifdef FINE
    vec2 texel = at.xy * shadowSize - 0.5;
    vec2 corner = floor(texel);
    vec2 part = texel - corner;
    float sum = 0.0;
    for (int y = -1; y <= 2; y++) {
        float wy = y == -1 ? 1.0 - part.y : y == 2 ? part.y : 1.0;
        for (int x = -1; x <= 2; x++) {
            float wx = x == -1 ? 1.0 - part.x : x == 2 ? part.x : 1.0;
            sum += wx * wy * lit(corner + vec2(x, y), depth);
        }
    }
    sum /= 9.0;
#else
    float sum = lit(at.xy * shadowSize, depth);
#endif
    vec3 inside = step(vec3(0.0), at) * step(at, vec3(1.0));
    return mix(1.0, sum, inside.x * inside.y * inside.z);
}

#endif
