// What stands before the fire leaves the ground behind it to the night.
in vec3 at;
in vec2 uv;
out vec4 colour;

void main() { colour = vec4(nightWithPoints(at), 1) * edge(0., uv.x) * edge(0., 1. - uv.x) * edge(0., 1. - uv.y); }
