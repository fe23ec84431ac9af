/*
 * Draws the pictures of the Beast Master's abilities, one for each method marked as an ability.
 * Each begins with a backdrop and then lays shapes from back to front on the Print it is given, so
 * the order of calls decides what covers what. Where a picture calls Place, the points after it
 * are relative to that spot, scale and turn; the others use the card's own coordinates. The bait
 * and the paw print are helpers that set up a place of their own and give it back when they
 * return.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Abilities;

static class BeastMasterAbilities
{
    [Ability]
    static void TameBeast(Print p)
    {
        p.Backdrop(Inks.BeastMaster, 290, 150, 140);
        p.Place(220, 190, 1.04f, -8);
        // The shared look of the coat. Parts that need something else take a copy by "with", which
        // leaves this one unchanged.
        var fur = new Cut { Solid = .85f, Rim = 1.6f };

        p.Part("-40,-90* -36,-150 0,-206* 24,-150 30,-90*", fur);
        var neck = Shape.Closed("-120,-60 -40,-60 20,60 30,140 50,300* -280,300* -220,100");
        // The last argument weighs the fur by place: a point at x -120 gets 1, one at x 30 gets
        // .4, so the throat is smoother than the nape.
        p.Part(Shape.Fur(neck, 50, 40, 130, 3, at => at.X < 0 ? 1 : .4f), fur with { Gain = .7f, Solid = 1, Angle = 60 });

        // tongue, head, ear
        p.Part("100,50* 150,44* 156,90 140,130 116,124 104,90", new Cut { Fill = Tongue, Gain = .6f, Rim = 0 });
        // Comes after the tongue, so that the jaw covers its root.
        var head = Shape.Closed("""
            180,0 184,26 160,46 110,60 60,84 10,110 -60,110 -110,50 -120,-30 -90,-90 -30,-120 30,-104 66,-64 110,-40 160,-24
            """);
        // Fur grows just at the back of the jaw: (-60,110) gives 1, while (110,60) on the muzzle
        // gives 0 and stays smooth.
        p.Part(Shape.Fur(head, 44, 36, 150, 4, at => at.X < 20 && at.Y > 0 ? 1 : 0),
            fur with { Lift = .16f, Crease = "60,-60 90,-20 150,-10" });
        p.Part("-110,-40* -134,-120 -104,-214* -50,-150 -22,-80* -60,-50",
            fur with { Lift = .2f, Crease = "-70,-60 -90,-120 -100,-190", CreaseWidth = 8 });
        p.Part("150,-26 180,-14 190,8 176,22 156,8", new Cut { Halo = 3, Gain = .5f, Period = 9 });
        p.Ink("174,32 120,38 70,44 40,26", 9);
        // Three layers make the eye: a dark shape, a slightly smaller coloured one that leaves a
        // dark edge, and the pupil. Another order would hide the smaller ones.
        p.Flat("16,-48* 40,-66 70,-50* 44,-38", Ink, 4);
        p.Flat("20,-48* 40,-62 64,-50* 44,-41", Eyes);
        p.Flat(Shape.Circle(46, -51, 8), Ink);

        // the collar
        p.Limb("-150,50,20 -100,110,22 -20,134,22 40,112,20", new Cut { Fill = Blood, Glow = Amber, Lift = .1f, Halo = 7, Rim = 0 });
        p.Inked(Shape.Ring(0, 166, 28, 13), Light, 6);
    }

    [Ability]
    static void SetSnares(Print p)
    {
        p.Backdrop(Inks.BeastMaster, 262, 150, 140);
        p.Place(232, 226, .92f, 14);
        var iron = new Cut { Lift = .2f, Rim = 1.8f, Halo = 7 };

        // the chain, both jaws, what they hold ready
        p.Limb("0,130,14 -70,196,14 -200,200,14", iron);
        // Just the right half is written down, and BothSides adds its mirror image. The jaw ends
        // at x 0, where the halves meet.
        p.BothSides(0, 0, _ =>
        {
            // The teeth go first, so that the iron jaw covers their roots.
            p.Part(Shape.Teeth("126,-196 180,-90 168,30 110,100", 4, 100, .9f, 3, .1f), new Cut { Lift = .5f, Halo = 5, Period = 10 });
            p.Limb("118,-200,20 184,-90,25 170,36,27 96,112,29 0,136,29", iron);
        });
        p.Part(Shape.Oval(0, 96, 84, 24), iron with { Lift = .4f });
        Ham(p, -4, 44);
    }

    /// <summary>Bait: a ham on its bone, about 100 wide and 190 high.</summary>
    static void Ham(Print p, float x, float y)
    {
        // The place ends with the method, so the caller draws on in its own frame. The height runs
        // from the knuckles at -106 - 15 = -121 down to 62.
        using var _ = p.Place(x, y, 1, 16);
        p.Part(Shape.Join(Shape.Tube("0,-30,11 0,-96,11"), Shape.Circle(-12, -106, 15), Shape.Circle(12, -106, 15)),
            new Cut { Lift = .5f, Halo = 6 });
        p.Part("0,-62 34,-40 54,10 40,50 0,62 -40,50 -54,10 -34,-40",
            new Cut { Fill = Blood, Glow = Amber, Lift = .04f, Rim = 0, Halo = 6 });
    }

    /// <summary>An owl carries off the card that lay last.</summary>
    [Ability]
    static void AnimalSentry(Print p)
    {
        p.Backdrop(Inks.BeastMaster, 240, 130, 150);
        // Must stand before Place, as its position is meant in the card's coordinates, and before
        // the owl, which hangs over it.
        p.HiddenCard(240, 330, .74f, 8);
        p.Place(240, 124, .86f, -4);
        p.Wing(WingKind.Feathered, 44, 50, .74f, 16);
        p.Wing(WingKind.Feathered, -44, 50, .74f, -16, mirror: true);
        var feathers = new Cut { Lift = .14f, Solid = .9f, Rim = 1.6f };
        p.Part(Shape.Fur(Shape.Closed("0,-60 80,-20 90,50 60,106 0,126 -60,106 -90,50 -80,-20"), 22, 26, 90, 3), feathers);

        // talons first
        foreach (var x in new[] { -84, -50, -16, 16, 50, 84 })
        {
            // Three toes share a leg that starts at x -48 or 48. For x -84 the toe runs from
            // (-48,90) to (-84,152), and its claw spans -96 to -72 at the top.
            p.Limb($"{(x < 0 ? -48 : 48)},90,16 {x},126,15 {x},152,12", feathers with { Lift = .5f });
            p.Flat($"{x - 12},152* {x + 12},152* {x + 8},180 {x - 6},200*", Ink);
        }

        // head with its horns of feathers, eyes, beak
        p.Part("0,-90 50,-110 120,-150* 110,-60 100,10 60,50 0,60 -60,50 -100,10 -110,-60 -120,-150* -50,-110", feathers with { Halo = 6 });
        foreach (var side in new[] { -1, 1 })
            p.Eye(EyeKind.Round, side * 46, -26, .98f);
        // The brow follows the eyes so that it can overlap their upper edge, which makes the look
        // stern.
        p.Part("0,-40* 50,-70 112,-108* 90,-60 20,-20 0,-6* -20,-20 -90,-60 -112,-108* -50,-70", feathers with { Halo = 5, Lift = .2f });
        p.Part("0,-20* 18,6 10,26 0,46* -10,26 -18,6", new Cut { Lift = .4f, Halo = 5 });
    }

    /// <summary>A stag looks up from behind its own grave.</summary>
    [Ability]
    static void Hunt(Print p)
    {
        p.Backdrop(Inks.BeastMaster, 240, 150, 170);
        var hide = new Cut { Lift = .14f, Rim = 2, Halo = 7 };
        // Antlers and ears are given relative to (240,130), the middle of the head, and go first
        // so that the head covers their roots.
        p.BothSides(240, 130, _ =>
        {
            p.Limb("""
                70,-50,14 62,-90,11 70,-128,0 | 128,-54,13 136,-96,10 160,-134,0 |
                18,-20,18 50,-50,18 120,-52,18 180,-80,14 204,-136,0
                """, hide);
            p.Part("40,4* 80,-20 144,-14* 116,24 56,34*", hide);
        });
        p.Part("240,92 290,104 312,140 290,190 280,250 262,280 218,280 200,250 190,190 168,140 190,104", hide with { Lift = .2f });
        p.Eyes(EyeKind.Glow, 240, 156, 40, .7f, 8, colour: Eyes);
        p.Flat("214,240* 240,232 266,240* 254,262 226,262", Ink);

        // The stone starts at y 268 and the muzzle ends at 280, so it must come after the stag to
        // hide his chin.
        p.Part("110,440* 114,330* 150,282 200,268 280,268 330,282 366,330* 370,440*",
            new Cut { Bevel = 30, Lift = .5f, Solid = .6f, Rim = 0, Halo = 9 });
        PawPrint(p, 240, 338, .5f, 0);
    }

    /// <summary>Prints in the snow lead to whoever left them.</summary>
    [Ability]
    static void Tracking(Print p)
    {
        p.Backdrop(Inks.BeastMaster, 340, 120, 112);

        // a wolf stands on the ridge
        p.Flat("""
            262,200* 272,160 262,134 246,176* 232,190 232,150 250,112 290,98 330,102 350,80 366,50 372,20* 386,40 396,24* 404,48
            430,62 450,76* 440,88 414,92 404,120 396,150 398,200* 380,200* 374,152 340,146 300,146 284,166 282,200*
            """, Ink);

        var snow = Shape.Closed("-20,250* 120,206 300,184 500,196* 500,420* -20,420*");
        // Painted over the wolf, whose paws reach y 200, so that he stands in the snow and not on
        // it.
        p.Part(snow, new Cut { Bevel = 60, Lift = .7f, Solid = .5f, Rim = 0, Halo = 8 });
        foreach (var (x, y, size) in new[] { (92, 326, .7f), (236, 322, .46f), (290, 252, .32f), (372, 234, .22f) })
            PawPrint(p, x, y, size, 20);
    }

    static void PawPrint(Print p, float x, float y, float scale, float turn)
    {
        // Toes and pad shrink and turn together around the given point. At scale .5 the outer left
        // toe, at -92, lies 46 to the left.
        using var _ = p.Place(x, y, scale, turn);
        foreach (var (toeX, toeY, lean) in new[] { (-92, -10, -24), (-36, -70, -8), (36, -70, 8), (92, -10, 24) })
            p.Flat(Shape.Oval(toeX, toeY, 28, 40).Turned(lean, toeX, toeY), Ink);
        p.Flat("0,-14 44,6 82,54 68,96 30,90 0,82 -30,90 -68,96 -82,54 -44,6", Ink);
    }
}
