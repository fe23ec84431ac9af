using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>
/// Passes on how a solid thing is dragged, to the nearest of those above it that wants to know. The end is told after every press: the event
/// says whether there was a drag.
/// </summary>
public sealed class Drag3DCallbackReciever : Component, IPointerDown, IPointerUp, IBeginDrag, IDrag
{
    /// <summary>The button that took it. No other one moves it or lets it go.</summary>
    PointerEvent? _hand;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (_hand != null && _hand.Id != pointer.Id)
            return;
        _hand = pointer;
        PassOn<IInitializeDrag>(pointer, static (handler, pointer) => handler.OnInitializePotentialDrag(pointer));
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (_hand?.Id == pointer.Id)
            PassOn<IBeginDrag>(pointer, static (handler, pointer) => handler.OnBeginDrag(pointer));
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (_hand?.Id == pointer.Id)
            PassOn<IDrag>(pointer, static (handler, pointer) => handler.OnDrag(pointer));
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (_hand?.Id != pointer.Id)
            return;
        _hand = null;
        PassOn<IEndDrag>(pointer, static (handler, pointer) => handler.OnEndDrag(pointer), isHeardByItself: pointer.IsDragging);
    }

    /// <summary>Nobody tells that what is gone was let go.</summary>
    protected override void OnDisabled()
    {
        if (_hand != null)
            OnPointerUp(_hand);
    }

    /// <param name="isHeardByItself">What lies on the thing itself hears it without help; but not the end of a press without a drag.</param>
    void PassOn<T>(PointerEvent pointer, Action<T, PointerEvent> call, bool isHeardByItself = true) where T : class
    {
        if (!Owner.Components.Any(component => component != this && component is T))
            EventSystem.SendUp(Owner.Parent, pointer, call);
        else if (!isHeardByItself)
            EventSystem.Send(Owner, pointer, call, inactive: true);
    }
}
