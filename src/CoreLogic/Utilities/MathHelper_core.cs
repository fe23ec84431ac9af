namespace Movra.Logic;

/// <summary>Sine, cosine and tangent from tables of whole degrees, for motion that is computed in every frame.</summary>
public static class MathHelper_core
{
    const float RadiansToDegrees = 57.29578f;

    static readonly float[] cheapSinArray = Tabulate(Math.Sin);
    static readonly float[] cheapCosArray = Tabulate(Math.Cos);
    static readonly float[] cheapTanArray = Tabulate(Math.Tan);

    /// <summary>The same angle from 0 up to, but without, 360 degrees; 0 for one that is no number.</summary>
    public static float ClampDeg(float deg)
    {
        deg %= 360;
        if (deg < 0)
            deg += 360;
        return deg < 360 ? deg : 0;
    }

    public static float CheapSinDeg(float deg) => cheapSinArray[(int)ClampDeg(deg)];
    public static float CheapCosDeg(float deg) => cheapCosArray[(int)ClampDeg(deg)];
    public static float CheapTanDeg(float deg) => cheapTanArray[(int)ClampDeg(deg)];

    public static float CheapSinRad(float rad) => CheapSinDeg(rad * RadiansToDegrees);
    public static float CheapCosRad(float rad) => CheapCosDeg(rad * RadiansToDegrees);
    public static float CheapTanRad(float rad) => CheapTanDeg(rad * RadiansToDegrees);

    static float[] Tabulate(Func<double, double> function) =>
        [.. Enumerable.Range(0, 361).Select(degree => (float)function(degree % 360 * (MathF.PI / 180)))];
}
