// Carved things: three flat tones, the lines between them cut across the grain.
in vec3 at;
in vec3 normal;
in float across;
flat in vec4 tone;  // w: 1 = shines by itself
uniform vec4 heat;  // the hottest light; w: how much the light colours things
out vec4 colour;

const float LEAST_REACH = 11.;          // Whatever can be used stays readable when the campfire is low.
const vec3 LIFT = vec3(0, 1.6, -3.5);   // The light seems to stand higher and nearer, so that it falls on the sides that players see.
const vec3 MOON = vec3(-.68, .6, -.42);

void main()
{
    vec3 n = normalize(normal), toFire = fire.xyz + LIFT * (1. - .6 * heat.w) - at;
    float far = length(toFire), shares = far / max(fire.w, LEAST_REACH * (1. - heat.w)) / .9;
    float light = (dot(n, toFire / far) * .6 + .4) * (1.5 - .25 * heat.w) * flame.w / (1. + shares * shares);

    light += (noise(at.xy * 5. + at.z * 3.) - .5) * .1;

    // Where the firelight ends, the moon cuts a few thin lines.
    float warm = (light - .3) * 2.4, cold = min(dot(n, MOON) - .25, .5) * moon.w;
    vec3 own = tone.rgb * mix(vec3(1), heat.rgb, heat.w * .8);
    vec3 cut = warm > cold ? own * flame.rgb : (vec3(.16, .23, .38) + own * .38) * moon.rgb;
    float bend = (noise(at.xy * 2.7 + at.zx * 1.9) - .5) * 1.1;
    vec3 dark = mix(ink.rgb, own * vec3(.62, .74, 1.15) * ambient(n), .34);
    vec3 shown = mix(dark, cut, cuts(across + bend, clamp(max(warm, cold), 0., .86), .3));
    shown = mix(shown, mix(own, heat.rgb, .34) * flame.rgb * shade.w, edge(.9, light));
    shown = withPoints(shown, own, at, n, across + bend);
    colour = vec4(mix(shown, tone.rgb, tone.w), 1);
}
