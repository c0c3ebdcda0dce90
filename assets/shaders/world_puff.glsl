#include shared/ui_common
#ifndef VERTEX
// A round cloud: dense in the middle, gone at its rim. Reading a picture of one would take twice as long, and a bank of mist is as large as the screen.
vec4 look() {
    float out_ = length(local * 2.0 - 1.0);
    return tint * max(max(1.0 - 1.177 * out_, 0.905 - 0.905 * out_), 0.0);
}
#endif
