using static Movra.Logic.Camp.CampAdventurerSpecialActionType;

namespace Movra.Logic.Players;

/// <summary>
/// Plays like most people on their first evenings, by rules of thumb: kills when one die can, gives up a card before a creature strikes,
/// rests the wounded, heals, keeps the fire at seven, and plays with the cards that were dealt.
/// </summary>
public class CasualPlayer(int seed) : IPlayer
{
    const int GoodFire = 7, GoodDie = 4, WeakCreature = 4;

    // What is done first. Within one kind the smaller cost decides.
    const double Kill = 1000, Ability = 700, Together = 500, SparedStrike = 300, StrikeComes = 200, Wasteful = 0;
    const double Healing = 900, BigWood = 820, Wood = 800, OwnPlace = 700, OtherPlace = 500;
    const double Slightly = 0.1, Tiny = 0.001;

    readonly Random _random = new(seed);

    public PerformedActionData_core Choose(GameModel game, List<PerformedActionData_core> moves) =>
        moves.Count == 1 ? moves[0] : moves.MaxBy(move => Worth(game, move) + Tiny * _random.NextDouble())!;

    static double Worth(GameModel game, PerformedActionData_core move) => move switch
    {
        SelectAdventurerToRestPAD rest => NeedForRest(Adventurer(game, rest.AdventurerId)),

        CampHealPAD => Healing,
        ChopWoodPAD chop => (game.Firewood.Level < GoodFire ? Wood : OtherPlace) - Value(game, chop.DiceId),
        CampAdventurerSpecialActionPAD own => WorthOfOwnPlace(game, own) - Value(game, own.DiceId),
        CheckMapPAD or ScoutAheadPAD or TriggerRunesPAD => OtherPlace,
        SelectNextLocationCardPAD choice => -game.LocationCardsManager.GetCardWithId(choice.selectedCardId)!.CreatureCount,
        SelectCardsForScoutPAD scout => scout.cardsToTop.Sum(id => Creature(game, id)?.BaseHealth <= WeakCreature ? 1 : -1),
        BolsterPAD reroll => reroll.DicesToReroll.Sum(id => Value(game, id) < GoodDie ? 1 : -1),

        DirectAttackPAD attack => WorthOfAttack(game, attack),
        TamedCreatureAttackPAD attack =>
            Creature(game, attack.TamedCardId)!.BaseHealth >= Health(game, attack.AdversityCardId) ? Kill : Wasteful,
        TriggerAbilityCardWithDicePAD trigger => WithDie(game, trigger),
        TriggerAbilityCardWithoutDicePAD trigger => WorthOfAbility(game, trigger),
        TakeAttackFromCreaturePAD => StrikeComes,
        SelectCreatureCardPAD target => Creature(game, target.AdversityCardId) is { IsRevealed: true } seen ? seen.CurrentHealth : 0,
        SelectCreatureCardFromGraveyardPAD choice => FightsForUs(game, choice) * Health(game, choice.AdversityCardId),
        SelectTamedCreaturePAD choice => -Health(game, choice.CardToDiscard),
        SelectDurodadodiToSummonPAD summon => -Health(game, summon.DurodadodiCardId),

        SelectAbilityCardToExhaustPAD exhaust => -Loss(game, exhaust),
        SelectAbilityCardToHealPAD heal => -heal.AbilityCardIds.Sum(id => Adventurer(game, id.AdventurerId).NotExhaustedAbilityCardsCount),
        SelectAbilityCardsToEquipPAD equip => Gain(game, equip.CardToActivateId, equip.CardToDeactivateId),
        SwapExhaustedAbilityCardsPAD swap => swap.SwapData.Sum(cards => Gain(game, cards.CardToHeal, cards.CardToExhaust)),
        SelectDiceToStealPAD theft => -Value(game, theft.SelectedDiceId),
        UpgradeLowestDicePAD upgrade => upgrade.DiceIds.Count,
        _ => 0,
    };

    /// <summary>The wounded rest; among equals, whoever has rolled worst.</summary>
    static double NeedForRest(Adventurer adventurer) => 100 * adventurer.ExhaustedAbilityCardsCount - adventurer.TotalDicesValueSum;

