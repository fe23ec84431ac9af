using System.Numerics;

namespace Movra.Runtime;

/// <summary>Draws the graphic of its object once more below it, in one colour.</summary>
public sealed class DropShadow : Component
{
    Vector2 _offset = new(3, -4);
    Vector4 _colour = Colours.Black.Fade(0.5f);

    public Vector2 Offset
    {
        get => _offset;
        set
        {
            _offset = value;
            Canvas.MarkDirty(Transform);
        }
    }

    public Vector4 Colour
    {
        get => _colour;
        set
        {
            _colour = value;
            Canvas.MarkDirty(Transform);
        }
    }

    protected internal override void OnEnabled() => Canvas.MarkDirty(Transform);
    protected internal override void OnDisabled() => Canvas.MarkDirty(Transform);
}
