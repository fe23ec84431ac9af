/*
 * Draws an ice cave seen from inside, from back to front: background, ridge, frozen dragon, the
 * rock frame with its icicles, and a lantern. FrozenDragon changes p.Inks, which the later steps
 * share, and sets it before it returns. Jaw derives its frame from p.Middle, so it follows the
 * width of the picture.
 */
using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

static class Caverns
{
    /// <summary>Seen from within a jaw of icicles: a dragon that froze as it turned round.</summary>
    [Location]
    static void FrostCaverns(Print p)
    {
        p.Land(Moods.Frost, -70, 220, 110, 440);
        p.Part(Below($"{-Edge},430* -420,330* -300,420 -190,370* -60,450 120,380* 300,440 430,340* {Edge},430*"),
            Moods.Snow with { Lift = .2f });
        FrozenDragon(p);
        Jaw(p);
        p.Lantern(-196, 470);
    }

    static void FrozenDragon(Print p)
    {
        p.Part("-180,580* -190,420* -160,240* -60,140* 60,110* 190,170* 240,330* 236,580*",
            Moods.Snow with { Lift = 0, Solid = 1.2f, Halo = 7 });
        // These inks are meant for the limb and the head. Afterwards p.Inks is set to Moods.Frost,
        // not to a saved value, so the method suits a scene in that mood.
        p.Inks = Moods.Frost with { Glow = Moods.Snow.Glow!.Value, Accent = Moods.Snow.Glow!.Value };
        p.Limb("90,600,92 120,470,76 110,360,58 80,290,44", new Cut { Solid = .9f, Rim = 2 });
        p.WyvernHead(64, 290, .8f, 6);
        p.Inks = Moods.Frost;
        p.Flat(Shape.Gouges("-130,260,-160,420,12 -60,166,-110,230,9 196,220,220,350,11"), Inks.Undead.Light);
    }

    /// <summary>The rock round the mouth of the cave, with teeth of ice.</summary>
    static void Jaw(Print p)
    {
        float side = p.Middle, corner = side - 16;
        var cheek = side * .7f;
        var mouth = Shape.Closed($"{-corner},330 {-cheek},110 0,50 {cheek},110 {corner},330 {cheek},540 0,572 {-cheek},540");
        // The rock is a box, 20 wider than the picture on both sides, with the mouth cut out.
        p.Flat(Shape.Box(-side - 20, -20, side * 2 + 40, 700).Without(mouth), Ink);

        var random = new Random(12);
        for (var x = -side * .86f; x < side * .86f; x += 44)
        {
            // The cube keeps the roots nearly level in the middle and bends them inwards at the
            // sides. At x = 0 they are at 36 and 590, hidden behind the edges of the mouth at 50
            // and 572.
            float fromMiddle = MathF.Abs(x) / side, roof = 36 + 150 * MathF.Pow(fromMiddle, 3), floor = 590 - 90 * MathF.Pow(fromMiddle, 3);
            // Within 30 of x = 170 on both sides hangs a fang of 190; the others measure 60 to
            // 120.
            var fang = MathF.Abs(MathF.Abs(x) - 170) < 30 ? 190 : 60 + 60 * random.NextSingle();
            Icicle(p, x, roof, fang);
            // The lower teeth point upwards through their negative length: a fang of 190 is
            // answered by one of 106. None stand where x is from -170 to -90.
            if (x is < -170 or > -90)
                Icicle(p, x + 20, floor, -30 - fang * .4f);
        }
    }

    /// <summary>It hangs from (x, y) or, with a negative length, stands there.</summary>
    static void Icicle(Print p, float x, float y, float length) =>
        p.Part(Shape.Closed($"-26,0* -13,{length * .4f} 0,{length}* 13,{length * .4f} 26,0*").Moved(x, y),
            Moods.Snow with { Lift = .3f, Period = 12 });
}
