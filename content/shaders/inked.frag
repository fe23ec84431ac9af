out vec4 colour;

void main() { colour = vec4(ink.rgb, 1); }
