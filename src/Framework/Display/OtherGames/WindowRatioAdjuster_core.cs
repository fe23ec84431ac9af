/*
 * Sets one even scale for the picture at creation, and again in a frame where the canvas size
 * differs from the one last used.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Scales a picture so that it covers a window of any shape.</summary>
public sealed class WindowRatioAdjuster_core : Component
{
    Vector2 windowSize;

    public event Action? RatioAdjusted;

    public RectTransform? imageToAdjust { get; set; }
    public RectTransform? windowCanvas { get; set; }

    public void AdjustImage()
    {
        if (imageToAdjust == null || windowCanvas == null)
            return;
        windowSize = windowCanvas.Size;
        var scale = windowSize / imageToAdjust.Size;
        // The larger ratio covers both directions: a canvas of 1920 by 1080 and a picture of 1000
        // by 1000 give 1.92 and 1.08, so 1.92 wins.
        imageToAdjust.LocalScale = new Vector3(Math.Max(scale.X, scale.Y));
        RatioAdjusted?.Invoke();
    }

    protected override void OnCreated() => AdjustImage();

    protected override void OnUpdate()
    {
        if (windowCanvas != null && windowCanvas.Size != windowSize)
            AdjustImage();
    }
}
