using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;

namespace Movra.Game;

/// <summary>Tells the views of the board what to show. They never ask the rules.</summary>
public interface IViewsStateProvider
{
    VisibleElementsData VisibleElementsData { get; }
    bool IsDiceActive(Dice dice);

    /// <summary>Whether the choice that is asked for works against the player.</summary>
    bool IsActivationEffectNegative { get; }
    bool IsAdventurerActive(Adventurer adventurer);
    bool IsTamedCreatureActive(CreatureCard creatureCard);
    InteractiveElementStateType IsAbilityCardActive(AbilityCard card);
    bool IsExhaustOptionActive(AbilityCard card);
    bool IsCampPlaceActive(CampPlaceType campPlaceType, int placeIndex);
    bool IsCampSpecialActionActive { get; }
}
