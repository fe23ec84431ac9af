/*
 * Draws the game's sign and its loading ring. WindowIcon stacks its layers from the back: plate,
 * moon, the outlined flame, then two smaller flames inside it. Loading turns the time of a frame
 * into the colours of twelve rays.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Title;

/// <summary>The sign of the game: a fire before the moon.</summary>
static class GameIcon
{
    [Sprite("Title", 256, 256, "Icon", 1)]
    static void WindowIcon(Print p)
    {
        var block = Shape.Plate(6, 6, 244, 244, 34, 2, 3);
        p.Flat(block, Ink);
        p.Flat(Shape.Circle(128, 120, 104), Inks.Land.Accent);
        p.Place(26, 52, .8f);
        var fire = Shape.Closed("""
            128,238 60,230 26,176 38,112 66,84* 78,122 92,130* 90,68 120,40 116,4*
            166,44 182,92 182,124* 202,104 202,80* 232,130 230,186 196,230
            """);
        p.Inked(fire, Blood, 12);
        p.Flat("128,232 76,222 50,176 60,140* 84,160 104,154* 108,104 132,66* 158,116 164,156* 184,150 196,130* 208,176 182,222", Amber);
        p.Flat("128,226 98,214 88,184 112,166 126,128* 148,168 166,188 156,216", Light);
    }

    /// <summary>Rays round a flame burn one after the other.</summary>
    [Frames(12, "UI", 96, 96, 2)]
    static void Loading(Print p, float time)
    {
        const int rays = 12;
        for (var i = 0; i < rays; i++)
        {
            // The remainder of a negative number is negative, so 1 is added before the second one.
            // At time .25 ray 6 has -.25, which becomes .75: it was lit three quarters of a round
            // ago.
            var age = ((time - (float)i / rays) % 1 + 1) % 1;
            var ray = Shape.Gouge(48, 5, 48, 21, 3.6f).Turned(360f * i / rays, 48, 48);
            p.Inked(ray, age < .17f ? Light : age < .42f ? Amber : age < .7f ? Blood : QuietLine, 2);
        }
        p.Flame(48, 66, .17f, 7 * MathF.Sin(time * MathF.Tau));
    }
}
