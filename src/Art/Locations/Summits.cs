using static Movra.Art.Kit.Palette;
using static Movra.Art.Locations.Scenery;

namespace Movra.Art.Locations;

/// <summary>Heights where the last night may be spent.</summary>
static class Summits
{
    /// <summary>A castle that grew out of its rock, with a gate like a mouth and the drawbridge for a tongue.</summary>
    [Location]
    static void MountainKeep(Print p)
    {
        p.Land(Moods.Doom, 40, 190, 150, 520);
        p.Inked("-112,-20* -206,150* -164,146* -250,330* -120,118* -164,122* -66,-20*", Light, 7);

        var rock = new Cut { Solid = .95f, Period = 15, Bend = .5f };
        p.Part("-160,400* -150,250* -168,240* -140,140* -112,240* -120,330*", rock);
        p.Part("120,400* 112,200* 96,190* 130,70* 166,190* 150,200* 170,400*", rock);
        p.Part("-76,330* -60,150* -80,140* -20,20* 40,140* 22,150* 40,330*", rock);
        p.Part("""
            -620,700* -620,600* -420,520* -300,440* -230,460* -180,360* -120,330* -90,290*
            -60,300* -60,270* -20,270* -20,290* 20,290* 20,270* 60,270* 60,300*
            110,320* 180,340* 220,440* 300,420* 420,530* 620,590* 620,700*
            """, rock with { Crease = "-180,360 -200,480 -330,640 | 180,340 210,480 330,640" });

        p.Shine("-22,14* 22,-2* 16,22* -10,24*", -62, 356, 1.2f);
        p.Shine("22,14* -22,-2* -16,22* 10,24*", 62, 356, 1.2f);
        p.Inked("-64,500* -66,440 0,398 66,440 64,500*", Blood, 9);
        p.Flat(Shape.Teeth("-62,436 0,398 62,436", 6, 36, .7f), Ink);
        p.Part("-56,494* 56,494* 110,660* -110,660*", new Cut { Angle = 0, Light = Light, Lift = .3f, Solid = 1.2f, Halo = 7 });
    }

    /// <summary>Nobody has lit the beacon, but beyond the last hills there is a line of light.</summary>
    [Location]
    static void LastBeacon(Print p)
    {
        const float horizon = 430;
        p.Land(Inks.Land with { Accent = Inks.Undead.Light }, 100, 180, 140, 620);
        Dawn(p, horizon);
        p.Part(Below($"{-Edge},450* -430,436 -260,456 -100,440 100,456 260,436 420,456 {Edge},440*"), Moods.Distant);
        p.Part(Below($"{-Edge},520* -430,480 -260,510 -60,480 140,510 330,474 {Edge},510*"), new Cut { Gain = 0, Rim = 0 });
        p.Part(Below($"{-Edge},680* -300,610 -100,510 40,450 140,452 280,530 {Edge},660*"),
            new Cut { Solid = 1, Lift = .04f, Crease = "20,470 -30,560 -160,680" });
        Beacon(p);
        p.Flat("-40,500* -36,440 -22,410 -6,440 0,490*", Ink);
        p.Flat(Shape.Tube("-30,446,4 -52,420,4"), Ink);
        p.Flame(-54, 418, .2f);
    }

    static void Dawn(Print p, float horizon)
    {
        p.Level(Shape.Box(-Edge, horizon - 120, Edge * 2, 130), Amber, (_, y) => .9f - (horizon - y) / 110);
        p.Flat(Shape.Box(-Edge, horizon - 14, Edge * 2, 40), Light);
    }

    /// <summary>A bowl of iron on a tower, filled with wood.</summary>
    static void Beacon(Print p)
    {
        p.Part("30,520* 54,330* 146,330* 170,520*", new Cut { Angle = 8, Solid = 1 });
        foreach (var (x, lean) in new[] { (-80, 34), (80, -38), (-34, 12), (44, -14) })
        {
            using var _ = p.Place(100 + x, 264, 1, lean);
            p.Limb("0,0,15 0,-196,12", new Cut { Period = 11, Halo = 7, Lift = .16f });
        }
        p.Part("-14,236* 100,250 214,236* 186,290 140,318 60,318 14,290", new Cut { Halo = 7, Rim = 2, Lift = .06f });
        p.Part("24,342* 30,314* 170,314* 176,342*", new Cut { Lift = .1f });
    }
}
