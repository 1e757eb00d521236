// The far side of a hull that has swollen by the same number of pixels all round.
flat BETWEEN vec3 ink;

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 outward;

uniform vec3 eye;
uniform vec4 inkColour;
uniform float widthAtOne;

void main() {
    vec3 place = toWorld(vec4(position, 1)), n = normalToWorld(outward);
    float depth = (toClip * vec4(place, 1)).w;

    // The step towards the eye keeps the line out of the ground where a shape stands on it.
    place += (n * length(outward) + normalize(eye - place) * 1.6) * widthAtOne * depth;
    gl_Position = toClip * vec4(place, 1);
    ink = mix(inkColour.rgb, fog.rgb, fogAt(depth));
}
#else
out vec4 pixel;

void main() { pixel = vec4(ink, 0); }
#endif
