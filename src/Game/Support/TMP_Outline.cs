using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Gives the label on its object a line round the letters.</summary>
public sealed class TMP_Outline : Component
{
    public Vector4 _outlineColor { get; set; } = new(0, 0, 0, 1);

    /// <summary>As a share of the letters' size.</summary>
    public float _outlineWidth { get; set; } = 0.1f;

    protected override void OnCreated()
    {
        if (Owner.Get<Label>() is { } label)
            label.Style = label.Style with { Outline = _outlineWidth * label.Size, OutlineColour = _outlineColor };
    }
}
