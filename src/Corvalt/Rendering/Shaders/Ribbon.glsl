// One piece of a trail. worldX and worldY are its ends, worldZ and the three w's the half widths there, tint and style the colours.
BETWEEN float across;
BETWEEN vec4 colour;

#ifdef VERTEX
layout(location = 0) in vec2 corner;

void main() {
    bool first = corner.x < 0.0;
    vec3 side = first ? worldZ.xyz : vec3(worldX.w, worldY.w, worldZ.w);
    across = corner.y;
    gl_Position = toClip * vec4((first ? worldX.xyz : worldY.xyz) - origin + side * corner.y, 1);
    colour = (first ? tint : style) * vec4(1, 1, 1, 1.0 - fogAt(gl_Position.w));
}
#else
uniform float glows;

layout(location = 0, index = 0) out vec4 pixel;
layout(location = 0, index = 1) out vec4 covering;

void main() {
    float middle = max(1.0 - abs(across), 0.0), alpha = colour.a * smoothstep(0.0, 0.4, middle);
    pixel = vec4(colour.rgb + 0.3 * glows * middle * middle, 0.6 * glows) * alpha;
    covering = vec4(alpha * (1.0 - 0.3 * glows));
}
#endif
