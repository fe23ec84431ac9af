using static Movra.Art.Kit.Palette;

namespace Movra.Art.Abilities;

static class WizardAbilities
{
    [Ability]
    static void Curse(Print p)
    {
        p.Backdrop(Inks.Wizard, 260, 170, 160);
        p.Place(226, 212, 1, 12);
        p.FireHeight = .6f;

        // a doll of sackcloth with stitched eyes and mouth
        var sack = new Cut { Lift = .26f, Solid = .9f, Rim = 1.6f, Halo = 7, Bend = .6f };
        p.Part(Shape.Tube("""
            -150,-40,24 -70,-14,28 0,0,40 70,-14,28 150,-40,24 | -70,190,26 -40,120,32 -10,40,46 0,0,44 |
            70,190,26 40,120,32 10,40,46 0,0,44
            """), sack);
        p.Part("0,-194 54,-182 78,-130 70,-74 34,-46 -34,-46 -70,-74 -78,-130 -54,-182", sack with { Lift = .5f });
        foreach (var x in new[] { -30, 32 })
            p.Ink($"{x - 20},-140 {x + 20},-100 | {x + 20},-140 {x - 20},-100", 13);
        p.Ink("-36,-72 0,-80 36,-72", 9);

        var heart = Shape.Closed("0,76* -50,30 -46,-4 -22,-14 0,8* 22,-14 46,-4 50,30");
        p.Inked(heart, Blood, 6);

        // the needle
        p.Part("0,32* 148,-128* 162,-114*", new Cut { Lift = .6f, Halo = 5, Rim = 0 });
        p.Inked(Shape.Circle(160, -126, 26), Amber, 6);
        p.Flat(Shape.Circle(166, -120, 12), Light);
    }

    [Ability]
    static void Shockbolt(Print p)
    {
        p.Backdrop(Inks.Wizard, 300, 176, 140);

        // lightning: halo, body, core
        var bolt = Shape.Closed("""
            190,262* 256,176* 226,164* 326,84* 298,66* 500,-40* 500,40* 382,104* 416,122* 312,196* 340,214* 214,290*
            """);
        p.Flat(bolt, Ink, 12);
        p.Flat(bolt, Rgb(0xF6B24E), 4);
        p.Flat(bolt, p.Inks.Light);

        // it springs from a finger
        p.Hand(HandPose.Pointing, 34, 414, .98f, -20);
        p.Part("-60,460* -60,350 -30,336 20,346 60,390 74,440 60,470*",
            new Cut { Gain = .8f, Rim = 2, Bend = .4f, Solid = 1.1f, Crease = "-10,350 20,400 20,460" });
        for (var i = 0; i < 7; i++)
            p.Flat(Shape.Gouge(214, 248, 214 + 58 * MathF.Cos(i * .9f), 248 + 58 * MathF.Sin(i * .9f), 9), p.Inks.Light);
    }

    /// <summary>The living and the dead change places.</summary>
    [Ability]
    static void Polymorph(Print p)
    {
        p.Backdrop(Inks.Wizard, 240, 180, 166);
        using (p.Place(252, 186, .72f, 6))
        {
            // one half of it lives already
            p.Part("-90,50* -140,50 -200,10 -240,-60 -240,-150* -150,-80 -90,-60*",
                new Cut { Lift = .2f, Rim = 2, Halo = 7, Crease = "-110,0 -160,-30 -222,-116" });
            p.Skull(0, 0);
            p.Eye(EyeKind.Slit, -58, -2, 1.1f, 12, mirror: true);
        }
        foreach (var turn in new[] { 0, 180 })
        {
            using var _ = p.Place(240, 200, 1.1f, turn);
            const string arrow = "-30,-150* 60,-176 130,-146 166,-90* 190,-100* 170,-20* 104,-70* 128,-78* 100,-120 50,-142";
            p.Inked(arrow, p.Inks.Light, 9);
        }
    }

    /// <summary>Two who stood side by side fly apart.</summary>
    [Ability]
    static void ChaosBlast(Print p)
    {
        p.Backdrop(Inks.Wizard, 240, 190, 150);
        foreach (var (size, colour) in new[] { (206f, Ink), (192f, Blood), (146f, Amber), (92f, Light) })
            p.Flat(Whirl(240, 240, 9, size), colour);
        using (p.Place(86, 92, .5f, -34))
            p.BoarHead(0, 0);
        using (p.Place(394, 92, .5f, 34))
            p.BoarHead(0, 0);
    }

    /// <summary>A burst whose rays are bent by its own spin.</summary>
    static SKPath Whirl(float x, float y, int rays, float size)
    {
        var flames = Enumerable.Range(0, rays).Select(i => $"{At(i, .42f)}* {At(i + .5f, .7f)} {At(i + 1.1f, 1)}* {At(i + .9f, .6f)}");
        return Shape.Closed(string.Join(' ', flames));

        string At(float ray, float reach)
        {
            var (sin, cos) = MathF.SinCos(ray * MathF.Tau / rays);
            return $"{x + cos * reach * size},{y + sin * reach * size}";
        }
    }

    [Ability]
    static void Illuminate(Print p)
    {
        p.Backdrop(Inks.Wizard, 220, 150, 146);
        var wax = new Cut { Lift = .2f, Rim = 2, Halo = 6 };
        foreach (var (x, top) in new[] { (96, 280), (236, 216), (376, 152) })
        {
            p.Part($"{x - 44},{top - 6}* {x},{top + 8} {x + 44},{top - 6}* {x + 46},440* {x - 46},440*", wax);
            p.Limb($"{x + 24},{top + 6},12 {x + 26},{top + 50},11 {x + 26},{top + 76},14", wax with { Lift = .4f });
            p.Flame(x, top - 2, .74f, 8);
        }
    }
}
