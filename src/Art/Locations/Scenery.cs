using static Movra.Art.Kit.Palette;

namespace Movra.Art.Locations;

/// <summary>What landscapes share. They measure x from the middle of the picture, which <see cref="Land"/> makes the origin.</summary>
static class Scenery
{
    /// <summary>The colour of lit windows and lanterns.</summary>
    public static readonly SKColor Lamplight = Rgb(0xFFC45A);

    /// <summary>Beyond this from the middle nothing is ever seen, not even on the whole screen.</summary>
    public const float Edge = 600;

    /// <summary>Draws the sky and lets everything that follows measure x from the middle.</summary>
    public static void Land(this Print p, Inks inks, float moonX, float moonY, float moonRadius, float horizon)
    {
        p.Sky(inks, p.Middle + moonX, moonY, moonRadius, horizon);
        p.Place(p.Middle, 0);
    }

    /// <summary>Everything below a skyline, given from left to right: "x,y x,y ...".</summary>
    public static SKPath Below(string skyline) => Shape.Closed($"{-Edge},720* {skyline} {Edge},720*");

    /// <summary>A wall, column or step, which may be narrower at its top.</summary>
    public static SKPath Wall(float x, float top, float halfTop, float foot, float halfFoot) =>
        Shape.Closed($"{x - halfFoot},{foot}* {x - halfTop},{top}* {x + halfTop},{top}* {x + halfFoot},{foot}*");

    /// <summary>Level cuts over water, fields or snow.</summary>
    /// <param name="tone">Share of light at a point, 0 to 1.</param>
    /// <param name="waver">How far the cuts stray from the level.</param>
    public static void Level(this Print p, SKPath region, SKColor colour, Func<float, float, float> tone, float period = 15,
        float waver = 14)
    {
        var middle = p.Middle;
        p.Lines(region, (x, y) => y + (Noise.At((x - middle) * .012f + 90, y * .03f, 9) - .5f) * waver,
            (x, y) => tone(x - middle, y), period, (_, _, _) => colour, .4f, .95f);
    }

    /// <summary>Ground on which a fire at (x, y) throws its light in rings.</summary>
    public static void Firelit(this Print p, SKPath ground, float x, float y, float reach)
    {
        var middle = p.Middle;
        p.Lines(ground, Away, (atX, atY) => 1 - Away(atX, atY) / reach, 15,
            (_, _, tone) => p.Inks.Glow.Towards(p.Inks.Light, Math.Clamp(tone * 2 - 1, 0, 1)), .4f, .95f);

        float Away(float atX, float atY) => MathF.Sqrt(MathF.Pow(atX - middle - x, 2) + MathF.Pow((atY - y) * 2.6f, 2));
    }

    /// <summary>A lit window with a pointed arch, 16 wide and 32 high.</summary>
    public static void Window(this Print p, float x, float y, float size = 1) => p.Shine("-8,16* -8,-4 0,-16* 8,-4 8,16*", x, y, size);

    /// <summary>Any small shape that shines.</summary>
    public static void Shine(this Print p, string shape, float x, float y, float size = 1)
    {
        var lit = Shape.Closed(shape).Scaled(size).Moved(x, y);
        p.Inked(lit, Lamplight, 4);
    }

    /// <summary>A lantern about 28 wide in a ring of rays; its handle ends 30 above (x, y).</summary>
    public static void Lantern(this Print p, float x, float y, float size = 1)
    {
        using var _ = p.Place(x, y, size);
        for (var i = 0; i < 12; i++)
        {
            var (up, right) = MathF.SinCos(MathF.Tau * (i + .5f) / 12);
            p.Flat(Shape.Gouge(right * 34, up * 34, right * (i % 2 == 0 ? 62 : 50), up * (i % 2 == 0 ? 62 : 50), 5), Lamplight);
        }
        p.Flat("-17,-18* 0,-30* 17,-18* 14,22* -14,22*", Ink, 3);
        p.Flat("-11,-14* 11,-14* 9,15* -9,15*", Lamplight);
    }

    /// <summary>A bird far away, about 50 wide.</summary>
    public static void Bird(this Print p, float x, float y, float size = 1) =>
        p.Flat(Shape.Closed("-26,-8* -10,-6 0,4* 10,-8 26,-14* 12,2 0,12* -12,2").Scaled(size).Moved(x, y), Ink);

    /// <summary>Steps that come down towards us, brighter with each; the highest begins at y and is twice halfWidth wide.</summary>
    public static void Steps(this Print p, int count, float y, float halfWidth, float widening)
    {
        const float depth = 30;
        for (var step = 0; step < count; step++, y += depth, halfWidth += widening)
        {
            p.Flat(Wall(0, y, halfWidth, y + depth + 4, halfWidth + widening * .8f), Ink, 4);
            p.Flat(Wall(0, y + 3, halfWidth - 4, y + 15, halfWidth + widening * .3f),
                p.Inks.Glow.Towards(p.Inks.Light, step / (count - 1f)));
        }
    }

    public static void BareTree(this Print p, float x, float foot, float size = 1, bool mirror = false)
    {
        using var _ = p.Place(x, foot, size, mirror: mirror);
        p.Part(Trees.Bare(), new Cut { Gain = .7f, Period = 11, Solid = 1, Halo = 3 });
    }

    /// <summary>Somebody in a cloak, 100 high, who holds up a lantern: the measure of larger things.</summary>
    public static void Traveller(this Print p, float x, float foot, float size = 1)
    {
        using var _ = p.Place(x, foot, size);
        p.Part("-26,20* -18,-30 -12,-64 2,-84 16,-64 20,-30 28,20*", new Cut { Solid = 1, Period = 10, Rim = 1.6f });
        p.Lantern(44, -24, .7f);
    }
}
