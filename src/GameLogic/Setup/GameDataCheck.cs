/*
 * Checks a whole DataCollection and returns one readable sentence for each fault; an empty list
 * means that none was found. FaultsOf makes the list and passes it to the checks of creatures,
 * locations and adventurers, which only add to it, so one run reports the faults together instead
 * of stopping at the first. The setup's tutorial flag relaxes how many creatures and regular
 * locations are needed. GameData turns a list that isn't empty into an exception.
 */
namespace Movra.Logic;

/// <summary>Finds what would spoil a game in hand-written data, and names the card.</summary>
public static class GameDataCheck
{
    /// <summary>Visited locations are remembered as bits of an int that stays positive.</summary>
    const int LocationIdsLimit = 31;

    /// <summary>One Durodadodi waits in the horde.</summary>
    const int DurodadodiNeeded = CreatureCardsManager.START_DURODADODI_CARDS_AT_DECK_COUNT + 1;

    const int AbilityCardsNeeded = 5;

    public static List<string> FaultsOf(DataCollection data)
    {
        var faults = new List<string>();
        var isTutorial = data.GameSetupData.IsTutorial;
        CheckCreatures(data.CreatureCardDataSet, isTutorial, faults);
        CheckLocations(data.LocationCardDataSet.Set, isTutorial, faults);
        CheckAdventurers(data.AdventurerDataSet.Set, faults);
        return faults;
    }

    static void CheckCreatures(CreatureCardDataSet data, bool isTutorial, List<string> faults)
    {
        var durodadodi = data.GetListCopyOfDurodadodi;
        var regular = data.Regular;
        List<CreatureCardData> creatures = [.. regular, .. durodadodi];
        // The placeholder for summon cards is no creature and may stand in a deck several times,
        // which would look like twins. Only this joined list loses it; the list counted below
        // keeps it.
        creatures.RemoveAll(card => card.Id == CreatureCardsManager.SUMMON_CARDS_PLACEHOLDER_INDEX);

        FindTwins(creatures, card => card.Id, "creatures", faults);
        // The list in which a card stands decides whether it is a Durodadodi, and its tag must
        // then agree.
        foreach (var card in creatures)
            CheckCreature(card, durodadodi.Contains(card), faults);

        if (!isTutorial && regular.Count < CreatureCardsManager.REGULAR_CREATURES_CARDS_COUNT)
            faults.Add($"A deck needs {CreatureCardsManager.REGULAR_CREATURES_CARDS_COUNT} creatures, there are {regular.Count}.");
        if (durodadodi.Count < DurodadodiNeeded)
            faults.Add($"A game needs {DurodadodiNeeded} Durodadodi, there are {durodadodi.Count}.");
    }

    static void CheckCreature(CreatureCardData card, bool isDurodadodi, List<string> faults)
    {
        if (card.Id is < 0 or >= CreatureCardsManager.SUMMON_CARDS_START_INDEX)
            faults.Add($"{card.Name}: the id {card.Id} must lie from 0 to {CreatureCardsManager.SUMMON_CARDS_START_INDEX - 1}.");
        // Compares two truths: whether the id is the Warlord's and whether the power is. It is a
        // fault to have the id without the power, and just as much the power under another id.
        if (card.Id == AdversityCardId.Warlord.Index != (card.PowerType == CreaturePowerType.Warlord))
            faults.Add($"{card.Name}: the id {AdversityCardId.Warlord.Index} and the Warlord's power belong together.");
        if (card.Tags.Contains(TagType.Durodadodi) != isDurodadodi)
            faults.Add($"{card.Name}: the tag Durodadodi belongs to the Durodadodi, and to them alone.");
        if (card.BaseAttack < 0)
            faults.Add($"{card.Name}: the attack is {card.BaseAttack}.");
        if (LeastHealth(card) <= 0)
            faults.Add($"{card.Name}: the health {card.BaseHealth} is too low, it would be dead before anyone attacks.");
    }

