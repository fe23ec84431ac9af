namespace Movra.Runtime;

/// <summary>How finely something is painted that is shown at changing sizes.</summary>
static class Sharpness
{
    /// <summary>A picture may be drawn this much larger than it was painted before anyone sees it.</summary>
    const float Tolerance = 1.12f;

    /// <summary>The lowest of the steps 1, 1.4, 2, 2.8, ... (and 0.7, 0.5, ...) that looks sharp at a scale.</summary>
    public static float Step(float scale)
    {
        if (!(scale > 0))
            return 1;
        var step = MathF.Ceiling(2 * MathF.Log2(Math.Clamp(scale, 0.05f, 4096) / Tolerance));
        return MathF.Pow(2, step / 2);
    }
}
