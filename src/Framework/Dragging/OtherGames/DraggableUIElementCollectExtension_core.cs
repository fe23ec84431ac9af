using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Makes a thing one that is gathered when another is dragged over it.</summary>
public sealed class DraggableUIElementCollectExtension_core : Component, IPointerEnter, IPointerExit
{
    public Action<DraggableUIElement_core>? OnPointerEntered { get; set; }

    /// <summary>The thing it belongs to.</summary>
    public DraggableUIElement_core Draggable { get; set; } = null!;
    public bool IsPointerInside { get; private set; }

    public void OnPointerEnter(PointerEvent pointer)
    {
        IsPointerInside = true;
        OnPointerEntered?.Invoke(Draggable);
    }

    public void OnPointerExit(PointerEvent pointer) => IsPointerInside = false;
}
