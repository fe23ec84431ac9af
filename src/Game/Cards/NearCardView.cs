using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.Tutorial;
using Movra.Game.View.CreatureCards;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Shows the creature under the pointer, or with the focus, larger over its place, so that its text can be read in comfort.</summary>
public sealed class NearCardView : Component
{
    const float Width = 300, Margin = 12, RoomForTheBar = 56, RoomForTheParty = 300;
    const float Gap = 8, HeightOfNote = 86;
    const float Patience = 0.4f, GrowTime = 0.12f;

    /// <summary>A finger that only looks presses nothing, so one that presses slowly isn't taken for it.</summary>
    const float PatienceWithFinger = 0.9f;

    /// <summary>A hand that moves the pointer by less isn't looking for anything.</summary>
    const float Stillness = 6;

    [Inject(Optional = true)] readonly ICameraService? _cameraService = null;

    AdversityCardView? _shown, _waitingFor, _pressed;
    float _waited;
    Vector2 _lastActedAt;
    bool _hasMoved, _wasTouched;

    /// <summary>The one on which a finger rested. The hand hides half of it, so it stays near until the next touch.</summary>
    AdversityCardView? _touched;

    /// <summary>Below the card: what the signs of its powers mean.</summary>
    SceneObject _note = null!;
    Label _meaning = null!;

    public AdversityCardView Card { get; set; } = null!;
    public CanvasGroup Group { get; set; } = null!;

    /// <summary>Whether something happens on the board that must be seen.</summary>
    public Func<bool> IsBlocked { get; set; } = () => false;

    /// <summary>What lies over the upper part of the board, counted from the edge of the window.</summary>
    public Func<float> Covered { get; set; } = () => 0;

    /// <summary>What lies over the lower part of the board, counted from the edge of the window.</summary>
    public Func<float> CoveredBelow { get; set; } = () => 0;

    RectTransform Place => Card.Place;

    /// <param name="parent">On a canvas that covers the board.</param>
    public static NearCardView Build(SceneObject parent)
    {
        var place = Ui.Node(parent, "Near card");
        place.Rect.Place(0.5f, 0.5f, 0, 0, CardFace.Size.X, CardFace.Size.Y);
        var group = place.Add<CanvasGroup>(it => it.BlocksPointer = false);
        var card = AdversityCardView.Build(place, group);
        var note = Ui.Column(place, "What its signs mean", padding: new Padding(28, 16)).OnPlate("Panel", 32).Fitted(Fit.Unconstrained);
        note.Rect.Place(0.5f, 0, 0, 0, CardFace.Size.X, 0);
        note.Rect.Pivot = new Vector2(0.5f, 1);
        note.Rect.AnchoredPosition = new Vector2(0, -Gap);
        var meaning = Ui.Text(note, "", 36, TextAlign.Centre);
        meaning.Colour = Colours.Light;
        return Ui.Node(parent, "Near card's watcher").Add<NearCardView>(it =>
            (it.Card, it.Group, it._note, it._meaning) = (card, group, note, meaning));
    }

    protected override void OnCreated() => Place.Owner.SetActive(false);

    protected override void OnUpdate()
    {
        var (card, atOnce) = Find();
        if (card != _waitingFor)
            (_waitingFor, _waited) = (card, 0);
        else
            _waited += Time.RealDelta;
        if (_shown != null && _shown != card)
            Hide();
        if (card == null || _shown != null || !atOnce && _waited < (_wasTouched ? PatienceWithFinger : Patience))
            return;
        Show(card);
        if (!_wasTouched)
            return;
        _touched = card;
        EventSystem.ForgetTouch();
    }

