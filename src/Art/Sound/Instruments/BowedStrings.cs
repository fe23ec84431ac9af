namespace Movra.Art.Sound;

/// <summary>A few players on low strings. The bow drags the string and lets it slip back, once in each round: a saw-toothed wave.</summary>
/// <param name="players">How many play together, never quite alike.</param>
/// <param name="attack">Seconds until the bow has the string.</param>
/// <param name="warmth">1 dark; less is brighter.</param>
public sealed class BowedStrings(int players = 3, double attack = .35, double warmth = 1) : Instrument
{
    const int ControlStep = 32;
    const double LatestStart = .03;

    /// <summary>The first player is heard most: equals would drown each other out whenever their waves meet head on.</summary>
    const double LeaderPart = .7;

    readonly double _release = .08 + attack * 1.2;

    public override float[] Note(double pitch, double seconds, double force, Chance chance)
    {
        var wave = SoundWave.Silence(seconds + _release);
        for (var player = 0; player < players; player++)
            Bow(wave, pitch, seconds, force, LeaderPart / (LeaderPart + player), chance);
        return wave.Through(
            Filter.HighPass(88, .6), Filter.Peak(112, 1.6, -3), Filter.Peak(188, 2.4, 4), Filter.Peak(290, 3, -3),
            Filter.Peak(430, 2.5, 3.5), Filter.Peak(750, 2, -3), Filter.Peak(2500, .9, 7), Filter.LowPass(7000 / warmth));
    }

    void Bow(float[] wave, double pitch, double seconds, double force, double gain, Chance chance)
    {
        double rise = attack * chance.Between(.85, 1.2), late = chance.Between(0, LatestStart), detune = 4 * chance.Spread();
        double trembling = chance.Between(4.4, 5.4), phase = chance.Next(), tremble = chance.Next(), wander = 0, press = 0;
        double step = 0, bow = 0, nextBow = 0, smooth = 0, first = 0, second = 0;
        for (var i = 0; i < wave.Length; i++)
        {
            if (i % ControlStep == 0)
            {
                var time = (double)i / SoundWave.Rate - late;
                wander += .012 * (chance.Spread() * 9 - wander);
                press += .02 * (chance.Spread() - press);
                var depth = 7 * Level.Smooth((time - .45) / .8);
                var vibrato = depth * Math.Sin(2 * Math.PI * (tremble + trembling * time));
                var cents = detune + wander * 3 + vibrato - 10 * Math.Exp(-time / .05);
                step = pitch * Math.Pow(2, cents / 1200) / SoundWave.Rate;
                (bow, nextBow) = (nextBow, Stroke(time, seconds, rise) * (1 + press));
                smooth = 1 - Math.Exp(-2 * Math.PI * (130 + pitch * (3.2 + 10 * force * nextBow) / warmth) / SoundWave.Rate);
            }
            phase += step;
            if (phase >= 1)
                phase--;
            var level = bow + (nextBow - bow) * (i % ControlStep) / ControlStep;
            var rosin = chance.Spread() * (phase < .14 ? .7 : .16);
            var pull = 2 * phase - 1 - Corner(phase, step) + rosin;
            first += smooth * (pull - first);
            second += smooth * (first - second);
            wave[i] += (float)(second * level * force * gain);
        }
    }

    /// <summary>The level of one stroke: it swells a little to the middle of the note.</summary>
    double Stroke(double time, double seconds, double rise) =>
        Level.Smooth(time / rise) * Level.Smooth((seconds + _release - LatestStart - time) / _release)
        * (.8 + .2 * Math.Sin(Math.PI * Math.Clamp(time / seconds, 0, 1)));

    /// <summary>Rounds the jump of the saw tooth, which would sound harsh.</summary>
    static double Corner(double phase, double step)
    {
        if (phase < step)
            return -Math.Pow(1 - phase / step, 2);
        return phase > 1 - step ? Math.Pow(1 + (phase - 1) / step, 2) : 0;
    }
}
