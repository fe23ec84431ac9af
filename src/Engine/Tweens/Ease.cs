namespace Movra.Runtime;

/// <summary>How a change gathers and loses speed: from 0..1 of the time to 0..1 of the way.</summary>
public delegate float Ease(float time);

public static class Eases
{
    const float Overshoot = 1.70158f;

    public static readonly Ease Linear = t => t;
    public static readonly Ease InQuad = t => t * t;
    public static readonly Ease OutQuad = Out(InQuad);
    public static readonly Ease InOutQuad = InOut(InQuad);
    public static readonly Ease InCubic = t => t * t * t;
    public static readonly Ease OutCubic = Out(InCubic);
    public static readonly Ease InOutCubic = InOut(InCubic);
    public static readonly Ease InSine = t => 1 - MathF.Cos(t * MathF.PI / 2);
    public static readonly Ease OutSine = Out(InSine);
    public static readonly Ease InOutSine = InOut(InSine);
    public static readonly Ease InExpo = t => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1));
    public static readonly Ease OutExpo = Out(InExpo);
    public static readonly Ease InOutExpo = InOut(InExpo);
    public static readonly Ease InCirc = t => 1 - MathF.Sqrt(Math.Max(0, 1 - t * t));
    public static readonly Ease OutCirc = Out(InCirc);
    public static readonly Ease InOutCirc = InOut(InCirc);
    public static readonly Ease InBack = t => t * t * ((Overshoot + 1) * t - Overshoot);
    public static readonly Ease OutBack = Out(InBack);
    public static readonly Ease InOutBack = InOut(InBack);

    /// <summary>Where nobody names an ease.</summary>
    public static Ease Default => OutQuad;

    static Ease Out(Ease ease) => t => 1 - ease(1 - t);
    static Ease InOut(Ease ease) => t => t < 0.5f ? ease(t * 2) / 2 : 1 - ease(2 - t * 2) / 2;
}
