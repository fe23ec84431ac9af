namespace Movra.Art.Sound;

/// <summary>Something that can play a note.</summary>
public abstract class Instrument
{
    /// <param name="pitch">In hertz.</param>
    /// <param name="seconds">How long the player holds the note. The wave is longer: it rings out.</param>
    /// <param name="force">0 barely touched to 1 with full strength. It changes the colour as well as the level.</param>
    public abstract float[] Note(double pitch, double seconds, double force, Chance chance);
}
