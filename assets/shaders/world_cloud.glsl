#include shared/world_vertex
#ifndef VERTEX
// A round cloud of light on a square: dense in the middle, gone at its rim.
void main() {
    float out_ = min(length(uv * 2.0 - 1.0), 1.0);
    float alpha = (out_ < 0.4 ? mix(1.0, 0.47, out_ / 0.4) : mix(0.47, 0.0, (out_ - 0.4) / 0.6)) * opacity;
    color = vec4(paint.rgb * alpha, alpha);
}
#endif
