// Shows a picture where it was seen when it was made.
in vec3 at;
uniform vec4 seenFrom[4];
uniform sampler2D picture;
out vec4 colour;

void main()
{
    vec4 p = vec4(at, 1);
    float w = dot(seenFrom[3], p);
    vec2 seen = vec2(dot(seenFrom[0], p), dot(seenFrom[1], p)) / w * .5 + .5;
    colour = vec4(texture(picture, seen).rgb, 1);
}
