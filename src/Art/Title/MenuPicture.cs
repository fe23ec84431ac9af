/*
 * Paints the menu's background from back to front: sky, the creature on the hill, far firs, the
 * clearing, nearer firs, the party, and the nearest firs. Draw holds that order, and each step
 * covers what lies behind it, so moving a call changes what is hidden. Nearly everything is
 * measured from the fire at (FireX, FireY): the gaps in the woods, the height of the trees, the
 * rings on the ground.
 */
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Title;

/// <summary>
/// Four people at a fire, and what looks down at them. The left third stays quiet for a menu; a very wide screen may cut off 85 units above
/// and below.
/// </summary>
static class MenuPicture
{
    /// <summary>
    /// The outlines of the hill, the ground and the shadows are written in page units round this
    /// point, so they have to be moved by hand if it changes.
    /// </summary>
    const float FireX = 846, FireY = 596;

    [Sprite("Title", 1280, 720, "Menu", 1.5f)]
    static void Draw(Print p)
    {
        p.Fire = new(FireX, FireY - 20);
        p.FireHeight = .3f;
        p.Reach = 330;
        p.Sky(Inks.Land, FireX, 252, 172, 520);
        // The shift of 16 downwards ends with this statement and doesn't reach the woods.
        using (p.Place(0, 16))
            Watcher(p);
        Woods(p, 560, 150, 300, 3, 0);
        Clearing(p);
        Woods(p, 650, 300, 420, 8, .5f);
        Party(p);
        // With a gap of 560 the firs stay out from 286 to 1406, so this row stands at the left
        // edge only.
        Woods(p, 790, 560, 560, 15, .3f);
    }

    /// <summary>A hill with antlers and eyes.</summary>
    static void Watcher(Print p)
    {
        var dark = new Cut { Gain = .2f, Rim = 2.2f, Bevel = 60, Period = 14, Halo = 3 };
        p.BothSides(FireX, 0, _ =>
        {
            p.Limb("""
                86,196,8 80,150,6 96,106,0 | 150,186,8 158,130,6 140,84,0 | 206,152,7 232,110,5 226,70,0 |
                112,200,7 126,226,5 156,236,0 | 18,262,13 60,206,12 130,192,11 200,162,9 240,140,6 276,92,0
                """, dark with { Bevel = 0, Period = 11 });
        });
        var back = Shape.Closed("""
            400,640* 470,520 590,440 690,392 752,344 790,288 812,250 846,240 880,250 902,288 940,344 1002,392 1102,440 1222,520 1292,640*
            """);
        // The fur is full between 360 and 560 and a fifth of that elsewhere, which keeps the head
        // and the foot of the hill calmer.
        p.Part(Shape.Fur(back, 40, 22, -90, 5, at => at.Y is > 360 and < 560 ? 1 : .2f), dark);
        p.Part("782,262* 740,232 716,238* 744,276 790,290*", dark);
        p.Part("910,262* 952,232 976,238* 948,276 902,290*", dark);
        p.Part("846,236 884,246 898,288 886,350 872,398 846,414 820,398 806,350 794,288 808,246", dark with { Gain = .45f, Bevel = 0 });
        p.Flat(Shape.Gouges("830,392,836,380,3 862,392,856,380,3 834,404,858,404,3"), Inks.Land.Glow);
        p.Eyes(EyeKind.Glow, FireX, 306, 24, .42f, -14, Eyes);
    }

    /// <summary>Firs that stand the closer together the farther they are from the fire.</summary>
    static void Woods(Print p, float foot, float gap, float height, int seed, float gain)
    {
        // A fixed seed gives the same wood each time the picture is made.
        var random = new Random(seed);
        for (float x = -30; x < 1320; x += height * .13f * (.7f + .6f * random.NextSingle()))
        {
            // Beside the fire a fir has .45 to .8 of the height, from 700 units away on .85 to 1.2
            // of it. For 300 that is 135 to 240, and 255 to 360.
            float away = MathF.Abs(x - FireX), tall = height * (.45f + .35f * random.NextSingle() + .4f * Math.Clamp(away / 700, 0, 1));
            // Drawn before the gap is tested, so that a tree left out uses up as many random
            // numbers as one that stands, and another gap doesn't change the rest of the wood.
            var shape = random.Next();
            if (away < gap)
                continue;
            // The foot rises towards the fire, by 60 at the most: a fir 400 units away stands 30
            // higher than foot.
            p.Part(Trees.Pine(x, foot - 60 * Math.Clamp(1 - away / 800, 0, 1), tall, shape),
                new Cut { Gain = gain, Rim = gain > 0 ? .8f : 0, Accent = Inks.Land.Ground, Period = 13, Solid = 1.2f, Halo = 2 });
        }
    }

