/*
 * Turns the state of the game into the list of moves open to the player whose turn it is.
 * Candidates looks at the action the game expects first and proposes moves for it, partly through
 * helpers such as InCamp and InWatch. Find keeps those that IsActionLegal accepts and adds the
 * skip. A candidate too many is therefore filtered out, while a missing one can't be chosen by any
 * player. The helpers are lazy and read the game as they are enumerated, so the game must not
 * change before Find has finished.
 */
namespace Movra.Logic.Players;

/// <summary>Looks up what can be done now. Moves that come to the same, such as two dice of one value, are listed once.</summary>
public static partial class LegalMoves
{
    /// <summary>Empty only when the game is over.</summary>
    public static List<PerformedActionData_core> Find(GameModel game)
    {
        var player = game.TurnOwnerPlayerId;
        var moves = new List<PerformedActionData_core>();
        // Candidates are built one at a time and checked at once. The check is needed because
        // several helpers don't look at every rule, such as whether an adventurer may be selected
        // to rest.
        foreach (var move in Candidates(game, player))
            if (game.IsActionLegal(move) == ActionStatus_core.Ok)
                moves.Add(move);
        // Skipping has its own check and is not among the candidates, so it can be the only move
        // in the list.
        if (game.IsCurrentActionSkippable(player) == ActionStatus_core.Ok)
            moves.Add(new SkipPAD_Core(player));
        return moves;
    }

    /// <summary>
    /// The type of the first expected action picks the arm, and the order matters for the watch
    /// phase: the guarded arm must come first, or a player who can't make watch actions would get
    /// the full list. Choices of cards to heal or exhaust have exactly the size asked for, so two
    /// cards out of three give 3 moves, and too few cards give none. A new kind of expected action
    /// needs an arm here; until then it falls to the empty list, and only skipping can be offered.
    /// </summary>
    static IEnumerable<PerformedActionData_core> Candidates(GameModel game, int player) => game.GetFirstExpected() switch
    {
        ActivateLocationEAD => [new ActivateLocationPAD()],
        RollAllDicesEAD => [new RollAllDicesPAD()],
        TriggerRefreshCreaturesLineEAD => [new TriggerRefreshCreaturesLinePAD(player)],
        EndCampPhaseEAD => [new EndCampPhasePAD(player)],
        EndWatchPhaseEAD => [new EndWatchPhasePAD(player)],
        TakeAttackFromCreatureEAD => [new TakeAttackFromCreaturePAD(player)],

        VirtualCampPhaseEAD => InCamp(game, player),
        VirtualWatchPhaseEAD when !game.CanPlayerMakeWatchActions => [new TakeAttackFromCreaturePAD(player)],
        VirtualWatchPhaseEAD => InWatch(game, player),

        SelectAdventurerToRestEAD => game.Adventurers.Select(adventurer => new SelectAdventurerToRestPAD(player, adventurer.Id)),
        SelectAdventurerToStealDiceEAD => game.Adventurers.Select(robbed => new SelectAdventurerToStealDicePAD(player, robbed.Id)),
        UpgradeLowestDiceEAD => Upgrades(game).Select(dice => new UpgradeLowestDicePAD(player, dice)),

        SelectNextLocationCardEAD choice => choice.CardsToSelect.Select(card => new SelectNextLocationCardPAD(player, card)),
        SelectCardsForScoutEAD scout => ScoutedOrders(scout.availableCards.ToList(), player),
        ElvenScoutEAD scout => scout.Cards.Orders().Select(cards => new ElvenScoutPAD(player, cards)),
        BolsterEAD => Rerolls(game).Select(dice => new BolsterPAD(player, new(dice))),
        SelectDurodadodiToSealEAD => game.Graveyard.Cards.Select(card => new SelectDurodadodiToSealPAD(player, card.Id)),

        SelectAdventurerToEquipEAD choice => choice.Adventurers.Select(adventurer => new SelectAdventurerToEquipPAD(player, adventurer)),
        SelectAbilityCardsToEquipEAD equip => Equipments(game.AdventurerManager.GetAdventurerById(equip.AdventurerId)!, player),
        SelectAbilityCardToHealEAD heal => Cards(game, exhausted: true)
            .Where(card => heal.TargetAdventurers == AdventuresStatusType.All || card.GetOwner(game).IsResting)
            .Select(card => card.Id).ToList().Choose(heal.Count).Select(cards => new SelectAbilityCardToHealPAD(player, new(cards))),
        SelectAbilityCardToExhaustEAD request => Cards(game, exhausted: false)
            .Where(card => card.GetOwner(game).IsOnWatch)
            .Select(card => card.Id).ToList().Choose(game.CardsToExhaust(request))
            .Select(cards => new SelectAbilityCardToExhaustPAD(player, new(cards), request.Source)),
        SwapExhaustedAbilityCardsEAD => game.Adventurers.SelectMany(adventurer => Swaps(adventurer, player)),

        SelectCreatureCardEAD choice =>
            game.CreatureLineHolder.Cards.Select(card => new SelectCreatureCardPAD(player, card!.Id, choice.SourceCardId)),
        SelectCreatureCardFromGraveyardEAD choice =>
            game.Graveyard.Cards.Select(card => new SelectCreatureCardFromGraveyardPAD(player, card.Id, choice.SourceCardId)),
        SelectTamedCreatureEAD => from adventurer in game.Adventurers
                                  from creature in adventurer.TamedCreatures
                                  select new SelectTamedCreaturePAD(player, creature.Id, AnimalSentry(game)),
        PerformBackstabAbilityEAD => Backstabs(game, player),
        SelectDiceToStealEAD theft => from adventurer in game.Adventurers
                                      from dice in adventurer.ActiveDices
                                      select new SelectDiceToStealPAD(player, dice.Id, theft.SourceCardId),
        SelectDurodadodiToSummonEAD => game.Durodadodi.Cards.Select(card => new SelectDurodadodiToSummonPAD(player, card.Id)),
        _ => [],
    };

