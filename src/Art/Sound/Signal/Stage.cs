namespace Movra.Art.Sound;

/// <summary>The place where sounds happen, heard from the camp fire: from the left or right, near or far.</summary>
public sealed class Stage(double seconds, Reverb place)
{
    readonly StereoWave _direct = new(SoundWave.Samples(seconds)), _echoing = new(SoundWave.Samples(seconds));

    /// <param name="side">-1 left to 1 right.</param>
    /// <param name="distance">0 at the ear to 1 far away, where only the echo is left.</param>
    public Stage Put(float[] wave, double at = 0, double gain = 1, double side = 0, double distance = .2)
    {
        var (right, left) = Math.SinCos((1 + side * .8) * Math.PI / 4);
        _direct.Left.MixIn(wave, at, gain * left * (1 - distance));
        _direct.Right.MixIn(wave, at, gain * right * (1 - distance));
        _echoing.Left.MixIn(wave, at, gain * left * distance);
        _echoing.Right.MixIn(wave, at, gain * right * distance);
        return this;
    }

    public StereoWave Listen()
    {
        place.Echo(_echoing, _direct);
        return _direct;
    }
}