    static double WorthOfOwnPlace(GameModel game, CampAdventurerSpecialActionPAD own) =>
        Adventurer(game, own.AdventurerId).SpecialActionType switch
        {
            Heal => Healing,
            WoodAxe when game.Firewood.Level < GoodFire => BigWood,
            _ => OwnPlace,
        };

    /// <summary>The smallest die that kills is the best; a die that only wounds is kept for something else.</summary>
    static double WorthOfAttack(GameModel game, DirectAttackPAD attack)
    {
        var value = Value(game, attack.DiceId);
        var health = Health(game, attack.AdversityCardId);
        return value >= health ? Kill - (value - health) : CanFallTogether(game, attack.AdversityCardId) ? Together + value - health : Wasteful;
    }

    /// <summary>Several dice are put together only against what can really fall.</summary>
    static bool CanFallTogether(GameModel game, AdversityCardId id) =>
        game.NotRestingAdventurers
            .Where(adventurer => Creature(game, id) is { } creature && game.CanAdventurerDirectAttackCreature(adventurer, creature, out _))
            .Sum(adventurer => adventurer.ActiveDices.Sum(dice => dice.Value)) >= Health(game, id);

    /// <summary>A card is given up when it spares more than one other. The ward waits until a strike would come.</summary>
    static double WorthOfAbility(GameModel game, TriggerAbilityCardWithoutDicePAD trigger)
    {
        var card = Card(game, trigger.AbilityCardId);
        return card switch
        {
            { Type: AbilityCardType.Cleric_05_ProtectiveWard } => SparedStrike + 1,
            { RequireDiceOrExhaustionToTrigger: false } => Ability,
            _ => AbilityWorth.CardsSaved(game, card) > 1 ? SparedStrike : Wasteful,
        };
    }

    /// <summary>A low die is well spent on a card, unless the card does nothing now.</summary>
    static double WithDie(GameModel game, TriggerAbilityCardWithDicePAD trigger)
    {
        var value = Value(game, trigger.DiceId);
        return AbilityWorth.Now(game, Card(game, trigger.AbilityCardId), trigger.DiceId) > value ? Ability - value : Wasteful;
    }

    /// <summary>Nobody should be left without a card; then the weaker cards go first.</summary>
    static double Loss(GameModel game, SelectAbilityCardToExhaustPAD exhaust)
    {
        var mostTaken = exhaust.AbilityCardIds.GroupBy(id => id.AdventurerId)
            .Select(taken => (double)taken.Count() / Adventurer(game, taken.Key).NotExhaustedAbilityCardsCount).DefaultIfEmpty().Max();
        return mostTaken + Slightly * exhaust.AbilityCardIds.Count(id => LooksStrong(Card(game, id)));
    }

    static int Gain(GameModel game, AbilityCardId gained, AbilityCardId lost) =>
        Convert.ToInt32(LooksStrong(Card(game, gained))) - Convert.ToInt32(LooksStrong(Card(game, lost)));

    /// <summary>Mostly those that are rid of a creature at one stroke.</summary>
    static bool LooksStrong(AbilityCard card) => Pips.OfCard(card.Type) >= 5;

    /// <summary>What is hunted fights for the party; everything else from the graveyard fights against it.</summary>
    static int FightsForUs(GameModel game, SelectCreatureCardFromGraveyardPAD choice) =>
        Card(game, choice.SourceCardId).Type == AbilityCardType.BeastMaster_04_Hunt ? 1 : -1;

    static AbilityCard Card(GameModel game, AbilityCardId id) => game.AbilityCardsManager.GetCardById(id)!;

    static Adventurer Adventurer(GameModel game, AdventurerId id) => game.AdventurerManager.GetAdventurerById(id)!;

    static int Value(GameModel game, DiceId id) => game.AdventurerManager.GetDiceById(id).Value;

    /// <summary>None when the card is a summons.</summary>
    static CreatureCard? Creature(GameModel game, AdversityCardId id) => game.CreatureCardsManager.GetCardById(id) as CreatureCard;

    static int Health(GameModel game, AdversityCardId id) => Creature(game, id)?.CurrentHealth ?? 0;
}
