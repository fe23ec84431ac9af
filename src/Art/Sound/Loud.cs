namespace Movra.Art.Sound;

/// <summary>How loud each kind of sound is, in LUFS at its loudest moment. What is heard most is softest.</summary>
static class Loud
{
    public const double Touch = -28, Board = -23, Deed = -20, Event = -17;

    /// <summary>The average of music, which stays behind the game.</summary>
    public const double Menu = -20, Camp = -22, Watch = -21;

    public const double CampFire = -31, Night = -38;
}
