using static Movra.Art.Icons.Marks;
using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>The kinds of creatures.</summary>
static class Tags
{
    const string Atlas = "Tag";

    /// <summary>A hand of cards.</summary>
    [Icon(atlas: Atlas)]
    static SKPath All()
    {
        var card = Plate(24, 10, 52, 76, 5, 1, 3);
        var front = card.Without(Signs.Creature().Scaled(.42f).Moved(29, 27));
        return front.Over(Join(card.Turned(-20, 40, 90), card.Turned(20, 60, 90))).Scaled(.86f, 50, 52);
    }

    /// <summary>Horns under a crown: a boss.</summary>
    [Icon(atlas: Atlas)]
    public static SKPath Durodadodi() => Symmetrical("""
        52,26* 50,26* 44,8* 36,24* 26,10* 24,30* 12,22 6,2* 0,26 8,46 24,54* 24,66 34,84 42,98* 50,86* 52,86*
        """).Without(Symmetrical("30,56* 46,66* 44,74 34,70"), Closed("27,35* 50,32* 73,35* 73,40* 50,37* 27,40*"));

    /// <summary>A hand reaches out of the earth.</summary>
    [Icon(atlas: Atlas)]
    public static SKPath Undead() => Join(
        Closed("""
            37,76* 36,64 20,46* 8,38 6,30* 16,29* 34,46* 28,24* 20,12 24,4* 33,8* 41,42* 44,18* 42,6 48,0* 55,4* 54,42* 64,20* 66,8
            74,6* 78,14* 65,48* 82,40* 92,40 92,48* 84,54* 66,68 64,76*
            """),
        Closed("2,98* 12,84* 32,82* 50,86 70,81* 90,85* 98,98*"));

    [Icon(atlas: Atlas)]
    public static SKPath Forest() => Symmetrical("52,1* 50,1* 26,34* 36,33* 16,60* 30,58* 6,86* 42,82* 41,99* 52,99*");

    [Icon(atlas: Atlas)]
    public static SKPath Goblin() => Symmetrical("""
        52,18 34,22 24,36* 0,20* 6,46 24,58* 30,76 44,92 52,94
        """).Without(Symmetrical("28,48* 45,56* 40,63 31,58"), Closed("34,74* 50,80 66,74* 60,84 50,87 40,84"));

    /// <summary>A horned head in profile with an open mouth.</summary>
    [Icon(atlas: Atlas)]
    public static SKPath Dragon() => Closed("""
        2,52* 8,42 30,34 42,20* 50,22* 66,2* 66,20* 90,10* 80,30 92,52 96,98* 50,98* 58,82 50,72* 38,78 16,80*
        18,70* 36,66 44,60* 20,62 8,62
        """).Without(Closed("44,40* 58,34* 54,44 48,45"));

    /// <summary>A moth.</summary>
    [Icon(atlas: Atlas)]
    public static SKPath Fairy() => Symmetrical("""
        52,30* 46,30* 24,8 2,10* 4,36 16,54 30,56* 18,66 22,84 34,92* 44,74* 47,92* 52,96*
        """).Without(Circle(22, 30, 7), Circle(78, 30, 7)).With(Closed("45,28* 34,2* 39,1* 50,22* 61,1* 66,2* 55,28*"));

    /// <summary>A standing stone with a spiral.</summary>
    [Icon(atlas: Atlas)]
    public static SKPath EarthElemental() => Closed("26,84* 20,40 34,8* 58,2* 80,20* 82,60 78,84* | 2,90* 98,88* 98,98* 2,98*")
        .Without(Tube("50,46,5 58,42,5 61,34,5 53,25,5 40,29,5 35,43,5 44,60,5 62,60,5 70,50,3"));

    /// <summary>A cloak with nobody in it.</summary>
    [Icon(atlas: Atlas)]
    public static SKPath ShadowElemental() => Symmetrical("52,2* 50,2* 32,14 22,36 18,60 6,96* 20,88* 27,98* 38,88* 46,98* 52,90*")
        .Without(Symmetrical("52,22 38,28 32,44 38,60 52,66")).With(Symmetrical("36,40* 47,46* 43,53 37,48"));

    /// <summary>A flame that looks back.</summary>
    [Icon(atlas: Atlas)]
    public static SKPath FireElemental() => Closed("""
        50,97 26,92 12,72 16,50 26,34* 30,50 36,54* 34,32 46,18 44,1* 62,16 70,34 70,46* 78,40 78,30* 88,52 88,74 74,92
        """).Without(Symmetrical("26,62* 46,72* 41,81 31,75"));

    [Icon(atlas: Atlas)]
    public static SKPath FireDemon() => Symmetrical("""
        52,2* 50,2* 40,20* 45,21* 45,46* 28,44 24,24* 30,26* 18,4* 8,28* 14,26* 18,50 30,60 44,60* 44,98* 52,98*
        """);

    /// <summary>Somebody with a wide hat.</summary>
    [Icon(atlas: Atlas)]
    public static SKPath Human() => Join(Closed("2,40* 24,34* 30,14 50,5 70,14 76,34* 98,40* 74,47* 50,49 26,47*"),
        Symmetrical("52,56* 30,53* 33,66 38,72* 14,78 4,98* 52,98*"));

    /// <summary>A riveted head without a neck.</summary>
    [Icon(atlas: Atlas)]
    public static SKPath Golem() => Symmetrical("52,3* 28,6 18,20 15,46* 3,54* 8,84* 28,98* 52,98*")
        .Without(Symmetrical("24,38* 44,42* 44,54* 26,54*"), Closed("30,70* 70,70* 68,84* 32,84*"), Gouges("56,2,48,28,4"))
        .With(Closed("40,66* 46,66* 46,88* 40,88* | 54,66* 60,66* 60,88* 54,88*"));

    /// <summary>Somebody looks down over the tops of the firs.</summary>
    [Icon(atlas: Atlas)]
    public static SKPath Giant()
    {
        var body = Symmetrical("52,2* 38,4 30,14 30,34 18,40 4,56 0,98* 52,98*")
            .Without(Symmetrical("35,22* 47,25* 45,30* 36,28*"), Closed("38,38* 50,34 62,38* 58,42* 50,39 42,42*"));
        var fir = Closed("50,0* 82,44* 68,44* 94,84* 94,100* 6,100* 6,84* 32,44* 18,44*").Scaled(.38f);
        return Join(fir.Moved(-3, 62), fir.Moved(31, 62), fir.Moved(65, 62)).Over(body);
    }
}
