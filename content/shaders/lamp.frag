// The ground round a light of its own colour, laid over the clearing.
in vec3 at;
uniform vec4 heat;
uniform vec4 earth;
out vec4 colour;

void main()
{
    vec4 lit = rings(at.xz, earth.rgb * .4, earth.rgb * .65, earth.rgb, heat.rgb);
    colour = vec4(lit.rgb, 1) * lit.a;
}
