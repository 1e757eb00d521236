// Two tones and a highlight. The style is (flash, glow or below 0 dusk, bands a unit, their offset); the alpha written is how much the
// pixel glows.
// Whatever may vary linearly is worked out per corner: a software renderer pays for every step of every pixel.
uniform vec3 toSun;

// With several samples a pixel's centre can lie beside a thin triangle, where its values run wild and sparkle.
#ifdef FINE
#define INSIDE centroid BETWEEN
#else
#define INSIDE BETWEEN
#endif

INSIDE vec3 paint;
INSIDE vec4 added;
INSIDE vec4 inSun;
INSIDE float rimness;
#ifdef LAMPS
BETWEEN vec3 world;
#endif
#ifdef TRANSLUCENT
BETWEEN float opacity;
#endif

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 colour;
layout(location = 3) in float glow;

uniform mat4 toShadow;
uniform vec3 eye;
uniform float shadowLift;

// What the far ranks of a crowd fade into.
const vec3 Dusk = vec3(0.15, 0.135, 0.225);

void main() {
    vec3 place = toWorld(vec4(position, 1)), n = normalToWorld(normal);
    gl_Position = toClip * vec4(place, 1);

    // Lifted like the rest, the ground would look out from under the soles that stand on it.
    float lift = abs(place.y) < 0.03 && n.y > 0.99 ? -0.02 : shadowLift;
    inSun = vec4((toShadow * vec4(place + n * lift, 1)).xyz * 0.5 + 0.5, dot(n, toSun));

    // Level ground is seen at a grazing angle too, but is no edge.
    rimness = (1.0 - dot(n, normalize(eye - place))) * (1.0 - n.y * n.y * n.y * n.y);

    vec3 own = colour.rgb * tint.rgb;
    if (style.z > 0.0) own *= clamp(4.0 * abs(fract(position.z * style.z - style.w) - 0.5) - 0.4, 0.2, 1.0);
    own = mix(own, Dusk, max(-style.y, 0.0));
    float shine = min(glow + max(style.y, 0.0), 1.0), flash = style.x, haze = fogAt(gl_Position.w);
    paint = own * (1.0 - shine) * (1.0 - flash) * (1.0 - haze);
    added = vec4(mix(mix((own * 1.08 + 0.05) * shine, vec3(1), flash), fog.rgb, haze), max(shine, flash * 0.25) * (1.0 - haze));
#ifdef LAMPS
    world = place;
#endif
#ifdef TRANSLUCENT
    opacity = colour.a * tint.a;
#endif
}
#else
uniform sampler2DShadow shadows;
uniform vec4 sun, shade, rim;
uniform float shadowTexel;

layout(location = 0, index = 0) out vec4 pixel;
#ifdef TRANSLUCENT
layout(location = 0, index = 1) out vec4 covering;
#endif

#ifdef LAMPS
uniform vec4 lampPlaces[LAMPS], lampColours[LAMPS];
#endif

float sunlight() {
#ifdef FINE
    float sum = 0.0;
    for (int x = -2; x < 2; x++)
        for (int y = -2; y < 2; y++) sum += texture(shadows, inSun.xyz + vec3((vec2(x, y) + 0.5) * shadowTexel, 0));
    return smoothstep(0.1, 0.9, sum / 16.0);
#else
    return texture(shadows, inSun.xyz);
#endif
}

void main() {
    float lit = clamp(inSun.w * 12.0 - 1.2, 0.0, 1.0) * sunlight();
    float high = clamp(inSun.w * 30.0 - 26.8, 0.0, 1.0) * lit;
    vec3 light = mix(shade.rgb, sun.rgb, lit) * (0.86 + 0.22 * max(inSun.w, 0.35) + 0.17 * high);
    light += rim.rgb * clamp(rimness * 8.0 - 4.8, 0.0, 1.0);
#ifdef LAMPS
    for (int i = 0; i < LAMPS; i++) {
        vec3 away = world - lampPlaces[i].xyz;
        float near = max(1.0 - dot(away, away) * lampPlaces[i].w, 0.0);
        light += lampColours[i].rgb * (near * near);
    }
#endif
    pixel = vec4(paint * light, 0) + added;
#ifdef TRANSLUCENT
    pixel *= opacity;
    covering = vec4(opacity);
#endif
}
#endif
