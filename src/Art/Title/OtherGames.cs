/*
 * Draws four posters of 360 by 480 and a small icon for each of the same four games, all for one
 * atlas. A poster sets its fire first, at a point outside the lower left corner, then lays a sky
 * or backdrop and builds the scene on it from back to front. The icons are plain outlines that are
 * returned instead of printed. Waves serves the lighthouse alone.
 */
using Movra.Art.Icons;
using static Movra.Art.Kit.Palette;

namespace Movra.Art.Title;

/// <summary>Posters and signs of the maker's other games, for the list that recommends them.</summary>
static class OtherGames
{
    const string Atlas = "CrossPromotion";
    const float Width = 360, Height = 480;

    /// <summary>Keep the light burning while the sea rises.</summary>
    [Sprite(Atlas, Width, Height, scale: 1.5f)]
    static void Lighthouse(Print p)
    {
        p.Fire = new(-60, 560);
        p.Sky(Inks.Land, 230, 150, 96, 380);
        // The beam begins within the lantern, at x = 174, and comes before it, so that the lantern
        // hides its point. It runs on to 400, past the edge of the picture.
        p.Flat("174,120* 400,50* 400,150*", Light, strength: .9f);
        p.Part("120,420* 138,160* 192,160* 212,420*", new Cut { Angle = 4, Rim = 2 });
        p.Part("124,160* 128,112* 165,80* 202,112* 206,160*", new Cut { Lift = .2f, Halo = 5 });
        p.Flat("146,150* 148,122* 182,122* 184,150*", Light, 3);
        Waves(p, 400);
    }

    /// <summary>A caravan crosses the desert by the stars.</summary>
    [Sprite(Atlas, Width, Height, scale: 1.5f)]
    static void Caravan(Print p)
    {
        p.Fire = new(-60, 560);
        p.Sky(Inks.Beast, 180, 190, 130, 420);
        p.Part("-20,500* -20,360 90,300 230,330 380,270* 380,500*", new Cut { Bevel = 60, Lift = .1f, Solid = 1.2f });
        // The outline has its feet at y = 0, so each animal stands on its own foot line whatever
        // its size. It is scaled before it is moved, so that the size doesn't shift its place.
        foreach (var (x, foot, size) in new[] { (96f, 312f, .9f), (186f, 326f, 1f), (284f, 318f, 1.1f) })
            p.Flat(Shape.Closed("""
                -40,0* -34,-40 -30,-64 -10,-88 8,-64 22,-60 34,-84* 32,-104 50,-104 54,-94 42,-88* 38,-52 30,-30* 30,0* 24,0* 20,-30*
                -20,-30* -28,0*
                """).Scaled(size).Moved(x, foot), Ink);
    }

    /// <summary>An orchard that grows another fruit each night.</summary>
    [Sprite(Atlas, Width, Height, scale: 1.5f)]
    static void Orchard(Print p)
    {
        p.Fire = new(-60, 560);
        p.Sky(Inks.Undead, 200, 180, 120, 400);
        p.Part("-20,500* -20,410 180,380 380,410* 380,500*", new Cut { Bevel = 40, Solid = 1.2f });
        p.Limb("160,420,26 176,330,18 170,240,14", new Cut { Rim = 2 });
        p.Part(Shape.Fur(Shape.Closed("170,110 260,130 310,200 280,270 170,290 70,270 40,200 86,130"), 20, 30, 80, 4),
            new Cut { Rim = 1.8f, Gain = .8f });
        // The fruits come after the crown of the tree, which would cover them otherwise. Their
        // places all lie inside its outline.
        foreach (var (x, y) in new[] { (96, 214), (150, 160), (196, 236), (246, 180), (132, 262) })
        {
            p.Inked(Shape.Circle(x, y, 15), Amber, 4);
        }
    }

    /// <summary>A duel of two kings who have lost their crowns.</summary>
    [Sprite(Atlas, Width, Height, scale: 1.5f)]
    static void TwoCrowns(Print p)
    {
        p.Fire = new(-60, 560);
        p.Backdrop(Inks.Boss, 180, 190, 130);
        using (p.Place(74, 430, .94f, 38))
            p.Blade(BladeKind.Sword, 0, 0);
        // The mirror image of the first sword: 74 and 286 are both 106 from the middle at 180, and
        // the angle changes its sign. The first placing has to end before this one, or the two
        // would add up.
        using (p.Place(286, 430, .94f, -38))
            p.Blade(BladeKind.Sword, 0, 0);
        p.Part("110,130* 96,50* 140,92* 180,30* 220,92* 264,50* 250,130*", new Cut { Lift = .3f, Halo = 6 });
    }

    /// <summary>
    /// The outlines written out for these icons keep within 0 to 100 both ways.
    /// </summary>
    [Icon(atlas: Atlas)]
    static SKPath LighthouseIcon() => Shape.Join(Shape.Closed("36,98* 40,36* 60,36* 64,98*"), Shape.Closed("36,32* 50,8* 64,32*"),
        Shape.Closed("68,20* 98,6* 98,42* 68,30* | 32,20* 2,6* 2,42* 32,30*"));
    /// <summary>
    /// The sign is halved and moved to the right, to stand in the sky over the dune.
    /// </summary>
    [Icon(atlas: Atlas)]
    static SKPath CaravanIcon() => MenuSigns.Brightness().Scaled(.5f).Moved(44, 0)
        .With(Shape.Closed("0,90* 30,50 56,66 100,44* 100,98* 0,98*"));
    [Icon(atlas: Atlas)]
    static SKPath OrchardIcon() => Shape.Closed("50,34 70,24 92,36 94,62 78,90 50,94 22,90 6,62 8,36 30,24")
        .With(Shape.Closed("46,30* 44,4* 54,2* 56,30* | 58,18* 70,2 90,4* 80,18"));
    [Icon(atlas: Atlas)]
    static SKPath TwoCrownsIcon() => Shape.Closed("10,90* 2,24* 30,50* 50,10* 70,50* 98,24* 90,90*");

    /// <summary>
    /// Rows of water from y downwards, each 34 below the last. The lower rows are drawn later and
    /// cover the foot of those behind.
    /// </summary>
    static void Waves(Print p, float y)
    {
        // Only the top 20 units of a row get tufts: for y = 400 the second row starts at about 434
        // and is ragged down to 454. Its sides and its bottom at 520 lie outside the poster and
        // stay smooth.
        for (var row = 0; row < 3; row++)
            p.Part(Shape.Fur(Shape.Closed($"""
                -30,{y + row * 34}* 120,{y - 8 + row * 34} 250,{y + 6 + row * 34} 390,{y - 4 + row * 34}* 390,520* -30,520*
                """),
                18, 46, -60, row + 3, at => at.Y < y + row * 34 + 20 ? 1 : 0), new Cut { Gain = .7f, Rim = 1.4f, Solid = 1.1f });
    }
}
