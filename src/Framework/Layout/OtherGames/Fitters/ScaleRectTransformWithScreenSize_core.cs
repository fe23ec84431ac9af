/*
 * Scales an object so that its size stays a share of the canvas, then notifies components that
 * depend on it. Refresh runs on enabling and on a change of its rectangle, and the invoker calls
 * it for everything below its own object.
 */
using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Grows and shrinks with its canvas.</summary>
public sealed class ScaleRectTransformWithScreenSize_core : Component
{
    public enum ScaleType { WIDTH = 0, HEIGHT = 1 }

    MainCanvasManager? mainCanvasManager;

    public ScaleType scaleType { get; set; } = ScaleType.HEIGHT;
    public float screenPercentage { get; set; } = 0.5f;

    /// <summary>How large it would be without being scaled.</summary>
    public float sizeOnScaleOne { get; set; } = 200;
    public List<RectTransformNotifier_core> toNotifyOnChange { get; set; } = [];

    public void Refresh()
    {
        // Looked up on first use, since the invoker can call Refresh on an object that is still
        // inactive.
        mainCanvasManager ??= Owner.GetInParents<MainCanvasManager>();
        if (mainCanvasManager == null)
            return;
        var canvas = mainCanvasManager.Rect.Size;
        var size = (scaleType == ScaleType.WIDTH ? canvas.X : canvas.Y) * screenPercentage;
        // With a canvas height of 1080, a share of 0.5 and 200 units, the scale is 540 / 200 =
        // 2.7. sizeOnScaleOne must not be 0.
        Transform.LocalScale = new Vector3(size / sizeOnScaleOne);
        // Comes after the scaling, so listeners work with the new scale.
        foreach (var notifier in toNotifyOnChange)
            if (notifier.Exists())
                notifier.Notify();
    }

    protected override void OnEnabled() => Refresh();
    protected override void OnRectChanged() => Refresh();
}

/// <summary>Brings everything below it in line when it is shown.</summary>
public sealed class ScaleRectTransformWithScreenSizeInvoker_core : Component
{
    protected override void OnEnabled()
    {
        foreach (var scaled in Owner.GetAllInChildren<ScaleRectTransformWithScreenSize_core>(inactive: true))
            scaled.Refresh();
    }
}
