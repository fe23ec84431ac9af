namespace Movra.Art.Sound;

/// <summary>For the camp: a cradle song on tuned wood, for those who may sleep now.</summary>
static class LullabyTune
{
    const string Hush = "A4:2 C5 | G4:2 E4 | F4:2 A4 | G4:3", Sleep = "A4:2 C5 | B4:2 G4 | A4 F4 E4 | D4:3";
    const string Fears = "D4:2 E4 | F4:2 D4 | G4:2 F4 | E4:3", Morning = "D4 E4 G4 | A4:2 F4 | E4:2 C4 | D4:3";

    const string F = "F3 C4 A3", C = "E3 C4 G3", Dm = "D3 A3 F3", G = "D3 B3 G3", Am = "E3 C4 A3";

    static readonly string[] Verse = [F, C, Dm, C, F, G, F, Dm];
    static readonly string[] Chorus = [Dm, Dm, C, Am, G, F, Am, Dm];

    public static StereoWave Play() => Write().Perform(204).AsMusic(Loud.Camp);

    public static Piece Write()
    {
        const string Rocking = "1 2 3", Slow = "1 - 3";
        return new Piece(bars: 42, beatsInBar: 3, beatsInMinute: 69, breath: .14)
            .Broken(Player.Bars, 1, Rocking, 1, .35, F, F)

            .Broken(Player.Bars, 3, Rocking, 1, .38, Verse)
            .Part(Player.Lyre, 3, $"{Hush} | {Sleep}", .5)

            .Broken(Player.Bars, 11, Rocking, 1, .36, Chorus)
            .Part(Player.Cello, 11, $"{Fears} | {Morning}", .45)
            .Part(Player.LowLyre, 11, "D3:3 | D3:3 | C3:3 | A2:3 | G2:3 | F2:3 | A2:3 | D3:3", .4)

            .Broken(Player.Bars, 19, Slow, 1, .32, F, C, F, C)
            .Part(Player.Strings, 19, "F2+C3:3 | C3+G3:3 | F2+C3:3 | C3+G3:3", .35)

            .Broken(Player.Bars, 23, Slow, 1, .35, Verse)
            .Part(Player.Flute, 23, $"{Hush} | {Sleep}", .42)
            .Part(Player.Strings, 23, "F2+C3:3 | C3+G3:3 | D3+A3:3 | C3+G3:3 | F2+C3:3 | G2+D3:3 | F2+C3:3 | D2+A2:3", .35)

            .Broken(Player.Bars, 31, Rocking, 1, .36, Chorus)
            .Part(Player.Lyre, 31, $"{Fears} | {Morning}", .5, .42)
            .Part(Player.Cello, 31, "A3:3 | A3:3 | C4:2 B3 | C4:3 | B3:3 | C4:2 A3 | G3:3 | F3:3", .36)

            .Broken(Player.Bars, 39, Slow, 1, .3, F, C, Dm)
            .Part(Player.Strings, 39, "F2+C3:3 | C3+G3:3 | D2+A2:3 | D2+A2:3", .3, .2)
            .Part(Player.Lyre, 42, "D3+A3+F4:3", .38);
    }
}
