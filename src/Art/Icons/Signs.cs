using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>What stands on cards and in the top bar.</summary>
static class Signs
{
    const uint Gold = 0xF0A040, Black = 0x0E0D16;

    [Icon, Icon("ico_health"), Icon("ico_healthG", colour: Gold), Icon("ico_healthB", colour: Black)]
    public static SKPath Health() => Closed("50,94* 20,64 6,42 10,18 28,8 44,16 50,28* 56,16 72,8 90,18 94,42 80,64")
        .Without(Gouges("20,46,22,24,4,3 30,58,30,40,2.5"));

    [Icon]
    public static SKPath Attack() => Join(
        Closed("94,6* 92,26* 46,74* 26,54* 74,8*"), Closed("14,46* 22,40* 60,78* 54,86*"), Closed("30,62* 38,70* 18,92* 8,82*"))
        .Without(Gouges("84,16,40,60,2.4"));

    [Icon, Icon("ico_fire"), Icon("ico_fireG", colour: Gold), Icon("ico_fireB", colour: Black)]
    public static SKPath Fire() => Closed("""
        50,96 26,92 12,72 16,50 26,36* 30,52 36,56* 34,32 46,18 44,2* 62,16 70,34 70,48* 78,42 78,32* 88,52 88,74 74,92
        """).Without(Closed("50,88 38,82 36,70 46,58 48,46* 58,58 64,72 60,84"));

    [Icon]
    public static SKPath Range() => Join(
        Closed("34,4* 62,14 84,50* 62,86 34,96* 56,76 66,50* 56,24").Without(Gouges("70,34,76,50,2")),
        Closed("2,46* 60,46* 60,54* 2,54*"), Closed("98,50* 74,36* 80,50* 74,64*"), Closed("0,38* 14,38* 22,50* 14,62* 0,62* 8,50*"),
        Stroke("36,6 33,50 36,94", 5));

    [Icon]
    public static SKPath Dice() => Closed("50,4* 92,26* 92,74* 50,96* 8,74* 8,26*").Without(
        Closed("50,46* 85,28* 86,32* 53,50* 52,90* 48,90* 47,50* 14,32* 15,28*"),
        Oval(50, 27, 8, 5), Oval(20, 49, 5, 7), Oval(28, 61.5f, 5, 7), Oval(36, 74, 5, 7), Oval(62, 74, 5, 7), Oval(80, 49, 5, 7));

    [Icon]
    public static SKPath Exhausted() => Join(
        Closed("18,6* 82,6* 82,42* 66,36* 56,50* 44,38* 32,52* 18,44*").Without(Gouges("34,16,66,20,2.6")).Turned(7, 50, 30).Moved(4, -2),
        Closed("18,54* 32,62* 44,48* 56,60* 66,46* 82,52* 82,94* 18,94*").Turned(-6, 50, 74).Moved(-4, 2));

    [Icon]
    public static SKPath Creature() => Closed("""
        4,2* 22,22 34,24* 50,18 66,24* 78,22 96,2* 94,34 80,44* 82,62 70,84 58,96* 54,84* 46,84* 42,96* 30,84 18,62 20,44* 6,34
        """).Without(Closed("26,46* 46,58* 40,66 28,60 | 74,46* 54,58* 60,66 72,60"), Gouges("42,74,58,74,3"));

    [Icon]
    public static SKPath Menu() => Closed("8,14* 92,18* 90,32* 10,30* | 10,42* 92,42* 92,57* 8,58* | 8,70* 90,68* 92,83* 10,85*");

    // when a creature's power works

    [Icon]
    public static SKPath Reveal() => Closed("2,50* 24,26 50,18 76,26 98,50* 76,74 50,82 24,74").Without(Ring(50, 50, 23, 13));

    [Icon]
    public static SKPath FirstPosition() => Closed("16,2* 26,2* 26,98* 16,98* | 30,8* 92,14* 74,32* 92,52* 30,56*");

    [Icon]
    public static SKPath Ongoing() => Ring(50, 50, 44, 24).Without(Closed("50,50* 100,20* 100,58*")).With(Closed("98,26* 96,64* 62,50*"));

    [Icon]
    public static SKPath Defeated() => Closed("50,4 82,14 94,42 84,64 72,70* 70,92 50,96 30,92 28,70* 16,64 6,42 18,14").Without(
        Oval(32, 46, 11, 12), Oval(68, 46, 11, 12), Closed("50,58* 57,72* 43,72*"), Gouges("42,80,42,96,2 50,80,50,97,2 58,80,58,96,2"));

    // adventurers

    [Icon]
    public static SKPath Resting() => Join( // a tent under the moon
        Closed("46,34* 54,34* 96,94* 60,94* 50,66* 40,94* 4,94*"), Circle(76, 22, 20).Without(Circle(66, 17, 17)));

    [Icon]
    public static SKPath Wound() => Closed(
        "18,4* 36,8* 30,40 26,96* 14,60 | 44,2* 62,6* 56,44 50,98* 40,56 | 72,6* 88,12* 80,46 72,90* 66,52");
}
