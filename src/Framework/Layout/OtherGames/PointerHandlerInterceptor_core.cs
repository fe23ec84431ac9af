/*
 * Hands each pointer event of its object on, unchanged, to the delegate field for that event, and
 * does nothing while the field is null.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Passes on what the pointer does to its object, one listener for each event.</summary>
public class PointerHandlerInterceptor_core : Component, IPointerEnter, IPointerExit, IPointerUp, IPointerDown, IPointerClick
{
    public delegate void PointerHandlerAction(PointerEvent pointer);

    /// <summary>
    /// Plain fields, not events: assigning with = drops the listener that was there, += chains
    /// another one after it.
    /// </summary>
    public PointerHandlerAction? OnPointerDownAction, OnPointerUpAction, OnPointerEnterAction, OnPointerExitAction, OnPointerClickAction;

    public virtual void OnPointerEnter(PointerEvent pointer) => OnPointerEnterAction?.Invoke(pointer);
    public virtual void OnPointerExit(PointerEvent pointer) => OnPointerExitAction?.Invoke(pointer);
    public virtual void OnPointerUp(PointerEvent pointer) => OnPointerUpAction?.Invoke(pointer);
    public virtual void OnPointerDown(PointerEvent pointer) => OnPointerDownAction?.Invoke(pointer);
    public virtual void OnPointerClick(PointerEvent pointer) => OnPointerClickAction?.Invoke(pointer);
}
