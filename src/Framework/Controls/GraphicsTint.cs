using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Lets everything on a control take the tint of its state, and not only its main graphic.</summary>
static class GraphicsTint
{
    public static void Show(IEnumerable<Graphic> graphics, ColourBlock colours, SelectionState state, bool instant) =>
        Tween(graphics, colours, ColourFor(colours, state) * colours.Multiplier, instant);

    public static void Tween(IEnumerable<Graphic> graphics, ColourBlock colours, Vector4 colour, bool instant)
    {
        foreach (var graphic in graphics)
            if (graphic.Exists())
                graphic.CrossFade(colour, instant ? 0 : colours.FadeDuration);
    }

    /// <summary>What is only selected keeps its own colours.</summary>
    public static Vector4 ColourFor(ColourBlock colours, SelectionState state) =>
        state == SelectionState.Selected ? Colours.White : colours.For(state);
}
