/*
 * Raises an event with the rectangle attached when the object is clicked, entered, left, resized,
 * enabled or disabled, so that a listener learns which one it was. The component's callbacks do
 * nothing but forward; without a subscriber they have no effect.
 */
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Turns what happens to a rectangle into events for others.</summary>
public class RectTransformHelper : Component, IPointerClick, IPointerEnter, IPointerExit
{
    public delegate void RectTransformHelperEventHandler(RectTransform rectTransform);
    public delegate void RectTransformHelperEnableEventHandler(RectTransform rectTransform, bool isActive);
    public delegate void RectTransformClickedDelegate(PointerEvent pointer, RectTransform rectTransform);

    public event RectTransformHelperEventHandler? OnDimensionsChanged;
    public event RectTransformHelperEnableEventHandler? OnRectTransformActivityChanged;
    public event RectTransformClickedDelegate? OnRectTransformClicked, OnRectTransformPointerEnter, OnRectTransformPointerExit;

    public virtual void OnPointerClick(PointerEvent pointer) => OnRectTransformClicked?.Invoke(pointer, Rect);
    public virtual void OnPointerEnter(PointerEvent pointer) => OnRectTransformPointerEnter?.Invoke(pointer, Rect);
    public virtual void OnPointerExit(PointerEvent pointer) => OnRectTransformPointerExit?.Invoke(pointer, Rect);

    /// <summary>
    /// OnRectChanged goes through here, so a subclass can override it to act on a change before or
    /// instead of telling subscribers.
    /// </summary>
    protected virtual void invokeOnDimensionsChanged() => OnDimensionsChanged?.Invoke(Rect);

    /// <summary>
    /// Enabling and disabling share one event, told apart by the flag.
    /// </summary>
    protected override void OnEnabled() => OnRectTransformActivityChanged?.Invoke(Rect, true);
    protected override void OnDisabled() => OnRectTransformActivityChanged?.Invoke(Rect, false);
    protected override void OnRectChanged() => invokeOnDimensionsChanged();
}
