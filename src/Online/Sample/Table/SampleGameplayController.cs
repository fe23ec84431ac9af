using System.Collections;
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Views.Popups;
using Movra.Core.ControllersAndViews.Popup;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Online.Nakama;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>Drives a game at the table: what the player does goes to the room, and what others did there is shown here, one move after the other.</summary>
public sealed class SampleGameplayController : GameplayController_core<SampleGameModel, SampleTable>, IRankedChangesContinuationHandler_core
{
    const float TimeToLook = 0.7f, TimeToSeeEnd = 4, TimeToChooseAgain = 3;

    ThinkingOpponent _opponent = null!;
    Routine? _showing, _sending;

    /// <summary>The room has told the game anew, and another table will be built for it, or the player has left.</summary>
    bool _isOutdated;

    ILobbySystem_core Lobby => onlineSystemsProvider!.LobbySystem!;
    IRoomSystem_core Room => onlineSystemsProvider!.RoomSystem!;

    [Inject] public SampleHonours Honours { get; private set; } = null!;

    public int LocalPlayerId => MoveInfoManager!.localPlayerId;

    /// <summary>Whether the player may do something now.</summary>
    public bool IsWaitingForPlayer => currentStateBase is ChoosingWood or ThrowingDice && !IsHeldUp;

    bool IsHeldUp => IsRenewingSession || _isOutdated;

    public new SampleGameModel gameModel => base.gameModel!;

    /// <summary>Lays wood on the fire or throws the dice.</summary>
    public void PerformAction(PerformedActionData_core action)
    {
        if (!IsWaitingForPlayer || gameModel.IsActionLegal(action) != ActionStatus_core.Ok)
            return;
        var expected = gameModel.GetExpected(action.OwnerPlayerId);
        gameModel.PerformAction(action);
        var canBeUndone = !gameModel.IsWoodRevealed
            && gameModel.CanUndoLastDoneAction(LocalPlayerId, includeControllerActions: false) == ActionStatus_core.Ok;
        MoveInfoManager!.SendMoveIfNeeded(expected, action, canBeUndone);
        _sending?.Stop();
        if (canBeUndone)
            _sending = Run(SendLater());
        ShowMove();

        IEnumerator SendLater()
        {
            yield return Wait.Seconds(TimeToChooseAgain);
            SendChoice();
            currentStateBase?.RefreshState();
        }
    }

    /// <summary>For a moment, as long as nobody else has done anything.</summary>
    public bool CanChooseAgain => !IsHeldUp && MoveInfoManager!.HasLocalPlayerAnyMoveToSent();

    public void ChooseAgain()
    {
        if (!CanChooseAgain || gameModel.UndoAction(LocalPlayerId) != ActionStatus_core.Ok)
            return;
        MoveInfoManager!.RemoveLastPADForLocalPlayer();
        ShowGame();
        decideCurrentState();
    }

    void SendChoice()
    {
        if (MoveInfoManager!.HasLocalPlayerAnyMoveToSent())
            MoveInfoManager.SendCachedLocalPlayerMoveInfoIfNeeded(out _);
    }

    public void Leave() => Lobby.LeaveRoom(Lobby.CurrentRoomID);

    /// <summary>Other games wait for days. In a live one people sit at the table, so the player is asked first.</summary>
    public void LeaveIfSure()
    {
        if (!Room.IsLiveGame() || Room.IsOnlyOneHumanLeft() || gameModel.IsOver)
            LeaveChoiceBehind();
        else
            PopUpWindowWithMessage_core.ShowAreYouSureWantToExitLiveGamePopup(isSure =>
            {
                if (isSure)
                    LeaveChoiceBehind();
            });

        void LeaveChoiceBehind()
        {
            SendChoice();
            Leave();
        }
    }

