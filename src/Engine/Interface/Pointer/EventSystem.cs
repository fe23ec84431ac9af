using System.Numerics;

namespace Movra.Runtime;

/// <summary>Turns what the pointer, the keyboard and the gamepads do into events of the objects they concern.</summary>
public static class EventSystem
{
    /// <summary>Seconds within which a second click belongs to the first.</summary>
    public const double DoubleClick = 0.3;

    static readonly List<PointerHit> Under = [];
    static readonly PointerPress[] Mouse =
    [
        new(PointerEvent.LeftMouse, MouseButton.Left),
        new(PointerEvent.RightMouse, MouseButton.Right),
        new(PointerEvent.MiddleMouse, MouseButton.Middle),
    ];
    static readonly PointerHover Hover = new();

    /// <summary>The object that keyboard and gamepad act on.</summary>
    public static SceneObject? Selected { get; private set; }

    /// <summary>Whether something of the interface lies under the pointer.</summary>
    public static bool IsPointerOverInterface => Under.Count > 0 && Under[0].IsInterface;

    /// <summary>Everything under the pointer, the nearest to the player first.</summary>
    public static IReadOnlyList<PointerHit> UnderPointer => Under;

    /// <summary>The pointer as its last events saw it; null for an id that there is not.</summary>
    /// <remarks>Only the first finger has events. The others are told as they are now.</remarks>
    public static PointerEvent? Pointer(int id = PointerEvent.LeftMouse)
    {
        foreach (var press in Mouse)
            if (press.Id == id || press.Pointer.Id == id)
                return press.Pointer;
        foreach (var touch in Input.Touches)
            if (touch.Id == id)
                return new PointerEvent { Id = id, Position = touch.Position, Delta = touch.Delta };
        return null;
    }

    /// <summary>A finger can't point without pressing. One that has only looked at something clicks on nothing when it is lifted.</summary>
    public static void ForgetTouch()
    {
        if (Input.Touches.Count > 0)
            Pointer()?.ClickTarget = null;
    }

    public static void Select(SceneObject? thing)
    {
        if (thing == Selected)
            return;
        var before = Selected;
        Selected = thing;
        Send<IDeselect>(before, new PointerEvent(), static (handler, pointer) => handler.OnDeselect(pointer));
        // Who was deselected may have chosen another.
        if (Selected == thing)
            Send<ISelect>(thing, new PointerEvent(), static (handler, pointer) => handler.OnSelect(pointer));
        UpdateHover();
    }

    /// <summary>Confirms a control, as a key or a gamepad's button would.</summary>
    public static void Submit(SceneObject thing) =>
        Send<ISubmit>(thing, new PointerEvent(), static (handler, pointer) => handler.OnSubmit(pointer));

    public static void Click(SceneObject thing, MouseButton button = MouseButton.Left) =>
        Send<IPointerClick>(thing, new PointerEvent { Button = button }, static (handler, pointer) => handler.OnPointerClick(pointer));

    /// <summary>Sends an event to an object; false when nothing on it takes such events.</summary>
    /// <param name="inactive">Whether what can't be seen now hears it as well.</param>
    public static bool Send<T>(SceneObject? thing, PointerEvent pointer, Action<T, PointerEvent> call, bool inactive = false) where T : class
    {
        if (!thing.Exists() || !thing.ActiveInHierarchy && !inactive)
            return false;
        var taken = false;
        foreach (var component in thing.Components.ToArray())
            if (component is T handler && (component.IsActiveAndEnabled || inactive))
            {
                taken = true;
                Engine.Guard((handler, pointer, call), static what => what.call(what.handler, what.pointer));
            }
        return taken;
    }

    /// <summary>Sends an event to the nearest object, from this one upwards, that takes it, and returns that.</summary>
    public static SceneObject? SendUp<T>(SceneObject? thing, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        var taker = TakerOf<T>(thing);
        Send(taker, pointer, call);
        return taker;
    }

    /// <summary>The nearest object, from this one upwards, that takes a kind of event.</summary>
    public static SceneObject? TakerOf<T>(SceneObject? thing) where T : class
    {
        for (var at = thing; at != null; at = at.Parent)
            foreach (var component in at.Components)
                if (component is T && component.IsActiveAndEnabled)
                    return at;
        return null;
    }

    internal static void Step()
    {
        if (!Selected.Exists() || !Selected.ActiveInHierarchy)
            Selected = null;
        Hits.At(Input.PointerPosition, Under);
        var hit = Under.Count > 0 ? Under[0] : default;
        foreach (var press in Mouse)
            press.Move(hit);
        UpdateHover();
        if (Input.Wheel != Vector2.Zero)
            SendUp<IScroll>(hit.Thing, Mouse[0].Pointer, static (handler, pointer) => handler.OnScroll(pointer));
        foreach (var press in Mouse)
            press.Step();
        Navigation.Step();
    }

    /// <summary>Tells objects that they came under the pointer, or what stands for it, or are no longer there.</summary>
    internal static void UpdateHover() => Hover.Step(Mouse[0].Pointer);

    internal static void ForgetHover(SceneObject thing) => Hover.Forget(thing);

    internal static void Clear()
    {
        Navigation.Clear();
        Selected = null;
        Under.Clear();
        Hover.Clear();
        foreach (var press in Mouse)
            press.Clear();
        Hits.RayTargets.Clear();
    }
}
