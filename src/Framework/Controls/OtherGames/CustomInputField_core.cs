/*
 * Turns the end of an edit into one of two events, by the reason the field gives for it, and hands
 * each colour-tint transition to the graphics found below its owner. The list of graphics is
 * collected at first use and then kept. Whoever adds or removes children therefore calls
 * RefreshGraphics afterwards.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>An input field that tells how its writing ended, and tints everything on it.</summary>
public class CustomInputField_core : InputField
{
    public delegate void OnInputFieldEndEditHandler(CustomInputField_core field);

    public event OnInputFieldEndEditHandler? OnInputFieldSubmit;
    public event OnInputFieldEndEditHandler? OnInputFieldCanceled;
    public event OnInputFieldEndEditHandler? OnClick;

    List<Graphic> graphics { get => field ??= CollectGraphics(); set; }

    public void RefreshGraphics()
    {
        graphics = CollectGraphics();
        // Without a tween, since graphics that are new to the list would otherwise wait for the
        // next transition to get the present state's colour.
        GraphicsTint.Tween(graphics, ColourBlock, GraphicsTint.ColourFor(ColourBlock, State), instant: true);
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        base.OnPointerClick(pointer);
        OnClick?.Invoke(this);
    }

    protected override void OnStarted() => EndEdit.Add(_ => onEndEdit());

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        if (Transition == Transition.ColourTint)
            GraphicsTint.Show(graphics, ColourBlock, state, instant);
    }

    void onEndEdit()
    {
        // An edit that ended for any other reason raises neither event.
        if (EndReason == EndEditReason.Submitted)
            OnInputFieldSubmit?.Invoke(this);
        else if (EndReason == EndEditReason.Cancelled)
            OnInputFieldCanceled?.Invoke(this);
    }

    List<Graphic> CollectGraphics() => Owner.GetAllInChildren<Graphic>(inactive: true);
}
