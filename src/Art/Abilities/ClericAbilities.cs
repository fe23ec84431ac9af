/*
 * Draws the pictures of the Cleric's abilities, one for each method marked as an ability. Each
 * starts with a backdrop and lays its shapes from back to front, so later calls cover earlier
 * ones. The star is the common motif: Star computes its outline, and Sign paints it in two layers
 * on the hand and on the shield.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Abilities;

static class ClericAbilities
{
    [Ability]
    static void Rebuke(Print p)
    {
        p.Backdrop(Inks.Cleric, 250, 170, 160);

        // a flat hand: no further
        var finger = new Cut { Lift = .2f, Solid = .7f, Rim = 1.8f, Halo = 6, Bend = 1 };
        p.Place(230, 250, 1, 10);
        p.Limb("""
            -66,-20,25 -82,-90,24 -92,-150,20 | -24,-40,27 -32,-130,26 -36,-200,21 | 26,-40,27 26,-140,26 26,-212,21 |
            70,-20,26 80,-110,25 86,-170,20
            """, finger);
        // The palm covers the roots of the four fingers; the thumb comes after it, because it lies
        // across the palm.
        p.Part("-96,-30 -60,-60 0,-64 60,-60 100,-30 104,50 70,110 56,240* -56,240* -66,110 -100,40", finger with { Bend = .8f });
        p.Limb("60,90,32 110,50,28 146,-10,24 166,-50,19", finger);
        Sign(p, 0, 30, 64);
    }

    [Ability]
    static void CleanseUndead(Print p)
    {
        p.Backdrop(Inks.Cleric, 240, 170, 166);
        p.Flame(110, 420, 1.2f, -10);
        p.Flame(370, 420, 1.3f, 10);
        // The largest flame comes last of the three and stands before its neighbours.
        p.Flame(240, 424, 2.2f);
        p.FireHeight = .6f;
        p.Skull(240, 270, .56f, sparks: false);
    }

    [Ability]
    static void Banish(Print p)
    {
        p.Backdrop(Inks.Cleric, 250, 150, 140);
        SKPath hole = Shape.Oval(240, 322, 168, 40), edge = Shape.Oval(240, 316, 226, 66), front = Shape.Box(-20, 320, 520, 100);
        p.Flat(edge, Ink, 8);
        Glow(edge);
        p.Flat(hole, Ink);

        // whoever goes down holds on to nothing
        p.Limb("240,380,46 246,270,42 256,216,34", new Cut { Lift = .1f, Rim = 1.6f });
        p.Hand(HandPose.Claw, 256, 232, .98f, 20);

        // Paints the front of the rim again, over the arm that was drawn down to y 380. The box
        // starts at y 320, so the far rim stays behind the arm, which thus seems to rise out of
        // the hole.
        p.Flat(edge.Grown(8).Without(hole).Within(front), Ink);
        Glow(edge.Without(hole.Grown(6)).Within(front));

        void Glow(SKPath shape)
        {
            p.Flat(shape, Light);
            // Amber fills just the part inside a narrower oval, so the outer border stays light.
            p.Flat(shape.Within(Shape.Oval(240, 320, 194, 50)), Amber);
        }
    }

    [Ability]
    static void BlindingLight(Print p)
    {
        p.Backdrop(Inks.Cleric, 240, 150, 200);
        // Largest first, or the smaller stars would vanish: the dark one reaches 247.8, the amber
        // one 236 and the light one about 193.5.
        foreach (var (size, colour) in new[] { (1.05f, Ink), (1, Amber), (.82f, Light) })
            p.Flat(Star(240, 150, 14, 236 * size, 96 * size), colour);

        // who holds it up can't be seen for it
        p.Limb("150,460,60 200,380,52 236,330,42", new Cut { Gain = .7f, Rim = 2, Halo = 8, Bend = .5f });
        p.Hand(HandPose.Fist, 244, 330, 1.1f, 12);
    }

    [Ability]
    static void ProtectiveWard(Print p)
    {
        p.Backdrop(Inks.Cleric, 240, 190, 186);
        using (p.Place(240, 200, 1, 6))
        {
            var shield = Shape.Closed("0,-184* 60,-150 140,-140* 144,-20 110,90 0,190* -110,90 -144,-20 -140,-140* -60,-150");
            p.Part(shield, new Cut { Bevel = 30, Lift = .4f, Rim = 2, Halo = 9 });
            // The same outline at .8 leaves the outer shield visible as a frame.
            p.Part(shield.Scaled(.8f), new Cut { Bevel = 50, Lift = .1f, Rim = 1.4f, Solid = 1.1f, Halo = 6 });
            Sign(p, 0, -16, 124);
        }
    }

    /// <summary>The burning star that the Cleric serves.</summary>
    static void Sign(Print p, float x, float y, float size)
    {
        // At size 64 the amber points reach 64 and the notches 25.6; the light star inside reaches
        // 44.8 and 19.2.
        p.Inked(Star(x, y, 8, size, size * .4f), Amber, 7);
        p.Flat(Star(x, y, 8, size * .7f, size * .3f), Light);
    }

    static SKPath Star(float x, float y, int rays, float outer, float inner) => Shape.Polygon(Enumerable.Range(0, rays * 2).Select(i =>
    {
        // Points alternate between tip and notch, starting with a tip straight up. With 8 rays
        // there are 16 points, 22.5 degrees apart, so point 4 is the tip to the right.
        var (sin, cos) = MathF.SinCos(MathF.PI * i / rays);
        var reach = i % 2 == 0 ? outer : inner;
        return new SKPoint(x + sin * reach, y - cos * reach);
    }));
}
