/*
 * Writes games to their slots and keeps the slot records in step with them. Local and online saves
 * take the same path: the record is stamped, filled and stored first, then the game goes to the
 * file which that record names. GetStringFromGameModelUsingAnotherThread only makes the text; its
 * receiver decides whether and where to save it.
 */
using System.Collections;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

public abstract partial class SavedGamesManager_core
{
    /// <summary>
    /// The newest conversion. While it runs, other routines wait before they start theirs.
    /// </summary>
    Task<string>? conversion;

    bool saveGameModelThreadIsRunning => conversion is { IsCompleted: false };

    public delegate void OnGameModelJsonParsedEventHandler(string text, int slot, float saveTime, GameModelBase_core copy);

    public void SaveLocalGameModelOnSlot(GameModelBase_core? model, int slot)
    {
        if (fillAndSaveGameDataIfNeeded(model, slot, out var data))
            saveGameModelToFile(model!, PathOf(data!));
    }

    public void SaveLocalGameModelOnSlot(string text, int slot, GameModelBase_core? model)
    {
        if (fillAndSaveGameDataIfNeeded(model, slot, out var data))
            saveGameModelStringToFile(text, PathOf(data!));
    }

    /// <summary>Takes the oldest slot when none is free.</summary>
    public void SaveLocalGameModelOnFreeSlot(GameModelBase_core model)
    {
        // While no records are loaded both searches give NoSlot, and fillAndSaveGameDataIfNeeded
        // then refuses the save.
        var slot = GetFreeLocalSlotId();
        DebugLogger_core.Log($"SaveLocalGameModelOnFreeSlot: {slot}");
        SaveLocalGameModelOnSlot(model, slot != NoSlot ? slot : GetOldestLocalSlotId());
    }

    public void SaveLocalGameModelOnOldestSlot(GameModelBase_core model) => SaveLocalGameModelOnSlot(model, GetOldestLocalSlotId());

    public void SaveMultiGameModel(GameModelBase_core? model)
    {
        if (FillMultiplayerData(model) is { } data)
            saveGameModelToFile(model!, PathOf(data));
    }

    public void SaveMultiGameModel(GameModelBase_core? model, string text)
    {
        // The text is tested first, so an empty one leaves the record and its dates untouched.
        if (!string.IsNullOrEmpty(text) && FillMultiplayerData(model, model?.GameName) is { } data)
            saveGameModelStringToFile(text, PathOf(data));
    }

    /// <summary>A routine that turns a model's copy into text on another thread, one copy at a time.</summary>
    public IEnumerator GetStringFromGameModelUsingAnotherThread(
        GameModelBase_core? copy, int slot, float saveTime, OnGameModelJsonParsedEventHandler receiver)
    {
        if (copy == null)
            yield break;
        yield return Wait.While(() => saveGameModelThreadIsRunning);
        // Held in a local as well, because another routine may put its own task into the field
        // before this one goes on.
        var text = conversion = Task.Run(() => GetStringFromGameModel(copy));
        yield return text;
        // A failed conversion only reaches the log; the receiver isn't called.
        if (text.IsCompletedSuccessfully)
            receiver(text.Result, slot, saveTime, copy);
        else
            DebugLogger_core.LogError($"The game could not be saved: {text.Exception?.InnerException?.Message}");
    }

    /// <summary>
    /// Refuses a missing model and a slot outside the limit or the loaded records, and then changes
    /// nothing. On success the slot also becomes the opened one, so the next automatic save goes
    /// there.
    /// </summary>
    bool fillAndSaveGameDataIfNeeded(GameModelBase_core? model, int slot, out SavedGameData_core? data)
    {
        data = null;
        if (model == null || slot >= MaxSavedGamesCount || !IsLoaded(slot))
            return false;
        data = savedLocalGamesData![slot] ?? createNewSavedGameData();
        Stamp(data, GetLocalSavedGameFileName(slot));
        fillSavedGameDataForModel(model, ref data);
        savedLocalGamesData[slot] = data;
        saveLocalSavedGamesData();
        CurrentOpenedGameId = slot;
        return true;
    }

    SavedGameData_core? FillMultiplayerData(GameModelBase_core? model, string? name = null)
    {
        // Loaded first, so that a stored record is updated and not replaced by a new one.
        LoadMultiplayerDataIfNeeded();
        if (model == null)
            return null;
        multiplayerGameData ??= createNewSavedGameData();
        Stamp(multiplayerGameData, string.Format(saveFileFormat, multiKey));
        if (name != null)
            multiplayerGameData.SaveName = name;
        fillSavedGameDataForModel(model, ref multiplayerGameData);
        saveMultiSavedGameData();
        return multiplayerGameData;
    }

    static void Stamp(SavedGameData_core data, string fileName)
    {
        data.LastSavedDate = GlobalConsts_core.NowTimeInMilliseconds;
        data.GameModelJsonFileName = fileName;
        // A record that was never opened counts as opened at its first save; later saves leave
        // that date alone.
        if (data.LastOpenedDate == SavedGameData_core.Never)
            data.LastOpenedDate = data.LastSavedDate;
    }

    static string PathOf(SavedGameData_core data) => SaveDataHandler_core.GetPathForFile(data.GameModelJsonFileName!);
}
