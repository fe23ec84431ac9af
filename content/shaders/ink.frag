// The ink line round a thing.
out vec4 colour;

void main() { colour = vec4(INK, 1); }
