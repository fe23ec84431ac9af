// A card's canvas, which knows its place in the world.
in vec3 vertexPosition;
in vec2 vertexTexCoord;
in vec4 vertexColor;
uniform mat4 mvp;
uniform vec4 place;
uniform vec4 across;
uniform vec4 upwards;
out vec3 at;
out vec2 own;
out vec2 uv;
out vec4 tone;

void main()
{
    at = place.xyz + across.xyz * vertexPosition.x + upwards.xyz * vertexPosition.y;
    own = vertexPosition.xy;
    uv = vertexTexCoord;
    tone = vertexColor;
    gl_Position = mvp * vec4(vertexPosition, 1);
}
