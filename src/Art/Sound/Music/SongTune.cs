using static Movra.Art.Sound.Harmony;

namespace Movra.Art.Sound;

/// <summary>For the camp: supper is on the fire, and somebody knows a song that all can sing along to.</summary>
static class SongTune
{
    const string Call = "E4:2 G4 A4:2 G4 | E4:3 D4:3 | C4:2 D4 E4:2 C4 | D4:6";
    const string Reply = "E4:2 G4 A4:2 C5 | B4:3 G4:3 | A4:2 G4 E4:2 D4 | C4:6";
    const string Memory = "A4:2 B4 C5:3 | B4:2 A4 G4:3 | A4:2 G4 F4:2 E4 | G4:6";
    const string Return = "A4:2 B4 C5:2 D5 | E5:3 C5:3 | B4:2 A4 G4:2 D4 | C4:6";
    const string LowMemory = "A3:2 B3 C4:3 | B3:2 A3 G3:3 | A3:2 G3 F3:2 E3 | G3:6";
    const string LowReturn = "A3:2 B3 C4:2 D4 | C4:3 A3:3 | B3:2 A3 G3:2 D3 | C3:6";

    static readonly string[] Verse = [C, G, Am, G, C, Em, Am, C];
    static readonly string[] Chorus = [F, G, Dm, C, F, Am, G, C];

    public static StereoWave Play() => Write().Perform(208).AsMusic(Loud.Camp);

    public static Piece Write()
    {
        const string Swaying = "1 - 3 2 - 4", Sparse = "1 - - 3 - -";
        return new Piece(bars: 46, beatsInBar: 6, beatsInMinute: 152, breath: .3)
            .Broken(Player.Lyre, 1, Sparse, 1, .38, C, F)

            .Broken(Player.Lyre, 3, Swaying, 1, .4, Verse)
            .Part(Player.Flute, 3, $"{Call} | {Reply}", .42)

            .Broken(Player.Lyre, 11, Swaying, 1, .42, Chorus)
            .Part(Player.Cello, 11, $"{LowMemory} | {LowReturn}", .5)
            .Part(Player.Strings, 15, "F3+A3:6 | E3+A3:6 | D3+G3:6 | E3+G3:6", .3)

            .Broken(Player.Bars, 19, Sparse, 1, .3, F, C, F, G)
            .Part(Player.Strings, 19, "F2+C3:6 | C3+G3:6 | F2+C3:6 | G2+D3:6", .32)

            .Broken(Player.LowLyre, 23, Sparse, 1, .4, Verse)
            .Part(Player.Lyre, 23, $"{Call} | {Reply}", .52)
            .Part(Player.Cello, 23, "C3:6 | B2:3 D3:3 | E3:3 A3:3 | G3:6 | G3:3 E3:3 | G3:6 | E3:3 C3:3 | E3:6", .36)

            .Broken(Player.LowLyre, 31, Swaying, 1, .42, Chorus)
            .Part(Player.Flute, 31, $"{Memory} | {Return}", .46)
            .Part(Player.Cello, 31, "F3:6 | D3:6 | F3:3 D3:3 | E3:6 | F3:3 A3:3 | C4:3 A3:3 | G3:3 B3:3 | C4:6", .42)
            .Part(Player.Bars, 34, "- - - C4:2 E4", .28)

            .Broken(Player.Lyre, 39, Sparse, 1, .36, F, C, Am, G, F, G)
            .Part(Player.Bars, 39, "A4:2 G4 F4:3 | E4:6 | C4:2 D4 E4:3 | D4:6", .3)
            .Part(Player.Strings, 39, "F2+C3:6 | C3+G3:6 | A2+E3:6 | G2+D3:6 | F2+C3:6 | G2+D3:6 | C3+G3:6 | C3+G3:6", .32, .2)
            .Part(Player.Flute, 43, "A4:2 G4 E4:2 D4 | D4:6 | C4:6", .32)
            .Part(Player.Lyre, 45, "C3+G3+C4+E4:6", .36);
    }
}
