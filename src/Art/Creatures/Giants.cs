/*
 * Paints two giants, a bearded one behind a forest and a troll with a ladle, working from the
 * shoulders forward to whatever stands nearest the viewer. ForestGiant sets up the hair Cut and
 * passes it to BeardedHead, which varies it for mane, brows, beard and moustache. HillTroll does
 * its work in one method, and there the sequence of mouth, teeth, lip, tongue and tusks decides
 * what overlaps what.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Giants
{
    [Creature]
    static void ForestGiant(Print p)
    {
        p.Backdrop(Inks.Goblin, 440, 250, 164);
        var hair = new Cut { Angle = 84, Bend = .3f, Solid = 1.15f, Rim = 2, Halo = 6, Period = 14 };

        // the sky ends before his head does, and the forest at his shoulders
        p.Part("-40,720* -30,470 60,390 180,350 360,350 470,400 560,480 620,720*", new Cut { Gain = .5f, Rim = 2.2f });
        // The shift lifts the crown off the card: the mane's top at y 24 lands near -107. The
        // block ends before the forest, so the trees are not moved along with the head.
        using (p.Place(-34, -132, 1.06f))
            BeardedHead(p, hair);
        // Heights fall towards the middle, from 300 and 330 at the sides to 90 at x 244, which
        // leaves the beard in view. Stretching 1.6 times about its own x widens a tree without
        // moving it sideways.
        foreach (var (x, height, seed) in new[]
        {
            (22, 300, 1), (96, 220, 2), (590, 330, 4), (524, 270, 3), (452, 350, 7), (392, 190, 6), (170, 130, 5), (316, 110, 8), (244, 90, 9),
        })
            p.Part(Trees.Pine(x, 690, height, seed).Stretched(1.6f, 1, x), new Cut { Lift = .04f, Rim = 2, Halo = 8, Solid = 1 });
    }

    /// <summary>
    /// The head is built around x 264, and the caller's placement moves it to where it belongs.
    /// Mane, face, eyes, beard, moustache and nose must follow in this order, since each laps over
    /// something before it.
    /// </summary>
    static void BeardedHead(Print p, Cut hair)
    {
        var skin = new Cut { Lift = .32f, Rim = 1.8f, Solid = .66f, Halo = 5 };
        var mane = Shape.Closed("264,24 370,40 430,110 440,230 470,340 430,440 264,470 98,440 60,340 90,230 98,110 160,40");
        // Below y 230 the mane is shaggy; above that a weight of .15 keeps the crown nearly
        // smooth.
        p.Part(Shape.Fur(mane, 44, 40, 90, 3, at => at.Y > 230 ? 1 : .15f), hair with { Gain = .8f });
        p.Part("264,76 350,96 384,170 376,280 330,340 200,340 154,280 146,170 180,96", skin);
        // Shades the right half of the face. Its outer points from 350,96 to 330,340 are those of
        // the face itself, so a change to one outline needs the other.
        p.Flat("266,80* 350,96 384,170 376,280 330,340 266,344*", Ink);

        // he looks down, as one looks for a coin
        p.BothSides(264, 0, mirror =>
        {
            // In this block x counts outwards from 264: the corner at 22 lands at 286 and at 242.
            p.Flat("22,216* 50,190 96,194 114,220* 90,246 46,244", Ink);
            p.Flat("36,222* 60,212 88,212 102,222* 84,236 54,236", Eyes);
            p.Flat(Shape.Oval(66, 229, 9, 8), Ink);
            p.Part(Shape.Fur(Shape.Closed("6,196* 40,152 104,150 134,206* 100,196 50,200"), 20, 22, mirror ? 30 : 20, 3),
                hair with { Angle = 20, Lift = mirror ? .3f : .1f });
        });

        // a beard that birds could nest in
        var beard = Shape.Closed("130,268* 190,318 264,330 338,318 398,268* 424,380 390,480 330,560 264,610 200,560 136,480 104,380");
        p.Part(Shape.Fur(beard, 50, 40, 90, 7, at => at.Y > 400 ? 1 : .1f), hair with { Lift = .24f, Crease = "270,380 264,480 280,600" });
        p.Part("264,318* 330,308 400,350 440,420* 360,410 300,390 264,356*", hair with { Angle = -40, Lift = .12f });
        // The other half of the moustache, x becoming 528 - x, with the strand angle reversed. Its
        // higher lift sets it off from the half on the shaded side.
        p.Part("264,318* 198,308 128,350 88,420* 168,410 228,390 264,356*", hair with { Angle = 40, Lift = .36f, Solid = .9f });
        // The nose comes last and covers the upper end of the seam between the halves of the
        // moustache.
        p.Part("246,190* 282,190* 296,250 322,300 306,334 264,344 222,334 206,300 232,250", skin with { Halo = 7, Lift = .34f });
    }

    [Creature]
    static void HillTroll(Print p)
    {
        p.Backdrop(Inks.Goblin, 330, 170, 176);
        var skin = new Cut { Lift = .14f, Rim = 1.9f, Solid = .76f, Halo = 5 };

        p.Part("-20,720* 0,500 90,390 230,330 420,330 550,390 630,500 640,720*", skin with { Gain = .5f });
        p.Part("176,190* 120,130 70,140* 90,200 130,250 190,262*", skin);
        p.Part("480,190* 536,130 586,140* 566,200 526,250 466,262*", skin with { Rim = 2.4f });

        // a head that is mostly jaw
        p.Part("330,40 410,56 460,116 480,200 540,290 540,390 460,470 330,492 200,470 120,390 120,290 180,200 200,116 250,56", skin);
        p.Ink("330,44 320,14 300,0 | 352,44 360,10 384,2 | 310,48 290,24 264,20", 9);

        // tiny eyes under one long brow
        foreach (var side in new[] { -1, 1 })
        {
            // The sockets sit at 330 plus and minus 74, at 256 and 404. The pupils are centred on
            // 324 and not on 330, so both eyes glance the same way; mirroring one eye would make
            // him squint.
            p.Flat(Shape.Oval(330 + side * 74, 190, 34, 28), Ink);
            p.Flat(Shape.Circle(330 + side * 70, 194, 17), Eyes);
            p.Flat(Shape.Circle(324 + side * 70, 198, 6), Ink);
        }
        // Laid over the sockets, the brow cuts off their tops and narrows the eyes.
        p.Part("176,168* 210,122 280,120 330,150 380,120 450,122 484,168* 440,176 380,172 330,196 280,172 220,176",
            skin with { Lift = .24f });

        // the underlip goes first, tusks and all; it licks it
        p.Flat("170,352* 250,320 330,316 410,320 490,352* 470,420 330,440 190,420", Mouth);
        p.Flat(Shape.Teeth("230,330 330,322 430,330", 4, 26, .6f, 3, .1f), p.Inks.Light);
        p.Part("146,372* 230,396 330,402 430,396 514,372* 520,430 440,480 330,496 220,480 140,430", skin with { Lift = .2f, Halo = 6 });
        // Drawn after the lip so that the tongue hangs over it.
        p.Part("350,380 400,360 440,384 436,440 404,466 372,440",
            new Cut { Fill = Tongue, Light = p.Inks.Glow, Glow = Blood, Rim = 0, Halo = 5 });
        p.Part("186,400* 180,340 196,284* 222,340 226,404*", new Cut { Lift = .6f, Solid = .4f, Halo = 6 });
        p.Part("470,400* 478,340 462,284* 440,340 434,404*", new Cut { Lift = .4f, Solid = .5f, Halo = 6 });

        // a nose like a potato
        p.Part("330,170 376,196 412,260 394,320 330,340 266,320 244,260 284,196",
            skin with { Lift = .28f, Halo = 7, Crease = "272,310 288,290 310,304 | 354,304 372,290 388,308" });

        // a ladle, for the cook
        p.Limb("40,720,17 48,420,15 60,220,14", new Cut { Lift = .24f, Halo = 6 });
        p.Part("-6,110* 60,96 134,110* 130,180 64,222 0,180", new Cut { Lift = .24f, Rim = 2, Halo = 6 });
        p.Part(Shape.Oval(64, 108, 70, 24), new Cut { Lift = .5f, Halo = 4 });
        p.Flat(Shape.Oval(64, 106, 55, 14), Ink);
        // Four fingers, 30 apart, drawn after the handle so that they close around it. The first
        // starts at y 372 and the last at 462.
        foreach (var finger in new[] { 0, 1, 2, 3 })
            p.Limb($"92,{372 + finger * 30},18 50,{364 + finger * 30},19 14,{374 + finger * 30},16", skin with { Lift = .24f });
    }
}
