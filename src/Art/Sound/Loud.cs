namespace Movra.Art.Sound;

/// <summary>How loud each kind of sound is, in LUFS at its loudest moment. What is heard most is softest.</summary>
static class Loud
{
    public const double Touch = -29, Board = -24, Deed = -21, Event = -18.5;

    /// <summary>The average of music, which stays behind the game.</summary>
    public const double Menu = -23, Camp = -26, Watch = -25;

    public const double CampFire = -34, Night = -41;
}
