// With GATHER, shrinks what glows in the picture to a quarter of its size; without, blurs that along one direction.
BETWEEN vec2 uv;

#ifdef VERTEX
void main() { uv = cover(); }
#else
uniform sampler2D source;
uniform vec2 stride;

out vec4 pixel;

// Squaring deepens the colour, so that a pale light has a rich shine.
vec3 glowAt(vec2 offset) {
    vec4 seen = texture(source, uv + offset * stride);
    return seen.rgb * seen.rgb * seen.a;
}

vec3 bothAt(float offset) { return texture(source, uv + offset * stride).rgb + texture(source, uv - offset * stride).rgb; }

void main() {
#ifdef GATHER
    pixel = vec4((glowAt(vec2(-1, -1)) + glowAt(vec2(1, -1)) + glowAt(vec2(-1, 1)) + glowAt(vec2(1, 1))) / 4.0, 1);
#else
    pixel = vec4(bothAt(0.62) * 0.25 + bothAt(2.4) * 0.165 + bothAt(4.3) * 0.085, 1);
#endif
}
#endif
