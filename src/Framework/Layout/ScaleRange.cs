namespace Movra.Managers;

/// <summary>Between which scales of a canvas a slider moves. To the right the interface grows, so the scale gets smaller.</summary>
public readonly record struct ScaleRange(float Left, float Right)
{
    /// <summary>The end of the range for a window that isn't on a canvas yet.</summary>
    public const float SmallestWithoutCanvas = 0.5f;

    public float At(float position) => Left + Math.Clamp(position, 0, 1) * (Right - Left);

    public float PositionOf(float scale) => Left == Right ? 0 : Math.Clamp((scale - Left) / (Right - Left), 0, 1);
}
