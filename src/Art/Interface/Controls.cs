using Movra.Art.Icons;
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Interface;

/// <summary>The small parts of controls. Tracks are stretched and keep ends of 16 units.</summary>
static class Controls
{
    [Sprite("UI", 36, 36)] static void CheckBox(Print p) => Box(p, WindowLine, ticked: false);
    [Sprite("UI", 36, 36)] static void CheckBoxTicked(Print p) => Box(p, Amber, ticked: true);

    static void Box(Print p, SKColor line, bool ticked)
    {
        var box = Shape.Plate(5, 5, 26, 26, 4, .8f, 6);
        p.Flat(box, line, 2);
        p.Flat(box, ticked ? Amber : Window);
        if (ticked)
            p.Flat(ConfirmButtons.Tick().Scaled(.25f).Moved(5.5f, 6), Ink);
    }

    [Sprite("UI", 64, 16)]
    static void SliderTrack(Print p)
    {
        p.Flat(Shape.Gouge(62, 8, 2, 8, 7), Ink, 1);
        p.Inked(Shape.Box(8, 5, 48, 6), QuietLine, 2);
    }

    [Sprite("UI", 64, 16)]
    static void SliderFill(Print p)
    {
        p.Inked(Shape.Box(8, 5, 48, 6), Amber, 2);
    }

    [Sprite("UI", 32, 40)]
    static void SliderKnob(Print p)
    {
        var knob = Shape.Closed("16,4* 27,13 26,27* 16,36* 6,27* 5,13");
        p.Inked(knob, Paper, 3.5f);
        p.Flat(Shape.Gouges("16,10,16,30,2"), Ink, strength: .7f);
    }

    [Sprite("UI", 14, 64)]
    static void ScrollTrack(Print p) => p.Flat(Shape.Plate(4, 3, 6, 58, 2, .6f, 2), QuietLine);

    [Sprite("UI", 14, 64)]
    static void ScrollKnob(Print p)
    {
        p.Inked(Shape.Plate(3, 4, 8, 56, 3, .8f, 3), Paper, 2);
    }

    /// <summary>Small rays beside the button that has the focus; mirrored on its left.</summary>
    [Sprite("UI", 30, 64)]
    static void FocusRays(Print p)
    {
        const int rays = 7;
        for (var i = 0; i < rays; i++)
        {
            float share = (i + .5f) / rays, y = 8 + 48 * share, lean = (share - .5f) * 22, length = 12 + 8 * MathF.Sin(share * MathF.PI);
            p.Flat(Shape.Gouge(3, y + lean * .3f, 3 + length, y + lean, 3.4f), Amber);
        }
    }

    [Sprite("UI", 36, 44)] static void FlameLit(Print p) => Flame(p, Amber, Blood);
    [Sprite("UI", 36, 44)] static void FlameUnlit(Print p) => Flame(p, QuietLine, null);

    /// <summary>A fire burns beside those who are there; it is out where nobody is.</summary>
    [Sprite("UI", 32, 32)] static void Online(Print p) => Presence(p, Amber);
    [Sprite("UI", 32, 32)] static void Offline(Print p) => Presence(p, OffText);

    static void Presence(Print p, SKColor colour)
    {
        p.Flat(Shape.Circle(16, 16, 15), Ink);
        p.Flat(Signs.Fire().Scaled(.22f).Moved(5, 4), colour);
    }

    static void Flame(Print p, SKColor colour, SKColor? edge)
    {
        var flame = Signs.Fire().Scaled(.36f).Moved(0, 4);
        if (edge is { } ember)
            p.Flat(flame, ember, 2);
        p.Flat(flame, colour);
    }
}
