// The corners of the window; their colour tells where they were seen in the picture.
in vec3 vertexPosition;
in vec4 vertexColor;
uniform mat4 mvp;
out vec3 seen;

void main()
{
    seen = vertexColor.xyw;
    gl_Position = mvp * vec4(vertexPosition, 1);
}
