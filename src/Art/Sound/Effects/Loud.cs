namespace Movra.Art.Sound;

/// <summary>How loud each kind of sound is, in LUFS at its loudest moment. What is heard most is softest.</summary>
static class Loud
{
    public const double Touch = -28, Board = -23, Deed = -20, Event = -17;
}
