using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Has a tooltip come while the pointer rests on a control, and says on which side.</summary>
public abstract class TooltipTriggerBase : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp
{
    public enum Pivot { Up, Right, Bottom, Left }

    bool pointerDown;
    int onExitFrameNumber = -2;

    public Pivot tooltipPinnedPivot { get; set; }

    public abstract bool Show();
    public abstract void Dissmiss();

    public virtual void OnPointerEnter(PointerEvent pointer)
    {
        // What comes back at once has only been covered for a moment.
        if (!pointerDown && Time.Frame - onExitFrameNumber > 1)
            Show();
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        onExitFrameNumber = Time.Frame;
        Dissmiss();
    }

    public virtual void OnPointerDown(PointerEvent pointer) => pointerDown |= pointer.Button == MouseButton.Left;

    public virtual void OnPointerUp(PointerEvent pointer) => pointerDown &= pointer.Button != MouseButton.Left;

    public void SetPointerUp() => pointerDown = false;

    protected override void OnStarted() => Owner.GetInChildren<Button>()?.Clicked.Add(onButtonClicked);

    /// <summary>A release is not told to what is gone meanwhile.</summary>
    protected override void OnDisabled() => SetPointerUp();

    protected virtual void onButtonClicked() => Dissmiss();

    /// <summary>The pixel where the tooltip touches the control, and the point of the tooltip that lies there.</summary>
    protected (Vector2 Target, Vector2 Pivot) getPositionParameters() => getPositionParameters(tooltipPinnedPivot);

    protected (Vector2 Target, Vector2 Pivot) getPositionParameters(Pivot pivot) => pivot switch
    {
        Pivot.Up => (Transform.ToScreen(0.5f, 1), new Vector2(0.5f, 0)),
        Pivot.Right => (Transform.ToScreen(1, 0.5f), new Vector2(0, 0.5f)),
        Pivot.Bottom => (Transform.ToScreen(0.5f, 0), new Vector2(0.5f, 1)),
        Pivot.Left => (Transform.ToScreen(0, 0.5f), new Vector2(1, 0.5f)),
        _ => (Transform.ToScreen(), new Vector2(0.5f)),
    };
}
