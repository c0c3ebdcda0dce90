#include shared/ui_common
#ifndef VERTEX
vec4 look() {
    return texture(texture0, uv) * tint;
}
#endif
