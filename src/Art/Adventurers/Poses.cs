using static Movra.Art.Kit.Palette;

namespace Movra.Art.Adventurers;

/// <summary>The pictures that are composed alike for all adventurers.</summary>
static class Poses
{
    /// <summary>For the choice of the party: upright, with what they carry held before them.</summary>
    public static void Stand(this Print p, Person who)
    {
        p.Backdrop(who.Inks, 200, 230, 176);
        p.Place(12, 70, .86f);
        who.Body(p);
        who.Head(p, Mood.Watchful);
        p.Hold(who, "190,450,50 300,548,44 434,478,32", 450, 446);
    }

    /// <summary>For the slots of the party: a strip with the head at its left.</summary>
    public static void Lead(this Print p, Person who)
    {
        p.Backdrop(who.Inks, 190, 124, 118);
        using var _ = p.Place(44, -14, .62f);
        who.Body(p);
        who.Head(p, Mood.Watchful);
    }

    /// <summary>The same strip, with what they carry thrust forward.</summary>
    public static void Charge(this Print p, Person who)
    {
        p.Lead(who);
        p.Place(350, 170, .8f);
        p.Hold(who, "-190,190,50 -90,90,44 -20,20,34", 0, 0, 62);
    }

    /// <summary>On the ground at y = 800, with the knees drawn up.</summary>
    public static void Sit(this Print p, Person who)
    {
        who.Body(p);
        var moonlit = Shape.Closed("150,344* 88,404 56,540 34,700 30,820* 84,820* 92,700 106,560 128,440*");
        p.Flat(Shape.Fur(moonlit, 44, 34, 40, 3, at => at.X > 84 ? 1 : 0), p.Inks.Accent);
        p.Part("180,820* 250,650 380,540 470,510 530,560 536,690 560,750 640,770 660,820*",
            who.Sleeve with { Crease = "300,800 400,680 450,600", Gain = .8f });
        who.Head(p, Mood.Watchful);
        p.Hold(who, "200,470,54 330,580,44 480,540,32 556,506,28", 590, 500);
        p.Trim(Shape.Box(-100, -200, 1000, 1000));
    }

    /// <summary>The party held out until the sun came.</summary>
    public static void Cheer(this Print p, Person who)
    {
        p.Daybreak(who.Inks);
        p.Place(30, 226, .74f);
        p.Hold(who, "300,450,50 424,330,42 440,90,30", 446, 44, -8);
        who.Body(p);
        using (p.Nod(-12))
            who.Head(p, Mood.Glad);
    }

    /// <summary>The fire has gone out, and the night comes closer. What they carried stands in the ground at (x, y).</summary>
    public static void Despair(this Print p, Person who, float x = 486, float y = 480)
    {
        p.LastEmbers(who.Inks);
        p.Place(4, 216, .82f);
        using (p.Place(x, y, 1, 2))
            who.Emblem(p);
        who.Body(p);
        using (p.Nod(30))
            who.Head(p, Mood.Spent);
    }

    /// <summary>The portrait of one who died: cold, with closed eyes.</summary>
    public static void Rest(this Print p, Person who)
    {
        var cold = new Inks(Night: Window, Ground: Off, who.Inks.Accent.Towards(QuietLine, .75f), Glow: QuietLine, Light: OffText);
        p.Backdrop(cold, 236, 190, 160);
        who.Body(p);
        using (p.Nod(22))
            who.Head(p, Mood.Spent);
    }

    /// <summary>A fist round something upright at (x, y).</summary>
    public static void Grip(this Print p, float x, float y, float turn = 0, float scale = 1)
    {
        using var _ = p.Place(x, y, scale, turn);
        p.Part("-34,-40 30,-42 42,0 32,46 -30,46 -42,0", new Cut { Gain = .4f, Halo = 6 });
        foreach (var finger in new[] { 0, 1, 2, 3 })
            p.Part(Shape.Rounded(-40 + finger * 2, -42 + finger * 22, 76 - finger * 4, 19, 9),
                new Cut { Lift = .24f, Solid = .5f, Halo = 3 });
    }

    static void Hold(this Print p, Person who, string arm, float x, float y, float turn = 0)
    {
        using (p.Place(x, y, 1, turn))
            who.Emblem(p);
        p.Limb(arm, who.Sleeve);
        p.Grip(x, y, turn);
    }

    /// <summary>Turns the head on its neck; down is positive.</summary>
    static IDisposable Nod(this Print p, float degrees)
    {
        const float neckX = 220, neckY = 350;
        var nod = p.Place(neckX, neckY, 1, degrees);
        p.Place(-neckX, -neckY);
        return nod;
    }

    static void Daybreak(this Print p, Inks inks)
    {
        p.Backdrop(inks with { Ground = inks.Accent }, 0, 0, 0);
        var sun = Shape.Circle(270, 330, 196);
        p.Flat(sun, inks.Night, 9);
        p.Flat(sun, Amber);
        p.Lines(sun, (_, y) => y, (_, y) => (y - 330) / 330, 16, (_, _, _) => inks.Accent, .4f);
    }

    static void LastEmbers(this Print p, Inks inks)
    {
        p.Reach = 400;
        p.Backdrop(inks with { Ground = Off, Glow = Blood, Light = inks.Glow }, 0, 0, 0);

        // two rows of eyes; no two adventurers have the same upon them
        int night = inks.Accent.Red;
        for (var i = 0; i < 7; i++)
        {
            var (row, column) = (i / 4, i % 4);
            float x = 48 + column * 116 + row * 50 + Noise.Of(night * 3 + i) * 50, y = 30 + row * 110 + Noise.Of(night * 5 + i) * 70;
            using var _ = p.Place(x, y, .22f + Noise.Of(night + i) * .2f);
            p.Eyes(EyeKind.Slit, 0, 0, 56, 1, -18);
        }
    }
}
