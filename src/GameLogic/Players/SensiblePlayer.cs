namespace Movra.Logic.Players;

/// <summary>
/// Plays like somebody who knows the rules and thinks about one move at a time: kills what can be killed with little waste, gives up
/// the cards that matter least, keeps the fire burning. It never looks at a card that lies face down.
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
        SelectTamedCreaturePAD choice => -Strength(game, choice.CardToDiscard),
        SelectDurodadodiToSummonPAD summon => -Strength(game, summon.DurodadodiCardId),
        PerformBackstabAbilityPAD backstab => backstab.CardsToReveal.Count,

        SelectAbilityCardToExhaustPAD exhaust => WorthOfKeeping(game, exhaust.AbilityCardIds),
        SelectAbilityCardToHealPAD heal => heal.AbilityCardIds.Sum(card => WorthOfHealing(game, card)),
        SwapExhaustedAbilityCardsPAD swap => swap.SwapData.Sum(cards => Use(game, cards.CardToHeal) - Use(game, cards.CardToExhaust)),
        SelectAbilityCardsToEquipPAD equip => Use(game, equip.CardToActivateId) - Use(game, equip.CardToDeactivateId),

        _ => WorthInCamp(game, move),
    };

    /// <summary>Everybody rests twice in a game; now is the time of those who have cards to heal and roll badly.</summary>
    static double NeedForRest(Adventurer adventurer) => 4 * adventurer.ExhaustedAbilityCardsCount - adventurer.TotalDicesValueSum;

    static double Strength(GameModel game, AdversityCardId card) =>
        game.CreatureCardsManager.GetCardById(card) is CreatureCard creature ? Strength(creature) : 0;

    /// <summary>What a creature costs in pips: its health to kill it, its attack if that fails.</summary>
    static double Strength(CreatureCard creature) => creature.CurrentHealth + 2 * creature.Attack;

    // ---- ability cards

    /// <summary>It is worst to leave somebody on watch without a card, because their dice go with it.</summary>
    static double WorthOfKeeping(GameModel game, MovraList_core<AbilityCardId> given)
    {
        var worth = 0.0;
        foreach (var id in given)
            worth -= Use(game, id);
        foreach (var adventurer in game.Adventurers)
        {
            var lost = given.CountWithPredicate(id => id.AdventurerId == adventurer.Id);
            if (lost > 0 && lost == adventurer.NotExhaustedAbilityCardsCount)
                worth -= 10;
        }
        return worth;
    }

    static double WorthOfHealing(GameModel game, AbilityCardId id) =>
        Use(game, id) - 3 * game.AdventurerManager.GetAdventurerById(id.AdventurerId)!.NotExhaustedAbilityCardsCount;

    static double Use(GameModel game, AbilityCardId id) => AbilityWorth.InGeneral(game.AbilityCardsManager.GetCardById(id)!.Type);
}
