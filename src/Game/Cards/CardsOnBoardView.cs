using Movra.Game.View.CreatureCards;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Cards that lie together at a place of the board. They can be clicked, and dragging them scrolls.</summary>
public abstract class CardsOnBoardView : Component
{
    protected ICardsViewProvider? _cardsViewProvider;
    protected CreatureCardViewsAnimator _creatureCardViewsAnimator = null!;
    protected bool _isJustAfterScroll;

    public event CreatureClickedCardAction? EventCreatureCardClicked;

    protected abstract WorldPlaceType Place { get; }

    [Inject]
    public void SetPosition(IWorldPositionsProvider positions)
    {
        if (positions.GetWorldPlaceTransform(Place) is { } place)
            Transform.Position = place.Position;
    }

    public virtual void Deinitialize()
    {
        foreach (var view in _cardsViewProvider?.CardViews ?? [])
            StopListening(view.Card);
        _cardsViewProvider = null;
    }

    public void OnCreatureCardClicked(CreatureCard card)
    {
        if (IsMeant(card))
            EventCreatureCardClicked?.Invoke(card);
    }

    public void OnAdversityCardDrag(IAdversityCard card, PointerEvent pointer)
    {
        if (!IsHere(card))
            return;
        _isJustAfterScroll = true;
        Scroll(pointer.Delta.X);
    }

    /// <summary>Hears every card of the game, since each may come here.</summary>
    protected void Initialize(ICardsViewProvider cardsViewProvider, CreatureCardViewsAnimator creatureCardViewsAnimator)
    {
        (_cardsViewProvider, _creatureCardViewsAnimator) = (cardsViewProvider, creatureCardViewsAnimator);
        foreach (var view in cardsViewProvider.CardViews)
            Listen(view.Card);
    }

    protected virtual void Listen(AdversityCardView card)
    {
        card.EventSelectedCreatureCard += OnCreatureCardClicked;
        card.EventAdversityCardDrag += OnAdversityCardDrag;
        card.EventAdversityCardEndDrag += OnAdversityCardEndDrag;
    }

    protected virtual void StopListening(AdversityCardView card)
    {
        card.EventSelectedCreatureCard -= OnCreatureCardClicked;
        card.EventAdversityCardDrag -= OnAdversityCardDrag;
        card.EventAdversityCardEndDrag -= OnAdversityCardEndDrag;
    }

    protected abstract bool IsHere(IAdversityCard card);

    /// <summary>Whoever hits a card that is just sliding under the pointer has aimed at the one before it.</summary>
    protected bool IsAimedAt(IAdversityCard card) => IsHere(card) && ViewOf(card) is { } view && !Tweens.IsPlaying(view.Transform);

    /// <summary>The drag that scrolled the cards ends with a click on one of them, which isn't meant.</summary>
    protected bool IsMeant(IAdversityCard clicked)
    {
        if (!IsAimedAt(clicked))
            return false;
        var hasScrolled = _isJustAfterScroll;
        _isJustAfterScroll = false;
        return !hasScrolled;
    }

    /// <param name="pixels">How far the pointer went to the right.</param>
    protected virtual void Scroll(float pixels) { }

    protected CreatureCardView3D? ViewOf(IAdversityCard card) => _cardsViewProvider?.GetCardViewById(card.Id);

    void OnAdversityCardEndDrag(IAdversityCard card, PointerEvent pointer) => _isJustAfterScroll = false;
}
