// Lays a picture over the whole target.
#ifdef VERTEX
uniform float turned; // 1 where the target's first row is the bottom one
out vec2 uv;
void main() {
    vec2 at = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
    uv = vec2(at.x, mix(at.y, 1.0 - at.y, turned));
    gl_Position = vec4(at * 2.0 - 1.0, 0.0, 1.0);
}
#else
in vec2 uv;
out vec4 color;
uniform sampler2D texture0;
void main() {
    color = texture(texture0, uv);
}
#endif
