using static Movra.Art.Icons.Marks;
using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>What can be done at the camp: its places, the runes, and what each adventurer does while resting.</summary>
static class Camp
{
    const string Places = "CampPlace", Runes = "Rune", Actions = "CampAction";

    /// <summary>An axe in a log.</summary>
    [Icon(atlas: Places)]
    public static SKPath ChopWood() => Closed("12,2* 34,10 52,2* 58,18* 94,6* 98,16* 62,30* 64,48* 46,44 28,54* 14,30")
        .Over(Join(Closed("14,60* 88,56* 96,76 88,97* 14,98*"), Oval(14, 79, 13, 19))).Without(Ring(14, 79, 8, 4));

    /// <summary>A heart with a patch.</summary>
    [Icon(atlas: Places)]
    public static SKPath Heal() => Signs.Health()
        .Without(Closed("42,30* 58,30* 58,44* 72,44* 72,60* 58,60* 58,74* 42,74* 42,60* 28,60* 28,44* 42,44*"));

    [Icon(atlas: Places)]
    public static SKPath CheckMap() => Common.Map();

    /// <summary>A spyglass.</summary>
    [Icon(atlas: Places)]
    public static SKPath ScoutAhead() => Join(
        Closed("62,22* 98,16* 98,84* 62,78*"), Closed("30,30* 57,27* 57,73* 30,70*"), Closed("6,36* 25,34* 25,66* 6,64*"),
        Closed("-6,28* 3,28* 3,72* -6,72*")).Turned(-38, 46, 50).Scaled(.94f, 50, 50);

    /// <summary>A rucksack.</summary>
    [Icon(atlas: Places)]
    public static SKPath Equip() => Join(Ring(50, 14, 14, 7), Closed("20,97* 18,44 30,20 50,12 70,20 82,44 80,97*"),
        Closed("14,94* 4,88 4,62 14,54* | 86,94* 96,88 96,62 86,54*"))
        .Without(Closed("18,50* 50,58 82,50* 82,57* 50,65 18,57*")).With(Closed("43,52* 57,52* 57,76* 43,76*"))
        .Without(Circle(50, 68, 3.5f));

    /// <summary>Three stones stand together.</summary>
    [Icon("Runes", Places), Icon("Runes")]
    public static SKPath RunePlace() => Join(Stone.Scaled(.62f).Moved(19, 0),
        Closed("0,98* 2,58* 16,50* 26,62* 27,98* | 73,98* 74,62* 84,50* 98,58* 100,98*"))
        .Without(Closed("50,14* 60,30* 54,30* 54,50* 46,50* 46,30* 40,30*")).With(Closed("33,68* 67,68* 69,98* 31,98*"));

    static SKPath Stone => Closed("10,97* 8,44* 26,8* 58,2* 86,22* 92,60* 88,97*");

    /// <summary>Lightning.</summary>
    [Icon(atlas: Runes)]
    public static SKPath Vanquish() => Stone.Without(Closed("60,14* 28,52* 46,54* 36,90* 74,44* 54,42* 70,16*"));

    /// <summary>A closed eye, barred.</summary>
    [Icon(atlas: Runes)]
    public static SKPath Seal() => Stone.Without(Ring(50, 52, 28, 17), Closed("45,14* 55,14* 55,90* 45,90*"));

    /// <summary>Two points, one above the other.</summary>
    [Icon(atlas: Runes)]
    public static SKPath Bolster() =>
        Stone.Without(Closed("50,18* 76,44* 76,58* 50,34* 24,58* 24,44* | 50,48* 76,74* 76,88* 50,64* 24,88* 24,74*"));

    // what adventurers do while they rest

    /// <summary>Tracks.</summary>
    [Icon(atlas: Actions)]
    public static SKPath ElvenScout()
    {
        var print = Closed("0,0 16,-6 26,8 26,30 20,46* 4,46* -4,26 | 5,52* 20,52* 20,66 12,72 5,66");
        return print.Turned(14, 12, 30).Moved(14, 30).With(print.Turned(14, 12, 30).Moved(62, 6));
    }

    /// <summary>Iron jaws.</summary>
    [Icon(atlas: Actions)]
    public static SKPath SetTrap() => Symmetrical("""
        52,92* 30,88 8,70 0,40 4,14* 18,16* 16,30* 40,34* 20,48* 24,58* 46,50* 36,70* 42,75* 50,56* 52,56*
        """).With(Closed("2,88* 98,88* 98,98* 2,98*"));

    [Icon(atlas: Actions)]
    public static SKPath WoodAxe() => Join(Closed("45,8* 56,8* 57,100* 45,100*"), Closed("42,16* 26,14 8,-2* -2,28 8,62* 26,46 42,44*"),
        Closed("60,18* 72,20* 72,40* 60,42*")).Turned(34, 50, 50);

    /// <summary>The key to everything.</summary>
    [Icon(atlas: Actions)]
    public static SKPath Prepared() => Join(Ring(28, 28, 28, 13), Closed("40,50* 50,40* 98,86* 88,98*"),
        Closed("68,58* 82,46* 90,56* 78,68* | 84,74* 96,64* 103,73* 92,84*"));

    /// <summary>A whirl that leads elsewhere.</summary>
    [Icon(atlas: Actions)]
    public static SKPath Teleport() =>
        Tube("52,50,3 60,44,6 58,34,7 44,32,8 32,44,9 34,64,9 54,74,10 76,62,10 80,38,10 66,14,9 36,8,7 10,26,4 2,40,0");

    /// <summary>Light in an open hand.</summary>
    [Icon("Heal", Actions)]
    public static SKPath HealingHand() => Join(
        Closed("2,62* 18,58 34,66 58,66 60,74 44,78* 64,78 88,62 97,64 94,74 68,96 34,96 2,90*"),
        Closed("50,2* 57,22* 76,29* 57,36* 50,56* 43,36* 24,29* 43,22*"));
}
