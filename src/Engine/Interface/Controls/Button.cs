namespace Movra.Runtime;

/// <summary>Does something when it is clicked or confirmed.</summary>
public class Button : Selectable, IPointerClick, ISubmit
{
    /// <summary>How long a confirmed button looks pressed.</summary>
    const float ShownPress = 0.1f;

    public ControlEvent Clicked { get; } = new();

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left && IsUsable)
            Clicked.Raise();
    }

    public virtual void OnSubmit(PointerEvent pointer)
    {
        if (!IsUsable)
            return;
        DoStateTransition(SelectionState.Pressed, instant: false);
        Tween.Play(ShownPress, _ => { }, this).OnComplete(() => RefreshState(instant: false)).Real = true;
        Clicked.Raise();
    }
}
