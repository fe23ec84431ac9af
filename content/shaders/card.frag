// Cards in the firelight. An open card stays readable; one that lies face down is eaten by the dark in cuts.
in vec3 at;
in vec2 own;
in vec2 uv;
in vec4 tone;
uniform vec4 state; // x: 1 = face down; y: 1 = away from the fire, in a light of its own; z: how much of it is burnt
uniform sampler2D image;
out vec4 colour;

const vec2 SIZE = vec2(600, 840);

// The card burns from its lower left corner, where the fire is: how much of a pixel is left, and how close it is to the embers.
vec2 burnt(float share)
{
    vec2 place = own / SIZE + vec2(.5, 0);
    float way = dot(place, vec2(.52, .40)) + (noise(own / 34.) - .5) * .20 + (noise(own / 9.) - .5) * .05;
    float left = way - share * 1.25 + .14;
    return vec2(edge(0., left), left);
}

void main()
{
    vec4 picture = texture(image, uv, -.5) * tone;
    float light = mix(1.9 * flame.w / (1. + pow(length(at - fire.xyz) / (fire.w * 1.12), 3.4)), 1., state.y);
    vec3 shown = picture.rgb * mix(vec3(.40, .48, .72) * skyAround.rgb, vec3(1.04, .98, .88) * flame.rgb, clamp(light, 0., 1.));
    for (int i = 0; i < POINTS; i++)
    {
        vec4 lamp = point(i, at, vec3(0, 0, -1));
        shown = max(shown, picture.rgb * lamp.rgb * min(lamp.w, 1.));
    }
    float dark = cuts(dot(own, vec2(1, .87)) / 26. + (noise(own / 67.) - .5) * .8, clamp(1. - light * 1.25, 0., .86), .25);
    shown = mix(shown, ink.rgb * picture.a, dark * state.x * step(light, .95) * .9);
    if (state.z > 0.)
    {
        vec2 left = burnt(state.z);
        shown = mix(shown, ink.rgb * picture.a, 1. - edge(.075, left.y));
        shown = mix(shown, vec3(.70, .13, .10) * picture.a, 1. - edge(.042, left.y));
        shown = mix(shown, vec3(1., .78, .34) * picture.a, 1. - edge(.018, left.y));
        picture.a *= left.x;
        shown *= left.x;
    }
    colour = vec4(shown, picture.a);
}
