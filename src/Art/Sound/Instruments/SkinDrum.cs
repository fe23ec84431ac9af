namespace Movra.Art.Sound;

/// <summary>A skin over a wooden hoop, struck with the hand. The blow stretches the skin, so the pitch starts high and falls.</summary>
/// <param name="ring">How long its lowest tone rings, in seconds.</param>
public sealed class SkinDrum(double ring = .8) : Instrument
{
    static readonly double[] Overtones = [1, 1.59, 2.14, 2.3, 2.65, 2.92, 3.5];

    public override float[] Note(double pitch, double seconds, double force, Chance chance)
    {
        var wave = SoundWave.Silence(ring + .1);
        var middle = chance.Between(.5, .85);
        for (var n = 0; n < Overtones.Length; n++)
        {
            double fall = ring / (1 + .9 * n), loudness = n == 0 ? .65 : 1.2 * (1.25 - middle) / Math.Sqrt(n) * (.4 + .6 * force);
            double phase = 0, own = pitch * Overtones[n] * (1 + .004 * chance.Spread());
            var level = Level.Strike(.0025 + .004 * (1 - force), fall);
            for (var i = 0; i < SoundWave.Samples(Math.Min(ring + .1, fall * 1.3)); i++)
            {
                var time = (double)i / SoundWave.Rate;
                phase += own * (1 + .16 * force * Math.Exp(-time / .035)) / SoundWave.Rate;
                wave[i] += (float)(loudness * level(time) * Math.Sin(2 * Math.PI * phase));
            }
        }
        var hand = SoundWave.Hiss(.06, chance, Level.Strike(.001, .035), Filter.Band(350 + 650 * force, .5), Filter.LowPass(4500));
        return wave.MixIn(hand, gain: 1 + .6 * force).Times(_ => force).FadeOut(.1);
    }
}
