// Light that runs up a card in waves, cut like everything else.
in vec2 own;
in vec2 uv;
in vec4 tone;
uniform vec4 wave; // x: waves since the beginning
uniform sampler2D image;
out vec4 colour;

void main()
{
    float near = 1. - abs(1. - uv.y - fract(wave.x) * 1.6 + .3) / .3;
    float light = cuts(own.y / 7. + noise(own / 19.) * .5, clamp(near, 0., 1.), .3);
    colour = vec4(1., .89, .64, 1.) * (light * .9 * tone.a * texture(image, uv).a);
}
