using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows a marker while something has been scrolled out of sight.</summary>
public class ScrollRectElementAlwaysSeen_core : Component
{
    public RectTransform? elementInScrollRect { get; set; }

    /// <summary>The band in which it is seen.</summary>
    public RectTransform? scrollRectTransform { get; set; }
    public SceneObject? markerWhenElementNotVisible { get; set; }
    public float maximumDistanceForMarkerToShow { get; set; }

    protected override void OnUpdate() => MakeSureElementIsVisible();

    void MakeSureElementIsVisible()
    {
        if (elementInScrollRect == null || scrollRectTransform == null)
            return;
        // Scrolling moves the content and not the element in it, so it has to be looked for from the band.
        var (y, band) = (scrollRectTransform.ToLocal(elementInScrollRect.Position).Y, scrollRectTransform.Area);
        var distance = y > band.Max.Y ? y - band.Max.Y : y < band.Y ? band.Y - y : 0;
        markerWhenElementNotVisible?.SetActive(distance >= maximumDistanceForMarkerToShow);
    }
}
