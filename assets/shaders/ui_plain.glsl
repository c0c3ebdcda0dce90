#include ui_common
#ifndef VERTEX
vec4 paint() {
    return texture(texture0, uv) * tint;
}
#endif
