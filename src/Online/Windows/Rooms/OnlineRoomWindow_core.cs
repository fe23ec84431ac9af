using System.Collections;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.Lobby;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.OnlineRoom;

/// <summary>A room before its game begins: who sits where, and what it waits for. Each game derives its own.</summary>
public abstract partial class OnlineRoomWindow_core : MultiplayerWindowTemplate_core
{
    const float refreshingWindowLoopInterval = 2;

    bool _isLeaving, _isStarting;

    /// <summary>Computer players that the room may not know of yet.</summary>
    readonly HashSet<string> _expected = [];

    public MenuWindowBase lobbyWindow { get; set; } = null!;

    protected IRoomSystem_core roomSystem => systemsProvider!.RoomSystem!;
    protected IActorsSystem_core actorsSystem => roomSystem.ActorsSystem!;

    ILobbySystem_core lobbySystem => systemsProvider!.LobbySystem!;
    IRenewSessionSystem_core renewSessionSystem => systemsProvider!.RenewSessionSystem!;
    bool IsThere => systemsProvider!.ClientStateSystem!.IsConnectedAndInRoom() && roomSystem.GetRoomLabel() != null;
    int FreeSeats => roomSystem.GetMaxNumberOfPlayersInRoom() - roomSystem.GetNumberOfPlayersInRoom();

    /// <summary>What the game notes at a seat that is taken by this player or, at their wish, by the computer.</summary>
    protected abstract ActorCustomData_Core NewSeat(PlayerType playerType);

    public override void OnConfirmButtonClicked()
    {
        // Somebody may have left since the button was last looked after.
        refreshWindowDetails();
        if (!confirmButton!.Interactable)
        {
            onStartGameFailed();
            return;
        }
        _isStarting = true;
        confirmButton.Interactable = false;
        ShowLoadingPopUpWindow();
        roomSystem.GameplaySystem!.StartGameInCurrentRoom();
    }

    /// <summary>Asks first where others wait: for a live game, or for this guest to get ready.</summary>
    public override void OnBackButtonClicked()
    {
        if (userDetailsPanel.IsVisible)
            userDetailsPanel.OnBackClicked();
        else if (IsThere && (roomSystem.IsLiveGame() || !actorsSystem.IsLocalPlayerRoomOwner() && !actorsSystem.IsLocalPlayerReadyToPlay()))
            OnAbandonRoomRequested();
        else
            proceedLeave(forGood: false);
    }

    public override void RefreshSelectables() => Focus.AddTo(Owner);

