using System.Numerics;

namespace Movra.Runtime;

/// <summary>The plates that a control lies on.</summary>
/// <remarks>Paper can be pressed, amber is the main step or what is chosen, an outline is possible, blood can't be taken back, dark blue is off.</remarks>
public sealed record PlateSet(
    [ContentName(Ui.Interface)] string Normal, [ContentName(Ui.Interface)] string Focused,
    [ContentName(Ui.Interface)] string Pressed = "ButtonPressed", [ContentName(Ui.Interface)] string Disabled = "ButtonOff")
{
    public static readonly PlateSet Paper = new("ButtonPaper", "ButtonFocus");
    public static readonly PlateSet Amber = new("ButtonAmber", "ButtonAmberFocus");
    public static readonly PlateSet Blood = new("ButtonBlood", "ButtonBloodFocus");
    public static readonly PlateSet Outline = new("ButtonOutline", "ButtonPaper");

    public string For(SelectionState state, bool focused) => state switch
    {
        SelectionState.Disabled => Disabled,
        SelectionState.Pressed => Pressed,
        _ => focused ? Focused : Normal,
    };

    /// <summary>What is written on a plate: ink on light ones, light on dark ones.</summary>
    public static Vector4 InkOn(string plate) => plate switch
    {
        "ButtonOff" => Colours.OffText,
        "ButtonOutline" or "ButtonBlood" or "ButtonBloodFocus" => Colours.Light,
        _ => Colours.Ink,
    };
}
