using Movra.Game;
using Movra.Logic;

namespace Movra.Managers;

/// <summary>This game keeps its one game in progress in one file; it has no slots to store.</summary>
public sealed class SavedGamesManager : SavedGamesManager_core
{
    public override int MaxSavedGamesCount => 1;

    protected override void saveLocalSavedGamesData() => throw new NotImplementedException();
    protected override void saveMultiSavedGameData() => throw new NotImplementedException();
    protected override void loadLocalSavedData() => throw new NotImplementedException();
    protected override void loadMultiplayerSavedData() => throw new NotImplementedException();
    public override GameModelBase_core GetGameModelFromString(string text) => throw new NotImplementedException();
    public override string GetStringFromGameModel(GameModelBase_core model) => throw new NotImplementedException();
    protected override void fillSavedGameDataForModel(GameModelBase_core model, ref SavedGameData_core data) =>
        throw new NotImplementedException();
    protected override SavedGameData_core createNewSavedGameData() => throw new NotImplementedException();
    protected override void saveGameModelToFile(GameModelBase_core model, string path) => throw new NotImplementedException();
    protected override void saveGameModelStringToFile(string text, string path) => throw new NotImplementedException();
    protected override string loadGameModelStringFromFile(string path) => throw new NotImplementedException();

    /// <summary>Comes only from a player's feedback.</summary>
    protected override GameModelBase_core? loadSavedGameModelFromFile(string path)
    {
        var model = SaveControllerInstaller.CreateSaveManager(Path.GetFileName(path)).LoadSave<GameModel>();
        model?.InitializeAfterLoadFromSave();
        return model;
    }
}
