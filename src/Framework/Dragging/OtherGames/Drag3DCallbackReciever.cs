using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>
/// Passes on how a solid thing is dragged, to the nearest of those above it that wants to know. The end is told after every press: the event
/// says whether there was a drag.
/// </summary>
public sealed class Drag3DCallbackReciever : Component, IPointerDown, IPointerUp, IBeginDrag, IDrag
{
    PointerEvent? _hand;

    public void OnPointerDown(PointerEvent pointer)
    {
        _hand = pointer;
        PassOn<IInitializeDrag>(pointer, static (handler, pointer) => handler.OnInitializePotentialDrag(pointer));
    }

    public void OnBeginDrag(PointerEvent pointer) => PassOn<IBeginDrag>(pointer, static (handler, pointer) => handler.OnBeginDrag(pointer));
    public void OnDrag(PointerEvent pointer) => PassOn<IDrag>(pointer, static (handler, pointer) => handler.OnDrag(pointer));

    public void OnPointerUp(PointerEvent pointer)
    {
        if (_hand == null)
            return;
        _hand = null;
        PassOn<IEndDrag>(pointer, static (handler, pointer) => handler.OnEndDrag(pointer));
    }

    /// <summary>Nobody tells that what is gone was let go.</summary>
    protected override void OnDisabled()
    {
        if (_hand != null)
            OnPointerUp(_hand);
    }

    /// <summary>What lies on the thing itself hears it without help.</summary>
    void PassOn<T>(PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        if (!Owner.Components.Any(component => component != this && component is T))
            EventSystem.SendUp(Owner.Parent, pointer, call);
    }
}
