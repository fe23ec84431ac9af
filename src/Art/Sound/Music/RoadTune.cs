using static Movra.Art.Sound.Harmony;

namespace Movra.Art.Sound;

/// <summary>The tune of the game, for the menu: a leap up, like setting out, and a slow way back down.</summary>
static class RoadTune
{
    const string Leaving = "D4 A4:2 | G4 F4 E4 | F4:2 D4 | E4:3";
    const string Home = "D4 A4:2 | B4 A4 G4 | A4:2 E4 | D4:3";
    const string Longing = "C5:2 B4 | A4:2 F4 | G4 A4 B4 | A4:3";
    const string Return = "C5:2 D5 | B4:2 G4 | A4 F4 E4 | D4:3";

    static readonly string[] Verse = [Dm, C, Dm, Am, Dm, G, Am, Dm];
    static readonly string[] Chorus = [Am, F, G, Dm, Am, G, Am, Dm];

    public static StereoWave Play() => Write().Perform(201).AsMusic(Loud.Menu);

    public static Piece Write()
    {
        const string Steps = "1 2 3 4 3 2", Sparse = "1 - 2 3 - -";
        var piece = new Piece(bars: 46, beatsInBar: 3, beatsInMinute: 72);

        piece.Part(Player.Strings, 1, "D2+A2:3 | D2+A2:3 | D2+A2:3 | D2+A2:3", .3, .4)
            .Broken(Player.Lyre, 2, Sparse, .5, .4, Dm, Dm, Dm);

        piece.Broken(Player.Lyre, 5, Steps, .5, .42, Verse)
            .Part(Player.Cello, 5, $"{Leaving} | {Home}", .5, .55);

        piece.Broken(Player.Lyre, 13, Steps, .5, .45, Chorus)
            .Part(Player.Flute, 13, $"{Longing} | {Return}", .5)
            .Part(Player.Strings, 13, "A2+E3:3 | F2+C3:3 | G2+D3:3 | D2+A2:3 | A2+E3:3 | G2+D3:3 | A2+E3:3 | D2+A2:3", .4, .5);

        piece.Broken(Player.Lyre, 21, Sparse, .5, .4, F, C, Dm, Am);

        piece.Broken(Player.LowLyre, 25, "1 - 2 - 2 -", .5, .4, Verse)
            .Part(Player.Lyre, 25, $"{Leaving} | {Home}", .6)
            .Part(Player.Cello, 26, "-  C3:2 | D3 F3:2 | E3:2 C3 | D3:3 | G3:2 B3 | C4 A3:2 | F3:3", .42);

        piece.Broken(Player.Lyre, 33, Steps, .5, .48, Chorus)
            .Part(Player.Cello, 33, "C4:2 B3 | A3:2 F3 | G3 A3 B3 | A3:3 | C4:2 D4 | B3:2 G3 | A3 F3 E3 | D3:3", .55)
            .Part(Player.Flute, 37, Return, .5, .4)
            .Part(Player.Strings, 33, "A2+E3:3 | F2+C3:3 | G2+D3:3 | D2+A2:3 | A2+E3:3 | G2+D3:3 | A2:3 | D2+A2:3", .45);

        return piece.Broken(Player.Lyre, 41, Sparse, .5, .38, Dm, C, Dm)
            .Part(Player.Flute, 42, "- - - | D4 A4:2 | G4:3", .35)
            .Part(Player.Strings, 41, "D2+A2:3 | C2+G2:3 | D2+A2:3 | G2+D3:3 | D2+A2:3", .35, .25)
            .Part(Player.Lyre, 45, "D3+A3+D4:3", .4);
    }
}
