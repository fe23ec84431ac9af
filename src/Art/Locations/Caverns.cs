using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

static class Caverns
{
    /// <summary>Seen from within a jaw of icicles: a wing that froze as it opened.</summary>
    [Location]
    static void FrostCaverns(Print p)
    {
        p.Land(Moods.Frost, -70, 220, 110, 440);
        p.Part(Below($"{-Edge},430* -420,330* -300,420 -190,370* -60,450 120,380* 300,440 430,340* {Edge},430*"),
            Moods.Snow with { Lift = .2f });
        FrozenWing(p);
        Jaw(p);
        p.Lantern(-130, 500);
    }

    static void FrozenWing(Print p)
    {
        p.Part("-70,580* -86,420* -40,250* 30,120* 170,110* 262,220* 280,400* 270,580*",
            Moods.Snow with { Lift = 0, Solid = 1.2f, Halo = 6 });
        p.Inks = Moods.Frost with { Glow = Moods.Snow.Glow!.Value, Accent = Moods.Snow.Glow!.Value };
        p.Wing(WingKind.Leather, -16, 470, .94f, -6);
        p.Inks = Moods.Frost;
        p.Flat(Shape.Gouges("-20,280,-56,450,9 20,170,-4,250,9 236,240,250,350,9"), Inks.Undead.Light);
    }

    /// <summary>The rock round the mouth of the cave, with teeth of ice.</summary>
    static void Jaw(Print p)
    {
        float side = p.Middle, corner = side - 16;
        float cheek = side * .7f;
        var mouth = Shape.Closed($"{-corner},330 {-cheek},110 0,50 {cheek},110 {corner},330 {cheek},540 0,572 {-cheek},540");
        p.Flat(Shape.Box(-side - 20, -20, side * 2 + 40, 700).Without(mouth), Ink);

        var random = new Random(12);
        for (float x = -side * .86f; x < side * .86f; x += 44)
        {
            float fromMiddle = MathF.Abs(x) / side, roof = 36 + 150 * MathF.Pow(fromMiddle, 3), floor = 590 - 90 * MathF.Pow(fromMiddle, 3);
            float fang = MathF.Abs(MathF.Abs(x) - 170) < 30 ? 190 : 60 + 60 * random.NextSingle();
            Icicle(p, x, roof, fang);
            if (x is < -170 or > -90) Icicle(p, x + 20, floor, -30 - fang * .4f);
        }
    }

    /// <summary>It hangs from (x, y) or, with a negative length, stands there.</summary>
    static void Icicle(Print p, float x, float y, float length) =>
        p.Part(Shape.Closed($"-26,0* -13,{length * .4f} 0,{length}* 13,{length * .4f} 26,0*").Moved(x, y),
            Moods.Snow with { Lift = .3f, Period = 12 });
}
