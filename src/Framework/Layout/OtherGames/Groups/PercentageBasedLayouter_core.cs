/*
 * Stacks child rectangles vertically by moving their anchors to shares of the parent's height and
 * adding fixed distances. RefreshLayout is the way in, and callers must use it after children or
 * settings change. It first collects the children that take part, then places them, and finally
 * starts a coroutine that fits the optional background at the end of the frame.
 */
using System.Collections;
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Places its children one below the other, at shares of its height.</summary>
public sealed class PercentageBasedLayouter_core : Component
{
    public enum VerticalLayoutDirection { TopToDown = 0, DownToTop = 1 }

    readonly List<RectTransform> elementsRectTransforms = [];

    public VerticalLayoutDirection verticalLayoutDirection { get; set; }
    public float percentageDistanceBetweenElements { get; set; }
    public float percentagePaddingTop { get; set; }

    // Units on top of the shares.
    public float classicDistanceBetweenElements { get; set; }
    public float classicPaddingTop { get; set; }
    public bool classicDistanceMultipliesWithEachElement { get; set; }

    /// <summary>Grows behind all children.</summary>
    public RectTransform? dynamicBackgroundRect { get; set; }

    bool IsDown => verticalLayoutDirection == VerticalLayoutDirection.TopToDown;

    public void RefreshLayout()
    {
        loadChildObjects();
        proceedLayout();
    }

    void loadChildObjects()
    {
        elementsRectTransforms.Clear();
        // A child without a LayoutElement takes part; one is left out when inactive or when its
        // element ignores the layout.
        foreach (var child in Transform.Children)
            if (child is RectTransform { Owner.ActiveSelf: true } rect && child.Owner.Get<LayoutElement>() is not { IgnoreLayout: true })
                elementsRectTransforms.Add(rect);
    }

    void proceedLayout()
    {
        // With fewer than two children nothing is placed, and the background isn't fitted either.
        if (elementsRectTransforms.Count < 2)
            return;
        for (var i = 0; i < elementsRectTransforms.Count; i++)
        {
            // The height is read before the anchors move, because the offsets below are rebuilt
            // from it.
            var (child, half) = (elementsRectTransforms[i], elementsRectTransforms[i].Height / 2);
            // With a padding of 0.1 and a distance of 0.2, child 2 lies 0.5 from the start and
            // child 1 lies 0.3, which is an anchor of 0.7 when going down.
            var share = ShareOf(percentagePaddingTop + percentageDistanceBetweenElements * i);
            // Without the flag each child, the first included, is shifted by the same distance;
            // with it child i gets i times the distance, so the first gets the padding alone.
            var distance = classicDistanceBetweenElements * (classicDistanceMultipliesWithEachElement ? i : 1) + classicPaddingTop;
            var middle = IsDown ? -distance : distance;
            (child.AnchorMin, child.AnchorMax) = (child.AnchorMin with { Y = share }, child.AnchorMax with { Y = share });
            // Both anchors now share one height, so offsets half above and half below the middle
            // keep the child as tall as it was.
            child.OffsetMin = child.OffsetMin with { Y = middle - half };
            child.OffsetMax = child.OffsetMax with { Y = middle + half };
        }
        if (dynamicBackgroundRect != null)
            Run(FitBackground(dynamicBackgroundRect));
    }

    IEnumerator FitBackground(RectTransform background)
    {
        yield return Wait.EndOfFrame;
        // All children may have left since.
        if (elementsRectTransforms.Count == 0)
            yield break;
        // Read after the wait, so a refresh in between is taken into account.
        var (first, last) = (elementsRectTransforms[0], elementsRectTransforms[^1]);
        var share = ShareOf(percentagePaddingTop);
        (background.AnchorMin, background.AnchorMax) = (background.AnchorMin with { Y = share }, background.AnchorMax with { Y = share });
        // The pivot sits on the starting edge, so the background grows away from it.
        background.Pivot = new Vector2(background.Pivot.X, IsDown ? 1 : 0);
        // Middles 300 apart with heights of 100 and 60 give 300 + 80 = 380, from outer edge to
        // outer edge.
        background.SetSize(Axis.Vertical, MathF.Abs(last.LocalPosition.Y - first.LocalPosition.Y) + (first.Height + last.Height) / 2);
    }

    float ShareOf(float fromStart) => IsDown ? 1 - fromStart : fromStart;
}
