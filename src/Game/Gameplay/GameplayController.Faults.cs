using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

// What happens when the rules, a view or the disk fail: the board never stays frozen.
public partial class GameplayController
{
    /// <summary>The rules broke off: what the model holds now may be neither shown nor saved.</summary>
    bool _isBroken;

    /// <summary>Since the last action.</summary>
    bool _hasStateFailed;

    ActionStatus_core AskRules(Func<ActionStatus_core> ask)
    {
        try
        {
            return ask();
        }
        catch (Exception error)
        {
            GoBackToLastPhase(error);
            return ActionStatus_core.UnknownError;
        }
    }

    /// <summary>Most often the player can simply try again. Only what fails once more is worth a phase.</summary>
    void OnStateFailed(Exception error)
    {
        if (_hasStateFailed)
        {
            GoBackToLastPhase(error);
            return;
        }
        _hasStateFailed = true;
        DebugLogger_core.LogError($"{State} broke off: {error}");
        decideCurrentState();
    }

    /// <summary>Goes back to the beginning of the phase. When that comes to nothing, too, the player finds the menu.</summary>
    void GoBackToLastPhase(Exception error)
    {
        DebugLogger_core.LogError($"The game can't go on: {error}");
        if (_isBroken)
            return;
        _isBroken = true;
        if (gameModel != null)
            LogMoves(gameModel);
        var canGoOn = !ReloadedWithError && (gameModel is { IsTutorial: true } ? LastPhase.BeginTutorial() : LastPhase.Open(_saveManager));
        ReloadedWithError = canGoOn;
        if (!canGoOn)
            SceneHelper.ReturnToMenuScene();
        Tell(ScriptLocalization.Popups.LKey_GameFault_Title,
            canGoOn ? ScriptLocalization.Popups.LKey_GameFault_Message : ScriptLocalization.Popups.LKey_GameFault_Menu_Message);
    }

    /// <summary>What led there, and what was to come.</summary>
    static void LogMoves(GameModel model)
    {
        var log = new GameLogHelper_core(model);
        log.LogExpected(ignoreLists: true);
        log.LogLastDone(30, includeResults: false, ignoreLists: true);
    }

    /// <summary>Each listener hears of it, whatever becomes of the others.</summary>
    void TellGameStateChanged(GameModel model)
    {
        foreach (var listener in EventGameStateChanged?.GetInvocationList() ?? [])
            try
            {
                ((GameStateChangedAction)listener)(model);
            }
            catch (Exception error)
            {
                DebugLogger_core.LogError($"{listener.Target} can't show the game: {error}");
            }
    }

    /// <summary>Saves at the start of each night and phase; a game that is over leaves nothing to go on with.</summary>
    void RefreshAutoSave(GameModel model)
    {
        if (model.GetFirstExpected() is GameOverEAD)
            HasUnsavedMoves = false;
        if (model.IsTutorial)
            return;
        try
        {
            if (model.AllLastDoneTimelineElements.Any(done => done.EAD is StartGameEAD or StartRoundEAD or StartCampPhaseEAD or StartWatchPhaseEAD))
            {
                _saveManager.MakeSave(model);
                SavingFails = HasUnsavedMoves = false;
            }
            if (model.GetFirstExpected() is GameOverEAD)
                _saveManager.DeleteSave();
        }
        catch (Exception error)
        {
            DebugLogger_core.LogError($"The game can't be saved: {error.Message}");
            if (!SavingFails)
                Tell(ScriptLocalization.Popups.LKey_SavingFails_Title, ScriptLocalization.Popups.LKey_SavingFails_Message);
            SavingFails = true;
        }
    }

    static void Tell(string title, string message) =>
        PopUpWindowWithMessage_core.Instance.Show(message, parameters: new() { [PopUpWindowWithMessage_core.TitleParamKey] = title });
}
