/*
 * Turns lists of names into the tutorial's DataCollection. MakeCollection looks the names up in
 * the source's data and reuses the objects it finds, while the locations and the dice are the
 * tutorial's own.
 */
namespace Movra.Logic;

/// <summary>The tutorial's game, told by the names of cards and adventurers, in the order in which they come.</summary>
public class TutorialData : DataAsset
{
    /// <summary>Stands for a summon card in <see cref="_deck"/>.</summary>
    const string Summons = "Summons";

    [Saved] List<string> _party = [];
    [Saved] List<string> _deck = [];
    [Saved] List<string> _durodadodi = [];
    [Saved] List<LocationCardData> _locations = [];
    [Saved] DiceResultPresetData _dice = new();

    public DataCollection MakeCollection(DataCollection source)
    {
        var creatures = source.CreatureCardDataSet;
        var placeholder = new CreatureCardData { Name = Summons, Id = CreatureCardsManager.SUMMON_CARDS_PLACEHOLDER_INDEX };
        // Keeps the order of the names; a name that occurs twice gives the same object twice.
        var deck = Pick([.. creatures.Regular, placeholder], _deck);
        var durodadodi = Pick(creatures.GetListCopyOfDurodadodi, _durodadodi);
        // Nothing is shuffled, so the authored order stands. The count of summon cards is 0
        // because the deck names them itself, through the placeholder.
        var setup = GameSetupData.CreateInstance(seed: LogicConsts_core.InvalidValue, shuffleLocations: false, shuffleCreatures: false,
            shuffleAdventures: false, summonCardsCount: 0, firewoodLevel: Firewood.DEFAULT_LEVEL, isTutorial: true);
        return DataCollection.CreateInstance(
            CreatureCardDataSet.CreateInstance(set: [], deck, durodadodi),
            LocationCardDataSet.CreateInstance(_locations),
            AdventurerDataSet.CreateInstance(Pick(source.AdventurerDataSet.Set, _party)),
            setup, _dice);
    }

    /// <summary>
    /// Names must match exactly, upper and lower case included; the first that matches nothing ends
    /// the whole call with an exception.
    /// </summary>
    static List<T> Pick<T>(List<T> all, List<string> names) where T : DataAsset => names.ConvertAll(name =>
        all.Find(data => data.Name == name) ?? throw new InvalidDataException($"The tutorial names \"{name}\", which nothing is called."));
}
