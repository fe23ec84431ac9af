/*
 * Places a rectangle at a point of another one plus an offset that follows the window size. A
 * refresh comes with a breakpoint change, on enabling, or through Notify. The second component
 * supplies that last route: it watches its own transform's version and notifies its listeners once
 * it differs, so it sits on the object being followed.
 */
using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Keeps a distance from another rectangle: a share of the window, but never less than some pixels.</summary>
public sealed class ComplexRelativePositionOnBreakpoint_core : RectTransformNotifier_core
{
    /// <param name="relativeToPivot">The point of the other rectangle that counts, as shares of it.</param>
    public readonly record struct ComplexRelativeData(RectTransform relativeTo, Vector2 relativeToPivot,
        float xPercentageOffset, float xMininumPxOffset, float yPercentageOffset, float yMininumPxOffset);

    public ComplexRelativeData smallScreen { get; set; }
    public ComplexRelativeData regularScreen { get; set; }

    protected override void refreshOnScreenBreakpointChanged(ScreenSizeType screenSizeType)
    {
        // Unknown falls to the small values. An unset struct has a null relativeTo, which ends the
        // method at the next check.
        var data = screenSizeType == ScreenSizeType.Regular ? regularScreen : smallScreen;
        if (data.relativeTo?.Owner.Exists() != true)
            return;
        var (width, height) = Devices.Graphics.Size;
        var offset = new Vector2(Offset(data.xPercentageOffset, width, data.xMininumPxOffset),
            Offset(data.yPercentageOffset, height, data.yMininumPxOffset));
        var target = data.relativeTo.ToWorld(data.relativeToPivot.X, data.relativeToPivot.Y).AsVector2();
        // Adding pivot times scaled size puts the corner with pivot (0, 0), not the pivot itself,
        // at the target plus offset.
        Transform.Position = new Vector3(target + offset + Rect.Pivot * Rect.Size * Rect.WorldScale.AsVector2(), 0);
    }

    static float Offset(float share, float window, float least)
    {
        var offset = share * window;
        // The minimum keeps the sign of the share: -0.1 of 1000 is -100, and with a minimum of 150
        // it becomes -150. A share of 0 counts as positive.
        return least > MathF.Abs(offset) ? share < 0 ? -least : least : offset;
    }
}

/// <summary>Tells others when its object has moved.</summary>
public sealed class TransformSendNotificationAfterChange_core : Component
{
    int _version;

    public List<RectTransformNotifier_core> notifiersToCall { get; set; } = [];

    protected override void OnLateUpdate()
    {
        if (_version == Transform.Version)
            return;
        // Stored before the calls, so a move caused by a listener is noticed at the next late
        // update.
        _version = Transform.Version;
        foreach (var notifier in notifiersToCall)
            if (notifier.Exists())
                notifier.Notify();
    }
}