    protected override void OnStarted()
    {
        if (!Lobby.IsInRoom)
        {
            _isOutdated = true;
            GoToMenu("");
            return;
        }
        // From now on every move reaches this table, so it begins with the game as it stands now.
        gameModel_core = Room.GameplaySystem!.OnlineGameModelManager.GetOnlineGameModelCopy();
        gameModel.SetThisInstanceAsCurrent();
        setupViews();
        _opponent = Owner.Add<ThinkingOpponent>(it => it.Table = this);
        _opponent.OnAIPlayerTurnCalculationReady += MoveForComputer;
        MoveInfoManager = new(Room.ActorsSystem!.GetLocalPlayerInGameId(), isOnlineGame: true);
        attachOnlineRelatedListenersIfNeeded();
        PlayReplay();
        decideCurrentState();
        if (RoomTesterState_core.IsAutomaticTestModeOn)
            Run(ReturnToTester());
        // The seat may have gone to a computer player while the connection was lost.
        else if (Room.ActorsSystem.GetLocalPlayerActorData() == null)
            Leave();
        else
            ShowMissedResults();
    }

    protected override void OnUpdate()
    {
        currentStateBase?.OnUpdate();
        if (IsHeldUp || IsShowing)
            return;
        if (MoveInfoManager!.GetNextMoveToDo() is { } move)
        {
            SendChoice();
            ShowMove(move);
        }
        else if (gameModel.Hands.FirstOrDefault(hand => IsOursToMove(hand.Id)) is { } computer)
            _opponent.RequestMoveInfoForPlayer(computer.Id);
    }

    protected override void setupViews()
    {
        var actors = Room.ActorsSystem!;
        viewControllersManager!.Portraits = actors.GetActorsDataList()
            .ToDictionary(actor => actor.ActorInGameID, actor => Faces.PortraitOf(actors.GetUserNakamaIdForActorId(actor.ActorID)));
        var names = new GameplayProfanityHelper_core(onlineSystemsProvider!.ProfanitySystem);
        viewControllersManager.NameOf = hand => PlayerText.Tidy(names.GetProfanityCheckedName(hand.Name, masked =>
        {
            if (masked != hand.Name && this.Exists())
                ShowGame();
        }), PlayerText.LongestName);
        viewControllersManager.Show(gameModel);
    }

    protected override void decideCurrentState()
    {
        if (gameModel.IsOver)
            setNewState<GameFinished>();
        else if (gameModel.GetExpected(LocalPlayerId) is ChooseWoodEAD)
            setNewState<ChoosingWood>();
        else if (gameModel.GetExpected(LocalPlayerId) is ThrowDiceEAD)
            setNewState<ThrowingDice>();
        else
            setNewState<LookingOn>();
    }

    /// <summary>Also in what is asked of the player.</summary>
    void ShowGame()
    {
        viewControllersManager!.Show(gameModel);
        currentStateBase?.RefreshState();
    }

    // ------------------------------------------------------------------------------------------------------- with the room

    protected override void attachOnlineRelatedListenersIfNeeded()
    {
        base.attachOnlineRelatedListenersIfNeeded();
        Room.GameplaySystem!.OnOtherPlayerMadeMove += KeepMove;
        Room.OnGameSaveReceived += StopListening;
        Room.OnJoinedToRoom += ShowGameAgain;
        Room.GameplaySystem.OnActorsKickedOutOfARoom += LeaveIfKicked;
        Lobby.OnRoomLeft += GoToMenu;
        Room.OnPlayersLeaderboardScoringChangesReceived += ShowRanking;
    }

    protected override void deattachOnlineRelatedListenersIfNeeded()
    {
        base.deattachOnlineRelatedListenersIfNeeded();
        Room.GameplaySystem!.OnOtherPlayerMadeMove -= KeepMove;
        Room.OnGameSaveReceived -= StopListening;
        Room.OnJoinedToRoom -= ShowGameAgain;
        Room.GameplaySystem.OnActorsKickedOutOfARoom -= LeaveIfKicked;
        Lobby.OnRoomLeft -= GoToMenu;
        Room.OnPlayersLeaderboardScoringChangesReceived -= ShowRanking;
    }

