using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View.CreatureCards;
using Movra.Logic.Cards;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A window in which the player arranges cards of the deck. They are dragged from place to place, or picked and put there.</summary>
public abstract class BaseScoutView : Component
{
    protected const float DRAG_END_ANIMATION_DURATION = 0.2f;
    const float FadeTime = 0.3f, SizeInHand = 1.06f;

    /// <summary>Places are as large as the cards on them.</summary>
    protected const float SlotWidth = 250, SlotHeight = SlotWidth * 1.4f;
    static readonly float SizeOfCards = SlotWidth / CardFace.Size.X;

    /// <summary>Above that of the window, since the main button lies below the cards.</summary>
    protected const float MiddleOfCards = -6;

    CreatureCardVisualDataSet _creatureCardVisualDataSet = null!;
    FadeHelper _locationBackgroundFadeHelper = null!;
    Vector2 _lastMousePosition;
    IAdversityCard? _selectedCard;
    bool _isDragged;
    Routine? _entry;

    public IReadOnlyList<CardSlotView> SlotViews { get; set; } = [];

    /// <summary>The first card begins on the first place, and so on.</summary>
    public IReadOnlyList<AdversityCardView> CardViews { get; set; } = [];

    /// <summary>What is seen of the window. The component itself is always at work.</summary>
    public CanvasGroup View { get; set; } = null!;

    public void Initialize(CreatureCardVisualDataSet creatureCardVisualDataSet)
    {
        _creatureCardVisualDataSet = creatureCardVisualDataSet;
        _locationBackgroundFadeHelper = new(View, View.Owner, FadeTime);
        Owner.SetActive(true);
    }

    public void TryOpen() => _locationBackgroundFadeHelper.FadeIn();

    public void TryClose()
    {
        _entry?.Stop(); // whoever is that quick has the focus elsewhere already
        _locationBackgroundFadeHelper.FadeOut();
    }

    public void EnterSelectableComponentUI()
    {
        SlotViews[0].Owner.SetActive(true);
        SlotViews[0].SelectableComponentUI.Enter(NavigationDirection.INVALID, animating: true);
    }

    /// <summary>The window opens in the same frame, but later. Whoever comes back to a card stays there.</summary>
    public void EnterOnceShown()
    {
        _entry?.Stop();
        _entry = Routines.After(0, () =>
        {
            if (GetSlotIndexWithFocus() < 0)
                EnterSelectableComponentUI();
        }, linkedTo: Owner);
    }

    public void OnSelectButtonClicked() => Choose(GetSlotIndexWithFocus());

    public void OnBackButtonClicked()
    {
        _selectedCard = null;
        RefreshSelectionOutline();
    }

    protected abstract void MoveCardToPosition(IAdversityCard? card, int slotIndex);
    protected abstract int GetSlotIndex(IAdversityCard card);
    protected abstract void OnCardDrag(IAdversityCard card, PointerEvent pointer);
    protected abstract void OnCardEndDrag(IAdversityCard card, PointerEvent pointer);
    protected virtual IAdversityCard? CardAtSlot(int slotIndex) => null;

    /// <summary>From where it was taken, so that the card stays in the hand.</summary>
    protected virtual void OnCardBeginDrag(IAdversityCard card, PointerEvent pointer)
    {
        (_lastMousePosition, _isDragged) = (pointer.PressPosition, true);
        // It may still be on its way to a place.
        if (FindCardView(card) is { } view)
            Tweens.Kill(view.Place);
    }

    protected override void OnEnabled()
    {
        foreach (var view in CardViews)
        {
            view.EventAdversityCardBeginDrag += OnCardBeginDrag;
            view.EventAdversityCardDrag += OnCardDrag;
            view.EventAdversityCardEndDrag += EndDrag;
            view.EventSelectedAdversityCard += OnCardClicked;
            view.IsLookedAt = true;
        }
        foreach (var slot in SlotViews)
            slot.EventClicked += OnSlotClicked;
    }

    protected override void OnDisabled()
    {
        foreach (var view in CardViews)
        {
            view.EventAdversityCardBeginDrag -= OnCardBeginDrag;
            view.EventAdversityCardDrag -= OnCardDrag;
            view.EventAdversityCardEndDrag -= EndDrag;
            view.EventSelectedAdversityCard -= OnCardClicked;
        }
        foreach (var slot in SlotViews)
            slot.EventClicked -= OnSlotClicked;
    }

    protected void Setup()
    {
        _selectedCard = null;
        RefreshSelectionOutline();
        foreach (var slot in SlotViews)
            slot.IsSelected = false;
    }

    /// <summary>Puts the cards on the first places. Whatever was there before is hidden.</summary>
    protected void ShowCards(IReadOnlyList<IAdversityCard> cards)
    {
        for (var i = 0; i < CardViews.Count; i++)
        {
            var (view, slot) = (CardViews[i], SlotViews[i].Transform);
            view.Place.Owner.SetActive(i < cards.Count);
            if (i >= cards.Count)
                continue;
            view.Initialize(cards[i], _creatureCardVisualDataSet);
            // The places are laid out by then.
            Routines.After(0, () => view.Place.Position = slot.Position, linkedTo: Owner);
        }
        if (cards.Count > 0)
            EnterOnceShown();
    }

    protected AdversityCardView? FindCardView(IAdversityCard card) =>
        CardViews.FirstOrDefault(view => view.Card == card && view.Place.Owner.ActiveSelf);

    protected int GetSlotIndexWithFocus() => IndexOfSlot(slot => slot.SelectableComponentUI.Enabled);
    protected int GetSlotIndexAt(AdversityCardView card) => IndexOfSlot(slot => IsOver(slot, card));

