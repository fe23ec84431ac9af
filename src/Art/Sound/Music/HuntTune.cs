using static Movra.Art.Sound.Harmony;

namespace Movra.Art.Sound;

/// <summary>For the watch: they come, and one holds out. Soft hoofbeats under a brave old tune.</summary>
static class HuntTune
{
    const string Gallop = "D2:2 D2 A2:2 D2", Rest = "D2:5 D2";
    const string Stand = "D4:1 A4:5 | G4:3 F4:2 E4 | F4:4 D4:2 | E4:6", Hold = "D4:1 A4:5 | B4:3 A4:2 G4 | A4:3 E4:3 | D4:6";

    static readonly string[] Ground = [Dm, C, Dm, Am, Dm, G, Am, Dm];
    static readonly string[] Bridge = [F, C, G, Am, F, G, Am, Am];

    static readonly Player MiddleLyre = Player.LowLyre with { Octaves = 1 };

    public static StereoWave Play() => Write().Perform(207).AsMusic(Loud.Watch);

    public static Piece Write()
    {
        const string Riding = "1 2 3 2 3 2", Waiting = "1 - - 2 - -";
        var piece = new Piece(bars: 64, beatsInBar: 6, beatsInMinute: 210, breath: 0);
        for (var bar = 1; bar <= 62; bar++)
        {
            var isQuiet = bar is < 5 or > 58 or (> 28 and < 41) || bar % 8 == 4;
            piece.Part(Player.Drum, bar, isQuiet ? Rest : Gallop, bar is > 40 and < 57 ? .46 : .38);
        }

        return piece
            .Part(Player.Strings, 1, "D2+A2:6 | D2+A2:6 | D2+A2:6 | D2+A2:6", .42)
            .Broken(Player.LowLyre, 5, Waiting, 1, .45, Ground)
            .Broken(Player.LowLyre, 13, Riding, 1, .45, Ground)
            .Part(Player.Cello, 13, "D3 A3:5 | G3:3 F3:2 E3 | F3:4 D3:2 | E3:6 | D3 A3:5 | B3:3 A3:2 G3 | A3:3 E3:3 | D3:6", .5)

            .Broken(MiddleLyre, 21, Riding, 1, .48, Bridge)
            .Part(Player.Strings, 21, "F3+A3:6 | E3+G3:6 | D3+G3:6 | E3+A3:6 | F3+C4:6 | G3+D4:6 | A3+E4:6 | A3+E4:6", .4, .52)
            .Broken(Player.LowLyre, 29, Riding, 1, .5, Ground)
            .Part(Player.Flute, 29, $"{Stand} | {Hold}", .42)

            .Part(Player.Strings, 37, "D2+A2:6 | F2+C3:6 | E2+B2:6 | E2+B2:6", .48)
            .Part(Player.Log, 37, "-:3 A3:2 A3 | -:3 A3:2 A3 | -:3 B3:2 B3 | -:3 B3:2 B3", .35)

            .Broken(MiddleLyre, 41, Riding, 1, .52, [.. Bridge, .. Ground])
            .Part(Player.Cello, 41, "C4:3 A3:3 | G3:3 E3:3 | B3:3 D4:3 | C4:6 | A3:3 C4:3 | B3:3 D4:3 | C4:3 B3:3 | A3:6", .55)
            .Part(Player.Cello, 49, "D3 A3:5 | G3:3 F3:2 E3 | F3:4 D3:2 | E3:6 | D3 A3:5 | B3:3 A3:2 G3 | A3:3 E3:3 | D3:6", .55, .45)
            .Part(Player.Strings, 49, "F3+A3:6 | C3+G3:6 | F3+A3:6 | E3+A3:6 | F3+A3:6 | G3+B3:6 | E3+A3:6 | D3+A3:6", .42)

            .Broken(Player.LowLyre, 57, Waiting, 1, .42, Dm, C, Dm, Am)
            .Part(Player.Strings, 57, "D2+A2:6 | C3+G3:6 | D2+A2:6 | A2+E3:6 | D2+A2:6 | D2+A2:6 | D2+A2:6 | D2+A2:6", .42, .25);
    }
}
