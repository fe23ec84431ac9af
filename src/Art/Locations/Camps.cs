/*
 * Draws three scenes: a hill of goblin caves, a ruined outpost and a charcoal burners' camp. Each
 * method marked [Location] sets the background with p.Land and then adds its pieces from far to
 * near, so the order of the calls matters. Most helpers place themselves with p.Place and draw
 * around (0, 0), and the placement ends when they return. y grows downwards, so heights above a
 * foot are negative. Random numbers come from fixed seeds, which keeps a scene the same each time
 * it is drawn.
 */
using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

/// <summary>Where people or goblins have settled, for a while.</summary>
static class Camps
{
    /// <summary>A hill like a cheese, with a light in every hole and the washing out to dry.</summary>
    [Location]
    static void GoblinCaves(Print p)
    {
        p.Land(Moods.Harvest with { Accent = Inks.Goblin.Accent }, 110, 190, 140, 460);
        p.Part("""
            -620,700* -620,520 -480,440 -380,450 -300,350 -236,330 -190,240 -130,170 -50,140 30,160 90,230 130,250
            170,330 250,360 300,430 400,440 500,500 620,500 620,700*
            """, new Cut { Solid = .95f, Period = 16, Gain = .8f, Crease = "-130,170 -150,300 -260,520 | 90,230 60,360 120,600" });

        // Sizes are radii. Three of the holes, with 50, 70 and 50, exceed 42 and get a goblin.
        foreach (var (x, y, size) in new[]
        {
            (-46, 236, 50), (76, 330, 32), (-150, 356, 36), (-10, 440, 70), (156, 450, 50), (-150, 510, 36),
            (-260, 470, 34), (-390, 520, 34), (-500, 560, 26), (280, 520, 34), (390, 530, 28), (500, 570, 24),
        })
            Hole(p, x, y, size, hasResident: size > 42);
        Ladder(p, -106, 480, -66, 280);
        Ladder(p, 100, 500, 84, 366);
        Washing(p);
    }

    /// <summary>A lit hole, from which a goblin may look out.</summary>
    static void Hole(Print p, float x, float y, float radius, bool hasResident)
    {
        // Everything below is drawn for a radius of 40; a hole of 70 is scaled by 1.75, goblin and
        // rim included.
        using var _ = p.Place(x, y, radius / 40);
        var hole = Shape.Circle(0, 0, 40);
        p.Flat(hole, p.Inks.Glow, 6);
        p.Flat(hole, Ink);
        // Three units smaller than the ink beneath it, which leaves a dark rim.
        p.Flat(Shape.Circle(0, 0, 37), Lamplight);
        if (hasResident)
            p.GoblinHead(GoblinMood.Sly, 0, 10, .26f);
    }

    static void Ladder(Print p, float footX, float footY, float topX, float topY)
    {
        // The rails stand 26 apart at the foot and 20 at the top, so the ladder narrows upwards.
        p.Flat(Shape.Tube($"{footX - 13},{footY},4 {topX - 10},{topY},4"), p.Inks.Glow, 0);
        p.Flat(Shape.Tube($"{footX + 13},{footY},4 {topX + 10},{topY},4"), p.Inks.Glow, 0);
        // Gives six rungs, at .1, .26 and so on to .9. On the ladder from (-106, 480) to (-66,
        // 280) the first lies at (-102, 460).
        for (var share = .1f; share < 1; share += .16f)
        {
            float x = footX + (topX - footX) * share, y = footY + (topY - footY) * share;
            p.Flat(Shape.Tube($"{x - 12},{y},3 {x + 12},{y},3"), p.Inks.Glow);
        }
    }

    /// <summary>
    /// The line is tied 6 below the tops of the two poles, and the clothes are placed along it. All
    /// of these are fixed points, so moving a pole means moving the rest too.
    /// </summary>
    static void Washing(Print p)
    {
        p.Flat(Shape.Tube("36,170,6 44,70,5"), Ink);
        p.Flat(Shape.Tube("220,360,6 226,200,5"), Ink);
        p.Ink("44,76 120,150 226,206", 6);
        p.Flat("""
            70,104* 100,132* 92,182* 60,160* | 116,146* 160,176* 176,200* 160,208* 154,232* 122,214* 124,186* 106,170*
            | 176,184* 208,200* 204,250* 192,222* 178,240*
            """, Ink);
    }

    /// <summary>A kettle still hangs before the fallen palisade.</summary>
    [Location]
    static void LostOutpost(Print p)
    {
        p.Land(Moods.Violet, 70, 200, 128, 500);
        p.Part(Below($"{-Edge},440* -300,420 0,450 300,424 {Edge},450*"), new Cut { Fill = Moods.Violet.Ground, Gain = 0, Rim = 0 });
        p.Flat(Shape.Tube("66,530,9 60,300,8 66,84,6"), Ink);
        p.Flat("64,92* 110,110 150,92 206,112* 170,130 190,150* 150,152 168,186* 110,168 66,190*", Ink);

        var random = new Random(8);
        // Stakes stand 38 apart. The gap leaves out the seven from -176 to 52, and since it is
        // tested before any random number is drawn, changing it also changes the stakes to its
        // right.
        for (var x = -594; x < 600; x += 38)
        {
            if (x is > -190 and < 90)
                continue;
            // The stakes at 90, 128 and 166 beside the gap lean by 16 and draw one random number;
            // the others draw two, for a lean from -2 to 2 and a height from 190 to 230.
            float lean = x is > 60 and < 200 ? 16 : 4 * random.NextSingle() - 2, height = 190 + 40 * random.NextSingle();
            Stake(p, x, 560, height, lean);
        }
        Stake(p, 60, 566, 130, 66);

        // Comes after the stakes to cover their feet, which reach down to about 580.
        var ground = Below($"{-Edge},540* -200,520 0,500 200,520 {Edge},540*");
        p.Flat(ground, Ink);
        p.Firelit(ground, -60, 560, 360);
        Kettle(p);
    }

