// A ground mark: a bright border round a faint inside, filled up to a bright front.
// The style is (half the opening in radians, or -1 for a strip; fill; inside; the sum of 1 where it is drawn across what covers it, 2 for a
// warning, 4 for a faint mark, and 8 until its blow falls).
BETWEEN vec2 place, spot;
flat BETWEEN vec2 reach;
flat BETWEEN vec4 colour, look;

#ifdef VERTEX
layout(location = 0) in vec2 corner;

// Until its blow falls, a warning covers whatever the player has laid on the ground: it is moved towards the eye until it is that high.
// Once it is full, it lies below the fire that the blow has left.
const float Raised = 0.24;

uniform vec3 eye;

void main() {
    reach = vec2(length(toWorld(vec4(1, 0, 0, 0))), length(toWorld(vec4(0, 0, 1, 0))));
    place = corner * reach;
    colour = tint;
    look = style;
    vec3 ground = toWorld(vec4(corner.x, 0, corner.y, 1));
    spot = ground.xz;
    float raised = style.w > 7.5 ? Raised / max(eye.y - ground.y, 2.0 * Raised) : 0.0;
    gl_Position = toClip * vec4(mix(ground, eye, raised), 1);
}
#else
const float Border = 0.09, Fade = 0.5, Rounding = 0.12, Pi = 3.14159;

// Across a crowd the border is paler, to show on red backs too, and the inside is fainter.
const float CoveredPaleness = 0.35, CoveredInside = 0.4;

// A warning lies under its crowd. Over that there is only so much of its tint, filled or not, and a slim edge, pale enough to show on red
// backs and with little ink: faces stay in sight.
const float CrowdTint = 0.14, CrowdRim = 0.7, CrowdInk = 0.3, CrowdRimStrength = 0.9, CrowdPaleness = 0.8;

// Whoever strikes stands where the mark begins. A strong line there would cross out a boss's face, so across him its edge is only hinted at
// up to the first distance, and whole from the second on. The faint marks of common enemies need all of their edge.
const float Beside = 3.5, Beyond = 5.5, AcrossOwner = 0.25;

// A warning is hatched and has a pale edge within an ink one, as nothing alive has. All of it gains strength as the blow comes near.
const vec3 Pale = vec3(1, 0.95, 0.7), Ink = vec3(0.2, 0.02, 0.08);
const float InkShare = 0.42, HatchesAUnit = 0.55;

// Below a warning lies a coat of its own colour, so that no light of the player's weapons changes that. It is deeper, since a dark orange
// is brown; brighter where the warning is filled; and thinner under one that is wider than so many units, or it would bury the field.
const float Coat = 0.55, CoatShade = 0.8, CoatFilled = 0.6, Wide = 4.0;

// How much paler a warning is where it is filled.
const float FilledPaleness = 0.5;

// The ground still shines through, but as through glass of that colour, this deep: mixed with grass, red would be brown as well.
const float Glass = 0.9;

// The edge of a wider one is up to so many times as thick, since less of its inside tells of it.
const float WideRim = 1.6;

// How thick the edge of a faint one is, and how much of its tint is left.
const float FaintRim = 0.7, FaintTint = 0.8;

// The border of any other faint mark is dashed: so many units from one dash to the next.
const float Dashes = 0.62;

// A warning ends where nobody can stand.
uniform vec2 groundFrom, groundTo;

// Where nobody stands who could be hit, a warning is little more than its edge. From the first distance on it fades, up to the second.
const float Near = 4.0, Far = 9.0, Distant = 0.5;

// Its y is 0 where there is nobody.
uniform vec3 hero;

// 0 for the whole mark, 1 for what lies within its border, 2 for that alone.
uniform int part;

layout(location = 0, index = 0) out vec4 pixel;
layout(location = 0, index = 1) out vec4 covering;

