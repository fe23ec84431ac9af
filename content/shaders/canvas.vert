// The flat pictures of a canvas, wherever it stands.
in vec3 vertexPosition;
in vec2 vertexTexCoord;
in vec4 vertexColor;
uniform mat4 mvp;
uniform mat4 world;
out vec3 at;
out vec2 own;
out vec2 uv;
out vec4 tone;

void main()
{
    at = (world * vec4(vertexPosition, 1)).xyz;
    own = vertexPosition.xy;
    uv = vertexTexCoord;
    tone = vertexColor;
    gl_Position = mvp * vec4(vertexPosition, 1);
}
