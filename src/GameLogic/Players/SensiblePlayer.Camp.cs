namespace Movra.Logic.Players;

public partial class SensiblePlayer
{
    /// <summary>A fire that shows three creatures is enough.</summary>
    const int GoodFire = 12;

    static double WorthInCamp(GameModel game, PerformedActionData_core move) => move switch
    {
        ChopWoodPAD chop => WorthOfWood(game, 2) - Price(game, chop.DiceId),
        CampHealPAD => 12,
        CampEquipPAD equip => WorthOfEquipping(Owner(game, equip.DiceId)) - Price(game, equip.DiceId),
        ScoutAheadPAD scout => 2 - Price(game, scout.DiceId),
        CheckMapPAD map => 1 - Price(game, map.DiceId),
        TriggerRunesPAD runes => runes.SetDicesData.Sum(data => WorthOfRune(game, CampEnums.ToRuneType(data.placeIndex))),
        CampAdventurerSpecialActionPAD special => WorthOfSpecialAction(game, special) - Price(game, special.DiceId),

        SelectNextLocationCardPAD choice => -Danger(game.LocationCardsManager.GetCardWithId(choice.selectedCardId)!),
        SelectCardsForScoutPAD scout => WorthOfOrder(game, scout.cardsToTop) - 0.1 * WorthOfOrder(game, scout.cardsToBottom),
        ElvenScoutPAD scout => WorthOfOrder(game, scout.Cards),
        BolsterPAD bolster => bolster.DicesToReroll.Sum(id => ExpectedGain(game.AdventurerManager.GetDiceById(id))),
        SelectDurodadodiToSealPAD seal => Strength(game, seal.DurodadodiCardId),
        _ => 0,
    };

    static Adventurer Owner(GameModel game, DiceId dice) => game.AdventurerManager.GetAdventurerById(dice.AdventurerId)!;

    /// <summary>High dice are kept for what asks for them.</summary>
    static double Price(GameModel game, DiceId dice) => 0.1 * game.AdventurerManager.GetDiceById(dice).Value;

    static double WorthOfWood(GameModel game, int amount) =>
        Math.Min(amount, GoodFire - game.Firewood.Level) * (game.Firewood.Level < 7 ? 3 : 1.5);

    static double WorthOfEquipping(Adventurer adventurer) =>
        adventurer.NotEquippedAbilityCards.Max(card => AbilityWorth.InGeneral(card.Type))
        - adventurer.EquippedAbilityCards.Min(card => AbilityWorth.InGeneral(card.Type));

    static double WorthOfRune(GameModel game, RuneType rune) => rune switch
    {
        RuneType.Bolster => 4,
        RuneType.Vanquish when game.CampManager.HasRuneAnyEffect(rune) => 4,
        RuneType.Seal when game.CampManager.HasRuneAnyEffect(rune) => game.Durodadodi.CardsCount < 3 ? 6 : 1,
        _ => 0,
    };

    static double WorthOfSpecialAction(GameModel game, CampAdventurerSpecialActionPAD action) =>
        Owner(game, action.DiceId).SpecialActionType switch
        {
            CampAdventurerSpecialActionType.Heal => 10,
            CampAdventurerSpecialActionType.WoodAxe => WorthOfWood(game, 4),
            CampAdventurerSpecialActionType.SetTrap => 2 * game.AdventurerManager.GetDiceById(action.DiceId).Value,
            CampAdventurerSpecialActionType.ElvenScout => 4,
            CampAdventurerSpecialActionType.Prepared => 1.5,
            _ => 1,
        };

    static double Danger(LocationCard location) => 5 * location.CreatureCount - location.FirewoodModifier;

    /// <summary>The weakest creatures should come first.</summary>
    static double WorthOfOrder(GameModel game, IEnumerable<AdversityCardId> cards)
    {
        double worth = 0, weight = 1;
        foreach (var card in cards)
        {
            worth += weight * (game.CreatureCardsManager.GetCardById(card) is CreatureCard creature ? 10 - Strength(creature) : -10);
            weight *= 0.8;
        }
        return worth;
    }

    static double ExpectedGain(Dice dice) => (dice.MaxValue + 1) / 2.0 - dice.Value;
}
