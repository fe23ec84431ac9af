using static Movra.Art.Sound.Harmony;

namespace Movra.Art.Sound;

/// <summary>For the camp: someone plays a few notes, thinks, and goes on. The road's tune comes to mind.</summary>
static class EmbersTune
{
    public static StereoWave Play() => Write().Perform(203).AsMusic(Loud.Camp);

    public static Piece Write() => new Piece(bars: 28, beatsInBar: 4, beatsInMinute: 60, breath: .18)
        .Part(Player.Strings, 1, "D2+A2:4 | D2+A2:4 | D2+A2:4 | C3+G3:4 | C3+G3:4", .38, .28)
        .Part(Player.Lyre, 2, "D3 A3 D4:2 | - E4 F4:2 | C3 G3 E4:2 | -:4", .45)
        .Part(Player.Lyre, 6, "D3 A3 D4 A4 | G4:2 F4:2 | A2 E3 C4:2 | -:4", .5)
        .Part(Player.Strings, 8, "A2+E3:4 | A2+E3:4", .3)
        .Part(Player.Bars, 9, "- A4 E4:2", .3)

        .Part(Player.Cello, 10, "D3 A3:3 | G3 F3 E3:2 | F3:3 D3 | E3:4", .48)
        .Part(Player.Lyre, 10, "D3+A3:4 | C3+G3:4 | F2+C3:2 A3:2 | A2+E3:2 C4 B3", .4)

        .Part(Player.Strings, 14, "F2+C3:4 | A2+E3:4 | C3+G3:4 | G2+D3:4", .38, .3)
        .Part(Player.Flute, 14, "-:2 A4:2 | C5:1.5 B4:.5 A4:2 | G4:3 - | -:4", .42)
        .Part(Player.Bars, 17, "- D4 G4 B4", .28)

        .Broken(Player.Lyre, 18, "1 2 3 4", 1, .48, F, G, Am, Dm)
        .Part(Player.Bars, 18, "-:2 C5:2 | -:2 D5:2 | -:2 E5:2 | -:2 A4:2", .3)

        .Part(Player.Cello, 22, "D3 A3:3 | B3 A3 G3:2 | A3:2 E3:2 | D3:4", .5, .42)
        .Part(Player.Lyre, 22, "D3+A3:2 F4:2 | G2+D3:2 B3:2 | A2+E3:2 C4:2 | D3 A3 D4:2", .42)
        .Part(Player.Strings, 22, "D2+A2:4 | G2+D3:4 | A2+E3:4 | D2+A2:4", .3)

        .Part(Player.Flute, 26, "-:2 D4 A4 | G4:4", .3)
        .Part(Player.Strings, 26, "D2+A2:4 | G2+D3:4 | D2+A2:4", .3, .2)
        .Part(Player.Lyre, 28, "D3+A3+D4+E4:4", .4);
}
