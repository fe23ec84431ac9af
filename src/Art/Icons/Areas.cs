using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>The areas of the board that the player can go to; the map, the graveyard and the runes have signs elsewhere.</summary>
static class Areas
{
    /// <summary>A lantern.</summary>
    [Icon]
    public static SKPath Watch() => Join(Ring(50, 14, 14, 7), Closed("50,12* 80,32* 20,32*"), Closed("24,37* 76,37* 84,84* 16,84*"),
        Closed("12,89* 88,89* 88,99* 12,99*"))
        .Without(Closed("34,45* 66,45* 72,76* 28,76*")).With(Signs.Fire().Scaled(.32f).Moved(34, 44));

    [Icon("Camp")]
    public static SKPath Tent() => Join(Closed("44,10* 56,10* 99,94* 62,94* 50,58* 38,94* 1,94*"),
        Closed("40,0* 48,4* 60,22* 52,24* | 60,0* 52,4* 40,22* 48,24*"));

    /// <summary>The party.</summary>
    [Icon]
    public static SKPath HeroesView()
    {
        var one = Closed("50,2 66,8 70,26 62,42* 88,52 96,92* 4,92* 12,52 38,42* 30,26 34,8");
        return one.Scaled(.66f).Moved(17, 36).Over(Join(one.Scaled(.56f).Moved(-6, 8), one.Scaled(.56f).Moved(50, 8)));
    }
}
