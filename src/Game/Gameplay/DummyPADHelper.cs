using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Logic.Players;
using Movra.Platform;

namespace Movra.Game;

/// <summary>Lists actions that may answer what the game expects. Whether one is allowed is found out by whoever performs it.</summary>
public static class DummyPADHelper
{
    static readonly CampPlaceType[] CampPlaces = [CampPlaceType.ChopWood, CampPlaceType.Heal, CampPlaceType.Equip];

    public static List<PerformedActionData_core> GeneratePossibleMoves(GameModel gameModel)
    {
        switch (gameModel.GetFirstExpected())
        {
            case null: return [];
            case ActivateLocationEAD: return GeneratePossiblePADs_ActivateLocation();
            case RollAllDicesEAD: return GeneratePossiblePADs_RollAllDices();
            case GameOverEAD: return GeneratePossiblePADs_GameOver(gameModel);
            case VirtualWatchPhaseEAD: return GeneratePossiblePADs_VirtualWatchPhase(gameModel);
            case SelectAdventurerToRestEAD: return GeneratePossiblePADs_SelectAdventurerToRest(gameModel);
            case TakeAttackFromCreatureEAD: return GeneratePossiblePADs_TakeAttackFromCreature(gameModel);
            case VirtualCampPhaseEAD: return GeneratePossiblePADs_VirtualCampPhase(gameModel);
            case TriggerRefreshCreaturesLineEAD: return GeneratePossiblePADs_TriggerRefreshCreaturesLine(gameModel);
            case SelectAbilityCardToExhaustEAD ead: return GeneratePossiblePADs_SelectAbilityCard(gameModel, ead);
            case SelectAbilityCardToHealEAD ead: return GeneratePossiblePADs_SelectAbilityCardToHeal(gameModel, ead);
            case EndWatchPhaseEAD: return GeneratePossiblePADs_EndWatchPhase(gameModel);
            case EndCampPhaseEAD: return GeneratePossiblePADs_EndCampPhase(gameModel);
            case SelectAdventurerToStealDiceEAD: return GeneratePossiblePADs_SelectAdventurerToStealDice(gameModel);
            case SelectDiceToStealEAD ead: return GeneratePossiblePADs_SelectDiceToStealPAD(gameModel, ead);
            case UpgradeLowestDiceEAD: return GeneratePossiblePADs_UpgradeLowestDicePAD(gameModel);
            case SelectAbilityCardsToEquipEAD ead: return GeneratePossiblePADs_SelectAbilityCardsToEquip(gameModel, ead);
            case var other:
                DevConsole.LogError($"missing case: [{other.GetType().Name}]");
                return [];
        }
    }

    public static List<PerformedActionData_core> GeneratePossiblePADs_ActivateLocation() => [new ActivateLocationPAD()];
    public static List<PerformedActionData_core> GeneratePossiblePADs_RollAllDices() => [new RollAllDicesPAD()];
    public static List<PerformedActionData_core> GeneratePossiblePADs_GameOver(GameModel game) => [new GameOverPAD(game.TurnOwnerPlayerId)];

    public static List<PerformedActionData_core> GeneratePossiblePADs_EndWatchPhase(GameModel game) =>
        [new EndWatchPhasePAD(game.TurnOwnerPlayerId)];

    public static List<PerformedActionData_core> GeneratePossiblePADs_EndCampPhase(GameModel game) =>
        [new EndCampPhasePAD(game.TurnOwnerPlayerId)];

    public static List<PerformedActionData_core> GeneratePossiblePADs_TriggerRefreshCreaturesLine(GameModel game) =>
        [new TriggerRefreshCreaturesLinePAD(game.TurnOwnerPlayerId)];

    public static List<PerformedActionData_core> GeneratePossiblePADs_VirtualWatchPhase(GameModel game) =>
        GeneratePossiblePADs_DirectAttack(game) is { Count: > 0 } attacks ? attacks : GeneratePossiblePADs_TakeAttackFromCreature(game);

    /// <summary>Every die against the first of the line, also the dice of who rests.</summary>
    public static List<PerformedActionData_core> GeneratePossiblePADs_DirectAttack(GameModel game) =>
        game.CreatureLineHolder.Cards.FirstOrDefault() is not CreatureCard first ? [] : ListOf(
            from adventurer in game.Adventurers
            from dice in adventurer.ActiveDices
            select new DirectAttackPAD(game.TurnOwnerPlayerId, dice.Id, first.Id));