    protected override void cleanupOnDestroy()
    {
        // Who follows the news to another room has chosen all the same.
        if (MoveInfoManager != null && !_isOutdated && Lobby.IsInRoom)
            SendChoice();
        base.cleanupOnDestroy();
        deattachOnlineRelatedListenersIfNeeded();
    }

    void KeepMove(int playerId, object move)
    {
        var received = (MoveInfo_core)move;
        received.MoveInfoType = ProceedingReplay ? MoveInfo_core.MoveInfoType_core.Replay : MoveInfo_core.MoveInfoType_core.NotLocal;
        MoveInfoManager!.AddMoveToQueue(received);
    }

    /// <summary>The room gives this player the game anew; the makers hear of it.</summary>
    protected override void onErrorDuringMakingOnlineMovesOccured()
    {
        if (RoomTesterState_core.IsAutomaticTestModeOn)
            base.onErrorDuringMakingOnlineMovesOccured();
        else if (!IsRenewingSession && GlobalPrefs_core.Instance.SendDiagnosticData)
            logSender?.SendLogToServer("A move was refused", FeedbackType.AutoLog, sendLastSave: false, userEmail: "", includeDiagnosticData: true);
    }

    /// <summary>Who comes back gets the game anew. The moves after it belong to the table that will be built for it.</summary>
    void StopListening(string save)
    {
        _isOutdated = true;
        Room.GameplaySystem!.OnOtherPlayerMadeMove -= KeepMove;
    }

    void ShowGameAgain(string roomId) => reloadSceneIfNeeded(withError: false, "the player came back into the room");

    /// <summary>A computer player has the seat now.</summary>
    void LeaveIfKicked(List<int> actorIds)
    {
        if (actorIds.Exists(Room.ActorsSystem!.IsPlayerWithIDLocal))
            Leave();
    }

    /// <summary>What the game did to everybody's place, if it counted. The last throw and who has won are seen before.</summary>
    void ShowRanking(Dictionary<int, IPlayerLeaderboardScoringChange_core> changes, int gameResultId)
    {
        Run(ShowAfterGame());

        IEnumerator ShowAfterGame()
        {
            yield return Wait.While(() => IsShowing || MoveInfoManager!.AnyMovesToDoLeft());
            if (gameModel.IsOver)
                yield return Wait.Seconds(TimeToSeeEnd);
            ShowChanges(changes, gameResultId);
        }
    }

    void ShowChanges(Dictionary<int, IPlayerLeaderboardScoringChange_core> changes, int gameResultId)
    {
        if (changes.Values.Any(change => change.GetHumanActorGameResultType() != HumanActorGameResultType.NotApplicable))
            PopUpWithRankingChanges_core.Instance!.Show(new Dictionary<string, object>
            {
                [PopUpWithRankingChanges_core.RankedChangesDictParamKey] = changes,
                [PopUpWithRankingChanges_core.ActorDatasDictParamKey] =
                    Room.ActorsSystem!.GetActorsDataList().ToDictionary(actor => actor.ActorInGameID),
                [PopUpWithRankingChanges_core.ChangesReasonParamKey] =
                    Room.GetGameResultOfId(gameResultId)?.GetCreationReason() ?? GameResultCreationReason.GameEnded,
                [PopUpWithRankingChanges_core.LocalPlayerIDActorIDParamKey] = Room.ActorsSystem.GetLocalPlayerActorData()?.ActorID ?? -1,
                [PopUpWithRankingChanges_core.ContinuationHandlerParamKey] = this,
            });
        Room.RequestSendAcknowledgmentForGameResult(gameResultId);
    }

