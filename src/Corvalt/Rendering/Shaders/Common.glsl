// Stands before every shader. VERTEX is defined for the first stage.
#ifdef VERTEX
#define BETWEEN out

layout(location = 4) in vec4 worldX;
layout(location = 5) in vec4 worldY;
layout(location = 6) in vec4 worldZ;
layout(location = 7) in vec4 tint;
layout(location = 8) in vec4 style;

uniform mat4 toClip;

// The ground below the eye. Places are counted from there: far out in the world, sums of large numbers would tremble.
uniform vec3 origin;

vec3 toWorld(vec4 v) {
    vec3 turned = vec3(dot(worldX.xyz, v.xyz), dot(worldY.xyz, v.xyz), dot(worldZ.xyz, v.xyz));
    return turned + (vec3(worldX.w, worldY.w, worldZ.w) - origin) * v.w;
}

// Stays square to the surface when the object is squashed. One scaled to nothing has none, and normalize would be undefined.
vec3 normalToWorld(vec3 n) {
    vec3 scaleSquared = worldX.xyz * worldX.xyz + worldY.xyz * worldY.xyz + worldZ.xyz * worldZ.xyz;
    vec3 turned = toWorld(vec4(n / max(scaleSquared, 1e-8), 0));
    return turned * inversesqrt(max(dot(turned, turned), 1e-12));
}

// One triangle over the whole target; gives the place in it from 0 to 1.
vec2 cover() {
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
    gl_Position = vec4(corner * 2.0 - 1.0, 0, 1);
    return corner;
}
#else
#define BETWEEN in
#endif

uniform vec4 fog;
uniform vec2 fogRange;

float fogAt(float depth) { return fog.a * clamp((depth - fogRange.x) / (fogRange.y - fogRange.x), 0.0, 1.0); }
