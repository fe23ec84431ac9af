// The lines round carved things, which are cut to their width already.
in vec3 vertexPosition;
uniform mat4 mvp;

void main() { gl_Position = mvp * vec4(vertexPosition, 1); }
