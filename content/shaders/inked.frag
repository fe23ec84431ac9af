out vec4 colour;

void main() { colour = vec4(INK, 1); }
