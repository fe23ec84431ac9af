using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A button that tints everything on it, and not only its main graphic.</summary>
public class ButtonWithGraphicsContent : Button
{
    protected List<Graphic> graphics { get => field ??= CollectGraphics(); private set; }

    /// <summary>To be called when something was put on the button or taken off.</summary>
    public void RefreshGraphics()
    {
        graphics = CollectGraphics();
        colorTween(GraphicsTint.ColourFor(ColourBlock, State), true);
    }

    protected void colorTween(Vector4 color, bool instant)
    {
        if (TargetGraphic != null)
            GraphicsTint.Tween(graphics, ColourBlock, color, instant);
    }

    protected override void OnCreated()
    {
        TargetGraphic ??= graphics.Find(graphic => graphic.Enabled);
        base.OnCreated();
    }

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        if (Owner.ActiveInHierarchy && Transition == Transition.ColourTint)
            colorTween(GraphicsTint.ColourFor(ColourBlock, state) * ColourBlock.Multiplier, instant);
    }

    List<Graphic> CollectGraphics() => Owner.GetAllInChildren<Graphic>(inactive: true);
}
