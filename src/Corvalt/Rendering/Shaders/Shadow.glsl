// Depth as the sun sees it.
#ifdef VERTEX
layout(location = 0) in vec3 position;

void main() { gl_Position = toClip * vec4(toWorld(vec4(position, 1)), 1); }
#else
void main() { }
#endif
