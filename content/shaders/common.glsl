// The woodcut: light becomes the width of cuts in a block of ink.
uniform vec4 fire; // where it burns, and how far it reaches
uniform vec4 eye;

// The light of the night from above, from the sides and from below; what no light reaches, w: how bright the hottest edges are.
uniform vec4 skyAbove;
uniform vec4 skyAround;
uniform vec4 skyBelow;
uniform vec4 shade;
// Colours of the moon and of the fire, 1 being usual; w: how bright.
uniform vec4 moon;
uniform vec4 flame;
// Other lights, of which there are POINTS: where and how far they shine, and their colours with w: how bright.
uniform vec4 pointPlace[3];
uniform vec4 pointGlow[3];

uniform vec4 opacity; // how much shows of a solid thing

uniform vec4 ink; // the block of the woodcut

float hash(float n) { n = fract(n * .1031); n *= n + 33.33; return fract(n * (n + n)); }

float hash(vec2 p)
{
    vec3 q = fract(vec3(p.xyx) * .1031);
    q += dot(q, q.yzx + 33.33);
    return fract((q.x + q.y) * q.z);
}

float noise(vec2 p)
{
    vec2 cell = floor(p), f = fract(p);
    f = f * f * (3. - 2. * f);
    return mix(mix(hash(cell), hash(cell + vec2(1, 0)), f.x), mix(hash(cell + vec2(0, 1)), hash(cell + vec2(1, 1)), f.x), f.y);
}

// A hard edge that stays smooth at every size.
float edge(float limit, float value) { return clamp((value - limit) / max(fwidth(value), 1e-5) + .5, 0., 1.); }

// How much of a pixel a round thing covers: all, but for those on its rim. There the square of its slope grows with the way inwards.
float rim(vec3 normal, vec3 at)
{
    float slope = dot(normalize(normal), normalize(eye.xyz - at));
    return clamp(slope * slope / max(fwidth(slope * slope), 1e-5), 0., 1.);
}

// One cut in every unit of "across", as wide as there is light; "uneven" makes the cuts end at different places.
float cuts(float across, float light, float uneven)
{
    float cut = floor(across + .5), off = abs(across - cut);
    light += (hash(cut + 57.) - .5) * uneven;
    if (light < .06) return 0.;
    return clamp(.5 + (light * .5 - off) / max(fwidth(across), 1e-4), 0., 1.);
}

// The light of the night on a side that looks to n.
vec3 ambient(vec3 n) { return mix(skyAround, n.y > 0. ? skyAbove : skyBelow, abs(n.y)).rgb; }

// How far from the fire, as the rings of the wood wind.
float grain(vec2 p) { return length(p - fire.xz) + (noise(p * .9) - .5) * .42; }

// The ground where no firelight falls: a few cold cuts, fewer with the distance.
vec3 night(vec2 p)
{
    vec2 from = p - fire.xz;
    float far = length(from);
    float ring = grain(p) / .43;
    float broken = hash(vec2(floor(ring + .5), floor(atan(from.y, from.x) * (4. + far * 1.4))));
    return mix(shade.rgb, vec3(.085, .115, .19) * skyAbove.rgb, cuts(ring + .25, (.34 - .2 * broken) * smoothstep(15., 5., far), .3));
}

// A light of its own colour on a side that looks to n; w: how bright.
vec4 point(int i, vec3 at, vec3 n)
{
    vec3 way = pointPlace[i].xyz - at;
    float far = length(way), near = max(0., 1. - far * far / (pointPlace[i].w * pointPlace[i].w));
    return vec4(pointGlow[i].rgb, near * near * (dot(n, way / max(far, 1e-4)) * .5 + .5) * pointGlow[i].w);
}

// Adds the cuts that the other lights make into a thing.
vec3 withPoints(vec3 shown, vec3 own, vec3 at, vec3 n, float across)
{
    for (int i = 0; i < POINTS; i++)
    {
        vec4 light = point(i, at, n);
        shown = max(shown, own * light.rgb * cuts(across, light.w, min(light.w, .25)));
    }
    return shown;
}

// The ground but for the firelight.
vec3 nightWithPoints(vec3 at) { return withPoints(night(at.xz), vec3(.66, .62, .6), at, vec3(0, 1, 0), grain(at.xz) / .215); }

// Ground in the light of the fire, which is cut in rings: its colour, from dim to hot, and how much of the pixel is cut.
vec4 rings(vec2 p, vec3 dim, vec3 warm, vec3 bright, vec3 hot)
{
    vec2 from = p - fire.xz;
    float far = length(from), round = atan(from.y, from.x);
    float ring = (grain(p) + (noise(p * 4.) - .5) * .06) / .215;
    float cut = floor(ring + .5);
    float light = 1.12 * flame.w / (1. + pow(far / (fire.w * .78), 2.2)) - .07 + .22 * smoothstep(1., .4, far) + (noise(p * 2.3) - .5) * .16;

    // every ring changes its colour at a place of its own
    float tone = light + (hash(cut + 9.) - .5) * .13;
    vec3 earth = mix(dim, warm, edge(.36, tone));
    earth = mix(earth, bright, edge(.74, tone));
    earth = mix(earth, hot, edge(1.05, light - .3 * smoothstep(.9, 1.5, far)));
    // the gouge was lifted here and there
    float broken = hash(vec2(cut, floor(round * (4. + far * 1.4) + hash(cut) * 7.)));
    return vec4(earth * flame.rgb, cuts(ring, (light - .25 * broken) * 1.1, .2));
}
