// Adds glow and vignette. With SMOOTH it also blends each edge along its own direction, in place of multisampling.
// A software renderer runs both sides of a branch, so every look-up here is paid for in every pixel.
BETWEEN vec2 uv;

#ifdef VERTEX
void main() { uv = cover(); }
#else
const float GlowStrength = 1.5, FaintestEdge = 0.018, LongestBlend = 2.2;

uniform sampler2D scene, glow;
uniform vec2 texel;
uniform float vignette;
uniform vec4 edge;

out vec4 pixel;

vec3 at(vec2 offset) { return textureLod(scene, uv + offset * texel, 0.0).rgb; }
float brightness(vec3 colour) { return dot(colour, vec3(0.35, 0.5, 0.15)); }

vec3 smoothed() {
#ifndef SMOOTH
    return at(vec2(0));
#else
    vec3 own = texelFetch(scene, ivec2(gl_FragCoord.xy), 0).rgb;
    vec3 low = at(vec2(-0.5, -0.5)), high = at(vec2(0.5, 0.5));
    float a = brightness(low), d = brightness(high), middle = brightness(own);
    float contrast = max(abs(a - middle), abs(d - middle));
    if (contrast > FaintestEdge) {
        vec3 right = at(vec2(0.5, -0.5)), left = at(vec2(-0.5, 0.5));
        float b = brightness(right), c = brightness(left);
        vec2 along = vec2((a + b) - (c + d), (b + d) - (a + c));
        float slope = length(along);
        along /= slope + 1e-4;

        // The nearer an edge is to level or upright, the longer its steps.
        along *= min(0.55 / (min(abs(along.x), abs(along.y)) + 0.01), LongestBlend);
        vec3 blended = own * 0.2 + (at(along * 0.7) + at(along * -0.7)) * 0.4;

        // A speck or a hairline has contrast but no slope, and so no direction to trust: it is softened all round.
        float trust = smoothstep(0.6, 2.0, slope / max(contrast, max(abs(b - middle), abs(c - middle))));
        own = mix((low + high + left + right) / 4.0, blended, trust);
    }
    return own;
#endif
}

void main() {
    vec2 fromCentre = uv - 0.5;
    float corner = dot(fromCentre, fromCentre) * 2.0;
    vec2 frame = 4.0 * fromCentre * fromCentre, rim = frame * frame;
    rim *= rim;
    vec3 colour = smoothed() * (1.0 - vignette * corner * (0.5 + corner) * vec3(1, 0.95, 0.75));
    colour = mix(colour, edge.rgb, edge.a * min(dot(rim, rim), 1.0));
    // Capped as a whole: each channel by itself would turn any strong light white.
    vec3 shine = texture(glow, uv).rgb * GlowStrength;
    shine /= max(1.0, max(shine.r, max(shine.g, shine.b)));
    pixel = vec4(colour + shine * (1.0 - colour * 0.85) * 0.8, 1);
}
#endif
