/*
 * Paints three open landscapes, each from back to front after Land has painted the sky and put the
 * origin in the middle. Much of the ground is drawn by Lines, which takes one function whose level
 * curves become the cuts and another for the tone. Those functions receive picture coordinates, so
 * they subtract p.Middle where they need x from the middle. Turned things such as sails and skull
 * are drawn inside a Place that ends with its scope.
 */
using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

/// <summary>Land without a wood.</summary>
static class OpenCountry
{
    /// <summary>An ox skull on cracked ground under a moon too large for the sky.</summary>
    [Location]
    static void BarrenPlains(Print p)
    {
        const float horizon = 400;
        p.Land(Moods.Drought, 60, 300, 200, horizon);
        var plain = Below($"{-Edge},{horizon}* {Edge},{horizon}*");
        p.Flat(plain, Ink, 4);
        CrackedEarth(p, horizon);
        p.Flame(266, horizon + 4, .22f);

        p.BareTree(110, horizon + 26);
        using var _ = p.Place(-96, 468, .96f, -14);
        OxSkull(p);
    }

    static void CrackedEarth(Print p, float horizon)
    {
        const int rows = 13, halfRow = 26;
        var plates = Shape.Build(path =>
        {
            for (var row = 0; row < rows; row++)
                for (var column = -halfRow; column <= halfRow; column++)
                {
                    var corners = new[]
                    {
                        Corner(column, row), Corner(column + 1, row), Corner(column + 1, row + 1), Corner(column, row + 1),
                    };
                    float x = corners.Average(corner => corner.X), y = corners.Average(corner => corner.Y);
                    // Each plate shrinks towards its own centre, to 88 percent across and 74
                    // percent down, and the ink left bare between neighbours forms the cracks.
                    path.AddPoly([.. corners.Select(corner => new SKPoint(x + (corner.X - x) * .88f, y + (corner.Y - y) * .74f))], true);
                }
        });
        var middle = p.Middle;
        // Light falls with the distance from the fire: within about 180 the colour is full glow,
        // at 310 the tone is .75 and the mix .63, and from 527 on it is plain ground.
        p.Lines(plates, (_, y) => y, (x, y) => 1.25f - SKPoint.Distance(new(x, y), p.Fire) / 620, 40,
            (_, _, tone) => p.Inks.Ground.Towards(p.Inks.Glow, Math.Clamp((tone - .4f) * 1.8f, 0, 1)), .5f, .6f);

        SKPoint Corner(int column, int row)
        {
            // The number depends on column and row alone, so plates that share a corner work out
            // the same point and fit together.
            var n = column * 57 + row * 1013;
            // Both directions shrink by the same factor towards the horizon. Without the jitter,
            // row 0 lies 11 below it with corners 9 apart, row 13 lies 261 below with corners 219
            // apart. Odd rows shift by half a plate. With noise from 0 to 1 the .55 keeps the
            // divisor above zero in row 0, at .2 or more.
            float away = rows / (row + .55f + .7f * (Noise.Of(n) - .5f)), side = column + (row % 2) * .5f + .7f * (Noise.Of(n + 7) - .5f);
            return new(side * 210 / away, horizon + 250 / away);
        }
    }

    static void OxSkull(Print p)
    {
        var bone = new Cut { Lift = .34f, Halo = 6, Solid = .7f };
        p.Limb("-40,-46,15 -96,-44,15 -146,-76,11 -160,-130,0 | 40,-46,15 96,-44,15 146,-76,11 160,-130,0", bone);
        p.Part("-50,-66* 0,-74 50,-66* 64,-30 44,10 34,60 36,104 0,118 -36,104 -34,60 -44,10 -64,-30",
            bone with { Angle = 60, Crease = "0,-50 0,60" });
        p.Flat("-52,-26 -28,-32 -20,-8 -36,6 | 52,-26 28,-32 20,-8 36,6 | -20,84* -6,72 -8,100* | 20,84* 6,72 8,100*", Ink);
    }

