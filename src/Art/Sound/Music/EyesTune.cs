using static Movra.Art.Sound.Harmony;

namespace Movra.Art.Sound;

/// <summary>For the watch: a heartbeat, and eyes beyond the light. The road's tune creeps below, four times as slow.</summary>
static class EyesTune
{
    const string Heart = "D2:.5 D2:3.5", Stumble = "D2:.5 D2:2 A2:.5 A2", Held = "D2:4";
    const string Circling = "D3:.5 -:.5 D3:.5 A2:.5 C3 D3 | D3:.5 -:.5 D3:.5 A2:.5 F3 E3 | "
        + "D3:.5 -:.5 D3:.5 A2:.5 C3 D3 | C3:.5 -:.5 C3:.5 G2:.5 B2 A2";

    static readonly Player MiddleLyre = Player.LowLyre with { Octaves = 1 };

    public static StereoWave Play() => Write().Perform(205).AsMusic(Loud.Watch);

    public static Piece Write()
    {
        const string Closer = "1 - 1 2 3 - 2 -";
        var piece = new Piece(bars: 42, beatsInBar: 4, beatsInMinute: 86, breath: 0);
        for (var bar = 1; bar <= 41; bar++)
        {
            var beat = bar is > 20 and < 25 ? Held : bar % 4 == 0 ? Stumble : Heart;
            piece.Part(Player.Drum, bar, beat, bar is > 24 and < 37 ? .55 : .45);
        }
        foreach (var bar in (int[])[5, 9, 13, 33])
            piece.Part(Player.LowLyre, bar, Circling, .45);
        foreach (var bar in (int[])[9, 33])
            piece.Part(MiddleLyre, bar, Circling, .3);
        foreach (var bar in (int[])[9, 11, 13, 15, 21, 22, 23, 24, 27, 29, 31, 33])
            piece.Part(Player.Bones, bar, "-:2.5 E5:.5 -:.5 E5:.5", .35);

        return piece
            .Part(Player.Strings, 1, "D2+A2:4 | D2+A2:4 | D2+A2:4 | D2+A2:4", .4)
            .Part(Player.Strings, 7, "A3:4 | A3:4 | G3:4 | G3:4 | F3:4 | E3:4", .35)

            .Part(Player.Cello, 13, "D3:4 | A3:4 | A3:4 | G3:4 | F3:4 | E3:4 | F3:2 D3:2 | E3:4", .5)
            .Broken(Player.LowLyre, 17, Closer, .5, .48, Dm, C, Dm, Am)

            .Part(Player.Strings, 21, "E3+A3:4 | F3+A3:4 | E3+A3:4 | F3+B3:4", .42, .55)
            .Part(Player.Flute, 22, "-:2 A4:.5 C5:1.5 | B4:3 -", .38)

            .Broken(MiddleLyre, 25, Closer, .5, .5, Dm, Dm, G, C, Am, Am, C, Dm)
            .Part(Player.Cello, 25, "D3:4 | A3:4 | B3:4 | A3:2 G3:2 | A3:4 | E3:4 | F3:2 E3:2 | D3:4", .58)
            .Part(Player.Strings, 25, "A3+D4:4 | A3+D4:4 | G3+D4:4 | G3+E4:4 | A3+E4:4 | A3+C4:4 | G3+C4:4 | F3+A3:4", .42)

            .Part(Player.Flute, 34, "-:2 A4:.5 C5:1.5 | B4:2 G4 - | A4:4", .34)
            .Part(Player.Strings, 33, "D2+A2:4 | D2+A2:4 | D2+A2:4 | C3+G3:4", .4)
            .Part(Player.Strings, 37, "D2+A2:4 | E3+A3:4 | F3+A3:4 | E3+A3:4 | D2+A2:4 | D2+A2:4", .42, .3);
    }
}
