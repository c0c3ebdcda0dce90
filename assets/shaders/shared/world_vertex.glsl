// Where the corners of a mesh stand. Each instance brings the three rows of its matrix that matter, and a tint.
#ifdef SAMPLES
// What shows of a narrow bevel needn't be the middle of a pixel, where it would long have turned away from the light.
#define shown centroid
#else
#define shown
#endif

uniform vec3 eye;

#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec3 cornerNormal;
layout(location = 2) in vec2 cornerUv;
layout(location = 3) in vec4 cornerPaint;
layout(location = 4) in vec4 rowX;
layout(location = 5) in vec4 rowY;
layout(location = 6) in vec4 rowZ;
layout(location = 7) in vec4 instanceTint;
uniform mat4 view;
uniform float uvStretch = 1.0; // for a picture of which only the upper part is there
out vec3 fromEye;
shown out vec3 normal;
out vec2 uv;
out vec4 paint;
out float opacity;

void main() {
    vec4 at = vec4(position, 1.0);
    vec3 world = vec3(dot(rowX, at), dot(rowY, at), dot(rowZ, at));
    fromEye = world - eye;
    normal = vec3(dot(rowX.xyz, cornerNormal), dot(rowY.xyz, cornerNormal), dot(rowZ.xyz, cornerNormal));
    // Parts that take the instance's tint are marked by a picture coordinate that no picture has. Those with a picture lie three pictures to the left.
    uv = (cornerUv + vec2(cornerUv.x < -1.5 ? 3.0 : 0.0, 0.0)) * vec2(1.0, uvStretch);
    paint = vec4(cornerPaint.rgb * (cornerUv.x < 0.0 ? instanceTint.rgb : vec3(1.0)), cornerPaint.a);
    opacity = instanceTint.a;
    gl_Position = view * vec4(world, 1.0);
}

#else

in vec3 fromEye;
shown in vec3 normal;
in vec2 uv;
in vec4 paint;
in float opacity;
out vec4 color;

// Corners hand on the way from the eye, which is short. Some cards blur large numbers in between by more than a surface is spared its own shadow.
#define world (eye + fromEye)

#endif
