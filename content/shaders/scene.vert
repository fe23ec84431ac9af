// Things of the board: where they are in the world and in their own space.
in vec3 vertexPosition;
in vec3 vertexNormal;
in vec2 vertexTexCoord;
uniform mat4 mvp;
uniform mat4 world;
out vec3 at;
out vec3 normal;
out vec3 own;
out vec2 uv;

void main()
{
    at = (world * vec4(vertexPosition, 1)).xyz;
    normal = transpose(inverse(mat3(world))) * vertexNormal;
    own = vertexPosition;
    uv = vertexTexCoord;
    gl_Position = mvp * vec4(vertexPosition, 1);
}
