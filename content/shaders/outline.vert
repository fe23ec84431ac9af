// The thing itself, swollen and turned inside out.
in vec3 vertexPosition;
in vec3 vertexNormal;
uniform mat4 mvp;
uniform mat4 world;
uniform vec4 width;

void main()
{
    mat3 back = inverse(mat3(world));
    vec3 normal = normalize(transpose(back) * vertexNormal);
    float size = pow(abs(determinant(mat3(world))), 1. / 3.);
    gl_Position = mvp * vec4(vertexPosition + back * normal * width.x * size, 1);
}