    /// <summary>The health in the worst place for the card. A hydra must outlive even a wound there, or it would return for ever.</summary>
    static int LeastHealth(CreatureCardData card)
    {
        // With these two powers the base health doesn't matter, as 1 always passes the check.
        if (card.PowerType is CreaturePowerType.Shade or CreaturePowerType.FireSerpent)
            return 1;
        // A dragon is reckoned with 2 health less, and a hydra with half of what remains, rounded
        // down. A hydra with 3 health gives 1 and passes; if it is a dragon too, 3 - 2 = 1 is
        // halved to 0, which is a fault.
        var health = card.BaseHealth - (card.Tags.Contains(TagType.Dragon) ? 2 : 0);
        return card.PowerType == CreaturePowerType.Hydra ? health / 2 : health;
    }

    static void CheckLocations(List<LocationCardData> locations, bool isTutorial, List<string> faults)
    {
        FindTwins(locations, card => card.Id, "locations", faults);
        foreach (var card in locations)
        {
            // Bit 30 is the last one below the sign of an int, so 30 is the highest id allowed.
            if (card.Id is < 0 or >= LocationIdsLimit)
                faults.Add($"{card.Name}: the id {card.Id} must lie from 0 to {LocationIdsLimit - 1}.");
            if (card.CreatureCount < 1)
                faults.Add($"{card.Name}: no creature comes to the watch.");
            if (card.PositionType == LocationPositionType.Invalid)
                faults.Add($"{card.Name}: the position type is missing.");
        }

        // The tutorial needs one regular location fewer than it has rounds, any other game as many
        // as ROUNDS_COUNT.
        var regularNeeded = isTutorial ? GameModel.TUTORIAL_ROUNDS_COUNT - 1 : GameModel.ROUNDS_COUNT;
        var regular = locations.Count(card => card.PositionType == LocationPositionType.Regular);
        if (regular < regularNeeded)
            faults.Add($"A map needs {regularNeeded} regular locations, there are {regular}.");
        if (!locations.Exists(card => card.PositionType == LocationPositionType.Final))
            faults.Add("A map needs a final location.");
    }

    static void CheckAdventurers(List<AdventurerData> adventurers, List<string> faults)
    {
        FindTwins(adventurers, adventurer => adventurer.Id, "adventurers", faults);
        foreach (var adventurer in adventurers)
        {
            var cards = adventurer.AbilityCardTypes;
            // The names of the card types tie them to their owner: for an adventurer called Ranger
            // each must begin with "Ranger_". Renaming one side alone therefore makes this fail.
            // Distinct finds a card that is listed twice among the five.
            if (cards.Count != AbilityCardsNeeded || cards.Distinct().Count() != AbilityCardsNeeded
                || cards.Any(card => !card.ToString().StartsWith(adventurer.Name + "_")))
                faults.Add($"{adventurer.Name}: the ability cards must be the adventurer's own five.");
            if (adventurer.MaxDiceValue is not (6 or 8))
                faults.Add($"{adventurer.Name}: there are dice with 6 and with 8 faces, not with {adventurer.MaxDiceValue}.");
            if (adventurer.Range < 1)
                faults.Add($"{adventurer.Name}: the range is {adventurer.Range}.");
            if (adventurer.SpecialActionType == CampAdventurerSpecialActionType.Invalid)
                faults.Add($"{adventurer.Name}: the special action is missing.");
        }
    }

    /// <summary>
    /// Reports each id once, with the names of all who share it: the ids 3, 5, 3 give a single
    /// fault for 3. The same object listed twice counts as twins, too.
    /// </summary>
    static void FindTwins<T>(List<T> all, Func<T, int> id, string kind, List<string> faults) where T : DataAsset
    {
        foreach (var twins in all.GroupBy(id).Where(group => group.Count() > 1))
            faults.Add($"These {kind} share the id {twins.Key}: {string.Join(", ", twins.Select(data => data.Name))}.");
    }
}
