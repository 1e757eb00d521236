// Enlarges the finished picture to the window.
BETWEEN vec2 uv;

#ifdef VERTEX
void main() { uv = cover(); }
#else
uniform sampler2D source;

out vec4 pixel;

void main() { pixel = texture(source, uv); }
#endif
