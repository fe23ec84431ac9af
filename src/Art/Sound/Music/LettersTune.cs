using static Movra.Art.Sound.Harmony;

namespace Movra.Art.Sound;

/// <summary>For the menu: somebody far away is thought of.</summary>
static class LettersTune
{
    const string Question = "E4:2 C4 D4 | A3:3 - | B3 D4 G4:2 | E4:4", Answer = "E4:2 A4 G4 | F4:2 E4 C4 | D4:1.5 C4:.5 B3:2 | A3:4";
    const string Hope = "G4:2 E4 G4 | B4:2 A4 G4 | A4:1.5 G4:.5 F4:2 | E4:3 -";
    const string Farewell = "F4 G4 A4:2 | B4:1.5 C5:.5 D5:2 | C5 B4 A4 E4 | A4:4";

    static readonly string[] Verse = [Am, F, G, Em, Am, F, G, Am];
    static readonly string[] Chorus = [C, G, F, Em, F, G, Am, Am];

    public static StereoWave Play() => Write().Perform(202).AsMusic(Loud.Menu);

    public static Piece Write()
    {
        const string Walking = "1 2 3 4 3 4 3 2", Still = "1 - 3 4 - - 2 -";
        return new Piece(bars: 30, beatsInBar: 4, beatsInMinute: 63)
            .Part(Player.Strings, 1, "A2+E3:4 | A2+E3:4", .35)
            .Broken(Player.Lyre, 2, Still, .5, .4, Am)

            .Broken(Player.Lyre, 3, Still, .5, .42, Verse)
            .Part(Player.HighFlute, 3, $"{Question} | {Answer}", .5)

            .Broken(Player.Lyre, 11, Walking, .5, .42, Chorus)
            .Part(Player.Cello, 11, $"{Hope} | {Farewell}", .48, .58)
            .Part(Player.Strings, 11, "C3+G3:4 | G2+D3:4 | F2+C3:4 | E2+B2:4 | F2+C3:4 | G2+D3:4 | A2+E3:4 | A2+E3:4", .38, .5)

            .Broken(Player.Bars, 19, "- - - 4 - - 3 -", .5, .3, Am, F)
            .Part(Player.Strings, 19, "A2+E3:4 | F2+C3:4", .35)

            .Part(Player.LowLyre, 21, "A2:2 E3:2 | F2:2 C3:2 | G2:2 D3:2 | E2:2 B2:2 | A2:2 E3:2 | F2:2 C3:2 | G2:2 D3:2 | A2:4", .36, .45)
            .Part(Player.Lyre, 21, $"{Question} | {Answer}", .47)
            .Part(Player.Cello, 21, "-:4 | C3:2 F3:2 | D3:4 | E3:2 G3:2 | C4:3 B3 | A3:4 | G3:2 F3:2 | E3:4", .4)
            .Part(Player.Flute, 25, "-:4 | -:4 | -:2 G4:2 | A4:4", .35)

            .Broken(Player.Lyre, 29, Still, .5, .35, Am)
            .Part(Player.Strings, 28, "A2+E3:4 | A2+E3:4 | A2+E3:4", .35, .2)
            .Part(Player.Lyre, 30, "A2+E3+A3+B3:4", .27);
    }
}
