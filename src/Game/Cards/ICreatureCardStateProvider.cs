using Movra.ControllersAndViews.AnimationSequence;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Lets a state of the game answer for each card how the line shows it.</summary>
public interface ICreatureCardStateProvider
{
    InteractiveElementStateType ShouldBeActive(IAdversityCard card);
    bool ShouldBeSelected(IAdversityCard card);
    bool ShouldBeLookedAt(IAdversityCard card);
}