    /// <summary>A windmill with three arms; the crows have taken what is left of the fourth.</summary>
    [Location]
    static void OldMill(Print p)
    {
        p.Land(Moods.Harvest, 36, 222, 166, 520);

        // stubble fields that climb to the mill
        p.Part(Below($"{-Edge},500* -420,470 -200,492 0,436 160,430 340,476 {Edge},440*"), new Cut { Gain = 0, Rim = 1 });
        var middle = p.Middle;
        // The angle round a point behind the mill, 60 right of the middle at y 400, makes the
        // furrows fan out from there. Times 330 with a period of 15, they are about 2.6 degrees
        // apart.
        p.Lines(Below($"{-Edge},520* -300,500 -100,500 60,446 200,450 {Edge},520*"), (x, y) => MathF.Atan2(y - 400, x - middle - 60) * 330,
            (x, y) => .75f - SKPoint.Distance(new(x, y), p.Fire) / 1100, 15, (_, _, _) => Inks.Land.Glow, .5f, .95f);

        p.Part("-36,450* -22,330 -14,236* 86,236* 96,330 112,450* 38,462", new Cut { Angle = 12, Solid = 1, Bend = .6f });
        p.Part("-30,244* -14,196 36,164 86,196 104,244* 36,254", new Cut { Lift = .1f, Rim = 1.6f });
        p.Window(24, 330, 1.3f);
        p.Shine("-17,24* -17,-14 0,-28 17,-14 17,24*", 36, 424);

        foreach (var turn in new[] { 14f, 104f, 194f })
            Sail(p, turn);
        // The fourth arm completes the quarter turns at 284, as a bare, shorter spar. The block
        // ends the turn at once, because hub and crows are placed in the scene's coordinates.
        using (p.Place(30, 224, 1, 284))
            p.Flat(Shape.Tube("0,0,8 4,-80,7 -2,-188,5"), Ink);
        p.Part(Shape.Circle(30, 224, 17), new Cut { Lift = .2f });
        // The crows sit on the bare arm but are placed by hand: at x -96 the spar passes y 193 and
        // the feet come to 178 + .8 × 18, about 192. Turn the arm and they must move too.
        foreach (var (x, y, size) in new[] { (-142, 168, 1), (-96, 178, .8f), (-52, 190, 1f) })
            Crow(p, x, y, size);
    }

    static void Sail(Print p, float turn)
    {
        using var _ = p.Place(30, 224, 1, turn);
        p.Flat(Shape.Tube("0,0,9 0,-100,8 0,-214,5"), Ink);
        var frame = Shape.Box(2, -208, 54, 164);
        // Five rows of two holes, cut right through so the sky shows. Holes 16 wide at 10 and 34
        // leave a lath of 8 between them.
        var gaps = Enumerable.Range(0, 5).SelectMany(row => new[] { 10, 34 }.Select(x => Shape.Box(x, -202 + row * 32, 16, 23)));
        p.Flat(frame.Without(gaps), Ink);
    }

    static void Crow(Print p, float x, float y, float size) => p.Flat(Shape.Closed(
        "-30,-30* -20,-38 -8,-36 0,-22 20,-8 38,14* 14,8 2,10 0,18* -6,18* -8,8 -20,-4 -22,-22").Scaled(size).Moved(x, y), Ink);

    /// <summary>A pale blade of stone; even the grass leans away from it.</summary>
    [Location]
    static void TheWhiteMonolith(Print p)
    {
        p.Land(Inks.Land with { Accent = Inks.Wizard.Accent }, 0, 250, 176, 520);
        p.Part(Below($"{-Edge},450* -380,470 -180,500 0,512 200,500 400,462 {Edge},440*"), new Cut { Gain = 0, Rim = 1 });
        var middle = p.Middle;
        p.Lines(Below($"{-Edge},480* -200,520 0,526 200,520 {Edge},470*"), (x, y) => MathF.Atan2((y - 500) * 2.2f, x - middle) * 300,
            (x, y) => .8f - MathF.Abs(x - middle) / 520, 15, (_, _, _) => p.Inks.Ground, .5f, .95f);

        p.Flat("-50,546* -60,170* 26,20* 60,190* 52,550* 0,562*", Ink, 9);
        // The pale and the dark face share the edge from 26,20 over 18,210 to 8,562; change it in
        // both or a gap opens.
        p.Flat("-50,546* -60,170* 26,20* 18,210* 8,562*", Inks.Undead.Light);
        p.Flat("26,20* 60,190* 52,550* 8,562* 18,210*", p.Inks.Ground);
        p.Ink("-14,104 -2,160 -18,210 -6,270 -12,310", 7);

        p.Traveller(-118, 560);
        foreach (var side in new[] { -1, 1 })
            foreach (var foot in new[] { 566f, 616, 676 })
                BentGrass(p, side, foot);
    }

    static void BentGrass(Print p, int side, float foot)
    {
        // Seeded by the row, so left and right draw the same numbers. Rows nearer the viewer start
        // closer in, at 134, 84 and 24; on the left the furthest starts at 234, which leaves room
        // for the traveller.
        var random = new Random((int)foot);
        for (var x = 700 - foot + (side < 0 && foot < 600 ? 100 : 0); x < Edge; x += 30)
        {
            var tall = 80 + 50 * random.NextSingle();
            // The tip leans outwards on either side: a blade with tall at 100 ends 90 away from
            // the middle and 60 up, while its root goes 50 below foot.
            var blade = Shape.Tube($"0,50,13 {side * tall * .14f},{-tall * .3f},9 {side * tall * .9f},{-tall * .6f},0")
                .Moved(side * (x + 14 * random.NextSingle()), foot);
            p.Flat(blade, Ink, 4);
            if (random.NextSingle() < .6f)
                p.Flat(blade, p.Inks.Ground);
        }
    }
}
