namespace Movra.Logic.Players;

/// <summary>
/// Plays like somebody who knows the game well: before every move it reckons what the move saves and what it costs. It never looks at
/// a card that lies face down.
/// </summary>
public partial class SensiblePlayer : IPlayer
{
    const double Slightly = 0.1; // what counts only between things that are nearly equal
    const double TieBreaker = 0.01;

    public PerformedActionData_core Choose(GameModel game, List<PerformedActionData_core> moves) =>
        moves.Count == 1 ? moves[0] : moves.MaxBy(move => Worth(game, move))!;

    static double Worth(GameModel game, PerformedActionData_core move) => move switch
    {
        SelectAdventurerToRestPAD rest => NeedForRest(Find(game, rest.AdventurerId)),
        SelectAdventurerToStealDicePAD theft => -Find(game, theft.AdventurerId).GetLowestValueDice()!.Value,
        SelectDiceToStealPAD theft => -Find(game, theft.SelectedDiceId).Value,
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
        FindCreature(game, card) is { } creature ? AbilityWorth.Burden(creature) : 0;

    // ---- ability cards

    const double Helpless = 5; // somebody without a card
    const double CardAtHand = 2; // when cards are healed, those come first who have few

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
                worth -= Helpless;
        }
        return worth;
    }

    static double WorthOfHealing(GameModel game, AbilityCardId id) =>
        Use(game, id) - CardAtHand * Find(game, id.AdventurerId).NotExhaustedAbilityCardsCount;

    static double Use(GameModel game, AbilityCardId id) => Pips.OfCard(Find(game, id).Type);

    // ---- what the moves speak of

    static Adventurer Find(GameModel game, AdventurerId id) => game.AdventurerManager.GetAdventurerById(id)!;

    static Dice Find(GameModel game, DiceId id) => game.AdventurerManager.GetDiceById(id);

    static AbilityCard Find(GameModel game, AbilityCardId id) => game.AbilityCardsManager.GetCardById(id)!;

    /// <summary>None when the card is a summons.</summary>
    static CreatureCard? FindCreature(GameModel game, AdversityCardId id) => game.CreatureCardsManager.GetCardById(id) as CreatureCard;
}
