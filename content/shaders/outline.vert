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
    float size = pow(abs(determinant(mat3(world))), 1. / 3.);
    normal = normalize(transpose(back) * vertexNormal);
    vec3 swollen = vertexPosition + back * normal * width.x * size;
    at = (world * vec4(swollen, 1)).xyz;
    gl_Position = mvp * vec4(swollen, 1);
}
