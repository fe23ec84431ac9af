using static Movra.Art.Kit.Palette;

namespace Movra.Art.Adventurers;

/// <summary>Somebody whom chance will choose.</summary>
static class UnknownPictures
{
    static readonly Inks Dusk = Inks.Ranger with { Accent = Rgb(0x4A5F86), Ground = Rgb(0x232F4C) };

    [Adventurer(480, 640)]
    static void RandomImage(Print p)
    {
        p.Backdrop(Dusk, 240, 240, 176);
        p.Place(0, 76);
        Stranger(p);
    }

    /// <summary>A slot of the party that is still empty.</summary>
    [Adventurer(640, 240)]
    static void RandomHorizontal(Print p)
    {
        p.Backdrop(Dusk, 190, 124, 118);
        p.Place(38, -10, .62f);
        Stranger(p);
    }

    static void Stranger(Print p)
    {
        p.Part("240,300* 330,340 410,400 452,520 470,800* 10,800* 28,520 70,400 150,340",
            new Cut { Gain = .7f, Rim = 1.8f, Solid = 1.2f, Bend = .4f, Crease = "300,380 340,500 350,700 | 190,380 150,500 140,700" });
        p.Hood(240, 210, 1.02f);
        var question = Lettering.Word("?", 240, 280, 190).Grown(3);
        p.Flat(question, Amber);
    }
}
