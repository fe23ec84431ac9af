namespace Movra.Art.Sound;

public static class Pitch
{
    const double A4 = 440;

    /// <summary>The frequency of a note such as "D3" or "F#4".</summary>
    public static double Of(string note)
    {
        var step = "C D EF G A B".IndexOf(note[0]);
        if (step < 0 || !char.IsAsciiDigit(note[^1]))
            throw new FormatException($"\"{note}\" is no note");
        int sharp = note.Contains('#') ? 1 : 0, octave = note[^1] - '0';
        return A4 * Math.Pow(2, (step + sharp - 9) / 12.0 + octave - 4);
    }
}
