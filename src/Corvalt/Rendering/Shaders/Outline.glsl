// The far side of a hull that has swollen by the same number of pixels all round.
flat BETWEEN vec3 ink;

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 outward;

const float TowardsEye = 0.4, Clearance = 0.004;

// What stands on painted ground may be sunk so far into it.
const float Sunk = 0.4;

uniform vec3 eye;
uniform vec4 inkColour;
uniform float widthAtOne, setBack, paintHeight;

// Some drivers clip even while that is switched off, so the shader is told too.
uniform bool clips;

void main() {
    vec3 place = toWorld(vec4(position, 1)), n = normalToWorld(outward);
    float depth = (toClip * vec4(place, 1)).w;
    gl_ClipDistance[0] = clips ? place.y + Clearance : 1.0;

    // Steps towards the eye do not show, but keep the line out of whatever the shape touches, and out of the ground.
    bool stands = place.y > (paintHeight > 0.0 ? -Sunk : -Clearance);
    if (stands) place.y = max(place.y, 0.0);
    place += (n * length(outward) + normalize(eye - place) * TowardsEye) * widthAtOne * depth;
    vec3 toEye = normalize(eye - place);
    place -= toEye * setBack;
    float lowest = max(paintHeight + Clearance / 2.0, Clearance) - (setBack > 0.0 ? Clearance / 2.0 : 0.0);
    if (stands && toEye.y > 0.1) place += toEye * max(lowest - place.y, 0.0) / toEye.y;
    gl_Position = toClip * vec4(place, 1);
    ink = mix(inkColour.rgb, fog.rgb, fogAt(depth));
}
#else
out vec4 pixel;

void main() { pixel = vec4(ink, 0); }
#endif
