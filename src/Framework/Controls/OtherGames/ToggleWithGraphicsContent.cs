/*
 * Sends the colour of a state to the graphics below the toggle, leaving out the check mark and
 * exludedGraphics. The list is made at the first tint and then kept, so children and exclusions
 * must be in place before it.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A toggle that tints everything on it, and not only its main graphic.</summary>
public class ToggleWithGraphicsContent : Toggle
{
    /// <summary>What keeps its colour.</summary>
    public List<Graphic> exludedGraphics { get; set; } = [];

    List<Graphic> graphics => field ??= Owner.GetAllInChildren<Graphic>(inactive: true)
        .FindAll(graphic => graphic != CheckMark && !exludedGraphics.Contains(graphic));

    protected void colorTween(Vector4 color, bool instant)
    {
        if (TargetGraphic != null)
            GraphicsTint.Tween(graphics, ColourBlock, color, instant);
    }

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        // Disabled gets no tint here; a subclass can give it one through colorTween.
        if (state != SelectionState.Disabled && Owner.ActiveInHierarchy && Transition == Transition.ColourTint)
            colorTween(GraphicsTint.ColourFor(ColourBlock, state) * ColourBlock.Multiplier, instant);
    }
}
