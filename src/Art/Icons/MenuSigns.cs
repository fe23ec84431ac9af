using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>The ways out of a menu, and what its settings change.</summary>
static class MenuSigns
{
    [Icon]
    public static SKPath Rulebook() => Join(Closed("14,8 26,2* 88,2* 88,76* 26,76 14,86*"),
        Closed("14,88 24,80* 88,80* 88,86* 28,86 28,92* 88,92* 88,98* 22,98"))
        .Without(Lettering.Word("?", 54, 62, 62, rough: .5f).Grown(2));

    /// <summary>Those who made it all.</summary>
    [Icon]
    static SKPath Credits() => Closed("98,2* 60,14 30,44 18,74* 4,98* 12,100* 26,80* 54,74 74,54* 64,54* 84,42 90,26* 82,26*")
        .Without(Gouges("26,74,80,18,2.6"));

    [Icon]
    public static SKPath Feedback() => Closed("2,18* 98,16* 98,84* 2,86*").Without(Stroke("4,24 50,60 96,24", 7).Grown(1.5f));

    [Icon]
    static SKPath Quit() => Join(Closed("10,2* 70,2* 70,26* 58,26* 58,14* 22,14* 22,86* 58,86* 58,74* 70,74* 70,98* 10,98*"),
        Closed("36,40* 68,40* 66,22* 98,50* 66,78* 68,60* 36,60*"));

    [Icon]
    static SKPath MainMenu() => Join(Closed("50,4* 98,50* 90,58* 50,22* 10,58* 2,50*"),
        Closed("18,60* 50,32* 82,60* 82,96* 62,96* 62,68* 38,68* 38,96* 18,96*"));

    /// <summary>The phase begins once more.</summary>
    [Icon]
    static SKPath RepeatPhase() => Ring(50, 54, 44, 28).Without(Closed("50,54* 50,-10* -10,-10* -10,30*"))
        .With(Closed("56,-2* 56,38* 22,18*"));

    [Icon]
    static SKPath Minimise() => Closed("8,68* 92,66* 91,84* 9,86*");

    [Icon]
    static SKPath Search() => Join(Ring(40, 40, 38, 24), Closed("62,72* 72,62* 98,86* 86,98*"));

    /// <summary>Small and large.</summary>
    [Icon]
    static SKPath Letters() => Join(Lettering.Word("A", 20, 90, 56, rough: .5f), Lettering.Word("A", 66, 90, 104, rough: .5f));

    [Icon]
    static SKPath Language() => Join(Ring(50, 50, 48, 39), Oval(50, 50, 25, 46).Without(Oval(50, 50, 16, 42)),
        Closed("6,46* 94,46* 94,54* 6,54*"), Closed("46,4* 54,4* 54,96* 46,96*"));

    [Icon]
    static SKPath Screen() => Closed("4,10* 96,8* 97,72* 3,74*").Without(Closed("13,20* 87,18* 88,62* 12,64*"))
        .With(Closed("42,74* 58,74* 60,86* 74,88* 74,96* 26,96* 26,88* 40,86*"));

    /// <summary>Half light, half dark.</summary>
    [Icon]
    static SKPath Contrast() => Ring(50, 50, 46, 37).With(Closed("50,8* 50,92* 22,82 8,50 22,18"));

    [Icon]
    public static SKPath Brightness() => Join([
        Circle(50, 50, 24), .. Enumerable.Range(0, 8).Select(ray => Closed("44,20* 56,20* 50,0*").Turned(ray * 45, 50, 50)),
    ]);

    [Icon]
    static SKPath Saturation() => Closed("50,2* 78,44 84,68 70,92 50,98 30,92 16,68 22,44").Without(Gouges("32,72,40,44,5"));

    /// <summary>Wind in the trees.</summary>
    [Icon]
    static SKPath Ambient() => Join(
        Tube("2,34,4 40,36,6 70,32,7 78,18,7 68,8,6 56,14,3"), Tube("6,54,4 50,56,6 92,52,7 96,38,6 86,34,3"),
        Tube("2,74,4 36,74,6 62,76,7 68,90,6 56,96,5 46,90,2"));
}
