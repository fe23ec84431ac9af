using System.Numerics;

namespace Movra.Runtime;

public enum SelectionState { Normal, Highlighted, Pressed, Selected, Disabled }

/// <summary>The tints of a control's graphic in its states.</summary>
public sealed record ColourBlock
{
    public Vector4 Normal { get; init; } = Colours.White;
    public Vector4 Highlighted { get; init; } = new(0.96f, 0.96f, 0.96f, 1);
    public Vector4 Pressed { get; init; } = new(0.78f, 0.78f, 0.78f, 1);
    public Vector4 Selected { get; init; } = Colours.White;
    public Vector4 Disabled { get; init; } = new(0.78f, 0.78f, 0.78f, 0.5f);
    public float Multiplier { get; init; } = 1;
    public float FadeDuration { get; init; } = 0.1f;

    public Vector4 For(SelectionState state) => state switch
    {
        SelectionState.Highlighted => Highlighted,
        SelectionState.Pressed => Pressed,
        SelectionState.Selected => Selected,
        SelectionState.Disabled => Disabled,
        _ => Normal,
    };
}
