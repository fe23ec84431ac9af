using static Movra.Art.Kit.Palette;

namespace Movra.Art.Board;

/// <summary>What stands round the clearing, as flat pictures in the depth of the board.</summary>
static class Forest
{
    static readonly Inks Pines = Inks.Beast with { Accent = Rgb(0x2C4468), Glow = Rgb(0xB5602C), Light = Rgb(0xE89A48) };
    static readonly Inks Night = Inks.Land with { Night = Rgb(0x0E0F1A), Ground = Rgb(0x1A2740), Accent = Rgb(0xB09C74) };

    [Sprite("Board", 260, 560)] static void PineLeft1(Print p) => Pine(p, 1, fireAtLeft: true);
    [Sprite("Board", 260, 560)] static void PineLeft2(Print p) => Pine(p, 2, fireAtLeft: true);
    [Sprite("Board", 260, 560)] static void PineRight1(Print p) => Pine(p, 3, fireAtLeft: false);
    [Sprite("Board", 260, 560)] static void PineRight2(Print p) => Pine(p, 4, fireAtLeft: false);

    static void Pine(Print p, int seed, bool fireAtLeft)
    {
        p.Inks = Pines;
        p.Fire = new(fireAtLeft ? -200 : 460, 640);
        p.Cold = new(fireAtLeft ? .8f : -.8f, -.6f);
        p.Part(Trees.Pine(130, 552, 530, seed), new Cut { Gain = .9f, Rim = 1.6f, Solid = 1.2f, Halo = 2 });
    }

    /// <summary>The night over the land below the camp, with far woods at its foot.</summary>
    [Sprite("Board", 1280, 400)]
    static void Sky(Print p)
    {
        p.Sky(Night, 880, 250, 38, 430);
        for (int i = 0; i < 76; i++) p.Flat(Trees.Pine(i * 17 + 5 * (i % 3), 400, 44 + 17 * (i * 7 % 5), i), Ink);
    }

    /// <summary>Begins with the same lines, so that it can stand on its head above the other: without moon and woods.</summary>
    [Sprite("Board", 1280, 400)]
    static void HighSky(Print p) => p.Sky(Night, 880, -1000, 38, 900);

    /// <summary>The edge of the woods, black before the sky, with undergrowth in which much can hide.</summary>
    [Sprite("Board", 1280, 170)]
    static void Thicket(Print p)
    {
        p.Inks = Pines;
        p.Cold = new(.5f, -.8f);
        for (int i = 0; i < 44; i++)
            p.Part(Trees.Pine(14 + i * 29 + 9 * (i % 3), 172, 84 + 15 * (i * 5 % 6), i + 90), new Cut { Gain = 0, Rim = .7f, Halo = 1.5f });
        for (int i = 0; i < 66; i++) p.Flat(Trees.Pine(4 + i * 19.6f, 184, 82 + 9 * (i * 7 % 5), i + 30), Ink);
    }
}
