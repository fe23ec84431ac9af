using System.Numerics;

namespace Movra.Runtime;

/// <summary>A button of the pointer from press to release: press, drag, click and drop.</summary>
sealed class PointerPress(int id, MouseButton button)
{
    /// <summary>How far the pointer may move before a press becomes a drag, in pixels of a window 720 pixels high.</summary>
    const float DragThreshold = 8, ReferenceHeight = 720;

    public int Id => id;
    public PointerEvent Pointer { get; } = new() { Id = id, Button = button };

    public void Move(PointerHit hit)
    {
        // One finger is lifted where it was, though another that rests beside it is the pointer now.
        if (Pointer.Id >= 0 && Input.Touches.Count > 0 && Input.Touches[0].Id != Pointer.Id)
            Release(Pointer.Hit.Thing);
        (Pointer.Position, Pointer.Delta, Pointer.Scroll, Pointer.Hit) = (Input.PointerPosition, Input.PointerDelta, Input.Wheel, hit);
    }

    public void Step()
    {
        if (Input.WentDown(button))
            Press(Pointer.Hit.Thing);
        if (Pointer.Dragged != null && (Pointer.IsDragging ? Pointer.Delta != Vector2.Zero : HasLeftPlace))
            Drag();
        if (Input.WentUp(button))
            Release(Pointer.Hit.Thing);
    }

    public void Clear()
    {
        (Pointer.Id, Pointer.Pressed, Pointer.ClickTarget, Pointer.Dragged) = (id, null, null, null);
        (Pointer.IsDragging, Pointer.UseDragThreshold) = (false, true);
    }

    bool HasLeftPlace
    {
        get
        {
            var threshold = Pointer.UseDragThreshold ? DragThreshold * Devices.Graphics.Size.Height / ReferenceHeight : 0;
            return Vector2.Distance(Pointer.Position, Pointer.PressPosition) > threshold;
        }
    }

    void Press(SceneObject? thing)
    {
        Clear();
        (Pointer.Id, Pointer.PressPosition) = (button == MouseButton.Left && Input.Touches.Count > 0 ? Input.Touches[0].Id : id, Pointer.Position);
        // A press beside the selected control takes the selection from it.
        if (EventSystem.TakerOf<ISelect>(thing) != EventSystem.Selected)
            EventSystem.Select(null);
        Pointer.ClickTarget = EventSystem.TakerOf<IPointerClick>(thing);
        Pointer.Pressed = EventSystem.SendUp<IPointerDown>(thing, Pointer, static (handler, pointer) => handler.OnPointerDown(pointer))
            ?? Pointer.ClickTarget;
        Pointer.Dragged = EventSystem.TakerOf<IDrag>(thing);
        EventSystem.Send<IInitializeDrag>(Pointer.Dragged, Pointer, static (handler, pointer) => handler.OnInitializePotentialDrag(pointer));
    }

    void Drag()
    {
        if (!Pointer.IsDragging)
        {
            // Moving a list by one of its buttons is no press of the button.
            if (Pointer.Pressed != Pointer.Dragged)
            {
                EventSystem.Send<IPointerUp>(Pointer.Pressed, Pointer, static (handler, pointer) => handler.OnPointerUp(pointer));
                (Pointer.Pressed, Pointer.ClickTarget) = (null, null);
            }
            Pointer.IsDragging = true;
            EventSystem.Send<IBeginDrag>(Pointer.Dragged, Pointer, static (handler, pointer) => handler.OnBeginDrag(pointer));
        }
        EventSystem.Send<IDrag>(Pointer.Dragged, Pointer, static (handler, pointer) => handler.OnDrag(pointer));
    }

    void Release(SceneObject? thing)
    {
        EventSystem.Send<IPointerUp>(Pointer.Pressed, Pointer, static (handler, pointer) => handler.OnPointerUp(pointer));
        if (Pointer.ClickTarget != null && Pointer.ClickTarget == EventSystem.TakerOf<IPointerClick>(thing))
            EventSystem.Send<IPointerClick>(Pointer.ClickTarget, Pointer, static (handler, pointer) => handler.OnPointerClick(pointer));
        else if (Pointer.IsDragging)
            EventSystem.SendUp<IDrop>(thing, Pointer, static (handler, pointer) => handler.OnDrop(pointer));
        // What went out of sight in the hand would otherwise come back as if it were still held.
        if (Pointer.IsDragging)
            EventSystem.Send<IEndDrag>(Pointer.Dragged, Pointer, static (handler, pointer) => handler.OnEndDrag(pointer), inactive: true);
        Clear();
    }
}
