// A particle: worldX is its centre, worldY and worldZ are its half axes, the style's x is its ParticleLook.
BETWEEN vec2 place;
flat BETWEEN vec4 colour;
flat BETWEEN int look;

#ifdef VERTEX
layout(location = 0) in vec2 corner;

void main() {
    place = corner;
    look = int(style.x);
    gl_Position = toClip * vec4(worldX.xyz + worldY.xyz * corner.x + worldZ.xyz * corner.y, 1);
    colour = vec4(tint.rgb, tint.a * (1.0 - fogAt(gl_Position.w)));
}
#else
const int Glow = 0, Spark = 1, Ring = 2;
const float RingInside = 0.84, PuffShade = 0.8;

layout(location = 0, index = 0) out vec4 pixel;
layout(location = 0, index = 1) out vec4 covering;

void main() {
    float radius = length(place), perPixel = 1.0 / max(fwidth(radius), 1e-4);
    float alpha = colour.a * clamp((1.0 - radius) * perPixel, 0.0, 1.0);
    if (look == Glow) {
        // It covers a little too: added alone, every colour would turn white on bright ground.
        float light = colour.a * (1.0 - smoothstep(0.0, 1.0, radius));
        pixel = vec4(colour.rgb * light + 0.35 * light * light * light, 0.2 * light);
        covering = vec4(0.55 * light);
        return;
    }

    if (look == Spark) {
        pixel = vec4(colour.rgb + 0.4 * (1.0 - radius), 0.9);
    } else if (look == Ring) {
        alpha *= max(clamp((radius - RingInside) * perPixel, 0.0, 1.0), 0.3 * smoothstep(0.45, RingInside, radius));
        pixel = vec4(colour.rgb, 0.5);
    } else {
        float lit = clamp((0.92 - length(place - vec2(-0.2, 0.25))) * perPixel, 0.0, 1.0);
        pixel = vec4(colour.rgb * mix(PuffShade, 1.0, lit), 0);
    }
    pixel *= alpha;
    covering = vec4(alpha);
}
#endif
