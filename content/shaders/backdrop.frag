in vec3 seen;
uniform sampler2D picture;
out vec4 colour;

void main() { colour = texture(picture, seen.xy / seen.z * .5 + .5); }
