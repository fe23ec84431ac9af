using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Tutorial;

/// <summary>
/// A ring and an arrow that show where something is, and follow it. Something large or wide gets the arrow only, and one of several texts
/// that lie close to each other a frame.
/// </summary>
public sealed class TutorialPointer : ATutorialVisualElement_core
{
    const float MostRinged = 130, RingMargin = 18, SmallestRing = 44, ArrowWidth = 52, ArrowHeight = 65, Gap = 4, FrameMargin = 12;

    Func<RectTransform?> _findTarget = null!;
    bool _isFramed;
    SceneObject? _ring, _arrow;

    /// <summary>How high an arrow can be seen at a point from the left, as the tutorial's paper may lie there.</summary>
    public Func<float, float>? RoomAt { get; set; }

    /// <summary>Whether an arrow would hide something else that matters.</summary>
    public Func<bool> IsCrowded { get; set; } = () => false;

    /// <summary>What is pointed at, while it can be seen.</summary>
    public RectTransform? Target => _findTarget() is { Owner.ActiveInHierarchy: true } target && !IsScrolledAway(target) ? target : null;

    /// <param name="findTarget">Cards and dice may only come later.</param>
    public static TutorialPointer Build(SceneObject screen, string id, Func<RectTransform?> findTarget, bool isFramed = false)
    {
        var place = Ui.Node(screen, id);
        place.SetActive(false);
        var pointer = place.Add<TutorialPointer>(it => (it._findTarget, it._isFramed) = (findTarget, isFramed));
        // The name is known from now on, not only when it is first shown.
        TutorialID_core.TutorialElements[id] = pointer;
        return pointer;
    }

    public override void Enable(bool animated)
    {
        if (_ring == null)
            AddSigns();
        Owner.SetActive(true);
        Follow();
    }

    public override void Disable(bool animated) => Owner.SetActive(false);

    protected override void OnLateUpdate() => Follow();

    void AddSigns()
    {
        var ring = _isFramed ? Ui.Plate(Owner, "FrameChosen") : Ui.Picture(Owner, "UI/HoldFill");
        ring.CatchesPointer = false;
        _ring = ring.Owner;
        _arrow = Ui.Node(Owner, "Arrow");
        // It stands on its tip before it begins to bob.
        _arrow.Rect.Place(0, 0, 0, 0, ArrowWidth, ArrowHeight);
        _arrow.Rect.Pivot = new Vector2(0.5f, 0);
        var picture = Ui.Picture(_arrow, "UI/TutorialArrow");
        _arrow.Add<TutorialArrow>(it => it._target = picture.Transform);
    }

    void Follow()
    {
        var target = Target;
        _ring!.SetActive(target != null);
        _arrow!.SetActive(target != null && !_isFramed);
        if (target == null)
            return;
        var (from, to) = (PointOf(target, 0, 0), PointOf(target, 1, 1));
        var (middle, size) = ((from + to) / 2, Vector2.Abs(to - from));
        if (_isFramed)
        {
            _ring.Rect.Place(0, 0, middle.X - size.X / 2 - FrameMargin, middle.Y - size.Y / 2, size.X + 2 * FrameMargin, size.Y);
            return;
        }
        // What lies flat on the ground has its name close below.
        var ring = Math.Max(SmallestRing, Math.Max(size.Y, (size.X + size.Y) / 2) + RingMargin);
        _ring.SetActive(ring <= MostRinged && size.X < 2.5f * size.Y);
        _ring.Rect.Place(0, 0, middle.X - ring / 2, middle.Y - ring / 2, ring, ring);

        // From above, or from below where the window ends or the paper lies.
        var half = _ring.ActiveSelf ? ring / 2 : size.Y / 2;
        var top = middle.Y + half + Gap + ArrowHeight;
        var fits = top <= (RoomAt?.Invoke(middle.X) ?? Rect.Height);
        // There it would hide what lies below; the ring is enough.
        _arrow.SetActive(fits && !IsCrowded() || !_ring.ActiveSelf);
        _arrow.Rect.AnchoredPosition = middle + new Vector2(0, fits ? half + Gap : -half - Gap);
        _arrow.Transform.LocalEuler = new Vector3(0, 0, fits ? 0 : 180);
    }

    static bool IsScrolledAway(RectTransform target) =>
        target.Owner.GetInParents<ScrollView>()?.Viewport?.ContainsScreenPoint(target.ToScreen()) == false;

    Vector2 PointOf(RectTransform target, float x, float y) =>
        Rect.FromScreen(Camera.Main!.WorldToScreen(target.ToWorld(x, y)).AsVector2())!.Value - Rect.Area.Min;
}
