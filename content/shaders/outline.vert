// The thing itself, swollen and turned inside out.
in vec3 vertexPosition;
in vec3 vertexNormal;
uniform mat4 mvp;
uniform mat4 world;
uniform vec4 width;
out vec3 at;
out vec3 normal;

void main()
{
    mat3 back = inverse(mat3(world));
    normal = normalize(transpose(back) * vertexNormal);
    at = (world * vec4(vertexPosition, 1)).xyz + normal * width.x;
    gl_Position = mvp * vec4(vertexPosition + back * normal * width.x, 1);
}
