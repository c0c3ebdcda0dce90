// What every flat picture shares. A shader includes this and writes "vec4 paint()": a premultiplied colour.
#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec2 cornerUv;
layout(location = 2) in vec2 cornerLocal;
layout(location = 3) in vec4 cornerTint;
uniform mat4 view;
out vec2 place;
out vec2 uv;
out vec2 local;
out vec4 tint;

void main() {
    place = position.xy;
    uv = cornerUv;
    local = cornerLocal;
    tint = cornerTint;
    gl_Position = view * vec4(position, 1.0);
}

#else

in vec2 place;
in vec2 uv;
in vec2 local;
in vec4 tint;
out vec4 color;
uniform sampler2D texture0;
uniform vec4 clip;
uniform sampler2D shape;
uniform vec3 toShapeX;
uniform vec3 toShapeY;

vec4 paint();

void main() {
    color = paint();
#ifdef CLIP
    vec2 inside = step(clip.xy, place) * step(place, clip.zw);
    color *= inside.x * inside.y;
#endif
#ifdef MASK
    vec2 at = vec2(dot(toShapeX, vec3(place, 1.0)), dot(toShapeY, vec3(place, 1.0)));
    vec2 within = step(vec2(0.0), at) * step(at, vec2(1.0));
    color *= texture(shape, at).a * within.x * within.y;
#endif
}

#endif
