namespace Movra.Logic.Players;

/// <summary>
/// Plays like most people on their first evenings, by rules of thumb: kills when one die can, gives up a card before a creature strikes,
/// rests the wounded, heals, and keeps the fire at seven.
/// </summary>
public class CasualPlayer(int seed) : IPlayer
{
    const int GoodFire = 7;

    // What is done first. Within one kind the smaller cost decides.
    const double Kill = 1000, Ability = 700, Together = 500, SparedStrike = 300, StrikeComes = 200, Wasteful = 0;
    const double Healing = 900, Wood = 800, OwnPlace = 700, Equipping = 600, OtherPlace = 500;
    const double Tiny = 0.001;

    readonly Random _random = new(seed);

    public PerformedActionData_core Choose(GameModel game, List<PerformedActionData_core> moves) =>
        moves.Count == 1 ? moves[0] : moves.MaxBy(move => Worth(game, move) + Tiny * _random.NextDouble())!;

    static double Worth(GameModel game, PerformedActionData_core move) => move switch
    {
        SelectAdventurerToRestPAD rest => Adventurer(game, rest.AdventurerId).ExhaustedAbilityCardsCount,

        CampHealPAD => Healing,
        ChopWoodPAD => game.Firewood.Level < GoodFire ? Wood : OtherPlace,
        CampAdventurerSpecialActionPAD => OwnPlace,
        CampEquipPAD => Equipping,
        CheckMapPAD or ScoutAheadPAD or TriggerRunesPAD => OtherPlace,
        SelectNextLocationCardPAD choice => -game.LocationCardsManager.GetCardWithId(choice.selectedCardId)!.CreatureCount,

        DirectAttackPAD attack => WorthOfAttack(game, attack),
        TamedCreatureAttackPAD attack => Creature(game, attack.TamedCardId)!.BaseHealth >= Health(game, attack.AdversityCardId) ? Kill : Wasteful,
        TriggerAbilityCardWithDicePAD trigger => WithDie(game, trigger),
        TriggerAbilityCardWithoutDicePAD trigger => WorthOfAbility(game, trigger),
        TakeAttackFromCreaturePAD => StrikeComes,
        SelectCreatureCardPAD target => Health(game, target.AdversityCardId),
        SelectCreatureCardFromGraveyardPAD choice => Health(game, choice.AdversityCardId),
        SelectDurodadodiToSummonPAD summon => -Health(game, summon.DurodadodiCardId),

        SelectAbilityCardToExhaustPAD exhaust => -MostTaken(game, exhaust),
        SelectAbilityCardToHealPAD heal => -heal.AbilityCardIds.Sum(id => Adventurer(game, id.AdventurerId).NotExhaustedAbilityCardsCount),
        SelectDiceToStealPAD theft => -game.AdventurerManager.GetDiceById(theft.SelectedDiceId).Value,
        _ => 0,
    };

    /// <summary>The smallest die that kills is the best; a die that only wounds is kept for something else.</summary>
    static double WorthOfAttack(GameModel game, DirectAttackPAD attack)
    {
        var value = game.AdventurerManager.GetDiceById(attack.DiceId).Value;
        var health = Health(game, attack.AdversityCardId);
        return value >= health ? Kill - (value - health) : CanFallTogether(game, attack.AdversityCardId) ? Together + value - health : Wasteful;
    }

    /// <summary>Several dice are put together only against what can really fall.</summary>
    static bool CanFallTogether(GameModel game, AdversityCardId id) =>
        game.NotRestingAdventurers
            .Where(adventurer => Creature(game, id) is { } creature && game.CanAdventurerDirectAttackCreature(adventurer, creature, out _))
            .Sum(adventurer => adventurer.ActiveDices.Sum(dice => dice.Value)) >= Health(game, id);

    /// <summary>A card is given up when it spares more than one other.</summary>
    static double WorthOfAbility(GameModel game, TriggerAbilityCardWithoutDicePAD trigger)
    {
        var card = game.AbilityCardsManager.GetCardById(trigger.AbilityCardId)!;
        return !card.RequireDiceOrExhaustionToTrigger ? Ability : AbilityWorth.CardsSaved(game, card) > 1 ? SparedStrike : Wasteful;
    }

    /// <summary>Nobody should be left without a card.</summary>
    static double MostTaken(GameModel game, SelectAbilityCardToExhaustPAD exhaust) =>
        exhaust.AbilityCardIds.GroupBy(id => id.AdventurerId)
            .Select(taken => (double)taken.Count() / Adventurer(game, taken.Key).NotExhaustedAbilityCardsCount).DefaultIfEmpty().Max();

    /// <summary>A low die is well spent on a card, unless the card does nothing now.</summary>
    static double WithDie(GameModel game, TriggerAbilityCardWithDicePAD trigger)
    {
        var value = game.AdventurerManager.GetDiceById(trigger.DiceId).Value;
        var isUseful = AbilityWorth.Now(game, game.AbilityCardsManager.GetCardById(trigger.AbilityCardId)!, trigger.DiceId) > value;
        return isUseful ? Ability - value : Wasteful;
    }

    static Adventurer Adventurer(GameModel game, AdventurerId id) => game.AdventurerManager.GetAdventurerById(id)!;

    /// <summary>None when the card is a summons.</summary>
    static CreatureCard? Creature(GameModel game, AdversityCardId id) => game.CreatureCardsManager.GetCardById(id) as CreatureCard;

    static int Health(GameModel game, AdversityCardId id) => Creature(game, id)?.CurrentHealth ?? 0;
}
