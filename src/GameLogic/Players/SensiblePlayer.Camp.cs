namespace Movra.Logic.Players;

public partial class SensiblePlayer
{
    // Worth in pips. Whatever the resting adventurer does is compared only with what else they could do.
    const double Healing = 30;
    const double Teleport = 27;
    const double BanishedBoss = 6, BanishedCreature = 5;
    const double ChoiceOfWay = 4;
    const double KnownCreatures = 1;
    const double OtherSpecialAction = 1.5;
    const double LitCreature = 6; // for each piece of wood until the fire shows the second one
    const double TrappedPart = 0.8; // of the die that sets the trap
    const double RerolledPart = 0.3; // of what a new roll gains: most dice are good enough
    const double NightsWithCard = 3; // that a newly equipped one is of use

    // What speaks for somebody's rest, and what against it.
    const double CardToHeal = 9, HealingDice = 5;
    const double UsableCard = 2, IdlePip = 0.3;

    /// <summary>Everybody rests twice in a game; now is the time of those who have cards to heal and a 6 to heal another.</summary>
    static double NeedForRest(Adventurer adventurer) =>
        CardToHeal * Math.Min(2, adventurer.ExhaustedAbilityCardsCount)
        - UsableCard * adventurer.NotExhaustedAbilityCardsCount
        - IdlePip * adventurer.TotalDicesValueSum
        + (adventurer.Dices.Any(dice => dice.Value == HealCampPlace.HEAL_REQUIRED_DICE_VALUE) ? HealingDice : 0);

    static double WorthInCamp(GameModel game, PerformedActionData_core move) => move switch
    {
        ChopWoodPAD chop => WorthOfWood(game, Firewood.CHOP_WOOD_INCREASE_VALUE) - Price(game, chop.DiceId),
        CampHealPAD => Healing,
        CampEquipPAD equip => NightsWithCard * WorthOfEquipping(Owner(game, equip.DiceId)) - Price(game, equip.DiceId),
        ScoutAheadPAD scout => KnownCreatures - Price(game, scout.DiceId),
        CheckMapPAD map => ChoiceOfWay - Price(game, map.DiceId),
        TriggerRunesPAD runes => runes.SetDicesData.Sum(data => WorthOfRune(game, CampEnums.ToRuneType(data.placeIndex))),
        CampAdventurerSpecialActionPAD special => WorthOfSpecialAction(game, special) - Price(game, special.DiceId),

        SelectNextLocationCardPAD choice => -Danger(game, game.LocationCardsManager.GetCardWithId(choice.selectedCardId)!),
        SelectCardsForScoutPAD scout => WorthOfOrder(game, scout.cardsToTop),
        ElvenScoutPAD scout => WorthOfOrder(game, scout.Cards),
        BolsterPAD bolster => bolster.DicesToReroll.Sum(id => ExpectedGain(Find(game, id))),
        SelectDurodadodiToSealPAD seal => Burden(game, seal.DurodadodiCardId),
        _ => 0,
    };

    static Adventurer Owner(GameModel game, DiceId dice) => Find(game, dice.AdventurerId);

    /// <summary>High dice are kept for what asks for them.</summary>
    static double Price(GameModel game, DiceId dice) => Slightly * Find(game, dice).Value;

    /// <summary>The second creature must be seen before it comes to the front; more light is good, too.</summary>
    static double WorthOfWood(GameModel game, int amount)
    {
        var level = game.Firewood.Level;
        var needed = Math.Clamp(Firewood.RangeThreshold[1] - level, 0, amount);
        var useful = Math.Min(amount, game.Firewood.MaxLevel - level) - needed;
        return LitCreature * needed + Pips.Wood * useful;
    }

    static double WorthOfEquipping(Adventurer adventurer) =>
        adventurer.NotEquippedAbilityCards.Max(card => Pips.OfCard(card.Type))
        - adventurer.EquippedAbilityCards.Min(card => Pips.OfCard(card.Type));

    static double WorthOfRune(GameModel game, RuneType rune) => rune switch
    {
        RuneType.Bolster => RerolledPart
            * game.NotRestingAdventurers.SelectMany(adventurer => adventurer.Dices).Sum(dice => Math.Max(0, ExpectedGain(dice))),
        RuneType.Vanquish when game.CampManager.HasRuneAnyEffect(rune) => BanishedCreature,
        RuneType.Seal when game.CampManager.HasRuneAnyEffect(rune) => game.Durodadodi.CardsCount < 3 ? BanishedBoss : BanishedBoss / 2,
        _ => 0,
    };

    static double WorthOfSpecialAction(GameModel game, CampAdventurerSpecialActionPAD action) =>
        Owner(game, action.DiceId).SpecialActionType switch
        {
            CampAdventurerSpecialActionType.Heal => Healing - 1,
            CampAdventurerSpecialActionType.Teleport => Teleport,
            CampAdventurerSpecialActionType.WoodAxe => WorthOfWood(game, WoodAxeSpecialActionPlace.INCREASE_FIRE_BY_VALUE),
            CampAdventurerSpecialActionType.SetTrap => TrappedPart * Find(game, action.DiceId).Value,
            _ => OtherSpecialAction,
        };

    /// <summary>More creatures are worse than anything else that a place can hold.</summary>
    static double Danger(GameModel game, LocationCard location) =>
        10 * location.CreatureCount - location.FirewoodModifier + DangerOf(location.Power, game);

    static double DangerOf(LocationPowerType power, GameModel game) => power switch
    {
        LocationPowerType.BarrenPlains => game.Firewood.Level / 2,
        LocationPowerType.SnowyPass => 2,
        LocationPowerType.CliffWatch => -2,
        LocationPowerType.HiddenTemple or LocationPowerType.LostOutpost => -3,
        LocationPowerType.RemoteTavern => -4,
        _ => 0,
    };

    /// <summary>The weakest creatures should come first, and summons last.</summary>
    static double WorthOfOrder(GameModel game, IEnumerable<AdversityCardId> cards)
    {
        const double summons = 2 * Pips.Unseen, next = 0.8;
        double worth = 0, weight = 1;
        foreach (var card in cards)
        {
            worth += weight * (Pips.Unseen - (FindCreature(game, card) is { } creature ? AbilityWorth.Burden(creature) : summons));
            weight *= next;
        }
        return worth;
    }

    static double ExpectedGain(Dice dice) => (dice.MaxValue + 1) / 2.0 - dice.Value;
}
