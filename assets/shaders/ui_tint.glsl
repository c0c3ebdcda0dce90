#include shared/ui_common
#ifndef VERTEX
// Covered by a colour as far as that is opaque: fully, only the silhouette is left.
uniform vec4 _TintColor = vec4(1.0, 1.0, 1.0, 0.0);

vec4 look() {
    vec4 c = texture(texture0, uv) * tint;
    return vec4(mix(c.rgb, _TintColor.rgb * c.a, _TintColor.a), c.a);
}
#endif
