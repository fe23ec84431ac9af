in vec3 seen; // z: how far before the camera that made the picture
uniform sampler2D picture;
uniform sampler2D depth;
uniform vec4 lens; // how that camera turned distance into depth
out vec4 colour;

void main()
{
    vec2 place = seen.xy / seen.z * .5 + .5;
    colour = texture(picture, place);
    // What is drawn later must find its place among the things in the picture, though the camera has turned since.
    float far = lens.y / (texture(depth, place).r * 2. - 1. - lens.x) / (gl_FragCoord.w * seen.z);
    gl_FragDepth = (lens.x + lens.y / far) * .5 + .5;
}
