/*
 * Moves the chosen edges of a rectangle out to the screen's borders, even where its parent ends
 * earlier. Enabling, a change of its own rectangle and a new safe area all lead to Refresh, which
 * starts a routine that measures the parent at the end of the frame, sets the offsets and then
 * raises OnStretched. ScaleToFillParentCanvas fills its canvas again on that event.
 */
using System.Collections;
using System.Numerics;
using Movra.Runtime;

namespace Movra.Managers;

public enum StretchAligment { LEFT = 0, RIGHT = 1, TOP = 2, BOTTOM = 3, ALL_FOUR_SIDES = 4 }

/// <summary>Reaches from its parent, mostly the safe area, to the real edges of the screen.</summary>
public sealed class StretchToScreenEdge : Component
{
    public delegate void StretchToScreenEdgeEventHandler(StretchToScreenEdge sender);

    public event StretchToScreenEdgeEventHandler? OnStretched;

    public SafeAreaHelper? safeAreaHelper { get; set; }
    public StretchAligment stretchAligment { get; set; }

    /// <summary>Pixels beyond the edge.</summary>
    public float borderWidth { get; set; }

    public void Refresh()
    {
        if (Owner.ActiveInHierarchy)
            Run(updatePosition());
    }

    protected override void OnCreated() => safeAreaHelper ??= Owner.GetInParents<SafeAreaHelper>();

    protected override void OnEnabled()
    {
        safeAreaHelper?.OnSizeChanged += RefreshFor;
        Refresh();
    }

    protected override void OnDisabled() => safeAreaHelper?.OnSizeChanged -= RefreshFor;
    protected override void OnRectChanged() => Refresh();

    void RefreshFor(RectTransform safeArea) => Refresh();

    IEnumerator updatePosition()
    {
        // Parent and safe area may still change during this frame, so it measures only afterwards.
        yield return Wait.EndOfFrame;
        if (Transform.Parent is not RectTransform parent)
            yield break;
        var (width, height) = Devices.Graphics.Size;
        var scale = safeAreaHelper.Exists() ? safeAreaHelper.GetCanvasScale() : Vector3.One;
        var (low, high) = (parent.ToWorld(0, 0), parent.ToWorld(1, 1));
        // The gap to the screen's edge, divided by the canvas scale: a width of 2000, the parent's
        // corner at 1900, a border of 10 and a scale of 2 give (100 + 10) / 2 = 55.
        if (Reaches(StretchAligment.RIGHT))
            Rect.OffsetMax = Rect.OffsetMax with { X = (width - high.X + borderWidth) / scale.X };
        if (Reaches(StretchAligment.TOP))
            Rect.OffsetMax = Rect.OffsetMax with { Y = (height - high.Y + borderWidth) / scale.Y };
        // Positive lower offsets point inwards, so reaching out makes them negative.
        if (Reaches(StretchAligment.LEFT))
            Rect.OffsetMin = Rect.OffsetMin with { X = (-low.X - borderWidth) / scale.X };
        if (Reaches(StretchAligment.BOTTOM))
            Rect.OffsetMin = Rect.OffsetMin with { Y = (-low.Y - borderWidth) / scale.Y };
        OnStretched?.Invoke(this);
    }

    bool Reaches(StretchAligment side) => stretchAligment == side || stretchAligment == StretchAligment.ALL_FOUR_SIDES;
}
