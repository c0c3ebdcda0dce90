// What every flat picture shares. A shader includes this and writes "vec4 look()": a premultiplied colour. One that moves
// its corners defines MOVES first and writes "vec3 place(vec3 corner)" for the vertices.
#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec2 cornerUv;
layout(location = 2) in vec2 cornerLocal;
layout(location = 3) in vec4 cornerTint;
uniform mat4 view;
out vec2 spot;
out vec2 uv;
out vec2 local;
out vec4 tint;

#ifdef MOVES
vec3 place(vec3 corner);
#else
#define place(corner) corner
#endif

void main() {
    vec3 at = place(position);
    spot = at.xy;
    uv = cornerUv;
    local = cornerLocal;
    tint = cornerTint;
    gl_Position = view * vec4(at, 1.0);
}

#else

in vec2 spot; // in the space of the batch: canvas units, or metres
in vec2 uv;
in vec2 local; // within the element, (0, 0) top left to (1, 1)
in vec4 tint;
out vec4 color;
uniform sampler2D texture0;
uniform vec4 clip;
uniform vec2 sharpness;
uniform sampler2D shape;
uniform vec3 toShapeX;
uniform vec3 toShapeY;

vec4 look();

void main() {
    color = look();
#ifdef CLIP
    vec2 inside = clamp(min(spot - clip.xy, clip.zw - spot) * sharpness, 0.0, 1.0);
    color *= inside.x * inside.y;
#endif
#ifdef MASK
    vec2 at = vec2(dot(toShapeX, vec3(spot, 1.0)), dot(toShapeY, vec3(spot, 1.0)));
    vec2 within = step(vec2(0.0), at) * step(at, vec2(1.0));
    color *= texture(shape, at).a * within.x * within.y;
#endif
}

#endif