    protected void ChangeCardViewPosition(AdversityCardView card, PointerEvent pointer)
    {
        var place = card.Place;
        if (place.FromScreen(_lastMousePosition) is { } from && place.FromScreen(pointer.Position) is { } to)
            place.Position += place.ToWorld(new Vector3(to, 0)) - place.ToWorld(new Vector3(from, 0));
        place.LocalScale = new Vector3(SizeOfCards * SizeInHand);
        _lastMousePosition = pointer.Position;
        place.SetAsLastSibling();
        card.SelectionOutline.SetActive(true);
        foreach (var slot in SlotViews)
            slot.IsSelected = IsOver(slot, card);
    }

    /// <summary>Lets a card settle on a place.</summary>
    protected void Glide(IAdversityCard card, int slot)
    {
        if (FindCardView(card) is not { } view || slot < 0)
            return;
        view.SelectionOutline.SetActive(view.IsSelected);
        var (place, start, end) = (view.Place, view.Place.Position, SlotViews[slot].Transform);
        Tweens.Kill(place);
        // The place moves when the window gets another size meanwhile.
        Tween.Play(DRAG_END_ANIMATION_DURATION, share => place.Position = Vector3.Lerp(start, end.Position, share), place);
        Tween.To(() => place.LocalScale, value => place.LocalScale = value, new Vector3(SizeOfCards),
            DRAG_END_ANIMATION_DURATION, place);
        SlotViews[slot].IsSelected = false;
    }

    /// <summary>A window with places, and as many cards, that lies over the board.</summary>
    protected static T Build<T>(SceneObject parent, string name, Func<SceneObject, IReadOnlyList<CardSlotView>> buildSlots)
        where T : BaseScoutView, new()
    {
        const float ink = 0.86f;
        var window = Ui.Node(parent, name);
        var view = Ui.Node(window, "View");
        view.Add<Image>(ground => ground.Colour = Colours.Ink with { W = ink });
        var slots = buildSlots(view);
        FocusLinks.Row([.. slots.Select(slot => slot.SelectableComponentUI)]);
        var cards = slots.Select(_ => BuildCard(view)).ToList();
        return window.Add<T>(it => (it.View, it.SlotViews, it.CardViews) = (view.Add<CanvasGroup>(), slots, cards));
    }

    /// <summary>Places side by side on a panel.</summary>
    /// <param name="x">Its middle, from that of the window.</param>
    protected static IReadOnlyList<CardSlotView> BuildSlots(SceneObject view, float x, int count)
    {
        const float gap = 14, margin = 18, title = 82;
        var panel = Ui.Node(view, "Places").OnPlate("Panel");
        panel.Rect.Place(0.5f, 0.5f, 0, 0, count * (SlotWidth + gap) - gap + 2 * margin, SlotHeight + title + margin);
        panel.Rect.AnchoredPosition = new Vector2(x, MiddleOfCards + (title - margin) / 2);
        return [.. Enumerable.Range(0, count).Select(index =>
        {
            var slot = CardSlotView.Build(panel, $"Place {index + 1}");
            slot.Rect.Place(0, 0, margin + index * (SlotWidth + gap), margin, SlotWidth, SlotHeight);
            slot.Rect.Pivot = new Vector2(0.5f);
            slot.Rect.AnchoredPosition += new Vector2(SlotWidth, SlotHeight) / 2;
            return slot;
        })];
    }

    static AdversityCardView BuildCard(SceneObject view)
    {
        var place = Ui.Node(view, "Card");
        place.Rect.Place(0.5f, 0.5f, 0, 0, CardFace.Size.X, CardFace.Size.Y);
        place.Transform.LocalScale = new Vector3(SizeOfCards);
        return AdversityCardView.Build(place, place.Add<CanvasGroup>());
    }

    void OnSlotClicked(CardSlotView slot) => Choose(IndexOfSlot(it => it == slot));

    /// <summary>The drag of a card ends with a click on it, which isn't meant.</summary>
    void OnCardClicked(AdversityCardView view)
    {
        if (!_isDragged)
            Choose(GetSlotIndex(view.Card!));
    }

    void EndDrag(IAdversityCard card, PointerEvent pointer)
    {
        _isDragged = false;
        OnCardEndDrag(card, pointer);
    }

    /// <summary>Picks the card on a place, or swaps it with the one that was picked before.</summary>
    void Choose(int slot)
    {
        var card = CardAtSlot(slot);
        if (_selectedCard != null && card != _selectedCard)
        {
            if (slot >= 0)
            {
                var from = GetSlotIndex(_selectedCard);
                MoveCardToPosition(card, from);
                MoveCardToPosition(_selectedCard, slot);
                _selectedCard = null;
            }
        }
        else
            _selectedCard = card;
        FxSingleton_core.Instance.PlayFx(SoundType_core.Click);
        RefreshSelectionOutline();
    }

    void RefreshSelectionOutline()
    {
        foreach (var view in CardViews)
            view.IsSelected = _selectedCard != null && view.Card == _selectedCard;
    }

    int IndexOfSlot(Predicate<CardSlotView> test)
    {
        for (var i = 0; i < SlotViews.Count; i++)
            if (test(SlotViews[i]))
                return i;
        return -1;
    }

    static bool IsOver(CardSlotView slot, AdversityCardView card)
    {
        var middle = slot.Transform.ToLocal(card.Place.Position);
        return slot.Rect.Area.Contains(new Vector2(middle.X, middle.Y));
    }
}
