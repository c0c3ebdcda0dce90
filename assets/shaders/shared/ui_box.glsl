#ifndef VERTEX
// How far a point lies outside of a box with round corners; negative inside.
float beyondBox(vec2 at, vec2 halfSize, float radius) {
    vec2 corner = abs(at) - halfSize + radius;
    return length(max(corner, 0.0)) + min(max(corner.x, corner.y), 0.0) - radius;
}
#endif
