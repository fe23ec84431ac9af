namespace Movra.Art.Sound;

/// <summary>A flute made of a bone: nearly a pure tone, with much breath around it.</summary>
public sealed class BoneFlute(double breath = 1) : Instrument
{
    const double Release = .22;
    const int ControlStep = 32;

    static readonly double[] Overtones = [1, .3, .18, .06];

    public override float[] Note(double pitch, double seconds, double force, Chance chance)
    {
        var wave = SoundWave.Silence(seconds + Release);
        double phase = 0, step = 0, level = 0, nextLevel = 0, wander = 0, air = 0, trembling = chance.Between(4.3, 5);
        var tube = Filter.Band(pitch, 9);
        var edge = Filter.Band(pitch * 2.1, 2.5);
        for (var i = 0; i < wave.Length; i++)
        {
            if (i % ControlStep == 0)
            {
                var time = (double)i / SoundWave.Rate;
                var tremble = Math.Sin(2 * Math.PI * trembling * time) * Level.Smooth((time - .5) / .9);
                wander += .015 * (chance.Spread() * 8 - wander);
                step = pitch * Math.Pow(2, (wander * 4 + 6 * tremble - 45 * Math.Exp(-time / .045)) / 1200) / SoundWave.Rate;
                (level, nextLevel) = (nextLevel, Blow(time, seconds) * (1 + .13 * tremble + .05 * wander));
                air = .55 + 1.8 * Math.Exp(-time / .05);
            }
            phase += step;
            double now = level + (nextLevel - level) * (i % ControlStep) / ControlStep, tone = 0;
            for (var n = 0; n < Overtones.Length; n++)
                tone += Overtones[n] * Math.Pow(now * force, n * .4) * Math.Sin(2 * Math.PI * phase * (n + 1));
            var noise = chance.Spread();
            var hiss = tube.Pass(noise) * .5 + edge.Pass(noise) * .3 * air;
            wave[i] = (float)(force * now * (tone * .5 + hiss * breath * .45));
        }
        return wave.Through(Filter.LowPass(9000));
    }

    static double Blow(double time, double seconds) =>
        Level.Smooth(time / .09) * Level.Smooth((seconds + Release - .01 - time) / (Release + .1))
        * (.82 + .18 * Math.Sin(Math.PI * Math.Clamp(time / seconds, 0, 1)));
}
