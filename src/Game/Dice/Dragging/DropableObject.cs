using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>
/// A die in the party's panel that the player takes in the hand and drops on a target. What nobody takes glides back to its place.
/// </summary>
public abstract class DropableObject<TReceiver, TObject> : Component, IBeginDrag, IDrag, IEndDrag
    where TReceiver : ObjectDropReciever<TObject>
{
    protected const float DICE_RETURN_TIME = 0.3f;

    /// <summary>How far it floats before the panel, towards the player.</summary>
    const float DICE_DRAG_OFFSET = 0.9f;
    const float SizeInHand = 1.6f, GrowTime = 0.1f;

    /// <summary>How far a chosen die rises above its place, in units of the panel, and how it turns.</summary>
    const float Rise = 2, Turn = 8, RiseTime = 0.12f;

    bool _isSelected, _isActive, _isDragged, _isRaised;
    float _glowAlpha = 1;
    RectTransform _stand = null!;
    DieGlow _glow = null!;

    public event Action<TObject>? EventDiceDroppedOnInvalidTarget;

    public bool IsSelected
    {
        get => _isSelected;
        set
        {
            if (value && !_isSelected)
                FxSingleton_core.Instance.PlayFx("SOUND_DICE_TAKE");
            Set(ref _isSelected, value);
        }
    }

    /// <summary>Whether it can be used now.</summary>
    public bool IsActive { get => _isActive; set => Set(ref _isActive, value); }

    public SelectableComponentUI SelectableComponentUI { get; private set; } = null!;

    protected abstract TObject GetDroppedObject { get; }
    protected virtual bool CanBeDragged => _isSelected || _isActive;
    protected abstract DiceOnBoardTemplate Place { get; }
    protected abstract DieView? Mesh { get; }
    protected virtual Vector4 GlowColour => Colours.PaperEdge;

    /// <summary>What follows the pointer.</summary>
    protected FlyingDie TransformToDrag => Place.Container;

    public virtual void Refresh() => SetSelected(_isSelected && !_isDragged);

    /// <summary>A chosen die has a strong edge and rises a little.</summary>
    public void SetSelected(bool selected)
    {
        if (_isRaised == selected)
            return;
        _isRaised = selected;
        Tweens.Kill(_stand);
        Tween.To(() => _stand.AnchoredPosition, place => _stand.AnchoredPosition = place, new Vector2(0, selected ? Rise : 0), RiseTime, _stand);
        Tween.To(() => _stand.LocalEuler, turn => _stand.LocalEuler = turn, new Vector3(0, 0, selected ? Turn : 0), RiseTime, _stand);
    }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        if (pointer.Button != MouseButton.Left || !CanBeDragged)
            return;
        // The answer holds until it is let go, whatever changes on the board meanwhile.
        _isDragged = true;
        SetSelected(false);
        var die = TransformToDrag;
        // It may still be on its way home.
        Tweens.Complete(die);
        die.Owner.SetLayer(Visual.Foremost);
        Tween.To(() => die.Transform.LocalScale, scale => die.Transform.LocalScale = scale, new Vector3(SizeInHand), GrowTime, die);
        Mesh?.SetInHand(true);
        FadeGlow(0);
        // What a click has chosen stays chosen in the hand.
        if (!_isSelected)
            OnBeginDrag();
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!_isDragged)
            return;
        if (Canvas.Of(Transform)?.Root.Rect is { } panel && panel.FromScreen(pointer.Position) is { } point)
        {
            var place = panel.ToWorld(new Vector3(point, 0));
            var towards = Camera.Main is { } camera ? camera.Transform.Position - place : default;
            TransformToDrag.Transform.Position = place + (towards == default ? towards : Vector3.Normalize(towards) * DICE_DRAG_OFFSET);
        }
        OnDrag();
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        if (!_isDragged || !pointer.IsDragging || pointer.Button != MouseButton.Left)
            return;
        LetGo();
        if (FindReceiver(pointer.Position)?.OnDieceDropped(GetDroppedObject) != true)
            GoHome();
    }

    /// <summary>Takes it out of the player's hand.</summary>
    public void PutBack()
    {
        if (!_isDragged)
            return;
        LetGo();
        GoHome();
    }

    protected virtual void OnDrag() { }
    protected virtual void OnBeginDrag() { }

    protected virtual void OnInvalidDrop()
    {
        TransformToDrag.FlyTo(Place.DiceContainerParentTransform, inArc: false, seconds: DICE_RETURN_TIME);
        FadeGlow(1, delay: DICE_RETURN_TIME - AnimationConsts.ADVENTURER_DICE_GLOW_FADE_TIME);
    }

    protected override void OnEnabled()
    {
        Place.Rest();
        Tweens.Kill(this);
        _glowAlpha = 1;
    }

    protected override void OnDisabled() => LetGo();

    protected override void OnUpdate()
    {
        const float round = 360, thin = 2.4f, strong = 4;
        var isThere = !_isDragged && Mesh is { Owner.ActiveSelf: true };
        _glow.Colour = _isRaised && isThere ? Colours.Amber : GlowColour with { W = _isActive && isThere ? _glowAlpha : 0 };
        if (_glow.Alpha <= 0)
            return; // its canvas would be drawn anew in every frame, for nothing to be seen
        var wave = MathHelper_core.CheapSinDeg((float)Time.Now * AnimationConsts.ADVENTURER_DICE_GLOW_PULSE_TIME * round);
        _glow.Transform.LocalScale = new Vector3(_isRaised ? 1 : 1 + (wave - 0.5f) * AnimationConsts.ADVENTURER_DICE_GLOW_PULSE_RANGE);
        (_glow.Thickness, _glow.Scale) = (_isRaised ? strong : thin, Place.DiceContainerParentTransform.LocalScale.X);
        _glow.Silhouette = Mesh?.Silhouette ?? [];
    }

    /// <summary>Returns the place for the die itself, before its edge of light.</summary>
    protected SceneObject BuildStand(SceneObject place)
    {
        SelectableComponentUI = place.AddFocus();
        _stand = Ui.Node(place, "Stand").Rect;
        _glow = Ui.Node(_stand.Owner, "Glow").Add<DieGlow>(glow => glow.CatchesPointer = false);
        return Ui.Node(_stand.Owner, "Die");
    }

    protected void Set(ref bool field, bool value)
    {
        field = value;
        Refresh();
    }

    void LetGo()
    {
        _isDragged = false;
        Mesh?.SetInHand(false);
    }

    void GoHome()
    {
        EventDiceDroppedOnInvalidTarget?.Invoke(GetDroppedObject);
        OnInvalidDrop();
        Refresh();
    }

    void FadeGlow(float alpha, float delay = 0)
    {
        Tweens.Kill(this);
        Tween.To(() => _glowAlpha, glow => _glowAlpha = glow, alpha, AnimationConsts.ADVENTURER_DICE_GLOW_FADE_TIME, this).Delay(delay);
    }

    /// <summary>
    /// Cards and panels go before what stands on the ground. What is put back on the party's panel, or dropped on a question, doesn't reach
    /// what lies behind.
    /// </summary>
    internal static TReceiver? FindReceiver(Vector2 pixel)
    {
        // Beyond the edges of the window the board goes on, unseen.
        if (!new Area(0, 0, Devices.Graphics.Size.Width, Devices.Graphics.Size.Height).Contains(pixel))
            return null;
        var hits = new List<PointerHit>();
        Hits.At(pixel, hits);
        foreach (var hit in hits.OrderByDescending(hit => hit.IsInterface))
            if (hit.Thing?.GetInParents<TReceiver>() is { } receiver)
                return receiver;
            else if (hit.Thing?.GetInParents<AdventurersView>() != null || hit.Thing?.GetInParents<PopUpWindow>() != null)
                return null;
        return null;
    }
}
