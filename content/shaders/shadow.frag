// What stands before the fire leaves the ground behind it to the night.
in vec3 at;
out vec4 colour;

void main() { colour = vec4(night(at.xz), 1); }
