// Pictures are kept larger than they are seen: a little sharper than the card would choose.
in vec2 uv;
in vec4 tone;
uniform sampler2D image;
out vec4 colour;

void main() { colour = texture(image, uv, -.5) * tone; }