    public static List<PerformedActionData_core> GeneratePossiblePADs_TakeAttackFromCreature(GameModel game) =>
        game.CreatureLineHolder.Cards.Count > 0 ? [new TakeAttackFromCreaturePAD(game.TurnOwnerPlayerId)] : [];

    public static List<PerformedActionData_core> GeneratePossiblePADs_SelectAdventurerToRest(GameModel game) =>
        ListOf(game.Adventurers.Where(adventurer => adventurer.HowManyTimesRested < game.MaxAdventurerRestCount)
            .Select(adventurer => new SelectAdventurerToRestPAD(game.TurnOwnerPlayerId, adventurer.Id)));

    public static List<PerformedActionData_core> GeneratePossiblePADs_VirtualCampPhase(GameModel game) =>
        ListOf(CampPlaces.SelectMany(type => GeneratePossiblePADsForCampPlace(game, type)));

    public static List<PerformedActionData_core> GeneratePossiblePADsForCampPlace(GameModel game, CampPlaceType type)
    {
        var place = game.CampManager.GetCampPlace(type)!;
        return ListOf(
            from adventurer in game.RestingAdventurers
            from dice in adventurer.ActiveDices
            from slot in Enumerable.Range(0, place.SlotsCount)
            let data = new List<SetDiceToPlaceData> { new(dice, slot) }
            where place.IsDicesAssignLegal(data) == ActionStatus_core.Ok
            select place.GetPAD(game.TurnOwnerPlayerId, data));
    }

    /// <summary>The first cards that can be given up, at most as many as are asked for.</summary>
    public static List<PerformedActionData_core> GeneratePossiblePADs_SelectAbilityCard(GameModel game, SelectAbilityCardToExhaustEAD ead)
    {
        var cards = CardsOf(game.NotRestingAdventurers, exhausted: false).Take(ead.Count).ToList();
        return cards.Count == 0 ? [] : [new SelectAbilityCardToExhaustPAD(game.TurnOwnerPlayerId, new(cards), ead.Source)];
    }

    public static List<PerformedActionData_core> GeneratePossiblePADs_SelectAbilityCardToHeal(GameModel game, SelectAbilityCardToHealEAD ead)
    {
        IReadOnlyList<Adventurer> adventurers = ead.TargetAdventurers switch
        {
            AdventuresStatusType.Resting => game.RestingAdventurers,
            AdventuresStatusType.NoResting => game.NotRestingAdventurers,
            _ => game.Adventurers,
        };
        var cards = CardsOf(adventurers, exhausted: true).Take(ead.Count).ToList();
        return cards.Count < ead.Count ? [] : [new SelectAbilityCardToHealPAD(game.TurnOwnerPlayerId, new(cards))];
    }

    public static List<PerformedActionData_core> GeneratePossiblePADs_SelectAdventurerToStealDice(GameModel game) =>
        ListOf(game.Adventurers.Select(adventurer => new SelectAdventurerToStealDicePAD(game.TurnOwnerPlayerId, adventurer.Id)));

    public static List<PerformedActionData_core> GeneratePossiblePADs_SelectDiceToStealPAD(GameModel game, SelectDiceToStealEAD ead) =>
        ListOf(
            from adventurer in game.NotRestingAdventurers
            from dice in adventurer.ActiveDices
            where dice.Value >= ead.MinDiceValue
            select new SelectDiceToStealPAD(game.TurnOwnerPlayerId, dice.Id, ead.SourceCardId));

    public static List<PerformedActionData_core> GeneratePossiblePADs_UpgradeLowestDicePAD(GameModel game) =>
        [new UpgradeLowestDicePAD(game.TurnOwnerPlayerId,
            [.. game.Adventurers.Select(adventurer => adventurer.GetLowestValueDice()).OfType<Dice>().Select(dice => dice.Id)])];

    public static List<PerformedActionData_core> GeneratePossiblePADs_SelectAbilityCardsToEquip(
        GameModel game, SelectAbilityCardsToEquipEAD ead) =>
        ListOf(LegalMoves.Equipments(game.AdventurerManager.GetAdventurerById(ead.AdventurerId)!, game.TurnOwnerPlayerId));

    static IEnumerable<AbilityCardId> CardsOf(IReadOnlyList<Adventurer> adventurers, bool exhausted) =>
        from adventurer in adventurers
        from card in adventurer.EquippedAbilityCards
        where card.IsExhausted == exhausted
        select card.Id;

    static List<PerformedActionData_core> ListOf(IEnumerable<PerformedActionData_core?> moves) => [.. moves.OfType<PerformedActionData_core>()];
}
