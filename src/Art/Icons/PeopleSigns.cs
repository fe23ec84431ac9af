using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>What one player is to another.</summary>
static class PeopleSigns
{
    /// <summary>Somebody who can be called to the fire.</summary>
    [Icon]
    static SKPath Invite() => Guest().Scaled(.86f, 0, 100).Without(Circle(78, 26, 27))
        .With(ConfirmButtons.Plus().Scaled(.42f).Moved(57, 5));

    [Icon]
    static SKPath Unfriend() => Guest().Scaled(.86f, 0, 100).Without(Box(50, 8, 60, 34)).With(Closed("56,18* 98,17* 98,31* 56,32*"));

    [Icon]
    static SKPath Blocked() => Ring(50, 50, 48, 36).With(Closed("18,26* 26,18* 82,74* 74,82*"));

    /// <summary>Whoever made the room.</summary>
    [Icon]
    static SKPath Host() => Closed("6,24* 30,50 50,10* 70,50 94,24* 88,74* 12,74*").With(Closed("12,80* 88,80* 88,92* 12,92*"));

    /// <summary>What somebody has achieved hangs from a ribbon.</summary>
    [Icon]
    static SKPath Medal() => Join(Closed("22,2* 44,2* 60,40* 40,44*"), Closed("78,2* 56,2* 52,14* 66,40*"), Ring(50, 68, 30, 21),
        Circle(50, 68, 14));

    static SKPath Guest() => Marks.Symmetrical("52,2* 36,6 28,20 32,40 42,50* 14,60 4,98* 52,98*");
}
