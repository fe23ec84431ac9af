using System.Numerics;

namespace Movra.Runtime;

/// <summary>Gives a canvas the same measures on every window: so many units across, however many pixels there are.</summary>
public sealed class CanvasScaler : Component
{
    public Vector2 ReferenceResolution { get; set; } = new(1280, 720);

    /// <summary>0 keeps the reference width, 1 the reference height.</summary>
    public float Match { get; set; } = 1;

    internal float FactorFor(Vector2 pixels)
    {
        var (wide, high) = (pixels.X / ReferenceResolution.X, pixels.Y / ReferenceResolution.Y);
        return wide + (high - wide) * Math.Clamp(Match, 0, 1);
    }
}
