// Dice and stones: three flat tones with cut edges between them.
in vec3 at;
in vec3 normal;
in vec3 own;
in vec2 uv;
uniform vec4 tint;
uniform vec4 marked; // x: whether "marks" holds pips and numerals
uniform vec4 up; // where the side that counts looks
uniform sampler2D marks;
out vec4 colour;

void main()
{
    vec3 n = normalize(normal), toFire = fire.xyz - at;
    float far = length(toFire);
    float light = (dot(n, toFire / far) * .5 + .5) * 1.5 * flame.w / (1. + pow(far / (fire.w * .8), 2.)) + (noise(uv * 26.) - .5) * .08;

    // Who looks down on a die finds the side that counts: fewer lines run over it, and the marks of the others are darker.
    float top = marked.x * smoothstep(.6, .95, dot(n, up.xyz));
    float aside = (1. - top) * smoothstep(.1, .35, dot(normalize(eye.xyz - at), up.xyz));

    float across = (own.x + own.y * 1.3 + own.z * .7) * 21.;
    vec3 dark = mix(ink.rgb, tint.rgb * ambient(n), .22);
    vec3 shown = mix(dark, tint.rgb * flame.rgb, cuts(across, max((light - .30) * 2.6, .85 * top), .25));
    shown = mix(shown, mix(tint.rgb, vec3(1., .88, .62), .5) * flame.rgb * shade.w, edge(.78, light));
    if (dot(n, up.xyz) > .75 && light < .6) shown = mix(shown, vec3(.60, .80, 1.24) * tint.rgb * moon.rgb, .35 * min(moon.w, 2.)); // a breath of moonlight

    shown = withPoints(shown, tint.rgb, at, n, across);

    vec4 mark = texture(marks, uv) * marked.x;
    shown = mix(shown, vec3(1., .88, .64), .55 * smoothstep(.25, .8, mark.g));
    shown = mix(shown, dark, mark.b);
    vec3 white = vec3(1., .93, .76) * clamp(.4 + light, .7, 1.);
    shown = mix(shown, mix(white, dark, .38 * aside), mark.r);
    colour = vec4(shown, 1) * (rim(n, at) * opacity.x);
}
