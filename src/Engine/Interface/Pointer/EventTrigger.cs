namespace Movra.Runtime;

/// <summary>Tells listeners that are no components of the object when the pointer comes and goes.</summary>
public sealed class EventTrigger : Component, IPointerEnter, IPointerExit
{
    public ControlEvent<PointerEvent> Entered { get; } = new();
    public ControlEvent<PointerEvent> Exited { get; } = new();

    void IPointerEnter.OnPointerEnter(PointerEvent pointer) => Entered.Raise(pointer);
    void IPointerExit.OnPointerExit(PointerEvent pointer) => Exited.Raise(pointer);
}
