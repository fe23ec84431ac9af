// The same thing, a little larger and turned inside out.
in vec3 vertexPosition;
uniform mat4 mvp;
uniform vec4 width;

void main() { gl_Position = mvp * vec4(vertexPosition * (1. + width.x), 1); }
