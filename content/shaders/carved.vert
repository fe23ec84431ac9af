// Carved things, many forms in one mesh. The first texture coordinate is a colour, negative when it shines by itself; the second
// counts the cuts.
in vec3 vertexPosition;
in vec3 vertexNormal;
in vec2 vertexTexCoord;
uniform mat4 mvp;
uniform mat4 world;
out vec3 at;
out vec3 normal;
out float across;
flat out vec4 tone;

void main()
{
    at = (world * vec4(vertexPosition, 1)).xyz;
    normal = mat3(world) * vertexNormal;
    across = vertexTexCoord.y;
    float code = abs(vertexTexCoord.x);
    tone = vec4(floor(code / 65536.), mod(floor(code / 256.), 256.), mod(code, 256.), 0) / 255.;
    tone.w = step(vertexTexCoord.x, 0.);
    gl_Position = mvp * vec4(vertexPosition, 1);
}
