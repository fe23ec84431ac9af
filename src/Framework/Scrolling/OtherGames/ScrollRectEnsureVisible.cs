using System.Collections;
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Moves a scroll view so that something in it lies in the middle or at an edge.</summary>
public class ScrollRectEnsureVisible : Component
{
    public enum EnsureVisibleType { NO_TYPE, LEFT, CENTER, RIGHT, UP, DOWN }

    /// <summary>The window on the content; without one, that of the nearest mask.</summary>
    public RectTransform? maskTransform { get; set; }
    public EnsureVisibleType visibleType { get; set; } = EnsureVisibleType.CENTER;

    /// <summary>Moves what is brought into sight, in units of the world.</summary>
    public float offset { get; set; }

    /// <summary>Whether the view moves because of this, and not by the player.</summary>
    public bool IsModifyingScrollRectPosition { get; private set; }

    ScrollView? mScrollRect => field ??= Owner.Get<ScrollView>();

    public void SetScrollPos(float value) => MoveTo(new Vector2(value));

    public void CenterOnItem(RectTransform target, EnsureVisibleType type = EnsureVisibleType.NO_TYPE) =>
        MoveTo(GetNormalizedPosition(target, type));

    /// <summary>For what is only laid out at the end of the frame.</summary>
    public void CenterOnItemWithFrameDelay(RectTransform target, EnsureVisibleType type = EnsureVisibleType.NO_TYPE)
    {
        IsModifyingScrollRectPosition = true;
        Routines.Run(CenterLater()); // also for a window that opens only now

        IEnumerator CenterLater()
        {
            yield return Wait.EndOfFrame;
            if (this.Exists())
                CenterOnItem(target, type);
        }
    }

    /// <summary>Where the view must be scrolled to. Without anything to scroll it stays where it is.</summary>
    public Vector2 GetNormalizedPosition(RectTransform target, EnsureVisibleType type)
    {
        if (mScrollRect == null || maskTransform == null)
            return Vector2.Zero;
        if (type == EnsureVisibleType.NO_TYPE)
            type = visibleType;
        var item = GetWorldPointInWidget(Rect, GetWidgetWorldPoint(target) + new Vector3(offset));
        var window = GetWorldPointInWidget(Rect, GetWidgetWorldPoint(maskTransform));
        switch (type)
        {
            case EnsureVisibleType.LEFT: window.X -= maskTransform.Width / 2; break;
            case EnsureVisibleType.RIGHT: window.X += maskTransform.Width / 2; break;
            case EnsureVisibleType.UP:
                item.Y += target.Height / 2;
                window.Y += maskTransform.Height / 2;
                break;
            case EnsureVisibleType.DOWN: window.Y -= maskTransform.Height / 2; break;
        }
        var hidden = mScrollRect.Content.Size - Rect.Size;
        var way = new Vector2(hidden.X > 0 ? (item.X - window.X) / hidden.X : 0, hidden.Y > 0 ? (item.Y - window.Y) / hidden.Y : 0);
        var position = mScrollRect.NormalizedPosition + way;
        return mScrollRect.Movement == ScrollMovement.Unrestricted ? position : Vector2.Clamp(position, Vector2.Zero, Vector2.One);
    }

    public static Vector3 GetWidgetWorldPoint(RectTransform widget) => widget.ToWorld(0.5f, 0.5f);
    public static Vector3 GetWorldPointInWidget(RectTransform widget, Vector3 worldPoint) => widget.ToLocal(worldPoint);

    protected override void OnCreated() => maskTransform ??= Owner.GetInChildren<RectMask>(inactive: true)?.Rect;
    protected override void OnDisabled() => IsModifyingScrollRectPosition = false;

    void MoveTo(Vector2 position)
    {
        IsModifyingScrollRectPosition = true;
        mScrollRect?.StopMovement();
        if (mScrollRect is { Horizontal: true })
            mScrollRect.HorizontalNormalizedPosition = position.X;
        if (mScrollRect is { Vertical: true })
            mScrollRect.VerticalNormalizedPosition = position.Y;
        IsModifyingScrollRectPosition = false;
    }
}