    /// <summary>The ground is cut in rings round the fire.</summary>
    static void Clearing(Print p)
    {
        var ground = Shape.Closed("-20,740* -20,600 300,560 600,514 846,498 1080,512 1300,566 1300,740*");
        p.Flat(ground, Ink);
        // Light falls from 1.25 at the fire by 1 for each 330 units, so the brightest colour ends
        // at a distance of about 175 and the middle one at about 280.
        p.Lines(ground, (x, y) => Distance(x, y) + (Noise.At(x * .02f, y * .05f, 9) - .5f) * 16,
            (x, y) => 1.25f - Distance(x, y) / 330, 13,
            (_, _, light) => light > .72f ? Rgb(0xE8823A) : light > .4f ? Inks.Beast.Accent : Inks.Beast.Ground, .4f, .97f);

        // The 7 flattens the rings, as ground seen from the side: 100 units up or down count as
        // much as 265 sideways.
        static float Distance(float x, float y) => MathF.Sqrt((x - FireX) * (x - FireX) + (y - FireY) * (y - FireY) * 7);
    }

    static void Party(Print p)
    {
        // The second log runs the other way, so the two cross under the flames.
        foreach (var side in new[] { -35, 35 })
            p.Flat(Shape.Gouge(FireX - side, FireY + 4, FireX + side, FireY - 8, 7), Ink, 3);
        p.Flame(FireX - 12, FireY - 2, .22f, -10);
        p.Flame(FireX + 13, FireY - 2, .24f, 9);
        p.Flame(FireX, FireY, .4f);

        // Shadows, from the feet of the four figures away from the fire. They come first, so that
        // the figures stand on them.
        p.Flat("712,608* 764,612* 620,690* 520,680* | 770,640* 816,650* 730,745* 590,745*", Ink);
        p.Flat("986,608* 934,612* 1080,690* 1180,680* | 928,640* 880,650* 960,745* 1110,745*", Ink);

        // archer, wizard, warrior, cleric
        Figure(p, 738, 622, "-44,0* -38,-70 -28,-108 -12,-120 -14,-140 -2,-158 16,-150 22,-132 14,-118 28,-104 34,-60 40,0*",
            "34,-6,3 58,-50,4 62,-90,4 58,-130,4 34,-176,3");
        Figure(p, 792, 650, "-40,0* -34,-70 -24,-104 -8,-112 -46,-118* -16,-132 4,-196* 20,-132 50,-120* 18,-112 28,-96 34,-50 40,0*",
            "-54,6,4 -50,-170,4");
        Figure(p, 904, 650, "-46,0* -42,-60 -42,-100 -18,-112 -26,-138* -8,-150 14,-148 30,-138* 18,-112 44,-100 48,-56 46,0*",
            "58,4,5 54,-150,5");
        p.Part("938,546* 954,544* 968,534* 966,572* 954,562* 938,562*", new Cut { Gain = 0, Rim = 0, Halo = 2 });
        Figure(p, 958, 620, "-42,0* -34,-64 -30,-100 -14,-114 -18,-138 -2,-160* 18,-140 18,-122 14,-114 28,-104 38,-60 44,0*",
            "-52,4,4 -48,-150,4");
    }

    /// <summary>Somebody who faces the fire, with a staff or a weapon.</summary>
    static void Figure(Print p, float x, float foot, string cloak, string staff)
    {
        // Outlines are written with the ground at y = 0 and up as negative, so foot is where the
        // figure stands. A hat at -196 ends up 129 units high.
        using var _ = p.Place(x, foot, .66f);
        // The staff goes first, and the cloak covers it where they overlap.
        p.Limb(staff, new Cut { Period = 9, Halo = 3, Rim = 0 });
        p.Part(cloak, new Cut { Gain = 1.1f, Rim = 0, Period = 9, Solid = .9f, Halo = 4 });
    }
}
