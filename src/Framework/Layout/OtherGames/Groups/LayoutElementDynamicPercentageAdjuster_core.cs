/*
 * Writes minimum and preferred sizes into the layout element on the same object, as shares of a
 * reference size. That reference is either the canvas's reference resolution, followed through an
 * event, or a window's size, compared at each update. Both routes end in updateLayoutElementSizes,
 * which leaves a size alone when no match is set for it.
 */
using System.Numerics;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Gives an object in a layout group sizes that are shares of the canvas, or of a window.</summary>
public sealed class LayoutElementDynamicPercentageAdjuster_core : Component
{
    public enum ReferenceSizeFrom { Screen = 0, Window = 1 }

    /// <param name="PercentageMatch">The share of the canvas or window.</param>
    /// <param name="ClassicalDistanceAddon">Units on top of that, whatever the largest size is.</param>
    public readonly record struct Match(float PercentageMatch, float ClassicalDistanceAddon = 0);

    MainCanvasManager? mainCanvasManager;
    Vector2 lastWindowSize;

    public ReferenceSizeFrom referenceSizeFrom { get; set; }
    public RectTransform? windowRectTransform { get; set; }

    // What is null is left alone.
    public Match? minWidth { get; set; }
    public Match? minHeight { get; set; }
    public Match? preferedWidth { get; set; }
    public Match? preferedHeight { get; set; }
    /// <summary>
    /// Limits the share in both the minimum and the preferred width, before the extra units are
    /// added. It has no effect where no match is set.
    /// </summary>
    public float? maximumWidth { get; set; }
    public float? maximumHeight { get; set; }

    protected override void OnCreated()
    {
        // The source is settled here: the canvas event is subscribed to at creation alone, so
        // switching to Screen later doesn't start following it.
        if (referenceSizeFrom == ReferenceSizeFrom.Screen)
        {
            mainCanvasManager = Owner.GetInParents<MainCanvasManager>();
            if (mainCanvasManager == null)
                return;
            mainCanvasManager.OnMainCanvasReferenceResolutionChanged += Follow;
            // The event reports later changes, so the present resolution has to be applied by
            // hand.
            Follow(mainCanvasManager);
        }
        else if (windowRectTransform == null)
            DebugLogger_core.LogError("You are trying to refer window but its value is missing.");
        else
            FollowWindow();
    }

    /// <summary>
    /// In window mode the manager stays null and there is nothing to unsubscribe.
    /// </summary>
    protected override void OnDestroyed() => mainCanvasManager?.OnMainCanvasReferenceResolutionChanged -= Follow;

    protected override void OnUpdate()
    {
        // The window is polled, and the layout element is written again when its size differs from
        // the last one used.
        if (referenceSizeFrom == ReferenceSizeFrom.Window && windowRectTransform != null && windowRectTransform.Size != lastWindowSize)
            FollowWindow();
    }

    void Follow(MainCanvasManager sender) => updateLayoutElementSizes(sender.ReferenceResolution);

    void FollowWindow()
    {
        // The caller must have checked that the window is set.
        lastWindowSize = windowRectTransform!.Size;
        updateLayoutElementSizes(lastWindowSize);
    }

    void updateLayoutElementSizes(Vector2 reference)
    {
        if (Owner.Get<LayoutElement>() is not { } element)
            return;
        // A null result means no match is set, and the element's own value is written back
        // unchanged.
        element.MinWidth = Size(minWidth, reference.X, maximumWidth) ?? element.MinWidth;
        element.MinHeight = Size(minHeight, reference.Y, maximumHeight) ?? element.MinHeight;
        element.PreferredWidth = Size(preferedWidth, reference.X, maximumWidth) ?? element.PreferredWidth;
        element.PreferredHeight = Size(preferedHeight, reference.Y, maximumHeight) ?? element.PreferredHeight;
    }

    /// <summary>
    /// A share of 0.5 of 1000 is 500; a maximum of 400 cuts it to 400, and an addon of 20 makes
    /// 420, above the maximum. Without a maximum, infinity leaves the share uncut.
    /// </summary>
    static float? Size(Match? match, float reference, float? most) => match is not { } it ? null
        : MathF.Min(it.PercentageMatch * reference, most ?? float.PositiveInfinity) + it.ClassicalDistanceAddon;
}
