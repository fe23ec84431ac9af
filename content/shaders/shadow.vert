// Shadows come as long quads in the world.
in vec3 vertexPosition;
in vec2 vertexTexCoord;
uniform mat4 mvp;
out vec3 at;
out vec2 uv;

void main()
{
    at = vertexPosition;
    uv = vertexTexCoord;
    gl_Position = mvp * vec4(vertexPosition, 1);
}
