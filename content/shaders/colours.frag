in vec2 uv;
uniform vec4 change; // how many times as colourful, as light, and as different
uniform sampler2D picture;
out vec4 colour;

const float MIDDLE = .18; // the tone that contrast leaves as it is; the game is a dark one

void main()
{
    vec3 shown = texture(picture, uv).rgb * change.y;
    shown = (shown - MIDDLE) * change.z + MIDDLE;
    float grey = dot(shown, vec3(.21, .72, .07));
    colour = vec4(mix(vec3(grey), shown, change.x), 1);
}
