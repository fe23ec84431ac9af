/*
 * Keeps one multiplayer game on the device and no local ones. The data about that game goes to a
 * fixed file, while the game model goes to whatever path the caller gives. Text and file forms
 * both pass through SaveDataHandler_core, and the string methods are built on the model methods,
 * so a game is stored the same way whichever is used.
 */
using Movra.Logic;
using Movra.Managers;

namespace Movra.Online.Sample;

/// <summary>Games are kept by the room; here lies a copy of the one that was played last.</summary>
sealed class SampleSavedGamesManager : SavedGamesManager_core
{
    const string GamesFile = "sample-games.bin";

    static string GamesPath => SaveDataHandler_core.GetPathForFile(GamesFile);

    public override int MaxSavedGamesCount => 0;

    public override string GetStringFromGameModel(GameModelBase_core model) => SaveDataHandler_core.SerializeToString(model);
    public override GameModelBase_core? GetGameModelFromString(string text) => SaveDataHandler_core.DeserializeFromString<SampleGameModel>(text);

    /// <summary>
    /// Nothing is read: the empty list is marked as initialized at once, to fit a maximum of 0
    /// local games.
    /// </summary>
    protected override void loadLocalSavedData() => (savedLocalGamesData, localGamesInitialized) = ([], IsSaveInitialized.TRUE);
    protected override void saveLocalSavedGamesData() => throw new NotSupportedException("There are no local games.");

    protected override void loadMultiplayerSavedData()
    {
        // Reads the same path that saveMultiSavedGameData writes; the two must stay together.
        multiplayerGameData = SaveDataHandler_core.LoadSerializedObject<SavedGameData_core>(GamesPath);
        multiGamesInitialized = IsSaveInitialized.TRUE;
    }

    protected override void saveMultiSavedGameData() => SaveDataHandler_core.SerializeToFile(multiplayerGameData, GamesPath);
    protected override SavedGameData_core createNewSavedGameData() => new();

    /// <summary>
    /// Copies round, end and players out of the model, so they can be read without loading the game
    /// itself. The model must be a SampleGameModel.
    /// </summary>
    protected override void fillSavedGameDataForModel(GameModelBase_core model, ref SavedGameData_core data)
    {
        var game = (SampleGameModel)model;
        (data.Round, data.IsFinished) = (game.CurrentRoundNumber, game.IsOver);
        data.PlayersData = [.. game.Hands.Select(hand => new NewPlayerData_core(hand.Name, hand.PlayerType))];
    }

    protected override void saveGameModelToFile(GameModelBase_core model, string path) => SaveDataHandler_core.SerializeToFile(model, path);
    /// <summary>
    /// The text becomes a model first, so that loadSavedGameModelFromFile can read the file.
    /// </summary>
    protected override void saveGameModelStringToFile(string text, string path) => saveGameModelToFile(GetGameModelFromString(text)!, path);
    protected override GameModelBase_core? loadSavedGameModelFromFile(string path) => SaveDataHandler_core.LoadSerializedObject<SampleGameModel>(path);
    /// <summary>
    /// If no model comes from the file, the answer is an empty string, not null.
    /// </summary>
    protected override string loadGameModelStringFromFile(string path) =>
        loadSavedGameModelFromFile(path) is { } model ? GetStringFromGameModel(model) : "";
}
