/*
 * Subscribes at creation to the draggables below its object, and then runs one gathering at a
 * time. The start of a drag puts the first element in the list, and others that the pointer enters
 * are hidden and appended. When the drag of that first element ends, all are shown again and
 * reported together.
 */
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>A group of things: whoever drags one of them over others gathers those as well, and drops them together.</summary>
public sealed class DragAndCollectController_core : Component
{
    /// <summary>The one in the hand comes first.</summary>
    readonly List<DraggableUIElement_core> collectedDraggables = [];
    bool isDragging;

    public delegate void ObjectsDroppedEventHandler(IReadOnlyList<DraggableUIElement_core> collected);
    public delegate void ObjectCollectedEventHandler(DraggableUIElement_core collected);

    public event ObjectsDroppedEventHandler? OnObjectsDropped;
    public event ObjectCollectedEventHandler? OnObjectCollected;

    protected override void OnCreated()
    {
        foreach (var draggable in Owner.GetAllInChildren<DraggableUIElement_core>(inactive: true))
        {
            draggable.OnDraggingStarted += OnDraggingStarted;
            draggable.OnDraggingEnded += OnDraggingEnded;
            if (draggable.Owner.Get<DraggableUIElementCollectExtension_core>() is { } extension)
                extension.OnPointerEntered += OnPointerEntered;
            else
                DebugLogger_core.LogError($"{draggable.Owner.Name} jest pod kontrolą DragAndCollectController_core a nie ma komponentu typu DraggableUIElementCollectExtension_core");
        }
    }

    void OnDraggingStarted(DraggableUIElement_core element, PointerEvent pointer)
    {
        // Another button of the mouse may take a second thing.
        if (isDragging)
            return;
        isDragging = true;
        collectedDraggables.Add(element);
    }

    void OnPointerEntered(DraggableUIElement_core element)
    {
        // Keeps out what was gathered before, and also the thing in the hand when the pointer
        // crosses its own place again.
        if (!isDragging || collectedDraggables.Contains(element))
            return;
        collectedDraggables.Add(element);
        element.SetVisualRepresentationActive(false);
        // The count includes the thing in the hand, so the first one gathered makes it 2.
        collectedDraggables[0].DraggedObjectView?.RefreshDraggable(collectedDraggables.Count);
        OnObjectCollected?.Invoke(element);
    }

    void OnDraggingEnded(DraggableUIElement_core element, PointerEvent pointer)
    {
        // While isDragging holds, the list has at least its first element. A second thing, dragged
        // by another button, ends here without a drop.
        if (!isDragging || collectedDraggables[0] != element)
            return;
        isDragging = false;
        collectedDraggables.ForEach(collected => collected.SetVisualRepresentationActive(true));
        // Listeners get a copy, because the list is emptied before they are called.
        DraggableUIElement_core[] dropped = [.. collectedDraggables];
        collectedDraggables.Clear();
        OnObjectsDropped?.Invoke(dropped);
    }
}
