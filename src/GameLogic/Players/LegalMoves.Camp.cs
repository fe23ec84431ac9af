/*
 * Builds the candidate moves of the camp, and the card orders and dice choices for scouting,
 * rerolling and upgrading. Candidates calls these helpers and Find filters what they give, so a
 * list may hold moves the game rejects, but a move left out here is not offered at all. InCamp
 * goes through the dice of the resting adventurer, while Rerolls and Upgrades gather dice from
 * several adventurers.
 */
namespace Movra.Logic.Players;

public static partial class LegalMoves
{
    /// <summary>
    /// Each of these takes a single die per move. Runes take two or three, so InCamp adds them
    /// through RunePlacements.
    /// </summary>
    static readonly CampPlaceType[] PlacesForOneDice =
        [CampPlaceType.ChopWood, CampPlaceType.Heal, CampPlaceType.CheckMap, CampPlaceType.ScoutAhead, CampPlaceType.Equip];

    /// <summary>
    /// Needs a resting adventurer; without one, enumerating the result throws.
    /// </summary>
    static IEnumerable<PerformedActionData_core> InCamp(GameModel game, int player)
    {
        var adventurer = game.AdventurerManager.GetRestingAdventurer()!;
        // Dice of 3, 3 and 5 give two rounds, as only the first 3 is kept.
        foreach (var dice in adventurer.ActiveDices.DistinctBy(dice => dice.Value))
        {
            // A place that the camp lacks, or whose slots are all taken, gives no move.
            foreach (var type in PlacesForOneDice)
                if (game.CampManager.GetCampPlace(type) is { } place && FirstFreeSlot(place) is { } slot)
                    yield return place.GetPAD(player, [new(dice, slot)])!;
            yield return new CampAdventurerSpecialActionPAD(player, adventurer.Id, dice.Id);
        }
        if (!game.CampManager.WereRunesActivated)
            foreach (var runes in RunePlacements(adventurer.ActiveDices))
                yield return new TriggerRunesPAD(player, runes);
    }

    /// <summary>
    /// Takes the lowest free index, or null when the place is full.
    /// </summary>
    static int? FirstFreeSlot(ICampPlace place)
    {
        for (var slot = 0; slot < place.SlotsCount; slot++)
            if (place.GetDiceAtPlace(slot) == null)
                return slot;
        return null;
    }

    /// <summary>Two or three dice of one value, on as many runes.</summary>
    static IEnumerable<List<SetDiceToPlaceData>> RunePlacements(IReadOnlyList<Dice> dices) =>
        from pair in dices.GroupBy(dice => dice.Value)
        from count in Enumerable.Range(2, Math.Max(0, pair.Count() - 1))
        from runes in new[] { 0, 1, 2 }.Choose(count)
        select pair.Zip(runes, (dice, rune) => new SetDiceToPlaceData(dice, rune)).ToList();

    /// <summary>The scouted cards in every order, with any number of them on top.</summary>
    static IEnumerable<PerformedActionData_core> ScoutedOrders(List<AdversityCardId> cards, int player) =>
        from order in cards.Orders()
        from count in Enumerable.Range(0, cards.Count + 1)
        select new SelectCardsForScoutPAD(player, new(order[..count]), new(order[count..]));

    /// <summary>Nothing, or all dice on watch that show no more than some value.</summary>
    static IEnumerable<List<DiceId>> Rerolls(GameModel game)
    {
        var dices = game.NotRestingAdventurers.SelectMany(adventurer => adventurer.ActiveDices).ToList();
        // The added 0 is what gives the empty choice. Dice of 2, 2 and 5 give the limits 2, 5 and
        // 0: both twos, all three dice, or none.
        return dices.Select(dice => dice.Value).Append(0).Distinct()
            .Select(limit => dices.Where(dice => dice.Value <= limit).Select(dice => dice.Id).ToList());
    }

    /// <summary>The lowest dice of any number of adventurers.</summary>
    static IEnumerable<List<DiceId>> Upgrades(GameModel game)
    {
        var lowest = game.Adventurers.Select(adventurer =>
        {
            adventurer.GetMinDiceValue(out var dice);
            return dice.Id;
        }).ToList();
        // Counting from 0 offers upgrading nothing as well. Three adventurers give 1 + 3 + 3 + 1 =
        // 8 choices.
        return Enumerable.Range(0, lowest.Count + 1).SelectMany(count => lowest.Choose(count));
    }
}
