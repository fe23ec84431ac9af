using Movra.Logic.Cards;

namespace Movra.Game.View.CreatureCards;

/// <summary>Finds the view of each creature and summon card of the game.</summary>
public interface ICardsViewProvider
{
    /// <summary>None when no card has the id.</summary>
    CreatureCardView3D? GetCardViewById(AdversityCardId id);
    IReadOnlyList<CreatureCardView3D> CardViews { get; }
}
