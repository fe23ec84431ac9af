/*
 * Paints four creatures of iron, clay, stone and gravel on a Print. Each [Creature] method sets up
 * a Cut for its material, and derived copies give the single pieces their own bevel and lift.
 * Paired or jointed pieces are left to helpers that receive that Cut, or only a position and
 * scale. Helpers that call Place dispose it on return, so they can be called one after another
 * without their placements adding up. Whatever is drawn later lies in front, which is how fists,
 * palms and clods of earth come to cover the bodies.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Creatures;

static class Golems
{
    [Creature]
    static void IronGolem(Print p)
    {
        p.Backdrop(Inks.Goblin, 300, 170, 178);
        var iron = new Cut { Lift = .1f, Solid = .85f, Rim = 2.2f, Halo = 6 };

        // a chest like a stove, its door ajar
        p.Part("120,300* 480,300* 500,720* 100,720*", iron with { Bevel = 40, Gain = .4f });
        p.Flat("210,640* 214,540 300,500 386,540 390,640*", Amber, 4);
        // The white core lies inside the Amber glow, whose edge stays visible around it.
        p.Flat("250,640* 258,584 300,556 342,584 350,640*", Light);
        // Bars over the fire: 20 wide and 50 apart, they leave gaps of 30 for the glow, so they
        // must follow it.
        p.Ink("250,490 250,570 250,660 | 300,480 300,570 300,660 | 350,490 350,570 350,660", 20);

        // a bucket for a head, sunk between the shoulders
        p.Part("192,130* 240,84* 360,84* 408,130* 420,430* 360,470* 240,470* 180,430*", iron with { Bevel = 34, Lift = .2f });
        p.Part("176,196* 424,196* 430,236* 170,236*", iron with { Bevel = 12, Lift = .3f });
        p.Flat("190,244* 410,244* 404,312* 196,312*", Ink);
        p.Flat("206,262* 394,262* 388,292* 212,292*", BossEyes);
        p.Flat("250,269* 350,269* 346,284* 254,284*", Light);
        // This strip runs down across the eye slit from x 282 to 318 and parts the one slit into
        // two eyes.
        p.Part("286,100* 314,100* 318,440* 300,470* 282,440*", iron with { Lift = .34f, Halo = 6 });
        p.Ink("220,350 224,390 230,430 | 252,350 254,392 256,438 | 348,350 346,392 344,438 | 380,350 376,390 370,430", 16);

        // plates on its shoulders stand up like gates
        p.BothSides(mirror => Pauldron(p, iron, mirror));
    }

    /// <summary>
    /// Here x counts outwards from the middle line at 300. The inner edge at 110 therefore lands at
    /// 410 and 190, just inside the sides of the head, and being drawn later makes the head look
    /// sunk between the plates.
    /// </summary>
    static void Pauldron(Print p, Cut iron, bool mirror)
    {
        p.Part("330,720* 320,420* 150,400* 130,500 160,600 190,720*", iron with { Gain = .7f });
        p.Part("120,420* 128,290 160,190 210,130* 262,150 330,210* 340,470* 230,480 160,460*", iron with { Lift = .16f, Bevel = 60 });
        p.Part("110,452* 126,410* 230,434 340,430* 340,480* 220,486*", iron with { Lift = .28f, Bevel = 14 });
        // Rivets along the band, a black disc with a glowing one of half its radius inside. They
        // follow the slope of the band, so move them with it.
        foreach (var (x, y) in new[] { (150, 440), (206, 456), (262, 460) })
        {
            p.Flat(Shape.Circle(x, y, 12), Ink);
            p.Flat(Shape.Circle(x, y, 6), p.Inks.Glow);
        }
    }

    [Creature]
    static void ClayGolem(Print p)
    {
        p.Backdrop(Inks.Goblin, 350, 186, 180);
        var clay = new Cut { Lift = .1f, Rim = 2, Solid = .78f, Halo = 6 };

        // it bends down from shoulders broader than the card
        p.Part("-20,720* 0,560 70,420 190,330 330,240 470,200 580,240 640,340 660,720*",
            clay with { Gain = .7f, Crease = "420,300 500,420 500,640" });

        // a head like a loaf, thrust forward, with a jaw that somebody forgot to finish
        p.Part("""
            230,110 300,72 380,80 440,130 466,210 462,300 480,370 460,440 390,490 300,500 210,484 150,430 146,370 172,310
            160,250 176,170
            """, clay with { Lift = .22f, Crease = "320,210 310,280 322,350" });
        p.Part("160,262* 164,216 206,190 262,200 304,262* 262,240 206,244", clay with { Lift = .3f });
        p.Part("464,254* 456,208 420,186 368,196 330,260* 368,236 420,238", clay with { Lift = .14f });
        p.Ink("216,412 280,428 350,424 420,396", 17);
        // The eyes are pressed in after the ridges above them and overlap their lower edges. The
        // second is slightly smaller.
        ThumbEye(p, 232, 296, 1);
        ThumbEye(p, 394, 290, .92f);

        // the seal in its brow, cracked by now
        p.Flat(Shape.Oval(316, 142, 60, 46), Ink);
        // Cutting the smaller oval out of the larger leaves a ring 11 wide at the sides and 10 at
        // top and bottom, with the black of the seal showing inside. The star below reaches 30
        // from the centre and so stays clear of the ring.
        p.Flat(Shape.Oval(316, 142, 50, 37).Without(Shape.Oval(316, 142, 39, 27)), Eyes);
        p.Flat("316,120* 324,136 346,142* 324,148 316,164* 308,148 286,142* 308,136", Eyes);
        p.Ink("340,170 330,200 350,224", 11);

        RaisedPalm(p, clay);
    }

    /// <summary>No further.</summary>
    static void RaisedPalm(Print p, Cut clay)
    {
        // Arm, palm and fingers are drawn around a point in the palm, so the whole hand can be
        // moved or tilted here.
        using var _ = p.Place(88, 420, 1, -8);
        p.Limb("10,360,80 0,200,70 0,60,58", clay with { Gain = .8f });
        var finger = clay with { Lift = .2f, Halo = 7, Bend = .9f };
        p.Limb("-52,-20,26 -66,-90,28 -64,-140,26 | 0,-40,28 0,-120,30 4,-176,27 | 52,-20,27 66,-92,29 78,-140,26", finger);
        // The palm covers the roots of the three fingers, while the thumb comes afterwards and
        // lies across it.
        p.Part("-80,-10 -30,-54 40,-52 84,-10 84,50 40,96 -40,96 -82,50", clay with { Lift = .18f, Crease = "-60,20 0,0 70,16" });
        p.Limb("60,60,28 112,20,28 140,-30,24", finger);
    }

    /// <summary>A deep print of its maker's thumb, and a light at its end.</summary>
    static void ThumbEye(Print p, float x, float y, float scale)
    {
        // The ovals sink as they shrink, with centres at 0, 4 and 6, so the light lies low in the
        // hollow. At scale .92 the socket is about 51.5 by 42.3 in half width and height.
        using var _ = p.Place(x, y, scale);
        p.Flat(Shape.Oval(0, 0, 56, 46), Ink);
        p.Flat(Shape.Oval(2, 4, 27, 21), Amber);
        p.Flat(Shape.Oval(0, 6, 15, 11), Light);
    }

    [Creature]
    static void StandingStone(Print p)
    {
        p.Backdrop(Inks.Goblin, 330, 176, 180);
        var stone = new Cut { Bevel = 50, Lift = .12f, Rim = 2.4f, Solid = .9f, Halo = 7 };

        // a menhir with a broken top
        p.Part("138,170* 150,66* 316,48* 330,96* 382,108* 396,146* 458,150* 466,360* 490,720* 100,720* 126,380*",
            stone with { Bevel = 36, Lift = .26f, Crease = "330,100 316,170 330,230 | 180,520 200,600 190,700" });
        // A black fringe along the broken top, drawn over the stone.
        p.Flat(Shape.Fur(Shape.Closed("150,70* 230,46 310,50* 230,62"), 36, 16, -80, 4), Ink);

        // two deep cuts for eyes, and something old awake in them
        foreach (var (cut, ember) in new[]
        {
            ("164,250* 280,296* 276,336* 176,300*", "184,268* 268,303* 264,320* 190,290*"),
            ("436,240* 320,296* 324,336* 428,290*", "418,260* 332,303* 336,320* 414,282*"),
        })
        {
            p.Flat(cut, Ink, 4);
            p.Flat(ember, Eyes);
        }
        p.Ink("200,420 260,408 340,412 404,404", 16);

        Fist(p, stone, 186, 520, .9f, mirror: false);
        // Both fists stand 114 from the middle line at 300, this one flipped.
        Fist(p, stone, 414, 520, .9f, mirror: true);
    }

    /// <summary>Boulders that have learnt to hold.</summary>
    static void Fist(Print p, Cut stone, float x, float y, float scale, bool mirror)
    {
        using var _ = p.Place(x, y, scale, -8, mirror);
        var block = stone with { Bevel = 22, Lift = .2f, Solid = .75f };
        // The arm comes first, then three finger blocks, and last the thumb, which lies across
        // their lower ends.
        p.Part("-60,80* 70,70* 120,340* -110,340*", stone with { Gain = .6f });
        p.Part("-110,10* -96,-50* -60,-66* -36,-30* -40,40* -90,50*", block);
        p.Part("-40,-20* -30,-80* 14,-92* 34,-50* 26,40* -30,46*", block);
        p.Part("32,-50* 50,-84* 90,-70* 104,-10* 88,40* 34,40*", block);
        p.Part("-104,50* -60,20* 20,34* 66,14* 84,60* 40,104* -50,110*", block with { Lift = .28f });
    }

    [Creature]
    static void GravelWorm(Print p)
    {
        p.Backdrop(Inks.Goblin, 350, 186, 172);

        // rings, the lowest first
        var ring = new Cut { Lift = .06f, Rim = 2, Solid = .8f, Halo = 6 };
        // Listed from the ground up, so each ring overlaps the one beneath. A ring turns about its
        // own centre, which tilts it without moving it, and the turn grows to -42 to meet the head
        // at -24.
        foreach (var (x, y, width, height, turn) in new[]
        {
            (392, 640, 150, 80, 0), (402, 560, 144, 76, 0), (406, 480, 140, 74, -6),
            (400, 400, 138, 74, -14), (380, 326, 138, 76, -26), (340, 266, 140, 80, -42),
        })
            p.Part(Shape.Oval(x, y, width, height).Turned(turn, x, y), ring);

        // a mouth of stones
        using (p.Place(238, 236, 1, -24))
        {
            p.Part(Shape.Oval(0, 0, 140, 158), ring with { Lift = -.02f, Bevel = 24 });
            p.Flat(Shape.Oval(0, 4, 112, 128), Mouth);
            p.Flat(Shape.Oval(0, 4, 66, 78), Ink);
            p.Flat(Shape.Teeth(Circle(70, 82), 9, 34, .7f, 5, .3f), p.Inks.Glow);
            p.Flat(Shape.Teeth(Circle(116, 132), 11, 62, .68f, 3, .2f), p.Inks.Light);
        }

        // burst ground
        var clod = new Cut { Bevel = 24, Lift = .1f, Solid = .85f, Rim = 1.6f, Halo = 6 };
        // The clods are drawn last, to bury the foot of the lowest ring.
        p.Part("140,700* 150,560* 220,500* 270,560* 310,700*", clod);
        p.Part("-20,700* 0,600* 90,560* 170,620* 180,700*", clod);
        p.Part("290,700* 300,610* 380,560* 450,620* 470,700*", clod);
        p.Part("440,700* 470,570* 560,520* 620,600* 620,700*", clod);
        p.Part("44,420* 90,396* 116,430* 84,460* 50,452*", clod);
        p.Part("520,290* 560,280* 574,320* 540,336*", clod);
        p.Part("60,90* 94,74* 110,104* 80,122*", clod);
    }

    /// <summary>
    /// Seventeen points in steps of a sixteenth turn, so the last falls on the first and closes the
    /// ring. For 70 by 82 it goes from 70,4 through about 0,86 and -70,4 to about 0,-78; the 4
    /// matches the centre of the mouth's ovals. With y pointing down it passes along the top from
    /// left to right, the direction that turns the teeth inwards.
    /// </summary>
    static string Circle(float width, float height) => string.Join(' ', Enumerable.Range(0, 17)
        .Select(i => i * MathF.Tau / 16).Select(angle => $"{MathF.Cos(angle) * width},{4 + MathF.Sin(angle) * height}"));
}
