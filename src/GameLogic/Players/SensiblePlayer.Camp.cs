namespace Movra.Logic.Players;

public partial class SensiblePlayer
{
    const double Healing = 30;

    /// <summary>Everybody rests twice in a game; now is the time of those who have cards to heal and a 6 to heal another.</summary>
    static double NeedForRest(Adventurer adventurer) =>
        9 * Math.Min(2, adventurer.ExhaustedAbilityCardsCount)
        - 2 * adventurer.NotExhaustedAbilityCardsCount
        - 0.3 * adventurer.TotalDicesValueSum
        + (adventurer.Dices.Any(dice => dice.Value == HealCampPlace.HEAL_REQUIRED_DICE_VALUE) ? 5 : 0);

    static double WorthInCamp(GameModel game, PerformedActionData_core move) => move switch
    {
        ChopWoodPAD chop => WorthOfWood(game, Firewood.CHOP_WOOD_INCREASE_VALUE) - Price(game, chop.DiceId),
        CampHealPAD => Healing,
        CampEquipPAD equip => 3 * WorthOfEquipping(Owner(game, equip.DiceId)) - Price(game, equip.DiceId),
        ScoutAheadPAD scout => 1 - Price(game, scout.DiceId),
        CheckMapPAD map => 4 - Price(game, map.DiceId),
        TriggerRunesPAD runes => runes.SetDicesData.Sum(data => WorthOfRune(game, CampEnums.ToRuneType(data.placeIndex))),
        CampAdventurerSpecialActionPAD special => WorthOfSpecialAction(game, special) - Price(game, special.DiceId),

        SelectNextLocationCardPAD choice => -Danger(game, game.LocationCardsManager.GetCardWithId(choice.selectedCardId)!),
        SelectCardsForScoutPAD scout => WorthOfOrder(game, scout.cardsToTop),
        ElvenScoutPAD scout => WorthOfOrder(game, scout.Cards),
        BolsterPAD bolster => bolster.DicesToReroll.Sum(id => ExpectedGain(game.AdventurerManager.GetDiceById(id))),
        SelectDurodadodiToSealPAD seal => Burden(game, seal.DurodadodiCardId),
        _ => 0,
    };

    static Adventurer Owner(GameModel game, DiceId dice) => game.AdventurerManager.GetAdventurerById(dice.AdventurerId)!;

    /// <summary>High dice are kept for what asks for them.</summary>
    static double Price(GameModel game, DiceId dice) => 0.1 * game.AdventurerManager.GetDiceById(dice).Value;

    /// <summary>The second creature must be seen before it comes to the front; more light is good, too.</summary>
    static double WorthOfWood(GameModel game, int amount)
    {
        var level = game.Firewood.Level;
        var needed = Math.Clamp(Firewood.RangeThreshold[1] - level, 0, amount);
        var useful = Math.Min(amount, game.Firewood.MaxLevel - level) - needed;
        return 6 * needed + 1.5 * useful;
    }

    static double WorthOfEquipping(Adventurer adventurer) =>
        adventurer.NotEquippedAbilityCards.Max(card => Pips.OfCard(card.Type)) - adventurer.EquippedAbilityCards.Min(card => Pips.OfCard(card.Type));

    static double WorthOfRune(GameModel game, RuneType rune) => rune switch
    {
        RuneType.Bolster => 0.3 * game.NotRestingAdventurers.SelectMany(adventurer => adventurer.Dices).Sum(dice => Math.Max(0, ExpectedGain(dice))),
        RuneType.Vanquish when game.CampManager.HasRuneAnyEffect(rune) => 5,
        RuneType.Seal when game.CampManager.HasRuneAnyEffect(rune) => game.Durodadodi.CardsCount < 3 ? 6 : 3,
        _ => 0,
    };

    static double WorthOfSpecialAction(GameModel game, CampAdventurerSpecialActionPAD action) =>
        Owner(game, action.DiceId).SpecialActionType switch
        {
            CampAdventurerSpecialActionType.Heal => Healing - 1,
            CampAdventurerSpecialActionType.Teleport => 27,
            CampAdventurerSpecialActionType.WoodAxe => WorthOfWood(game, WoodAxeSpecialActionPlace.INCREASE_FIRE_BY_VALUE),
            CampAdventurerSpecialActionType.SetTrap => 0.8 * game.AdventurerManager.GetDiceById(action.DiceId).Value,
            _ => 1.5,
        };

    /// <summary>More creatures are worse than anything else that a place can hold.</summary>
    static double Danger(GameModel game, LocationCard location) => 10 * location.CreatureCount - location.FirewoodModifier + location.Power switch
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
        double worth = 0, weight = 1;
        foreach (var card in cards)
        {
            worth += weight * (Pips.Unseen - (game.CreatureCardsManager.GetCardById(card) is CreatureCard ? Burden(game, card) : 2 * Pips.Unseen));
            weight *= 0.8;
        }
        return worth;
    }

    static double ExpectedGain(Dice dice) => (dice.MaxValue + 1) / 2.0 - dice.Value;
}
