namespace Movra.Art.Sound;

/// <summary>For the watch: something walks around the camp, and it limps: three steps and two.</summary>
static class StepsTune
{
    const string Limp = "E2:1.5 E2:1.5 B2 E2", Wait = "E2:3 B2:2";
    const string Prowl = "E2:1.5 B2:1.5 E3 D3 | E2:1.5 B2:1.5 F3 E3", Near = "A2:1.5 E3:1.5 C3 A2 | E2:1.5 B2:1.5 F3 E3";
    const string Leaving = "E2:1.5 B2:1.5 E3 D3 | D2:1.5 A2:1.5 D3 C3 | F2:1.5 C3:1.5 F3 C3 | E2:1.5 B2:1.5 E3 B2";

    public static StereoWave Play() => Write().Perform(206).AsMusic(Loud.Watch);

    public static Piece Write()
    {
        var piece = new Piece(bars: 38, beatsInBar: 5, beatsInMinute: 100, breath: 0);
        for (int bar = 1; bar <= 37; bar++)
            piece.Part(Player.Drum, bar, bar is < 5 or > 34 or (> 18 and < 23) ? Wait : Limp, bar is > 22 and < 33 ? .52 : .42);
        foreach (int bar in (int[])[5, 9, 13, 23, 27])
            piece.Part(Player.LowLyre, bar, $"{Prowl} | {Near}", bar < 23 ? .48 : .56);
        for (int bar = 9; bar <= 34; bar++)
            if (bar % 4 != 0) piece.Part(Player.Log, bar, bar % 2 == 0 ? "-:3.5 E4:.5 B3" : "-:2 B3:.5 -:2.5", .32);

        return piece
            .Part(Player.Strings, 1, "E2+B2:5 | E2+B2:5 | E2+B2:5 | E2+B2:5", .42)
            .Part(Player.Cello, 9, "E3:2 B3:3 | A3:5 | G3:3 F3:2 | E3:5 | E3:2 B3:3 | C4:3 B3:2 | A3:3 F3:2 | E3:5", .48)

            .Part(Player.LowLyre, 17, $"{Prowl} | F2:3 C3:2 | F2:3 C3:2 | E2:3 B2:2 | D2:3 A2:2", .5)
            .Part(Player.Strings, 17, "E3+B3:5 | E3+B3:5 | F3+C4:5 | F3+C4:5 | E3+B3:5 | D3+A3:5", .38, .5)
            .Part(Player.Flute, 19, "-:2 C5:2 A4 | A4:4 - | -:2 B4:2 G4 | A4:3 -:2", .36)

            .Part(Player.Cello, 23, "B3:5 | C4:3 B3:2 | A3:5 | B3:3 G3:2 | A3:5 | G3:3 F3:2 | E3:5 | D3:3 E3:2", .55)
            .Part(Player.Strings, 23, "E3+G3:5 | E3+A3:5 | E3+C4:5 | E3+B3:5 | C3+A3:5 | D3+A3:5 | C3+G3:5 | B2+G3:5", .42)

            .Part(Player.LowLyre, 31, Leaving, .52, .42)
            .Part(Player.Flute, 31, "E4:2 B4:3 | A4:3 G4:2 | F4:5 | E4:5", .36)
            .Part(Player.Strings, 31, "E2+B2:5 | D2+A2:5 | F2+C3:5 | E2+B2:5 | E2+B2:5 | F2+C3:5 | E2+B2:5 | E2+B2:5", .45, .38);
    }
}
