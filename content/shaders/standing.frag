// Flat pictures in the depth of the board: trees, the fire itself.
in vec3 at;
in vec2 uv;
uniform vec4 tint;  // w: 1 = shines by itself, 0 = needs the fire's light
uniform sampler2D image;
out vec4 colour;

void main()
{
    vec4 picture = texture(image, uv);
    if (picture.a < .1) discard;
    float light = clamp(2. / (1. + pow(length(at.xz - fire.xz) / fire.w, 2.4)), 0., 1.);
    colour = vec4(picture.rgb * mix(vec3(.30, .36, .55), vec3(1), max(light, tint.w)) * tint.rgb, picture.a);
}