    /// <summary>What the host does next. Who waits for others can talk. Neither is found before the window has woken whole.</summary>
    public override SelectableComponent? DefaultSelectableComponent =>
        confirmButton!.Interactable ? confirmButton.Owner.Get<SelectableComponent>()
        : _slots.Find(slot => slot.CurrentState == UserInRoomSlot_core.UserInRoomSlotState.EmptySlot)?.Owner.GetInChildren<SelectableComponentUI>()
            ?? Owner.GetInChildren<ShowChatAndNotificationsButtonManager_core>()?.Owner.Get<SelectableComponent>();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        (previousWindow, _isLeaving, _isStarting) = (lobbyWindow, false, false);
        roomSystem.OnJoinedToRoom += OnJoinedToRoom;
        roomSystem.OnOtherUserJoined += OnOtherPlayerJoined;
        roomSystem.OnOtherActorAbandoned += OnOtherPlayerLeft;
        roomSystem.OnRoomOwnerChanged += OnOtherPlayerJoined;
        roomSystem.OnGameHasStarted += OnGameStarted;
        roomSystem.OnErrorOccured += onErrorOccured;
        actorsSystem.OnActorsInRoomDataChanged += OnActorsChanged;
        renewSessionSystem.OnDisconnected += OnUserDisconnected;
        renewSessionSystem.OnConnectionReestablishFailed += OnConnectionReestablishFailed;
        lobbySystem.OnRoomLeft += OnRoomLeft;
        lobbySystem.OnJoinedError += OnJoinedError;
        lobbySystem.OnRoomAbandoned += OnRoomAbandoned;
        EnterGame();
        Run(refreshingWindowLoop());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        roomSystem.OnJoinedToRoom -= OnJoinedToRoom;
        roomSystem.OnOtherUserJoined -= OnOtherPlayerJoined;
        roomSystem.OnOtherActorAbandoned -= OnOtherPlayerLeft;
        roomSystem.OnRoomOwnerChanged -= OnOtherPlayerJoined;
        roomSystem.OnGameHasStarted -= OnGameStarted;
        roomSystem.OnErrorOccured -= onErrorOccured;
        actorsSystem.OnActorsInRoomDataChanged -= OnActorsChanged;
        renewSessionSystem.OnDisconnected -= OnUserDisconnected;
        renewSessionSystem.OnConnectionReestablishFailed -= OnConnectionReestablishFailed;
        lobbySystem.OnRoomLeft -= OnRoomLeft;
        lobbySystem.OnJoinedError -= OnJoinedError;
        lobbySystem.OnRoomAbandoned -= OnRoomAbandoned;
    }

    /// <summary>The game may have begun while this window opened, or while the connection was lost.</summary>
    void EnterGame()
    {
        if (roomSystem.IsGameStartedInRoomProps())
            OnGameStarted();
        else if (IsThere && actorsSystem.GetLocalPlayerActorData() == null)
            roomSystem.JoinGame(systemsProvider!.AccountManagementSystem?.GetLocalDisplayName(), NewSeat(PlayerType.Human));
    }

    // ------------------------------------------------------------------------------------------------------------- what it shows

    protected virtual IEnumerator refreshingWindowLoop()
    {
        while (true)
        {
            GoBackIfRoomIsGone();
            refreshWindowDetails();
            gameSpecificRefreshingLoop();
            yield return Wait.Seconds(refreshingWindowLoopInterval);
        }
    }

    /// <summary>Without a connection everything stays as it was last.</summary>
    protected virtual void refreshWindowDetails()
    {
        if (IsThere)
        {
            refreshPlayerRelatedControls();
            refreshRoomDetailsControls();
            refreshHints();
        }
        updateButtonsAndGameStatus();
    }

    protected virtual void refreshPlayerRelatedControls() => refreshPlayersList(
        actorsSystem.GetActorsDataList(), roomSystem.GetMaxNumberOfPlayersInRoom(), actorsSystem.IsLocalPlayerRoomOwner());

    /// <summary>For what a game tells beside the seats.</summary>
    protected virtual void refreshHints() { }

    /// <summary>For what a game looks after every two seconds.</summary>
    protected virtual void gameSpecificRefreshingLoop() { }

    protected virtual void updateButtonsAndGameStatus()
    {
        var isHost = IsThere && actorsSystem.IsLocalPlayerRoomOwner();
        var canStart = isHost && FreeSeats == 0 && actorsSystem.AreAllPlayersReadyToPlay() && roomSystem.CanGameBeStarted();
        if (isHost)
            updateButtonsStatusifLocalRoomOwner(canStart);
        else
            updateButtonsStatusifLocalNotRoomOwner();
        ShowStatus(canStart ? Texts.Core.StartGameWhenYouAreReady : getGameStatusIfGameCantBeStarted(isHost), canStart);
    }

    protected virtual void updateButtonsStatusifLocalRoomOwner(bool canStart)
    {
        confirmButton!.Owner.SetActive(true);
        confirmButton.Interactable = canStart && !_isStarting;
        if (FreeSeats > 0)
            showInvitations();
        else
            hideInvitations();
    }

    protected virtual void updateButtonsStatusifLocalNotRoomOwner()
    {
        if (IsThere)
            confirmButton!.Owner.SetActive(false);
        confirmButton!.Interactable = false;
        hideInvitations();
    }

    protected virtual void showInvitations() => userListPanel.AllowInviations();
    protected virtual void hideInvitations() => userListPanel.HideInvitations();

    /// <summary>What the game waits for.</summary>
    protected virtual Text getGameStatusIfGameCantBeStarted(bool isHost) =>
        !IsThere ? Texts.Lobby.Reconnecting
        : FreeSeats > 0 ? !isHost ? Texts.Lobby.WaitingForPlayers : FreeSeats == 1 ? Texts.Lobby.SeatIsFree : Texts.Lobby.SeatsAreFree
        : !actorsSystem.AreAllPlayersReadyToPlay() ? Texts.Core.AllPlayersMustBeReady
        : Texts.Lobby.HostStarts;

    // ------------------------------------------------------------------------------------------------------------- the seats

    protected virtual void OnDeleteAIPlayeOrLeaveRoomrButtonClicked(UserInRoomSlot_core slot)
    {
        if (slot.ActorData is not { } actor)
            return;
        if (actorsSystem.IsPlayerWithIDLocal(actor.ActorID))
            OnAbandonRoomRequested();
        else if (actor.PlayerType.IsAI())
            actorsSystem.DeleteAIPlayer(actor.ActorID);
    }

    /// <summary>Whichever seat asks, the player gets the first free one.</summary>
    protected virtual void OnAddAI(UserInRoomSlot_core slot)
    {
        if (FreeSeats == 0)
            return;
        var name = getUnusedAIPlayerName();
        _expected.Add(name);
        actorsSystem.AddAIPlayerToRoom(PlayerType.AIEasy, name, NewSeat(PlayerType.AIEasy));
    }

    /// <summary>Two computer players can be told apart.</summary>
    protected virtual string getUnusedAIPlayerName()
    {
        var taken = actorsSystem.GetActorsDataList().Select(actor => actor.ActorName).Concat(_expected).ToHashSet();
        return Enumerable.Range(1, taken.Count + 1).Select(number => $"{Texts.Lobby.Computer} {number}").First(name => !taken.Contains(name));
    }

    protected virtual void OnAITypeChanged(UserInRoomSlot_core slot, PlayerType type)
    {
        if (slot.ActorData is { } actor)
            actorsSystem.ModifyAIPlayerInRoom(actor.ActorID, "", type, null, changeName: false, changeType: true, changeCustomData: false);
    }

    // ------------------------------------------------------------------------------------------------------------- leaving

    protected virtual void OnAbandonRoomRequested() =>
        LobbyWindow_core.AskToLeave(OnCloseAbandonConfirmationPopupWindow, title: Texts.Core.Abandon);

    /// <summary>Meanwhile the room may have gone, and this window with it.</summary>
    protected virtual void OnCloseAbandonConfirmationPopupWindow(bool isSure)
    {
        // A seat that is still on its way would be kept, and the others would wait for who isn't there.
        if (isSure && IsActiveAndEnabled)
            proceedLeave(forGood: actorsSystem.IsLocalPlayerReadyToPlay() || actorsSystem.GetLocalPlayerActorData() == null);
    }

    /// <summary>Who only leaves keeps the seat, and finds the room among their games.</summary>
    void proceedLeave(bool forGood)
    {
        if (!IsThere)
        {
            ShowInternetConnectionProblemPopUp();
            return;
        }
        _isLeaving = true;
        var roomId = lobbySystem.CurrentRoomID;
        ShowLoadingOrInternetConnectionProblemPopUp(forGood ? lobbySystem.AbandonRoom(roomId) : lobbySystem.LeaveRoom(roomId));
    }

    /// <summary>
    /// The room sends away whoever gives up a seat. It would tell the others that they left only for now if they went before it has read that.
    /// </summary>
    void OnRoomAbandoned(string roomId)
    {
        if (actorsSystem.GetLocalPlayerActorData() == null)
            lobbySystem.LeaveRoom(roomId);
    }

    protected virtual void OnRoomLeft(string roomId) => GoBackIfRoomIsGone();
    void OnJoinedError(string error) => GoBackIfRoomIsGone();

    /// <summary>It may also have gone while another window was open. A way that began in the chat goes on by itself, until it is refused.</summary>
    void GoBackIfRoomIsGone()
    {
        if (!lobbySystem.IsInRoom && lobbySystem.JoinRoomTriggerType != JoinRoomTriggerType.Chat)
            BackToPreviousWindow();
    }

    // ------------------------------------------------------------------------------------------------------------- what comes about

    /// <summary>After a loss of the connection.</summary>
    void OnJoinedToRoom(string roomId)
    {
        _isLeaving = _isStarting = false;
        EnterGame();
        refreshWindowDetails();
    }

    void OnActorsChanged()
    {
        _expected.Clear();
        refreshWindowDetails();
    }

    protected virtual void OnOtherPlayerJoined(string userName) => refreshWindowDetails();

    protected virtual void OnOtherPlayerLeft(IActorData_core actor, AbandonReason_core reason)
    {
        refreshWindowDetails();
        if (roomSystem.IsOnlyOneHumanLeft())
            allPlayersLeftRoom();
    }

    /// <summary>Only one person is left, perhaps with computer players.</summary>
    protected virtual void allPlayersLeftRoom() { }

    protected virtual void onStartGameFailed() =>
        DebugLogger_core.Log("Game not started! Did everyone get ready? Are you the owner of the room?");

    protected virtual void OnGameStarted()
    {
        PopUpWindow.CancelAll();
        SceneLoader_core.Instance.LoadMultiplayerGame(systemsProvider);
    }

    /// <summary>Somebody else may have been quicker to the last seat.</summary>
    protected override void onErrorOccured(string error)
    {
        var hasNoSeat = !_isLeaving && IsThere && actorsSystem.GetLocalPlayerActorData() == null;
        _isLeaving = _isStarting = false;
        base.onErrorOccured(error == "" && hasNoSeat ? LocalizationHelper_core.CannotJoinKey : error);
        if (hasNoSeat)
            proceedLeave(forGood: false);
    }

    /// <summary>Nobody loses the room for a moment without a connection: it comes back by itself.</summary>
    protected override void OnUserDisconnected()
    {
        CloseLoadingPopUpWindow();
        refreshWindowDetails();
    }

    protected override void OnConnectionReestablishFailed(string error) => ShowUserDisconnectedPopup(backToMainMenu);
}
