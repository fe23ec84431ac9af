namespace Movra.Logic.Camp;

/// <summary>The place in the camp that only one adventurer can use: a die there does something at once.</summary>
public abstract class SpecialActionPlace(IPlaceValidationStateProvider placeValidator)
    : CampPlaceBase(placeValidator), IGameStateChanger
{
    public ActionStatus_core ChangeState(IGameModel gameModel, out List<ResultActionData_core> results)
    {
        results = [];
        ChangeState(gameModel);
        return ActionStatus_core.Ok;
    }

    public override PerformedActionData_core? GetPAD(int padOwnerId, IReadOnlyList<SetDiceToPlaceData> dices) => null;

    protected abstract void ChangeState(IGameModel gameModel);
}

/// <summary>The next creatures come to light, and the player puts them back in any order.</summary>
public class ElvenScoutSpecialActionPlace(IPlaceValidationStateProvider placeValidator) : SpecialActionPlace(placeValidator)
{
    public const float CARDS_TO_DRAW_COUNT = 4.0f;

    protected override void ChangeState(IGameModel gameModel)
    {
        for (var i = 0; i < CARDS_TO_DRAW_COUNT; i++)
            gameModel.CreatureCardsManager.DrawCreatureAndReveal();
        var revealed = gameModel.CreatureCardsManager.GetCardsPile(PileType.Revealed)!.Cards.Select(card => card.Id).ToList();
        gameModel.Timeline.AddEAD(new ElvenScoutEAD(gameModel.TurnOwnerPlayerId, revealed));
    }
}

/// <summary>The die waits for the first creature that shows itself.</summary>
public class SetTrapSpecialActionPlace(IPlaceValidationStateProvider placeValidator) : SpecialActionPlace(placeValidator)
{
    protected override void ChangeState(IGameModel gameModel) => gameModel.CreatureLineHolder.SetTrap(GetDiceAtPlace(0)!);
}

public class WoodAxeSpecialActionPlace(IPlaceValidationStateProvider placeValidator) : SpecialActionPlace(placeValidator)
{
    public const int INCREASE_FIRE_BY_VALUE = 4;

    protected override void ChangeState(IGameModel gameModel) => gameModel.Firewood.ModifyFirewood(INCREASE_FIRE_BY_VALUE);
}

/// <summary>The one who rests changes a card, then one of the others.</summary>
public class PreparedSpecialActionPlace(IPlaceValidationStateProvider placeValidator) : SpecialActionPlace(placeValidator)
{
    protected override void ChangeState(IGameModel gameModel)
    {
        var resting = gameModel.AdventurerManager.GetRestingAdventurer()!.Id;
        var others = gameModel.Adventurers.Select(adventurer => adventurer.Id).Where(id => id != resting).ToList();
        var owner = gameModel.TurnOwnerPlayerId;
        gameModel.Timeline.AddListOfEAD([new SelectAbilityCardsToEquipEAD(owner, resting), new SelectAdventurerToEquipEAD(owner, others)]);
    }
}

/// <summary>The next location gives way to one of those that were left out.</summary>
public class TeleportSpecialActionPlace(IPlaceValidationStateProvider placeValidator) : SpecialActionPlace(placeValidator)
{
    public const int LOCATIONS_CARDS_COUNT = 4;

    protected override void ChangeState(IGameModel gameModel)
    {
        var locations = gameModel.LocationCardsManager;
        var offered = new List<LocationCardId>();
        while (offered.Count < LOCATIONS_CARDS_COUNT && locations.PullOutTopLocationFromUnusedDeck() is { } unused)
            offered.Add(unused.Id);

        // with no other location left, the party goes where it was going
        if (locations.PullOutTopLocationFromMapDeck() is { } next && offered.Count == 0)
            offered.Add(next.Id);
        gameModel.Timeline.AddEAD(new SelectNextLocationCardEAD(gameModel.TurnOwnerPlayerId, new(offered)));
    }
}

public class HealSpecialActionPlace(IPlaceValidationStateProvider placeValidator) : SpecialActionPlace(placeValidator)
{
    public const int MIN_REQUIRED_DICE_VALUE = 4;

    protected override ActionStatus_core AreDicesRequirementsFulfilled(IReadOnlyList<SetDiceToPlaceData> dices) =>
        dices[0].dice.Value >= MIN_REQUIRED_DICE_VALUE ? ActionStatus_core.Ok : ActionStatus.InvaldDiceValue;

    protected override void ChangeState(IGameModel gameModel) =>
        gameModel.Timeline.AddEAD(new SelectAbilityCardToHealEAD(gameModel.TurnOwnerPlayerId, AdventuresStatusType.All, 1));
}
