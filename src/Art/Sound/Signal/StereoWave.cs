namespace Movra.Art.Sound;

/// <summary>Sound for two ears.</summary>
public sealed class StereoWave(int length)
{
    public readonly float[] Left = new float[length], Right = new float[length];

    public int Length => Left.Length;
    public double Seconds => (double)Length / SoundWave.Rate;
    public float[][] Sides => [Left, Right];

    public StereoWave Through(Func<Filter> filter)
    {
        foreach (var side in Sides)
            side.Through(filter());
        return this;
    }

    public StereoWave Times(Func<double, double> level)
    {
        foreach (var side in Sides)
            side.Times(level);
        return this;
    }

    public StereoWave Part(int start, int length)
    {
        var part = new StereoWave(length);
        Array.Copy(Left, start, part.Left, 0, length);
        Array.Copy(Right, start, part.Right, 0, length);
        return part;
    }
}
