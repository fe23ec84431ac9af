using Movra.Logic.Cards;

namespace Movra.Game;

/// <summary>Lets a state of the game answer for each card how the line shows it.</summary>
public interface ICreatureCardStateProvider
{
    InteractiveElementStateType ShouldBeActive(IAdversityCard card);
    bool ShouldBeSelected(IAdversityCard card);
    bool ShouldBeLookedAt(IAdversityCard card);
}
