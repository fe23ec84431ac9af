// Flat pictures in the depth of the board: trees, the fire itself.
in vec3 at;
in vec2 uv;
uniform vec4 tint;  // w: 0 = needs the fire's light, 1 = shines by itself, 2 = lies beyond the fire, in the light of the night
uniform vec4 part;  // where in the image the picture begins, from the lower left, and how large it is; 0 = all of it
uniform sampler2D image;
out vec4 colour;

void main()
{
    vec2 place = part.z == 0. ? uv : vec2(part.x + uv.x * part.z, 1. - part.y - (1. - uv.y) * part.w);
    vec4 picture = texture(image, place);
    if (picture.a < .1) discard;
    float light = clamp(2. * flame.w / (1. + pow(length(at.xz - fire.xz) / fire.w, 2.4)), 0., 1.);
    vec3 lit = mix(vec3(.30, .36, .55) * skyAround.rgb, flame.rgb, light);
    lit = mix(lit, tint.w > 1. ? skyAround.rgb : vec3(1), min(tint.w, 1.));
    colour = vec4(picture.rgb * lit * tint.rgb, picture.a) * opacity.x;
}