    static void Stake(Print p, float x, float foot, float height, float lean)
    {
        // (0, 0) is the foot, so the stake leans about the point where it stands. Its tip begins
        // 34 below the top: at a height of 190 the shoulders are at -156.
        using var _ = p.Place(x, foot, 1, lean);
        p.Part($"-17,20* -18,{-height + 34}* 0,{-height}* 18,{-height + 34}* 17,20*",
            new Cut { Angle = 10, Solid = 1, Halo = 3, Rim = 1.3f });
    }

    static void Kettle(Print p)
    {
        using var _ = p.Place(-60, 560, 1.1f);
        // The large middle flame comes last and so lies in front of the small ones.
        foreach (var (x, size) in new[] { (-34, .34f), (34, .34f), (0, .5f) })
            p.Flame(x, 10, size, x * .4f);
        // The two poles cross at (0, -226) and end in tips on the far side.
        p.Flat(Shape.Tube("-124,20,8 0,-226,7 18,-262,0 | 124,20,8 0,-226,7 -18,-262,0"), Ink, 1);
        // The box removes the ring below -126, leaving the upper arc as a handle. Its ends reach 8
        // below the rim of the kettle, which is drawn over them.
        p.Flat(Shape.Ring(0, -130, 56, 48).Without(Shape.Box(-80, -126, 160, 100)), Ink);
        p.Flat(Shape.Tube("0,-220,4 0,-180,4"), Ink);
        p.Part("-70,-134* 70,-134* 62,-118 76,-84 56,-48 0,-36 -56,-48 -76,-84 -62,-118", new Cut { Lift = .1f, Halo = 6, Rim = 2 });
    }

    /// <summary>A kiln breathes out; the axe rests before the moon.</summary>
    [Location]
    static void CharcoalCamp(Print p)
    {
        p.Land(Moods.Rust with { Accent = Amber }, -110, 240, 140, 480);
        // Smoke goes before the kilns, which cover its beginning: the left one starts at 400,
        // while its kiln reaches up to about 387. x also serves as seed, so the columns differ.
        foreach (var (x, y, size) in new[] { (-420, 400, .7f), (460, 400, .7f), (130, 300, .9f) })
            Smoke(p, x, y, size, (int)x);
        var ground = Below($"{-Edge},470* 0,460 {Edge},470*");
        p.Flat(ground, Ink, 4);
        p.Firelit(ground, 120, 560, 360);
        Kiln(p, -420, 500, .9f);
        Kiln(p, 460, 500, .9f);
        Kiln(p, 130, 530, 1.7f);
        Logs(p, 236, 610);
        Logs(p, -520, 604);
        ChoppingBlock(p);
    }

    static void Smoke(Print p, float x, float y, float size, int seed)
    {
        var random = new Random(seed);
        // Circles 36 apart, enough to rise past y = 0: from 400 at size .7 there are 15 + 4 = 19.
        // The drift grows with the square of i, the radius stops growing steadily at the twelfth
        // step. The query is lazy and draws from random, so it should be run through once, as Join
        // does.
        var billows = Enumerable.Range(0, (int)(y / size / 36) + 4).Select(i =>
            Shape.Circle(i * i * .9f + 14 * random.NextSingle(), -i * 36, 16 + MathF.Min(i, 12) * 5.5f + 12 * random.NextSingle()));
        using var _ = p.Place(x, y, size);
        p.Part(Shape.Join(billows), new Cut { Light = p.Inks.Glow, Glow = p.Inks.Ground, Solid = 1.1f, Rim = 0, Period = 16 });
    }

    static void Kiln(Print p, float x, float y, float size)
    {
        using var _ = p.Place(x, y, size);
        p.Part("-110,20* -96,-50 -50,-110 0,-126 50,-110 96,-50 110,20*", new Cut { Solid = .95f, Bend = 1 });
        p.Flat("-20,20* -18,-20 0,-36 18,-20 20,20*", Blood, 4);
        p.Flat("-13,20* -12,-10 0,-24 12,-10 13,20*", Amber);
    }

    /// <summary>Three felled trunks, seen from their ends.</summary>
    static void Logs(Print p, float x, float foot)
    {
        // Two trunks below and one in the hollow between them. Their centres are less than two
        // radii apart, so the pile shows no gaps.
        foreach (var (atX, atY) in new[] { (x - 42, foot - 40), (x + 42, foot - 40), (x, foot - 112) })
        {
            p.Flat(Shape.Circle(atX, atY, 44), Ink);
            p.Flat(Shape.Circle(atX, atY, 36), p.Inks.Glow);
            p.Flat(Shape.Ring(atX + 2, atY + 2, 22, 13), Ink);
        }
    }

    static void ChoppingBlock(Print p)
    {
        p.Blade(BladeKind.Axe, -196, 214, 1.1f, 158, mirror: true);
        p.Part("-206,680* -196,464* -40,464* -24,680*", new Cut { Angle = 84, Solid = 1, Halo = 7 });
        // The oval spans the upper edge of the block, from -196 to -40, and makes its flat top
        // look round.
        p.Part(Shape.Oval(-118, 464, 79, 22), new Cut { Lift = .5f, Halo = 6 });
    }
}
