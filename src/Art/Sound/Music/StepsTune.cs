using static Movra.Art.Sound.Harmony;

namespace Movra.Art.Sound;

/// <summary>For the watch: something walks around the camp, and it limps: three steps and two. The tune looks after it.</summary>
static class StepsTune
{
    const string Listening = "A3:3 B3 C4 | E4:3 D4:2 | C4:3 A3:2 | G3:5", Doubting = "A3:3 B3 C4 | E4:3 G4:2 | F4:3 D4:2 | B3:5";
    const string Daring = "A3:3 B3 C4 | E4:3 D4:2 | C4:3 F4:2 | D4:3 B3:2", Knowing = "G4:3 E4:2 | A4:3 F4:2 | E4:2 D4 B3:2 | A3:5";
    const string Returning = "A3:3 B3 C4 | E4:3 B3:2 | C4:3 A3:2 | G3:3 B3 D4", Facing = "A4:3 F4:2 | G4:3 E4:2 | D4:2 C4 B3:2 | A3:5";
    const string Calling = "-:2 A4:3 | C5:3 B4 A4 | B4:3 G4:2 | E4:5 | -:2 A4:3 | D5:3 C5:2 | B4:3 A4 G4 | E4:5";

    static readonly string[] Asking = [Am, Am, F, Em, Am, C, Dm, Em], Answering = [Am, Am, F, G, C, Dm, Em, Am];
    static readonly string[] Dark = [Dm, Am, G, C, F, Dm, Em, Em], GoingDown = [Am, G, F, Em, Dm, C, Em, Am];

    public static StereoWave Play() => Write().Perform(206).AsMusic(Loud.Watch);

    public static Piece Write()
    {
        const string Limp = "1 - - 2 - - 3 - 2 -", Stand = "1 - - - - - 2 - - -", Hurry = "1 - 2 3 - 2 3 - 2 -";
        var piece = new Piece(bars: 40, beatsInBar: 5, beatsInMinute: 104, breath: .08);
        foreach (var bar in (int[])[3, 5, 7, 9, 11, 13, 15, 17, 19, 29, 31, 33, 35, 37])
            piece.Part(Player.Drum, bar, "A2:3 E2:2 | A2:3 A2 E2", bar is > 28 and < 37 ? .5 : .4);
        foreach (var bar in (int[])[4, 8, 16, 20, 32, 36])
            piece.Part(Player.Log, bar, "-:3.5 E4:.5 B3", .3);

        return piece
            .Broken(Player.LowLyre, 1, Stand, .5, .36, Am, Am, F, Em)
            .Part(Player.Strings, 1, "A3:5 | A3:5 | A3:5 | G3:5", .3, .4)

            .Broken(Player.LowLyre, 5, Limp, .5, .45, Asking)
            .Part(Player.Cello, 5, $"{Listening} | {Doubting}", .46, .52)

            .Broken(Player.LowLyre, 13, Limp, .5, .46, Answering)
            .Part(Player.Lyre, 13, $"{Daring} | {Knowing}", .55)
            .Part(Player.Strings, 13, "E3+A3:5 | E3+A3:5 | F3+A3:5 | G3+B3:5 | G3+C4:5 | F3+A3:5 | G3+B3:5 | E3+A3:5", .38, .45)

            .Broken(Player.LowLyre, 21, Stand, .5, .42, Dark)
            .Part(Player.Flute, 21, Calling, .4)
            .Part(Player.Strings, 21, "F3+A3:5 | E3+A3:5 | D3+G3:5 | E3+G3:5 | F3+A3:5 | F3+A3:5 | G3+B3:5 | E3+B3:5", .36, .5)

            .Broken(Player.LowLyre, 29, Hurry, .5, .5, GoingDown)
            .Part(Player.Cello, 29, $"{Returning} | {Facing}", .56)
            .Part(Player.HighFlute, 29, $"{Returning} | {Facing}", .3, .42)
            .Part(Player.Strings, 29, "A3:5 | B3:5 | A3:5 | G3:5 | F3:5 | E3:5 | G3:5 | E3+C4:5", .42)

            .Broken(Player.LowLyre, 37, Stand, .5, .4, Am, F, Em, Am)
            .Part(Player.Cello, 37, "-:5 | C4:3 A3:2 | G3:3 B3:2 | A3:5", .42, .32)
            .Part(Player.Strings, 37, "E3+A3:5 | F3+A3:5 | E3+G3:5 | E3+A3:5", .36, .25);
    }
}