    /// <summary>
    /// The expected action for a tamed creature is matched by type alone, so the source card of the
    /// move is looked up here by its type. The lookup has to find the card, or reading its Id
    /// throws.
    /// </summary>
    static AbilityCardId AnimalSentry(GameModel game) =>
        game.AbilityCardsManager.GetCardByType(AbilityCardType.BeastMaster_03_AnimalSentry)!.Id;

    /// <summary>
    /// Covers the equipped cards of all adventurers, resting or not; the callers narrow this by
    /// owner, to those resting for some healing and to those on watch for exhausting.
    /// </summary>
    static IEnumerable<AbilityCard> Cards(GameModel game, bool exhausted) =>
        from adventurer in game.Adventurers
        from card in adventurer.EquippedAbilityCards
        where card.IsExhausted == exhausted
        select card;

    /// <summary>Every card that is not equipped in the place of every one that is.</summary>
    public static IEnumerable<PerformedActionData_core> Equipments(Adventurer adventurer, int player) =>
        from equipped in adventurer.EquippedAbilityCards
        from other in adventurer.NotEquippedAbilityCards
        select new SelectAbilityCardsToEquipPAD(player, other.Id, equipped.Id);

    /// <summary>
    /// Each move swaps one pair within the same adventurer's equipped cards. Two exhausted and two
    /// fresh cards give 4 moves; if either kind is lacking, there are none.
    /// </summary>
    static IEnumerable<PerformedActionData_core> Swaps(Adventurer adventurer, int player) =>
        from healed in adventurer.EquippedAbilityCards
        where healed.IsExhausted
        from exhausted in adventurer.EquippedAbilityCards
        where !exhausted.IsExhausted
        select new SwapExhaustedAbilityCardsPAD(player, [new(healed.Id, exhausted.Id)]);
}
