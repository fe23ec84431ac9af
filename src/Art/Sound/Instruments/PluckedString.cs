namespace Movra.Art.Sound;

/// <summary>A gut string on a wooden frame, plucked with the finger. Two waves run round it: one across, one up and down.</summary>
/// <param name="ring">How long a middle note rings, in seconds.</param>
/// <param name="softness">0 a nail close to the end to 1 a thumb over the middle.</param>
public sealed class PluckedString(double ring = 2.6, double softness = .5) : Instrument
{
    const double MiddlePitch = 196;

    public override float[] Note(double pitch, double seconds, double force, Chance chance)
    {
        var length = ring * Math.Pow(MiddlePitch / pitch, .45);
        var place = (.16 + .22 * softness) * chance.Between(.93, 1.07);
        var finger = (.014 + .06 * softness) * (1.25 - .5 * force);
        var wave = SoundWave.Silence(Math.Min(seconds + .25, length) + .08);
        Run(wave, pitch, length, place, finger, .6 * force);
        Run(wave, pitch * 1.0006, length * .45, place * 1.1, finger, .5 * force);
        var nail = SoundWave.Hiss(.03, chance, Level.Strike(.0008, .024), Filter.Band(2600 - 1200 * softness, .7));
        return wave.Times(time => Level.Smooth(time / .0015)).MixIn(nail, gain: .35 * force).FadeOut(.25).Through(
            Filter.HighPass(105, .6), Filter.Peak(190, 1.6, 3), Filter.Peak(410, 2, 3.5), Filter.Peak(880, 2, 2), Filter.HighShelf(1600, .7, 5),
            Filter.LowPass(9000));
    }

    static void Run(float[] wave, double pitch, double seconds, double place, double finger, double gain)
    {
        var period = SoundWave.Rate / pitch;
        double fall = Math.Pow(10, -3 / (pitch * seconds)), dullness = Dullness(pitch, Math.Min(.9, seconds * .45));
        var delay = period - dullness / (1 - dullness) - .5;
        var length = (int)delay;
        double rest = delay - length + .5, bend = (1 - rest) / (1 + rest);
        var ringing = Enumerable.Range(0, length).Select(i => PullAtEnd((i + .5) / length, place, finger)).ToArray();
        double mean = ringing.Average(), low = 0, lastIn = 0, lastOut = 0;
        for (var i = 0; i < length; i++)
            ringing[i] -= mean;
        for (int i = 0, at = 0; i < wave.Length; i++)
        {
            var now = ringing[at];
            wave[i] += (float)(now * gain);
            low = now + (low - now) * dullness;
            var shifted = bend * low + lastIn - bend * lastOut;
            (lastIn, lastOut) = (low, shifted);
            ringing[at] = shifted * fall;
            if (++at == length)
                at = 0;
        }
    }

    /// <summary>How a string that was pulled aside at one place pulls at its end: strongly, for a short part of each round.</summary>
    static double PullAtEnd(double part, double place, double finger) =>
        Level.Smooth(part / finger) * Level.Smooth((place + finger - part) / finger);

    /// <summary>The smoothing on each round that lets tones of 2 kHz die within the given time.</summary>
    static double Dullness(double pitch, double seconds)
    {
        double angle = 2 * Math.PI * 2000 / SoundWave.Rate, kept = Math.Pow(10, -3 / (pitch * seconds));
        var loss = 2 * (1 - kept) / (angle * angle);
        return (2 * loss + 1 - Math.Sqrt(4 * loss + 1)) / (2 * loss);
    }
}