    /// <summary>Somebody may have left the game while the player was away.</summary>
    void ShowMissedResults()
    {
        var missed = Room.GetUnseenGameResults();
        if (missed is [.., var latest])
            ShowRanking(Room.GetLatestScoringChanges(latest.GetCreationReason()), latest.GetID());
        foreach (var result in missed.SkipLast(1))
            Room.RequestSendAcknowledgmentForGameResult(result.GetID());
    }

    public void OnContinuationOptionChosen(PopUpWithRankingChanges_core.ContinuationOption option)
    {
        if (option == PopUpWithRankingChanges_core.ContinuationOption.Abandon)
            Leave();
        else if (option == PopUpWithRankingChanges_core.ContinuationOption.GoToMainMenu)
        {
            // Else the lobby would lead back to this table.
            Lobby.OnRoomLeft -= GoToMenu;
            Leave();
            SceneLoader_core.Instance.LoadMainMenu(makeAutosave: false, onlineSystemsProvider);
        }
    }

    /// <summary>Back to the other games, once nothing is being loaded any more: until then the loader takes no wishes.</summary>
    void GoToMenu(string roomId)
    {
        Run(LoadMenu());

        IEnumerator LoadMenu()
        {
            yield return Wait.While(() => SceneLoader_core.Instance is { IsLoadingScreenVisible: true } or { IsSceneLoading: true });
            // Without a connection that could still come back, the lobby is of no use.
            var isCutOff = onlineSystemsProvider is
            { AuthorizationSystem.IsConnectedAndSignedIn: false, RenewSessionSystem.IsTryingToRenewSession: false };
            SceneLoader_core.Instance.LoadMainMenu(
                makeAutosave: false, onlineSystemsProvider, (int)(isCutOff ? WindowToLoad.InvalidWindow : WindowToLoad.Lobby));
            if (isCutOff)
                PopUpWindowWithMessage_core.ShowUserDisconnectedPopup();
        }
    }

    // ---------------------------------------------------------------------------------------------------------- showing moves

    /// <summary>What happened while the table was built.</summary>
    public override void PlayReplay()
    {
        ProceedingReplay = true;
        Room.GameplaySystem!.MakeAllCachedMoveInfosIfNeeded();
        ProceedingReplay = false;
    }

    bool IsShowing => _showing is { Ended: false };

    /// <summary>It is the turn of a computer player, and this client acts for them.</summary>
    internal bool IsOursToMove(int playerId) => !IsHeldUp && !IsShowing && !MoveInfoManager!.AnyMovesToDoLeft()
        && gameModel.GetExpected(playerId) != null && gameModel.GetPlayerType(playerId).IsAI() && Room.IsLocalPlayerMasterClient();

    /// <param name="move">Nothing for one that was made here.</param>
    void ShowMove(MoveInfo_core? move = null)
    {
        foreach (var action in move?.Actions ?? [])
            gameModel.PerformAction(action);
        viewControllersManager!.Show(gameModel);
        _showing?.Stop();
        _showing = Run(LetPlayersLook());

        IEnumerator LetPlayersLook()
        {
            if (move?.MoveInfoType != MoveInfo_core.MoveInfoType_core.Replay)
                yield return Wait.Seconds(TimeToLook);
            decideCurrentState();
        }
    }

    /// <summary>Whoever tests rooms wants to know whether the game can be shown; errors lead back earlier.</summary>
    IEnumerator ReturnToTester()
    {
        yield return Wait.Seconds(TimeToLook);
        yield return Wait.While(() => IsShowing || MoveInfoManager!.AnyMovesToDoLeft());
        reloadSceneIfNeeded(withError: false, "The game is shown.");
    }

    void MoveForComputer(object sender, int playerId, object move)
    {
        var action = (PerformedActionData_core)move;
        gameModel.PerformAction(action);
        MoveInfoManager!.SendAIMoves(new() { PlayerID = playerId, MoveInfoType = MoveInfo_core.MoveInfoType_core.AI, Actions = [action] });
        ShowMove();
    }
}
