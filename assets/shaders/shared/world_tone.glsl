// Between light and the colours on the screen.
#ifndef VERTEX

// pow(c, 2.2) and pow(c, 1.0 / 2.2) from 0 to 1, less than a step of 255 off and much cheaper without a graphics card.
vec3 linear(vec3 c) {
    return c * c * (0.577 + c * (0.745 - 0.328 * c));
}

vec3 encoded(vec3 c) {
    vec3 root = sqrt(c);
    return 0.998 * root + 0.0745 * sqrt(root) - 0.0741 * c;
}

vec3 tone(vec3 c) {
    c *= 0.61;
    c = clamp(c * (2.51 * c + 0.03) / (c * (2.43 * c + 0.59) + 0.14), 0.0, 1.0);
    c = mix(vec3(dot(c, vec3(0.2126, 0.7152, 0.0722))), c, 1.20);
    return encoded(clamp(c, 0.0, 1.0));
}

// The light that gave a colour.
vec3 untone(vec3 c) {
    c = linear(c);
    c = clamp(mix(vec3(dot(c, vec3(0.2126, 0.7152, 0.0722))), c, 1.0 / 1.20), 0.0, 0.99);
    vec3 a = 2.43 * c - 2.51;
    vec3 b = 0.59 * c - 0.03;
    return (-b - sqrt(b * b - 0.56 * a * c)) / (2.0 * a) / 0.61;
}

#endif
