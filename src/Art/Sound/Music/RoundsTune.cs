using static Movra.Art.Sound.Harmony;

namespace Movra.Art.Sound;

/// <summary>For the watch: the sentry goes round the fire. The same four steps down come back each time, and in between something stirs.</summary>
static class RoundsTune
{
    const string Sentry = "A3:2 C4 | D4:2 B3 | C4:2 A3 | B3:3 | A3:2 C4 | B3:2 G3 | A3:2 F3 | E3:3";
    const string Thing = "E4:1.5 D4:.5 C4 | B4:2 G4 | A4:1.5 G4:.5 F4 | E4:3 | C5:1.5 B4:.5 A4 | D5:2 B4 | C5 A4 F4 | G4:2 E4";
    const string Steps = "A2:3 | G2:3 | F2:3 | E2:2 E2";

    static readonly string[] Round = [Am, G, F, Em], Twice = [.. Round, .. Round];

    static readonly Player MiddleLyre = Player.LowLyre with { Octaves = 1 };

    public static StereoWave Play() => Write().Perform(209).AsMusic(Loud.Watch);

    public static Piece Write()
    {
        const string Waiting = "1 - 2 - 3 -", Walking = "1 3 2 3 4 3";
        var piece = new Piece(bars: 48, beatsInBar: 3, beatsInMinute: 86, breath: .05);
        foreach (var bar in (int[])[1, 5, 9, 13, 17, 21, 33, 37, 41])
            piece.Part(Player.LowLyre, bar, Steps, .46);
        foreach (var bar in (int[])[9, 13, 17, 21, 33, 37])
            piece.Part(Player.Drum, bar, "A2:2.5 E2:.5 | E2:3 | A2:2.5 E2:.5 | E2:2 E2", bar > 30 ? .5 : .4);
        foreach (var bar in (int[])[8, 16, 24, 28, 32, 40])
            piece.Part(Player.Bones, bar, "-:1.5 E5:.5 E5:.5 -:.5", .32);

        return piece
            .Part(Player.Strings, 5, "E3+A3:3 | D3+G3:3 | C3+F3:3 | B2+E3:3", .3, .4)

            .Part(Player.Cello, 9, Sentry, .5)
            .Broken(Player.LowLyre, 13, Waiting, .5, .34, Round)

            .Broken(Player.LowLyre, 17, Walking, .5, .38, Twice)
            .Part(Player.Lyre, 17, Thing, .52)
            .Part(Player.Strings, 21, "E3+A3:3 | D3+B3:3 | F3+A3:3 | E3+G3:3", .36)

            // it stands still, and so does whoever hears it
            .Part(Player.Strings, 25, "D3+A3:3 | E3+A3:3 | F3+A3:3 | E3+B3:3 | D3+A3:3 | E3+C4:3 | F3+C4:3 | E3+B3:3", .4, .55)
            .Part(Player.Drum, 25, "D2:3 | A2:3 | D2:3 | E2:3 | D2:.5 D2:2.5 | A2:.5 A2:2.5 | D2:.5 D2:2.5 | E2:.5 E2:2.5", .4, .52)
            .Part(Player.Flute, 26, "- A4 C5 | A4:3 | B4:3 | -:3 | - C5 E5 | C5:3 | B4:3", .36, .44)

            .Broken(MiddleLyre, 33, Walking, .5, .46, Twice)
            .Part(Player.Cello, 33, Sentry, .58)
            .Part(Player.HighFlute, 33, Thing, .28, .36)
            .Part(Player.Strings, 33, "E3+A3:3 | D3+G3:3 | C3+F3:3 | B2+E3:3 | E3+A3:3 | D3+B3:3 | F3+A3:3 | E3+G3:3", .4)

            .Part(Player.Cello, 41, "A3:2 C4 | B3:3 | A3:2 F3 | E3:3", .44, .34)
            .Part(Player.Strings, 41, "E3+A3:3 | D3+G3:3 | C3+F3:3 | B2+E3:3 | E3+A3:3 | E3+A3:3 | E3+A3:3 | E3+A3:3", .36, .2)
            .Part(Player.LowLyre, 45, "A2:3 | E2:3 | A2:3", .36, .28);
    }
}
