using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;

namespace Movra.Game;

// The party panel shows who belongs to the place that the player looks at.
public partial class GameplayMasterController : IViewsStateProvider
{
    public VisibleElementsData VisibleElementsData
    {
        get
        {
            var elements = _gameplayController.VisibleElementsData;
            return IsDefaultArea || GameModel is not { } model ? elements : ElementsAt(CurrentWorldPosition, model) ?? elements;
        }
    }

    public bool IsActivationEffectNegative => _gameplayController.IsActivationEffectNegative;
    public bool IsCampSpecialActionActive => _gameplayController.IsCampSpecialActionActive;
    public bool IsDiceActive(Dice dice) => _gameplayController.IsDiceActive(dice);

    /// <summary>Whoever looks around may open the cards of anybody.</summary>
    public bool IsAdventurerActive(Adventurer adventurer) => !IsDefaultArea || _gameplayController.IsAdventurerActive(adventurer);

    public bool IsTamedCreatureActive(CreatureCard creatureCard) => _gameplayController.IsTamedCreatureActive(creatureCard);
    public bool IsExhaustOptionActive(AbilityCard card) => _gameplayController.IsExhaustOptionActive(card);

    public bool IsCampPlaceActive(CampPlaceType campPlaceType, int placeIndex) =>
        _gameplayController.IsCampPlaceActive(campPlaceType, placeIndex);

    public InteractiveElementStateType IsAbilityCardActive(AbilityCard card) =>
        IsShowWorldModeOn ? InteractiveElementStateType.Inactive : _gameplayController.IsAbilityCardActive(card);

    static VisibleElementsData? ElementsAt(WorldPositionType position, GameModel model)
    {
        return position switch
        {
            WorldPositionType.SelectAdventurerPlace or WorldPositionType.Graveyard => Nobody(),
            WorldPositionType.Camp when !model.IsLastRound => Resting(AbilityVisibilityStateType.ShowCampAbility),
            WorldPositionType.Camp or WorldPositionType.Runes => Resting(AbilityVisibilityStateType.Hide),
            WorldPositionType.Watch => First(model.NotRestingAdventurers, AbilityVisibilityStateType.ShowSelectedAdventurerAbilityCardSlots),
            WorldPositionType.HeroesView => new(model.Adventurers, null, AbilityVisibilityStateType.ShowCampAbilityDetails, true),
            _ => null,
        };

        VisibleElementsData Nobody() => new([], null, AbilityVisibilityStateType.Hide, false);
        VisibleElementsData Resting(AbilityVisibilityStateType abilities) => First(model.RestingAdventurers, abilities);

        VisibleElementsData First(List<Adventurer> adventurers, AbilityVisibilityStateType abilities) =>
            new(adventurers, adventurers.FirstOrDefault(), abilities, false);
    }
}
