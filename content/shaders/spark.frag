in vec4 tone;
in vec2 place;
uniform vec4 _ClipRect; // the window in which they are seen: its lower left and upper right corner
uniform vec4 _UseClipRect;
out vec4 colour;

void main()
{
    if (_UseClipRect.x > 0. && (any(lessThan(place, _ClipRect.xy)) || any(greaterThan(place, _ClipRect.zw))))
        discard;
    colour = tone;
}
