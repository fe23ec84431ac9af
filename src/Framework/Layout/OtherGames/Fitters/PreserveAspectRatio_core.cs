using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Keeps a rectangle in shape, whichever of its sides is changed.</summary>
public sealed class PreserveAspectRatio_core : Component
{
    public enum PreserveMode { Width = 0, Height = 1 }

    const float SameSize = 1e-10f;

    Vector2 cachedSize = new(-1);

    /// <summary>The side that stays as it is.</summary>
    public PreserveMode preserveMode { get; set; }

    /// <summary>Width divided by height.</summary>
    public float aspectRatio { get; set; } = 1;

    protected override void OnLateUpdate()
    {
        if (Vector2.DistanceSquared(Rect.Size, cachedSize) < SameSize)
            return;
        if (preserveMode == PreserveMode.Width)
            Rect.SetSize(Axis.Vertical, Rect.Width / aspectRatio);
        else
            Rect.SetSize(Axis.Horizontal, Rect.Height * aspectRatio);
        cachedSize = Rect.Size;
    }
}
