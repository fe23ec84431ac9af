// Flat triangles that carry their own colour.
in vec3 vertexPosition;
in vec4 vertexColor;
uniform mat4 mvp;
out vec4 tone;
out vec2 place;

void main()
{
    tone = vertexColor;
    place = vertexPosition.xy;
    gl_Position = mvp * vec4(vertexPosition, 1);
}
