// The clearing, cut in rings round the fire like the rings of a tree.
in vec3 at;
out vec4 colour;

void main()
{
    vec4 lit = rings(at.xz, vec3(.33, .17, .12), vec3(.56, .28, .13), vec3(.87, .50, .19), vec3(1., .80, .45));
    colour = vec4(mix(nightWithPoints(at), lit.rgb, lit.a), 1);
}
