// The sun's map: which points of the world it reaches.
#ifndef VERTEX

uniform sampler2D shadowMap;
uniform mat4 toShadow;
uniform float shadowSize;
uniform float shadowBias;

#ifdef FINE
// How much light comes through four texels, whose columns and rows count so much.
float light(vec2 corner, vec2 columns, vec2 rows, float depth) {
#ifdef GL_ARB_texture_gather
    vec4 depths = textureGather(shadowMap, (corner + 1.0) / shadowSize);
#else
    ivec2 at = ivec2(corner);
    vec4 depths = vec4(texelFetch(shadowMap, at + ivec2(0, 1), 0).r, texelFetch(shadowMap, at + 1, 0).r,
        texelFetch(shadowMap, at + ivec2(1, 0), 0).r, texelFetch(shadowMap, at, 0).r);
#endif
    return dot(step(depth, depths), columns.xyyx * rows.yyxx);
}
#endif

// The part of the sun that reaches a point: 1 in the open.
float sunlight(vec3 n) {
    vec3 at = (toShadow * vec4(world + n * 0.07, 1.0)).xyz * vec3(0.5, 0.5, 1.0) + vec3(0.5, 0.5, 0.0);
    float depth = at.z - shadowBias;
#ifdef FINE
    // A square of three by three texels, which covers a part of four by four.
    vec2 texel = at.xy * shadowSize - 0.5;
    vec2 corner = floor(texel) - 1.0;
    vec2 last = fract(texel);
    vec2 first = 1.0 - last;
    float sum = (light(corner, vec2(first.x, 1.0), vec2(first.y, 1.0), depth)
        + light(corner + vec2(2.0, 0.0), vec2(1.0, last.x), vec2(first.y, 1.0), depth)
        + light(corner + vec2(0.0, 2.0), vec2(first.x, 1.0), vec2(1.0, last.y), depth)
        + light(corner + 2.0, vec2(1.0, last.x), vec2(1.0, last.y), depth)) / 9.0;
#else
    float sum = step(depth, texelFetch(shadowMap, ivec2(at.xy * shadowSize), 0).r);
#endif
    vec3 inside = step(vec3(0.0), at) * step(at, vec3(1.0));
    return mix(1.0, sum, inside.x * inside.y * inside.z);
}

#endif
