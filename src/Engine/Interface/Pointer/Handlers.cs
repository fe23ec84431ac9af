namespace Movra.Runtime;

// Whoever implements one of these hears the event when it concerns its object or, unless something nearer took it, an object below.

/// <summary>The pointer comes over the object or something below it. Everyone above is told as well.</summary>
public interface IPointerEnter { void OnPointerEnter(PointerEvent pointer); }

public interface IPointerExit { void OnPointerExit(PointerEvent pointer); }
public interface IPointerDown { void OnPointerDown(PointerEvent pointer); }

/// <summary>Told to the object that was pressed, wherever the pointer is by then.</summary>
public interface IPointerUp { void OnPointerUp(PointerEvent pointer); }

/// <summary>Pressed and released over the same object, also when it was dragged in between.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent pointer); }

/// <summary>Pressed on something that can be dragged; here the threshold can be switched off.</summary>
public interface IInitializeDrag { void OnInitializePotentialDrag(PointerEvent pointer); }

public interface IBeginDrag { void OnBeginDrag(PointerEvent pointer); }

/// <summary>Makes the object one that can be dragged: the other drag events come only with this one.</summary>
public interface IDrag { void OnDrag(PointerEvent pointer); }

public interface IEndDrag { void OnEndDrag(PointerEvent pointer); }

/// <summary>Something else was dragged and let go over the object.</summary>
public interface IDrop { void OnDrop(PointerEvent pointer); }

public interface IScroll { void OnScroll(PointerEvent pointer); }

public interface ISelect { void OnSelect(PointerEvent pointer); }
public interface IDeselect { void OnDeselect(PointerEvent pointer); }

/// <summary>Confirmed by keyboard or gamepad while it is selected.</summary>
public interface ISubmit { void OnSubmit(PointerEvent pointer); }

public interface ICancel { void OnCancel(PointerEvent pointer); }

/// <summary>Asked to pass the selection on in a direction.</summary>
public interface IMove { void OnMove(PointerEvent pointer); }

public enum Direction { None, Left, Right, Up, Down }

static class Directions
{
    /// <summary>1 towards the right or the top, -1 the other way, 0 across the axis.</summary>
    public static int Along(this Direction direction, Axis axis) => (axis, direction) switch
    {
        (Axis.Horizontal, Direction.Right) or (Axis.Vertical, Direction.Up) => 1,
        (Axis.Horizontal, Direction.Left) or (Axis.Vertical, Direction.Down) => -1,
        _ => 0,
    };
}
