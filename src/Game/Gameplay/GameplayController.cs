using Movra.ControllersAndViews;
using Movra.ControllersAndViews.AnimationSequence;
using Movra.Game.Controllers;
using Movra.Game.Tutorial;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Runtime;
using Movra.Saves;

namespace Movra.Game;

/// <summary>
/// Drives a game at the table: it performs what the player does, shows it, and then enters the state that answers what the game expects
/// next.
/// </summary>
public partial class GameplayController : GameplayController_core<GameModel, ViewControllerManager>,
    IGameplayControllerStateSetter<GameModel, ViewControllerManager>, IGameModelProvider, IViewsStateProvider
{
    [Inject] readonly ISingleSlotSavesManager _saveManager = null!;

    readonly ViewToGCSEventsManager _viewToGCSEventsManager = new();
    TutorialManager _tutorialManager = null!;

    /// <summary>A decision waits for the end of the animation.</summary>
    bool _newStateRequested;

    /// <summary>The last action is still being shown, or the cards move on by themselves.</summary>
    bool IsBusy => AnimationsController.IsAnimating || gameModel?.GetFirstExpected() is TriggerRefreshCreaturesLineEAD;

    public delegate void AnythingWasClickedAction();
    public delegate void GameStateChangedAction(GameModel gameModel);
    public delegate void ActionStatusAction(ExpectedActionData_core? ead, PerformedActionData_core? pad, ActionStatus_core status);

    public event AnythingWasClickedAction? EventAnythingWasClicked;
    public event GameStateChangedAction? EventGameStateChanged;

    /// <summary>The player tried something, allowed or not.</summary>
    public event ActionStatusAction? EventTriedAction;

    public AnimationsController AnimationsController { get; private set; } = null!;
    public AchievementController AchievementController { get; private set; } = null!;

    /// <summary>Whether the player has done anything since the game was last saved.</summary>
    public bool HasUnsavedMoves { get; private set; }

    /// <summary>The player was told so.</summary>
    public bool SavingFails { get; private set; }

    public bool IsOver => gameModel?.GetFirstExpected() is GameOverEAD;

    /// <summary>Whether the game waits for one certain answer, not for whatever the player wants to do next.</summary>
    public bool HasToChoose => !IsOver && Question.Of(gameModel?.GetFirstExpected()).Button != StepButton.EndPhase;

    /// <summary>Whether the player has a quiet look at the board.</summary>
    public bool IsCalm => gameModel != null && !IsBusy && !HasToChoose && !IsDialogWithNextButtonActive;

    /// <summary>Missing until the scene has begun.</summary>
    public GameModel? GameModel => gameModel;
    IGameModel IGameModelProvider.GameModel => gameModel!;

    /// <summary>Performs an action of the player and shows what comes of it. Refused while the last one is still being shown.</summary>
    public ActionStatus_core PerformAction(PerformedActionData_core pad, bool canSendMoveInfo)
    {
        EventAnythingWasClicked?.Invoke();
        if (AnimationsController.IsAnimating || _isBroken)
            return ActionStatus.NewPerformActionRequestedBeforePreviousEnded;
        var model = gameModel!;
        var status = AskRules(() => model.IsActionLegal(pad));
        if (_isBroken)
            return status;
        NotifyActionStatus(model.GetFirstExpected(), pad, status);
        if (status != ActionStatus_core.Ok)
            return status;
        status = AskRules(() => model.PerformAction(pad));
        if (status != ActionStatus_core.Ok)
            return status;
        ReloadedWithError = _hasStateFailed = false;
        HasUnsavedMoves |= pad is not TriggerRefreshCreaturesLinePAD; // the cards come by themselves
        AnimationsController.PlayAnimations(model, model.AllLastDoneTimelineElements);
        AchievementController.CheckAchievements(model, model.AllLastDoneTimelineElements);
        return status;
    }

    public void NotifyActionStatus(ExpectedActionData_core? ead, PerformedActionData_core? pad, ActionStatus_core actionStatus) =>
        EventTriedAction?.Invoke(ead, pad, actionStatus);

    public void SetNewState<V>() where V : GameplayControllerState_core<GameModel, ViewControllerManager>, new()
    {
        setNewState<V>();
        _viewToGCSEventsManager.CurrentGCS = (GameplayControllerState)currentStateBase!;
        Adventurers.RequestedRefresh(focusOnTop: true);
    }

    public V? CurrentState<V>() where V : GameplayControllerState_core<GameModel, ViewControllerManager> => currentStateBase as V;

    protected override void decideCurrentState()
    {
        if (gameModel is not { } model || _isBroken)
            return;
        if (AnimationsController.IsAnimating)
        {
            HideTutorialView();
            _newStateRequested = true;
            return;
        }
        try
        {
            SetGCS();
        }
        catch (Exception error)
        {
            GoBackToLastPhase(error);
            return;
        }
        TellGameStateChanged(model);
        RefreshAutoSave(model);
    }

    /// <summary>The state that is entered may act at once and ask again, so the request is forgotten first.</summary>
    void OnAnimationSequenceFinished(IAnimationSequence_core sequence)
    {
        if (!_newStateRequested)
            return;
        _newStateRequested = false;
        decideCurrentState();
    }

    void SetGCS()
    {
        var expected = gameModel!.GetFirstExpected();
        if (!_tutorialManager.SetTutorialGCS(expected, this))
            CurrentGCSHelper.DecideCurrentState(expected, this);
    }
}