void main() {
    float inside, filled;
    if (look.x < 0.0) {
        inside = Rounding - length(max(abs(place) - reach + Rounding, 0.0));
        inside = inside < Rounding ? inside : min(reach.x - abs(place.x), reach.y - abs(place.y));
        filled = (2.0 * look.y - 1.0) * reach.y - place.y;
    } else {
        float radius = length(place);
        vec2 side = vec2(sin(look.x), cos(look.x)), folded = vec2(abs(place.x), place.y);
        float fromSide = length(folded - side * max(dot(folded, side), 0.0)) * sign(side.x * folded.y - side.y * folded.x);
        inside = look.x < Pi ? min(reach.x - radius, fromSide) : reach.x - radius;
        filled = look.y * reach.x - radius;
    }

    float perPixel = 1.0 / max(length(fwidth(place)) * 0.7, 1e-5);
    int traits = int(look.w);
    float across = float(traits & 1), warns = float(traits >> 1 & 1), faint = float(traits >> 2 & 1);
    vec2 toFence = min(spot - groundFrom, groundTo - spot);
    if (warns > 0.0) inside = min(inside, min(toFence.x, toFence.y));
    if (inside <= 0.0) discard;
    float least = min(reach.x, reach.y);
    float overCrowd = warns * across;
    float rim = mix(0.2, 0.3, look.y) * mix(1.0, CrowdRim, overCrowd) * clamp(least / Wide, 1.0, WideRim) * mix(1.0, FaintRim, faint);
    float line = mix(Border, min(rim, 0.45 * least), warns);
    if (part > 0 && (part == 1) == (inside < line + 0.5 / perPixel)) discard;
    float border = clamp((line - inside) * perPixel + 0.5, 0.0, 1.0);
    if (faint > warns) {
        float dashes = round(2.0 * Pi * reach.x / Dashes), turn = atan(place.x, place.y) / (2.0 * Pi);
        border *= clamp((abs(fract(turn * dashes) - 0.5) - 0.22) * Dashes * perPixel + 0.5, 0.0, 1.0);
    }
    float ink = warns * clamp((mix(InkShare, CrowdInk, across) * line - inside) * perPixel + 0.5, 0.0, 1.0);

    // On a strip the hatches point the way of the blow.
    float along = place.y + (look.x < 0.0 ? abs(place.x) : place.x);
    float hatch = clamp((abs(fract(along * HatchesAUnit) - 0.5) - 0.25) * perPixel + 0.5, 0.0, 1.0);
    float fill = look.y > 0.0 ? clamp(filled * perPixel, 0.0, 1.0) * (0.62 - 0.22 * min(filled / Fade, 1.0)) : 0.0;
    float wash = look.z * (1.8 - 0.8 * min(inside / Fade, 1.0));
    wash *= mix(1.0, mix(0.7, 1.3, look.y), warns);
    float within = (fill + wash * (1.0 - fill)) * mix(1.0, CoveredInside, across);
    within = min(within * mix(1.0, mix(0.65, 1.3, hatch), warns), 1.0);
    float concern = mix(1.0, Distant, warns * hero.y * smoothstep(Near, Far, distance(spot, hero.xz)));
    concern *= mix(1.0, FaintTint, faint);
    within *= concern;
    if (overCrowd > 0.0) within = CrowdTint * mix(0.5, 1.2, hatch) * mix(0.8, 1.2, look.y) * mix(1.0, concern, 0.5);
    float whole = colour.a * clamp(inside * perPixel, 0.0, 1.0);
    float alpha = whole * max(border * mix(1.0, CrowdRimStrength, overCrowd), within);

    // At the near end of a strip stands who is about to strike: only the edge of a mark may cross a boss.
    if (look.x < 0.0) alpha *= mix(1.0, max(smoothstep(1.4, 2.6, (reach.y + place.y) / reach.x), 0.8 * border), across);
    if (look.x < Pi) {
        float away = distance(place, vec2(0, look.x < 0.0 ? -reach.y : 0.0));
        alpha *= mix(1.0, mix(AcrossOwner, 1.0, smoothstep(Beside, Beyond, away)), overCrowd * border * (1.0 - faint));
    }
    float paleness = mix(CoveredPaleness * across, mix(mix(0.6, 1.0, look.y), CrowdPaleness, across), warns);
    float coat = warns * concern * (1.0 - across) * Coat * min(Wide / least, 1.0) * whole * (1.0 - alpha);
    vec3 paint = mix(colour.rgb, Pale, mix(FilledPaleness * warns * fill, paleness, border));
    pixel = vec4(mix(paint, Ink, ink), 0.4 * border * (1.0 - ink)) * alpha;
    pixel.rgb += colour.rgb * colour.rgb * (CoatShade + CoatFilled * fill) * coat;
    vec3 glass = mix(vec3(1), colour.rgb, Glass * warns * concern * (1.0 - across) * whole);
    covering = vec4(1.0 - (1.0 - alpha - coat) * glass, alpha + coat);
}
#endif
