namespace Movra.Logic.Players;

/// <summary>
/// Plays like somebody who knows the game well: before every move it reckons what the move saves and what it costs. It never looks at
/// a card that lies face down.
/// </summary>
public partial class SensiblePlayer : IPlayer
{
    public PerformedActionData_core Choose(GameModel game, List<PerformedActionData_core> moves) =>
        moves.Count == 1 ? moves[0] : moves.MaxBy(move => Worth(game, move))!;

    static double Worth(GameModel game, PerformedActionData_core move) => move switch
    {
        SelectAdventurerToRestPAD rest => NeedForRest(game.AdventurerManager.GetAdventurerById(rest.AdventurerId)!),
        SelectAdventurerToStealDicePAD theft => -game.AdventurerManager.GetAdventurerById(theft.AdventurerId)!.GetLowestValueDice()!.Value,
        SelectDiceToStealPAD theft => -game.AdventurerManager.GetDiceById(theft.SelectedDiceId).Value,
        UpgradeLowestDicePAD upgrade => upgrade.DiceIds.Count,

        DirectAttackPAD attack => WorthOfAttack(game, attack),
        TamedCreatureAttackPAD attack => WorthOfTamedAttack(game, attack),
        TriggerAbilityCardWithDicePAD trigger => WorthOfAbility(game, trigger),
        TriggerAbilityCardWithoutDicePAD trigger => WorthOfAbility(game, trigger),
        TakeAttackFromCreaturePAD => TakingTheAttack,
        SelectCreatureCardPAD target => WorthOfTarget(game, target),
        SelectCreatureCardFromGraveyardPAD choice => WorthFromGraveyard(game, choice),
        SelectTamedCreaturePAD choice => -Burden(game, choice.CardToDiscard),
        SelectDurodadodiToSummonPAD summon => -Burden(game, summon.DurodadodiCardId),
        PerformBackstabAbilityPAD backstab => backstab.CardsToReveal.Count,

        SelectAbilityCardToExhaustPAD exhaust => WorthOfKeeping(game, exhaust.AbilityCardIds),
        SelectAbilityCardToHealPAD heal => heal.AbilityCardIds.Sum(card => WorthOfHealing(game, card)),
        SwapExhaustedAbilityCardsPAD swap => swap.SwapData.Sum(cards => Use(game, cards.CardToHeal) - Use(game, cards.CardToExhaust)),
        SelectAbilityCardsToEquipPAD equip => Use(game, equip.CardToActivateId) - Use(game, equip.CardToDeactivateId),

        _ => WorthInCamp(game, move),
    };

    static double Burden(GameModel game, AdversityCardId card) =>
        game.CreatureCardsManager.GetCardById(card) is CreatureCard creature ? AbilityWorth.Burden(creature) : 0;

    // ---- ability cards

    /// <summary>It is worst to leave somebody without a card, because their dice go with it.</summary>
    static double WorthOfKeeping(GameModel game, MovraList_core<AbilityCardId> given)
    {
        var worth = 0.0;
        foreach (var id in given)
            worth -= Use(game, id);
        foreach (var adventurer in game.Adventurers)
        {
            var lost = given.CountWithPredicate(id => id.AdventurerId == adventurer.Id);
            if (lost > 0 && lost == adventurer.NotExhaustedAbilityCardsCount)
                worth -= 5;
        }
        return worth;
    }

    static double WorthOfHealing(GameModel game, AbilityCardId id) =>
        Use(game, id) - 2 * game.AdventurerManager.GetAdventurerById(id.AdventurerId)!.NotExhaustedAbilityCardsCount;

    static double Use(GameModel game, AbilityCardId id) => Pips.OfCard(game.AbilityCardsManager.GetCardById(id)!.Type);
}
