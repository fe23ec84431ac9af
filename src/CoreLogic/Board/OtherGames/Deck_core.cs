using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>Card ids in three piles. The top of the draw pile is its last card.</summary>
public class Deck_core : Entity_core
{
    [Saved] protected MovraList_core<ICardID> cardsOnDrawPile;
    [Saved] protected MovraList_core<ICardID> cardsRevealed;
    [Saved] protected MovraList_core<ICardID> cardsOnDiscard;

    public Deck_core()
    {
        cardsOnDrawPile = new();
        cardsRevealed = new();
        cardsOnDiscard = new();
    }

    public Deck_core(Deck_core objectToCopy) : base(objectToCopy)
    {
        cardsOnDrawPile = new(objectToCopy.cardsOnDrawPile);
        cardsRevealed = new(objectToCopy.cardsRevealed);
        cardsOnDiscard = new(objectToCopy.cardsOnDiscard);
    }

    public virtual Deck_core GetCopy() => new(this);

    public bool GetCardFromDrawPileTop(out ICardID? card)
    {
        card = cardsOnDrawPile.List.LastOrDefault();
        return cardsOnDrawPile.Count > 0;
    }

    /// <summary>The topmost cards, the top one first; they stay on the pile.</summary>
    protected List<ICardID> getCardsFromDrawpileTop(int count) => [.. cardsOnDrawPile.List.TakeLast(count).Reverse()];
}
