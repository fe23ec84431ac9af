using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Managers;

public abstract partial class SavedGamesManager_core
{
    /// <summary>The game in a slot, which then is the opened one; a game from a player's feedback has a slot number of its own.</summary>
    public GameModelBase_core? GetLocalSavedGameModel(int slot)
    {
        if (slot == FeedbackSaveSlotId)
        {
            ResetCurrentOpenedId();
            return loadSavedGameModelFromFile(SaveDataHandler_core.GetPathForFile(feedbackSaveFileName));
        }
        if (!IsLoaded(slot) || savedLocalGamesData![slot] is not { IsEmpty: false } data)
            return null;
        if (loadSavedGameModelFromFile(PathOf(data)) is not { } model)
            return null;
        data.LastOpenedDate = GlobalConsts_core.NowTimeInMilliseconds;
        CurrentOpenedGameId = slot;
        return model;
    }

    /// <summary>The same without opening its slot: else the game in play would next be saved over this one.</summary>
    public GameModelBase_core? LookAtLocalSavedGameModel(int slot)
    {
        var opened = CurrentOpenedGameId;
        try
        {
            return GetLocalSavedGameModel(slot);
        }
        finally
        {
            CurrentOpenedGameId = opened;
        }
    }

    public GameModelBase_core? GetLastLocalSavedGameModel() => GetLocalSavedGameModel(GetLastLocalSavedGameSlotId());

    public string GetLocalSavedGameModelStringFromFile(int slot) =>
        IsLoaded(slot) && savedLocalGamesData![slot] is { IsEmpty: false } data ? loadGameModelStringFromFile(PathOf(data)) : "";

    public GameModelBase_core? GetLastLocalOrMultiSavedGameModel() =>
        GetLastLocalOrMultiSavedGameData() is { IsEmpty: false } data ? loadSavedGameModelFromFile(PathOf(data)) : null;

    public string GetLastLocalOrMultiSavedGameModelString() =>
        GetLastLocalOrMultiSavedGameModel() is { } model ? GetStringFromGameModel(model) : "";

    public string GetAutosavedLocalOrMultiGameModelStringFromFile() =>
        GetLastLocalOrMultiSavedGameData() is { IsEmpty: false } data ? loadGameModelStringFromFile(PathOf(data)) : "";

    /// <summary>Whether the last local game can be loaded and played on.</summary>
    public virtual bool IsLastLocalSavedGameModelValid()
    {
        try
        {
            if (LookAtLocalSavedGameModel(GetLastLocalSavedGameSlotId()) is not GameModel_core model)
                return false;
            model.InitializeAfterLoadFromSave();
            return true;
        }
        catch (Exception error)
        {
            DebugLogger_core.LogError($"IsLastLocalSavedGameModelValid: {error.Message}");
            return false;
        }
    }
}
