namespace Movra.Art.Sound;

/// <summary>The chords of the game's music. All of it, and the short sounds too, keeps to the white keys, so they never clash.</summary>
static class Harmony
{
    public const string Dm = "D3 A3 D4 F4", C = "C3 G3 C4 E4", Am = "A2 E3 A3 C4", G = "G2 D3 G3 B3", F = "F2 C3 F3 A3", Em = "E2 B2 E3 G3";
}
