using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>What a confirm button does.</summary>
static class ConfirmButtons
{
    [Icon("ic_notype")]
    static SKPath Nothing() => Closed("50,22* 76,50* 50,78* 24,50*");

    [Icon("ic_confirm")]
    public static SKPath Tick() => Closed("4,54* 20,38* 38,58 52,36 84,6* 96,18* 68,50 42,92* 34,90");

    [Icon("ic_buy")]
    public static SKPath Purse() => Join(
        Closed("34,30* 66,30* 88,56 92,78 76,94 50,97 24,94 8,78 12,56"), Closed("30,4* 42,12 50,4* 58,12 70,4* 64,22* 36,22*"))
        .Without(Ring(50, 64, 18, 11), Gouges("18,80,22,58,3"));

    [Icon("ic_buy_2")]
    static SKPath PurseWithQuestion() => Purse().Scaled(.8f, 0, 100).Without(Circle(76, 26, 29))
        .With(Circle(76, 26, 24).Without(Lettering.Word("?", 76, 41, 42, rough: .3f)));

    [Icon("ic_next")]
    public static SKPath Next() => Closed("4,38* 52,36* 50,12* 97,50* 50,88* 52,64* 4,62* 12,50*");

    [Icon("ic_continue")]
    static SKPath Continue() => Closed("6,10* 50,50* 6,90* 18,50* | 48,10* 96,50* 48,90* 62,50*");

    [Icon("ic_create")]
    public static SKPath Plus() => Closed("38,5* 62,7* 61,38* 95,39* 94,62* 61,61* 62,95* 38,93* 39,62* 5,61* 7,38* 39,39*");

    /// <summary>Dawn of the adventure: a torch held high.</summary>
    [Icon("ic_startgame")]
    static SKPath Torch() => Join(
        Signs.Fire().Scaled(.62f).Moved(28, -2), Closed("36,58* 82,58* 76,68* 42,68*"), Closed("46,72* 72,72* 64,99* 54,99*"));

    [Icon("ic_createroom")]
    static SKPath TentWithPlus() => Closed("38,30* 46,30* 84,96* 54,96* 42,66* 30,96* 2,96*").Without(Circle(76, 26, 28))
        .With(Plus().Scaled(.46f).Moved(54, 3));

    /// <summary>Logs that wait for a flame.</summary>
    [Icon("ic_newgame")]
    static SKPath Campfire() => Join(Signs.Fire().Scaled(.66f).Moved(17, 0),
        Closed("4,74* 12,66* 96,88* 92,99*"), Closed("96,74* 88,66* 4,88* 8,99*").Without(Closed("4,71* 12,62* 98,84* 94,103*")));

    [Icon("ic_loadgame")]
    static SKPath OpenBook() => Closed("""
        47,24 28,12 4,14* 4,80* 28,78 47,90* | 53,24 72,12 96,14* 96,80* 72,78 53,90*
        """).Without(Gouges("14,32,38,38,3 14,48,38,54,3 62,38,86,32,3 62,54,86,48,3"));

    [Icon("ic_seeresults")]
    static SKPath Cup() => Join(
        Closed("24,6* 76,6* 74,40 62,58 54,64* 56,78* 74,84* 76,96* 24,96* 26,84* 44,78* 46,64* 38,58 26,40"),
        Ring(20, 28, 17, 9), Ring(80, 28, 17, 9)).Without(Gouges("36,16,40,46,4"));

    [Icon("ic_localgame")]
    static SKPath TwoAtOneTable() => Join(Circle(26, 22, 15), Circle(74, 22, 15),
        Closed("8,66* 10,46 26,40 42,46 44,66*"), Closed("56,66* 58,46 74,40 90,46 92,66*"),
        Closed("2,72* 98,72* 96,84* 84,84* 82,98* 70,98* 70,84* 30,84* 30,98* 18,98* 16,84* 4,84*"));

    [Icon("ic_join")]
    static SKPath ThroughTheDoor() => Join(
        Closed("44,3* 95,5* 95,97* 44,95* 44,78* 80,80* 80,20* 44,22*"), Next().Scaled(.66f).Moved(0, 17));
}
