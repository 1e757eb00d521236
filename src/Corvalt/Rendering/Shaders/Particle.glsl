// A particle: worldX is its centre, worldY and worldZ are its half axes, the style is (ParticleLook, angle, radius).
BETWEEN vec2 place;
flat BETWEEN vec4 colour;
flat BETWEEN int look;
flat BETWEEN vec2 pose;

#ifdef VERTEX
layout(location = 0) in vec2 corner;

void main() {
    place = corner;
    look = int(style.x);
    pose = style.yz;
    gl_Position = toClip * vec4(worldX.xyz - origin + worldY.xyz * corner.x + worldZ.xyz * corner.y, 1);
    colour = vec4(tint.rgb, tint.a * (1.0 - fogAt(gl_Position.w)));
}
#else
const int Glow = 0, Spark = 1, Ring = 2, Star = 5, Stain = 7, Flame = 8;
// A ring's rim is a share of its radius, but no wider than so many units: a large one must not bury the field.
const float RimShare = 0.16, WidestRim = 0.2, PuffShade = 0.86;
// And from the first radius to the second it loses so much of its strength: it crosses the whole fight.
const float FullRing = 2.0, SheerRing = 5.0, RingLoss = 0.45;
const float StarPoints = 7.0, StarHeart = 0.62, StarEdge = 0.88, Turn = 6.28318;
// A star's heart is white, but from the first radius to the second it takes on some of its hue: a large one would be a hole in the picture.
const float WhiteStar = 0.6, TintedStar = 1.8, HeartTint = 0.42;
// A blot as large as this has a darker edge that many units wide, as all that is drawn so large has a line.
const float LargeStain = 1.6, StainEdge = 0.09, StainShade = 0.78;

layout(location = 0, index = 0) out vec4 pixel;
layout(location = 0, index = 1) out vec4 covering;

void main() {
    float radius = length(place), perPixel = 1.0 / max(fwidth(radius), 1e-4);
    float alpha = colour.a * clamp((1.0 - radius) * perPixel, 0.0, 1.0);
    if (look == Glow) {
        // It covers nearly as much as it adds: several together keep their colour, where they would turn white.
        float light = colour.a * (1.0 - smoothstep(0.0, 1.0, radius));
        float heart = 0.35 * light * light * light;
        pixel = vec4(colour.rgb * light + heart, 0.2 * light);
        covering = vec4(min(0.92 * light + heart, 1.0));
        return;
    }

    if (look == Flame) {
        // Round at its foot and pointed ahead, where it bends to one side and grows red. Where several lie over each other they shine.
        float along = clamp(0.5 + 0.5 * place.x, 0.0, 1.0), across = abs(place.y - 0.5 * along * along * sin(pose.x));
        float width = 2.0 * sqrt(along) * (1.0 - along);
        alpha = colour.a * clamp((width - across) * 0.5 * perPixel + 0.5, 0.0, 1.0);
        float heart = (1.0 - along) * smoothstep(1.0, 0.3, across / max(width, 1e-3));
        pixel = vec4(mix(colour.rgb * mix(vec3(1), vec3(0.95, 0.7, 0.6), along), vec3(1, 0.95, 0.6), 0.6 * heart), 0.4) * alpha;
        covering = vec4(0.82 * alpha);
        return;
    }

    if (look == Spark) {
        pixel = vec4(colour.rgb + 0.4 * (1.0 - radius), 0.9);
    } else if (look == Ring) {
        float rim = min(RimShare, WidestRim / pose.y);
        alpha *= max(clamp((radius - 1.0 + rim) * perPixel, 0.0, 1.0), 0.3 * smoothstep(1.0 - 3.5 * rim, 1.0 - rim, radius));
        alpha *= 1.0 - RingLoss * smoothstep(FullRing, SheerRing, pose.y);
        pixel = vec4(colour.rgb, 0.5);
    } else if (look == Star) {
        float around = fract((atan(place.y, place.x) + pose.x) / Turn) * StarPoints;
        float tip = 0.72 + 0.28 * fract(floor(around) * 0.618 + 0.99);
        float outwards = radius * mix(1.0 / tip, 2.3, abs(2.0 * fract(around) - 1.0)), sharpness = 0.5 * perPixel;
        // The darker edge holds its shape on sand and snow.
        vec3 body = mix(colour.rgb, colour.rgb * colour.rgb * colour.rgb * 0.95, clamp((outwards - StarEdge) * sharpness, 0.0, 1.0));
        alpha = colour.a * clamp((1.0 - outwards) * sharpness + 0.5, 0.0, 1.0);
        float brightest = max(max(colour.r, colour.g), max(colour.b, 0.01));
        vec3 heart = mix(vec3(1), colour.rgb / brightest, HeartTint * smoothstep(WhiteStar, TintedStar, pose.y));
        pixel = vec4(mix(heart, body, clamp((outwards - StarHeart) * sharpness, 0.0, 1.0)), 0.2);
    } else if (look == Stain) {
        // A blot with two lobes and two drops: for each, the squared distance from its middle in its own squared radii.
        vec4 x = place.xxxx - vec4(0.42, -0.36, -0.1, 0.62), y = place.yyyy - vec4(0.3, -0.4, 0.8, -0.55);
        vec4 away = (x * x + y * y) * vec4(9.0, 11.0, 45.0, 60.0);
        float nearest = min(min(min(away.x, away.y), min(away.z, away.w)), radius * radius * 3.6);
        // From its edge, in its own radii.
        float within = (1.0 - sqrt(nearest)) * 0.36;
        alpha = colour.a * clamp(within * perPixel + 0.5, 0.0, 1.0);
        float edge = step(LargeStain, pose.y) * clamp((StainEdge / pose.y - within) * perPixel + 0.5, 0.0, 1.0);
        pixel = vec4(colour.rgb * mix(1.0, StainShade, edge), 0);
    } else {
        float lit = clamp((0.92 - length(place - vec2(-0.2, 0.25))) * perPixel, 0.0, 1.0);
        pixel = vec4(colour.rgb * mix(PuffShade, 1.0, lit), 0);
    }
    pixel *= alpha;
    covering = vec4(alpha);
}
#endif
