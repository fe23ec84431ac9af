in vec3 at;
in vec3 normal;
uniform vec4 colour;
out vec4 shown;

void main()
{
    float cover = rim(normal, at) * colour.a;
    shown = vec4(colour.rgb * cover, cover);
}
