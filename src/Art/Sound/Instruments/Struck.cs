namespace Movra.Art.Sound;

/// <summary>A hard thing that rings when it is struck, in a few pitches at once.</summary>
/// <param name="Pitch">Its lowest pitch in hertz.</param>
/// <param name="Overtones">All its pitches, as multiples of the lowest.</param>
/// <param name="Damping">How fast all ringing dies, in parts a second.</param>
/// <param name="Dullness">How much faster it dies with each kilohertz.</param>
/// <param name="Change">How much it differs from blow to blow, as the blows fall on other places.</param>
public sealed record Struck(double Pitch, double[] Overtones, double Damping, double Dullness, double Change = .55)
{
    static readonly double[] Block = [1, 1.58, 2.24, 2.92, 3.64, 4.42, 5.8];
    static readonly double[] Bar = [1, 2.76, 5.40, 8.93];
    static readonly double[] TunedBar = [1, 3.98, 9.6];
    static readonly double[] Hollow = [1, 1.34, 2.05, 2.71, 3.9, 5.2];

    public static Struck Wood(double pitch) => new(pitch, Block, 55, 60);
    public static Struck Log(double pitch) => new(pitch, Hollow, 26, 75);
    public static Struck Bone(double pitch) => new(pitch, Block, 90, 42);
    public static Struck Earth(double pitch) => new(pitch, Hollow, 70, 260);
    public static Struck Stone(double pitch) => new(pitch, Block, 30, 16);
    public static Struck RingingStone(double pitch) => new(pitch, Bar, 5, 3.5, .2);

    /// <summary>Thin wood that is held or covered, so that it can't ring.</summary>
    public static Struck Cup(double pitch) => new(pitch, Hollow, 110, 80);

    /// <summary>Small and hard: more of a click than a tone.</summary>
    public static Struck Die(double pitch) => new(pitch, Block, 320, 70, .8);

    /// <summary>One bar of an instrument.</summary>
    public static Struck WoodBar(double pitch) => new(pitch, TunedBar, 3.5 + pitch / 110, 22, .08);

    /// <param name="force">How hard the blow is.</param>
    /// <param name="softness">How long the two things touch, in milliseconds: .3 bone, 1 wood, 4 a finger or felt.</param>
    public float[] Strike(double force, double softness, Chance chance)
    {
        var wave = SoundWave.Silence(.004 + softness / 1000 + 7.5 / (Damping + Dullness * Pitch / 1000));
        var push = Push(force, softness);
        for (var n = 0; n < Overtones.Length; n++)
        {
            var pitch = Pitch * Overtones[n] * (1 + .011 * Change * chance.Spread());
            var loudness = chance.Between(1 - Change, 1) / Math.Sqrt(n + 1);
            if (pitch < 16000)
                Ring(wave, push, pitch, Damping + Dullness * pitch / 1000, loudness);
        }
        return wave.MixIn(Scratch(force, softness, chance)).FadeOut(.2 * wave.Length / SoundWave.Rate);
    }

    /// <summary>The push of the blow: the two things press into each other and spring apart. It sums up to its force.</summary>
    static double[] Push(double force, double softness)
    {
        var length = Math.Max(3, SoundWave.Samples(softness / 1000));
        return [.. Enumerable.Range(0, length).Select(i => force * Math.PI / 2 * Math.Sin(Math.PI * (i + .5) / length) / length)];
    }

    /// <summary>No surface is smooth: for a moment their grains scratch each other, which the ear takes for the touch itself.</summary>
    static float[] Scratch(double force, double softness, Chance chance) =>
        SoundWave.Hiss(.012, chance, Level.Strike(.0003, .01), Filter.Band(Math.Min(4500, 3400 / softness), .6), Filter.LowPass(5000))
            .Times(_ => force / (1 + softness));

    static void Ring(float[] wave, double[] push, double pitch, double damping, double loudness)
    {
        var (sin, cos) = Math.SinCos(2 * Math.PI * pitch / SoundWave.Rate);
        double fall = Math.Exp(-damping / SoundWave.Rate), last = 0, before = 0;
        for (var i = 0; i < wave.Length; i++)
        {
            var now = 2 * fall * cos * last - fall * fall * before + (i < push.Length ? push[i] * loudness * sin : 0);
            (before, last) = (last, now);
            wave[i] += (float)now;
        }
    }
}

/// <summary>Tuned bars of wood, played with soft sticks.</summary>
public sealed class WoodBars : Instrument
{
    public override float[] Note(double pitch, double seconds, double force, Chance chance) =>
        Struck.WoodBar(pitch).Strike(1.3 * force, (2.6 - 1.3 * force) * Math.Min(1, 300 / pitch), chance);
}

/// <summary>Two bones, or two sticks, struck together.</summary>
public sealed class Clappers : Instrument
{
    public override float[] Note(double pitch, double seconds, double force, Chance chance) =>
        Struck.Bone(pitch).Strike(force, .9 - .3 * force, chance);
}

/// <summary>A hollow log, struck with a stick.</summary>
public sealed class LogDrum : Instrument
{
    public override float[] Note(double pitch, double seconds, double force, Chance chance) =>
        Struck.Log(pitch).Strike(force, 2.4 - force, chance);
}
