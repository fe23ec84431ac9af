using System.Numerics;

namespace Movra.Runtime;

/// <summary>Gives a canvas the same measures on every window: so many units across, however many pixels there are.</summary>
public sealed class CanvasScaler : Component
{
    public Vector2 ReferenceResolution { get; set; } = new(1280, 720);

    /// <summary>0 keeps the reference width, 1 the reference height; without a value there is always room for both.</summary>
    public float? Match { get; set; }

    internal float FactorFor(Vector2 pixels)
    {
        var (wide, high) = (pixels.X / ReferenceResolution.X, pixels.Y / ReferenceResolution.Y);
        return Match is { } match ? wide + (high - wide) * Math.Clamp(match, 0, 1) : Math.Min(wide, high);
    }
}
