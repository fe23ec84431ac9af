using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>
/// Can be dragged by mouse or finger. It stays where it is, and a copy follows the pointer until it is let go. What that means is up to those
/// who listen.
/// </summary>
public class DraggableUIElement_core : Component, IInitializeDrag, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>Which ways of the pointer begin a drag.</summary>
    public enum DragTriggerType { FreeDrag, VerticalOnly, HorizontalOnly }

    const float ScreenDPIDivisor = 130, dpiMax = 160, dpiMin = 100;

    Canvas? canvas;
    RectTransform? draggedRectTransform;
    PointerEvent? _hand;
    Vector2 mousePositionOnBeginDrag, offsetToMouse, _pointer;
    Vector3 originalPosition, originalLocalScale = Vector3.One;
    Tween? chaseTweener, scaleTweener;
    float dragThreshold;
    double _scaledSince;
    bool hasCaughtUpToPointerAlready;

    public delegate void CustomDragEventHandler(DraggableUIElement_core element, PointerEvent pointer);

    public event CustomDragEventHandler? OnDraggingStarted;
    public event CustomDragEventHandler? OnDraggingEnded;

    public bool ShouldDoDrag { get; set; } = true;
    public bool IsDragging { get; private set; }

    /// <summary>That of the copy in the hand.</summary>
    public IDraggableUIElementView_core? DraggedObjectView { get; private set; }

    /// <summary>Builds the copy below an object.</summary>
    public Func<SceneObject, SceneObject> objectToCloneForDragging { get; set; } = null!;

    /// <summary>Is hidden while the thing is elsewhere.</summary>
    public SceneObject? visualRepresentation { get; set; }

    /// <summary>Where the copy appears, if not here.</summary>
    public Transform? positionMarkerToSpawnObjectAt { get; set; }
    public Transform? transformToParentCloneTo { get; set; }

    public DragTriggerType dragTriggerType { get; set; }

    /// <summary>Pixels of a usual screen; a finer one needs more of them.</summary>
    public float dragThresholdDefault { get; set; } = 10;

    /// <summary>Whether the copy hurries after the pointer first, for so many seconds or until it is so near.</summary>
    public bool initialChase { get; set; } = true;
    public float chaseDuration { get; set; } = 0.4f;
    public float proximityRadius { get; set; } = 5;

    /// <summary>Without a chase: whether the copy is held where it was grabbed, instead of by its middle.</summary>
    public bool keepMouseOffset { get; set; } = true;

    public bool changeScaleOnBeginDrag { get; set; } = true;
    public float scaleChangeMultiplier { get; set; } = 1;
    public float scaleChangeDuration { get; set; } = 0.3f;

    Vector3 ScaleInHand => originalLocalScale * scaleChangeMultiplier;

    public static void SetPivotWithoutChangingPositionOnScreen(RectTransform? rect, Vector2 pivot)
    {
        if (rect == null)
            return;
        var shift = new Vector3(rect.Size * (rect.Pivot - pivot), 0) * rect.LocalScale;
        rect.Pivot = pivot;
        rect.LocalPosition -= Vector3.Transform(shift, rect.LocalRotation);
    }

    public void SetVisualRepresentationActive(bool active) => visualRepresentation?.SetActive(active);

    /// <summary>As it grows or shrinks at this moment.</summary>
    public Vector3 GetCurrentDraggedObjectLocalScale() => scaleTweener is { IsPlaying: true } && scaleChangeDuration > 0
        ? Vector3.Lerp(originalLocalScale, ScaleInHand, Math.Clamp((float)(Time.RealNow - _scaledSince) / scaleChangeDuration, 0, 1))
        : ScaleInHand;

    public void OnInitializePotentialDrag(PointerEvent pointer)
    {
        if (IsMeant(pointer))
            pointer.UseDragThreshold = false;
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (IsMeant(pointer))
            (mousePositionOnBeginDrag, offsetToMouse) = (pointer.PressPosition, pointer.PressPosition - Rect.ToWorld(0.5f, 0.5f).AsVector2());
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!IsMeant(pointer))
            return;
        _pointer = pointer.Position;
        if (!IsDragging && HasLeftPlace(pointer.Position - mousePositionOnBeginDrag))
        {
            (IsDragging, _hand) = (true, pointer);
            TakeInHand();
            OnDraggingStarted?.Invoke(this, pointer);
        }
        if (IsDragging)
            SetDraggedPosition();
    }

    /// <summary>Also for what can no longer be dragged: it would stay in the hand.</summary>
    public void OnEndDrag(PointerEvent pointer)
    {
        if (_hand?.Id != pointer.Id)
            return;
        (IsDragging, _hand) = (false, null);
        chaseTweener?.Kill();
        scaleTweener?.Kill();
        draggedRectTransform?.Owner.Destroy();
        (draggedRectTransform, DraggedObjectView, chaseTweener, hasCaughtUpToPointerAlready) = (null, null, null, false);
        OnDraggingEnded?.Invoke(this, pointer);
    }

    /// <summary>Lets a copy fly home from the pointer.</summary>
    public virtual void AnimateReturnFromMouseToOriginalPosition(float duration, Action? onComplete = null)
    {
        if (getTransformForDragging() is { } copy)
            AnimateFromPointToPoint(copy, onComplete, new Vector3(_pointer, 0), originalPosition, duration, originalLocalScale);
    }

    /// <summary>Lets something fly, and takes it away where it arrives.</summary>
    /// <param name="transformToAnimate">A new copy when there is none.</param>
    public void AnimateFromPointToPoint(
        RectTransform? transformToAnimate, Action? onComplete, Vector3 from, Vector3 to, float duration, Vector3 endScale)
    {
        if ((transformToAnimate ?? getTransformForDragging()) is not { } thing)
            return;
        (thing.Position, thing.LocalScale) = (from, draggedRectTransform?.LocalScale ?? ScaleInHand);
        var move = Tween.To(() => thing.Position, place => thing.Position = place, to, duration, thing.Owner).Ease(Eases.InOutQuad);
        var shrink = Tween.To(() => thing.LocalScale, scale => thing.LocalScale = scale, endScale, scaleChangeDuration, thing.Owner);
        move.OnComplete(() =>
        {
            onComplete?.Invoke();
            thing.Owner.Destroy();
        });
        new TweenSequence(thing.Owner) { Real = true }.Insert(Math.Max(duration - scaleChangeDuration, 0), shrink).Insert(0, move);
    }

    protected override void OnCreated()
    {
        canvas = Owner.GetInParents<Canvas>();
        if (canvas == null)
            DebugLogger_core.LogWarning(
                $"Nie znaleziono Canvas na parencie obiektu {Owner.Name}, który ma na sobie komponent DraggableUIElement_core");
        var dotsPerInch = Devices.Display.DotsPerInch;
        dragThreshold = dragThresholdDefault * (dotsPerInch == 0 ? 1 : Math.Clamp(dotsPerInch, dpiMin, dpiMax) / ScreenDPIDivisor);
    }

    protected override void OnDisabled()
    {
        if (_hand != null)
            OnEndDrag(_hand);
    }

    /// <summary>Any button of the mouse, and the first finger. While one of them drags, the others don't.</summary>
    bool IsMeant(PointerEvent pointer) => ShouldDoDrag && pointer.Id <= 0 && (_hand == null || _hand.Id == pointer.Id);

    bool HasLeftPlace(Vector2 way)
    {
        var (across, up) = (MathF.Abs(way.X), MathF.Abs(way.Y));
        return dragTriggerType switch
        {
            DragTriggerType.VerticalOnly => up > across && up > dragThreshold,
            DragTriggerType.HorizontalOnly => across > up && across > dragThreshold,
            _ => way.Length() > dragThreshold,
        };
    }

    void TakeInHand()
    {
        draggedRectTransform = getTransformForDragging();
        if (draggedRectTransform is not { } copy || !changeScaleOnBeginDrag)
            return;
        _scaledSince = Time.RealNow;
        scaleTweener = Tween.To(() => copy.LocalScale, scale => copy.LocalScale = scale, ScaleInHand, scaleChangeDuration, copy.Owner);
        scaleTweener.Real = true;
    }

    RectTransform? getTransformForDragging()
    {
        if (canvas == null)
            return null;
        var copy = objectToCloneForDragging(canvas.Owner).Rect;
        SetPivotWithoutChangingPositionOnScreen(copy, new Vector2(0.5f));
        copy.Position = positionMarkerToSpawnObjectAt?.Position ?? Rect.ToWorld(0.5f, 0.5f);
        (originalPosition, originalLocalScale) = (copy.Position, copy.LocalScale);
        if (transformToParentCloneTo != null)
            copy.SetParent(transformToParentCloneTo);
        copy.SetAsLastSibling();
        // What lies below has to feel the pointer.
        copy.Owner.GetAllInChildren<Graphic>(inactive: true).ForEach(graphic => graphic.CatchesPointer = false);
        DraggedObjectView = copy.Owner.GetInChildren<IDraggableUIElementView_core>(inactive: true);
        DraggedObjectView?.RefreshDraggable(0);
        return copy;
    }

    void SetDraggedPosition()
    {
        if (draggedRectTransform is not { } copy)
            return;
        if (dragThresholdDefault <= 0 || !initialChase)
            copy.Position = new Vector3(keepMouseOffset ? getCursorPosition(copy) - offsetToMouse : getCursorPosition(copy), 0);
        else if (hasCaughtUpToPointerAlready)
            copy.Position = new Vector3(getCursorPosition(copy), 0);
        else
            (chaseTweener ??= Tween.Play(chaseDuration, share => Chase(copy, share), copy.Owner).Ease(Eases.OutExpo)).Real = true;
    }

    void Chase(RectTransform copy, float share)
    {
        var target = new Vector3(getCursorPosition(copy), 0);
        copy.Position = Vector3.Lerp(copy.Position, target, share);
        if (share < 1 && Vector3.Distance(copy.Position, target) > proximityRadius)
            return;
        (copy.Position, hasCaughtUpToPointerAlready) = (target, true);
        chaseTweener?.Kill();
    }

    /// <summary>Above a finger, which would cover it.</summary>
    Vector2 getCursorPosition(RectTransform copy) => Input.Touches.Count == 0 ? _pointer
        : _pointer + new Vector2(0, Vector3.Distance(copy.ToWorld(0, 0), copy.ToWorld(0, 1)));
}
