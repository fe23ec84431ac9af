using System.Numerics;

namespace Movra.Runtime;

/// <summary>Draws the graphic of its object once more below it, in one colour.</summary>
public sealed class DropShadow : Component
{
    public Vector2 Offset { get; set; } = new(3, -4);
    public Vector4 Colour { get; set; } = Colours.Ink.Fade(0.5f);

    protected internal override void OnEnabled() => Canvas.MarkDirty(Transform);
    protected internal override void OnDisabled() => Canvas.MarkDirty(Transform);
}
