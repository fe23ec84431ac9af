// Shadows come as triangles in the world.
in vec3 vertexPosition;
uniform mat4 mvp;
out vec3 at;

void main()
{
    at = vertexPosition;
    gl_Position = mvp * vec4(vertexPosition, 1);
}
