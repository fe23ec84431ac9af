// Cards in the firelight. An open card stays readable; one that lies face down is eaten by the dark in cuts.
in vec3 at;
in vec2 own;
in vec2 uv;
in vec4 tone;
uniform vec4 hidden; // x: 1 = face down
uniform sampler2D image;
out vec4 colour;

void main()
{
    vec4 picture = texture(image, uv, -.5) * tone;
    float light = 1.9 * flame.w / (1. + pow(length(at - fire.xyz) / (fire.w * 1.12), 3.4));
    vec3 shown = picture.rgb * mix(vec3(.40, .48, .72) * skyAround.rgb, vec3(1.04, .98, .88) * flame.rgb, clamp(light, 0., 1.));
    for (int i = 0; i < int(points.x); i++)
    {
        vec4 lamp = point(i, at, vec3(0, 0, -1));
        shown = max(shown, picture.rgb * lamp.rgb * min(lamp.w, 1.));
    }
    float dark = cuts(dot(own, vec2(1, .87)) / 26. + (noise(own / 67.) - .5) * .8, clamp(1. - light * 1.25, 0., .86), .25);
    shown = mix(shown, ink.rgb * picture.a, dark * hidden.x * step(light, .95) * .9);
    colour = vec4(shown, picture.a);
}
