using static Movra.Art.Kit.Shape;

namespace Movra.Art.Icons;

/// <summary>Small signs of menus and panels.</summary>
static class Common
{
    [Icon]
    static SKPath Close() => Closed("6,18* 20,5* 50,36* 82,5* 95,19* 64,50* 95,81* 81,95* 50,64* 19,95* 5,81* 36,50*");

    [Icon]
    static SKPath Back() => ConfirmButtons.Next().Stretched(-1, 1, 50, 0);

    [Icon]
    static SKPath DropDown() => Closed("8,26* 50,40* 92,26* 50,80*");

    [Icon]
    static SKPath Settings() => Join([
        Circle(50, 50, 33), .. Enumerable.Range(0, 8).Select(tooth => Closed("41,2* 59,2* 63,26* 37,26*").Turned(tooth * 45, 50, 50)),
    ]).Without(Circle(50, 50, 15));

    [Icon]
    static SKPath Info() => Circle(50, 50, 46).Without(
        Closed("40,22* 51,14* 61,22* 51,32*"), Closed("38,42* 60,38* 58,80* 66,84* 38,86* 43,78* 42,48*"));

    [Icon]
    static SKPath Lock() => Ring(50, 34, 28, 16).Without(Box(0, 40, 100, 60)).With(Closed("12,42* 88,40* 90,94* 10,96*"))
        .Without(Closed("50,54 59,62 55,70* 58,84* 42,84* 45,70* 41,62"));

    /// <summary>Somebody whom chance will choose.</summary>
    [Icon]
    static SKPath Random() => Plate(8, 8, 84, 84, 12, 2, 4).Without(Lettering.Word("?", 50, 80, 92, rough: .5f).Grown(2));

    /// <summary>The moon of one night.</summary>
    [Icon]
    static SKPath Night() => Circle(46, 50, 44).Without(Circle(70, 38, 36));

    /// <summary>A place to rest: a hut with a warm window.</summary>
    [Icon]
    public static SKPath Respite() => Join(Closed("50,6* 98,50* 90,58* 50,24* 10,58* 2,50*"), Closed("18,60* 50,32* 82,60* 82,95* 18,95*"),
        Closed("70,8* 82,8* 82,30* 70,20*")).Without(Closed("38,60* 50,54 62,60* 62,80* 38,80*"));

    /// <summary>The cards that still lie hidden.</summary>
    [Icon]
    static SKPath Deck()
    {
        var card = Plate(0, 0, 56, 76, 5, 1.5f, 2);
        var front = card.Turned(6, 28, 38).Moved(36, 16);
        var sign = Signs.Creature().Scaled(.34f).Turned(6, 17, 17).Moved(47, 37);
        return card.Turned(-10, 28, 38).Moved(9, 7).Without(front.Grown(4)).With(front).Without(sign);
    }

    /// <summary>Creatures that wait together.</summary>
    [Icon]
    public static SKPath Horde()
    {
        var front = Signs.Creature().Scaled(.62f).Moved(19, 38);
        var behind = Signs.Creature().Scaled(.5f).Moved(-2, 6);
        return behind.With(behind.Moved(54, 0)).Without(front.Grown(5)).With(front);
    }

    [Icon]
    public static SKPath Graveyard() => Closed("22,90* 20,34 32,12 50,6 68,12 80,34 78,90*")
        .Without(Closed("45,22* 55,22* 55,34* 67,34* 67,44* 55,44* 55,70* 45,70* 45,44* 33,44* 33,34* 45,34*"))
        .With(Closed("4,86* 50,82 96,86* 96,98* 4,98*"));

    [Icon]
    public static SKPath Map() => Closed("4,16* 34,6* 34,84* 4,94* | 38,6* 64,16* 64,94* 38,84* | 68,16* 96,6* 96,84* 68,94*")
        .Without(Closed("14,66* 22,58* 30,66* 22,74*"), Gouges("42,62,60,50,3 72,44,80,36,3"),
            Closed("78,24* 84,30* 90,24* 93,28* 88,34* 93,40* 90,44* 84,38* 78,44* 75,40* 80,34* 75,28*"));

    [Icon]
    static SKPath Sound() => Join(Closed("4,36* 24,36* 50,12* 50,88* 24,64* 4,64*"),
        Ring(50, 50, 30, 21).Without(Box(0, 0, 62, 100)), Ring(50, 50, 48, 39).Without(Box(0, 0, 68, 100)));

    [Icon]
    static SKPath Music() => Join(Oval(24, 80, 18, 14), Oval(76, 68, 18, 14),
        Closed("32,18* 94,4* 94,70* 82,70* 82,28* 44,36* 42,80* 32,80*"));
}
