// The clearing, cut in rings round the fire like the rings of a tree.
in vec3 at;
out vec4 colour;

void main()
{
    vec2 p = at.xz, from = p - fire.xz;
    float far = length(from), round = atan(from.y, from.x);
    float ring = (far + (noise(p * .9) - .5) * .42 + (noise(p * 4.) - .5) * .06) / .215;
    float cut = floor(ring + .5);
    float light = 1.12 / (1. + pow(far / (fire.w * .78), 2.2)) - .07 + .22 * smoothstep(1., .4, far) + (noise(p * 2.3) - .5) * .16;

    // every ring changes its colour at a place of its own
    float tone = light + (hash(cut + 9.) - .5) * .13;
    vec3 earth = mix(vec3(.33, .17, .12), vec3(.56, .28, .13), edge(.36, tone));
    earth = mix(earth, vec3(.87, .50, .19), edge(.74, tone));
    earth = mix(earth, vec3(1., .80, .45), edge(1.05, light - .3 * smoothstep(.9, 1.5, far)));
    // the gouge was lifted here and there
    float broken = hash(vec2(cut, floor(round * (4. + far * 1.4) + hash(cut) * 7.)));
    colour = vec4(mix(night(p), earth, cuts(ring, (light - .25 * broken) * 1.1, .2)), 1);
}
