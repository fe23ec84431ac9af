in vec3 at;
in vec3 normal;
uniform vec4 colour;
out vec4 shown;

void main() { shown = vec4(colour.rgb, 1) * (colour.a * rim(normal, at) * opacity.x); }
