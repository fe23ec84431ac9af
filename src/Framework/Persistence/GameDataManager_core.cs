using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;
using static Movra.Logic.PlatformVerifier;

namespace Movra.Managers;

/// <summary>Saves the current game by itself into the framework's slots.</summary>
public sealed class GameDataManager_core
{
    const string saveModePath = "Configuration Data/SaveModeData";

    static GameDataManager_core? instance;

    readonly Lazy<ScriptableSaveMode?> scriptableSaveMode = new(() => Assets.Load<ScriptableSaveMode>(saveModePath));

    /// <summary>When the newest game that was accepted had been copied.</summary>
    float saveTime;

    float latestTime;

    /// <summary>The game that was saved last without a copy, and when.</summary>
    (GameModelBase_core? Model, float Time) savedAtOnce;

    public static GameDataManager_core Instance => instance ??= new();

    public static string GetPathForAutoSaveFile(bool backlog, bool textForm, bool online) =>
        GetPathForFile($"{(backlog ? "BACKLOG_" : "")}AUTOSAVE{(textForm ? "_FS" : "")}{(online ? "_MULTI" : "")}.gam");

    public static string GetPathForFile(string name) => SaveDataHandler_core.GetPathForFile(name);

    public string GetSaveFileStringFromSlot(int slot) => "";

    public SaveMode_core GetSaveModeForPlatform(PlatformType platform) =>
        scriptableSaveMode.Value?.GetSaveModeForPlatform(platform) ?? SaveMode_core.Synchronous;

    /// <param name="requester">Runs the routine that an asynchronous save takes.</param>
    public void MakeAutoSave(Component? requester)
    {
        var mode = GetSaveModeForPlatform(CurrentPlatformType);
        if (mode == SaveMode_core.Synchronous)
            MakeAutoSaveSync();
        else if (mode == SaveMode_core.Asynchronous)
            MakeAutoSaveAsync(requester);
    }

    public void MakeAutoSaveSync()
    {
        if (GameModelBase_core.Instance is not { } model)
            return;
        Save(model, SavedGamesManager_core.Instance.CurrentOpenedGameId);
        savedAtOnce = (model, NextTime());
    }

    public void MakeAutoSaveAsync(Component? requester)
    {
        if (GameModelBase_core.Instance is not { } model || !requester.Exists())
            return;
        DevConsole.Log("start parsing campaign json");
        var saves = SavedGamesManager_core.Instance;
        requester.Run(saves.GetStringFromGameModelUsingAnotherThread(model.GetCopy(), saves.CurrentOpenedGameId, NextTime(), Save));

        void Save(string text, int slot, float copied, GameModelBase_core copy)
        {
            if (savedAtOnce.Model == model && copied < savedAtOnce.Time)
                return;
            var (opened, isInPlay) = (saves.CurrentOpenedGameId, GameModelBase_core.Instance == model);
            // A new game may have got its slot while this copy waited.
            onGameModelParsingFinished(text, slot == SavedGamesManager_core.NoSlot && isInPlay ? opened : slot, copied, copy);
            if (isInPlay)
                return;
            // Else the game in play now would next be saved over the one that was left.
            saves.ResetCurrentOpenedId();
            saves.SetCurrendOpenedId(opened);
        }
    }

    public void MakeSaveFromString(string text, GameModelBase_core? model, int slot)
    {
        if (model == null || string.IsNullOrEmpty(text))
            return;
        if (model.GameNetworkMode == GameNetworkMode.Online)
            SavedGamesManager_core.Instance.SaveMultiGameModel(model, text);
        else
            Save(model, slot);
    }

    /// <summary>Later than any before, also within a frame.</summary>
    float NextTime() => latestTime = MathF.Max((float)Time.RealNow, MathF.BitIncrement(latestTime));

    /// <summary>Games may be ready in another order than they were copied: an older one never replaces a newer.</summary>
    void onGameModelParsingFinished(string text, int slot, float copied, GameModelBase_core copy)
    {
        DevConsole.Log("Parsed campaign json recived");
        if (text.Length == 0 || copied <= saveTime)
            return;
        saveTime = copied;
        MakeSaveFromString(text, copy, slot);
    }

    static void Save(GameModelBase_core model, int slot)
    {
        var saves = SavedGamesManager_core.Instance;
        if (model.GameNetworkMode == GameNetworkMode.Online)
            saves.SaveMultiGameModel(model);
        else if (model.GameNetworkMode == GameNetworkMode.Local && slot == SavedGamesManager_core.NoSlot)
            saves.SaveLocalGameModelOnFreeSlot(model);
        else if (model.GameNetworkMode == GameNetworkMode.Local)
            saves.SaveLocalGameModelOnSlot(model, slot);
    }
}