    /// <summary>The card that the player looks at, and whether it was chosen on purpose.</summary>
    (AdversityCardView? Card, bool AtOnce) Find()
    {
        var focused = Navigation.IsInUse && CardOf(Navigation.Focus) is { } chosen && IsInWindow(chosen) ? chosen : null;
        // Whoever reads what the tutorial says may look at the cards that it speaks of.
        var thing = EventSystem.UnderPointer.Select(hit => hit.Thing).FirstOrDefault(hit => hit?.Get<TutorialOverlay>() == null);
        // A mouse that lies there while something else is in use points at nothing.
        var pointed = Navigation.IsInUse ? null : CardOf(thing);
        if (!_wasTouched && Input.PointerPosition != Input.Away)
        {
            // Whoever touches the card that is near puts it away and presses nothing behind it, but may scroll the line.
            if (_touched != null && (IsUnderPointer(Place.Owner) || IsUnderPointer(_note)))
                EventSystem.ForgetTouch();
            _touched = null;
        }
        _wasTouched = Input.Touches.Count > 0;
        // A finger can't point without pressing.
        var isActing = EventSystem.Pointer() is { Pressed: not null, Id: < 0 } or { IsDragging: true };
        var isBlocked = isActing || IsBlocked() || _cameraService is { IsMoving: true };
        if (isActing)
            _pressed = pointed;
        // Whoever has done something with a card wants to see what comes of it, also when another card takes its place.
        else if (_pressed != pointed)
            _pressed = null;
        if (isBlocked)
            (_lastActedAt, _hasMoved) = (Input.PointerPosition, false);
        else
            _hasMoved |= Vector2.Distance(Input.PointerPosition, _lastActedAt) > Stillness;
        var card = focused ?? _touched ?? (_wasTouched || _hasMoved && pointed != _pressed ? pointed : null);
        // A card that fades is on its way to another pile.
        return card is { IsFaceUp: true, IsBusy: false, MainCanvasGroup.Alpha: 1 } && !isBlocked ? (card, focused != null) : default;
    }

    static bool IsUnderPointer(SceneObject part) =>
        part.ActiveInHierarchy && part.Rect.ContainsScreenPoint(Input.PointerPosition);

    static AdversityCardView? CardOf(SceneObject? thing) => thing?.GetInParents<CreatureCardView3D>()?.Card;

    /// <summary>The focus may have stayed behind when the player went to look at another place.</summary>
    static bool IsInWindow(AdversityCardView card) =>
        new Area(0, 0, Devices.Graphics.Size.Width, Devices.Graphics.Size.Height).Contains(card.Transform.ToScreen());

    void Show(AdversityCardView card)
    {
        _shown = card;
        Place.Owner.SetActive(true);
        Card.ShowLike(card);
        // A creature that has lost its power shows no signs.
        var powers = Card.Contents is { Powers: { Owner.ActiveSelf: true } shown } ? shown.Powers : [];
        var timings = powers.Select(power => power.PowerTiming).Where(timing => timing != PowerTiming.None).Distinct().ToList();
        _meaning.Text = string.Join("\n", timings.Select(timing => LocalizationHelper.GetCreatureCardTranslation($"LKey_When_{timing}")));
        _note.SetActive(timings.Count > 0);
        var parent = (RectTransform)Place.Parent!;
        var (low, high) = (PointOn(parent, card, 0), PointOn(parent, card, 1));
        var size = Width / CardFace.Size.X;
        Place.AnchoredPosition = Within(parent, (low + high) / 2 - parent.Area.Centre, CardFace.Size * size / 2,
            timings.Count * HeightOfNote * size + CoveredBelow());
        var start = Math.Min(1, (high.Y - low.Y) / (CardFace.Size.Y * size));
        Tweens.Kill(this);
        Tween.Value(start, 1, GrowTime, share => Place.LocalScale = new Vector3(size * share), this);
        Group.Alpha = 0;
        Group.FadeTo(1, GrowTime);
    }

    void Hide()
    {
        (_shown, _touched) = (null, null);
        Tweens.Kill(this);
        Place.Owner.SetActive(false);
    }

    /// <summary>The middle of the card's lower edge, at height 0, or of its upper one, as it is seen in the window.</summary>
    static Vector2 PointOn(RectTransform canvas, AdversityCardView card, float height) =>
        Camera.Main is { } camera && canvas.FromScreen(camera.WorldToScreen(card.Rect.ToWorld(0.5f, height)).AsVector2()) is { } point
            ? point : default;

    /// <param name="below">Room for what hangs under the card.</param>
    Vector2 Within(RectTransform window, Vector2 middle, Vector2 halfCard, float below)
    {
        var room = window.Size / 2 - halfCard - new Vector2(Margin);
        return Vector2.Clamp(middle, -room + new Vector2(RoomForTheParty, below), room - new Vector2(0, MathF.Max(RoomForTheBar, Covered())));
    }
}
