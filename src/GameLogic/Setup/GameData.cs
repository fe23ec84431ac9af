namespace Movra.Logic;

/// <summary>The data that games are made from, read from the program's content when it is first needed, and checked.</summary>
public static class GameData
{
    const string Folder = "Game Data/";

    static readonly Lazy<DataCollection> RegularGame = new(() => Checked(LoadRegular()));
    static readonly Lazy<DataCollection> TutorialGame = new(() => Checked(Load<TutorialData>("Tutorial").MakeCollection(Regular)));

    /// <summary>Every creature, location and adventurer. The menus choose a party and a beginning from it.</summary>
    public static DataCollection Regular => RegularGame.Value;

    /// <summary>The tutorial's own party, decks and dice.</summary>
    public static DataCollection Tutorial => TutorialGame.Value;

    static DataCollection LoadRegular() => DataCollection.CreateInstance(Load<CreatureCardDataSet>("Creatures"),
        Load<LocationCardDataSet>("Locations"), Load<AdventurerDataSet>("Adventurers"), new GameSetupData(), new DiceResultPresetData());

    static T Load<T>(string file) where T : class =>
        Assets.Load<T>(Folder + file) ?? throw new InvalidDataException($"{Folder}{file}.json is missing or can't be read.");

    static DataCollection Checked(DataCollection data)
    {
        var faults = GameDataCheck.FaultsOf(data);
        return faults.Count == 0 ? data : throw new InvalidDataException("The game's data has faults:\n" + string.Join('\n', faults));
    }
}
