/*
 * Bundles the creatures, locations, adventurers, setup and preset dice that a game is built from.
 * CreateInstance makes an empty collection and has Init put the five parts in. The shorter
 * CreateInstance takes four parts from an existing collection and replaces only the setup, so both
 * collections then share those four objects.
 */
namespace Movra.Logic;

/// <summary>All the data one game is made from.</summary>
public class DataCollection : DataAsset
{
    /// <summary>
    /// Empty parts stand here until Init replaces them, so that a newly made collection has no part
    /// that is null.
    /// </summary>
    [Saved] CreatureCardDataSet _creatureCardDataSet = new();
    [Saved] LocationCardDataSet _locationCardDataSet = new();
    [Saved] AdventurerDataSet _adventurerDataSet = new();
    [Saved] GameSetupData _gameSetupData = new();
    [Saved] DiceResultPresetData _tutorialDiceResultPresetData = new();

    public CreatureCardDataSet CreatureCardDataSet => _creatureCardDataSet;
    public LocationCardDataSet LocationCardDataSet => _locationCardDataSet;
    public AdventurerDataSet AdventurerDataSet => _adventurerDataSet;
    public GameSetupData GameSetupData => _gameSetupData;
    public DiceResultPresetData TutorialDiceResultPresetData => _tutorialDiceResultPresetData;

    /// <summary>The same data with another beginning.</summary>
    public static DataCollection CreateInstance(DataCollection source, GameSetupData setup) => CreateInstance(source.CreatureCardDataSet,
        source.LocationCardDataSet, source.AdventurerDataSet, setup, source.TutorialDiceResultPresetData);

    public static DataCollection CreateInstance(CreatureCardDataSet creatures, LocationCardDataSet locations,
        AdventurerDataSet adventurers, GameSetupData setup, DiceResultPresetData presets)
    {
        var created = new DataCollection();
        created.Init(creatures, locations, adventurers, setup, presets);
        return created;
    }

    /// <summary>
    /// Replaces all five parts and keeps the references it is given, so a change made inside a part
    /// shows in each collection that holds it.
    /// </summary>
    public void Init(CreatureCardDataSet creatures, LocationCardDataSet locations, AdventurerDataSet adventurers, GameSetupData setup,
        DiceResultPresetData presets)
    {
        _creatureCardDataSet = creatures;
        _locationCardDataSet = locations;
        _adventurerDataSet = adventurers;
        _gameSetupData = setup;
        _tutorialDiceResultPresetData = presets;
    }
}
