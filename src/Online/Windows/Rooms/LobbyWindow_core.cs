/*
 * Shows the player's saved games, open rooms and invitations, and leads into a room or out of one.
 * Events of the lobby system end in ShowLists, which reads the cached lists, splits them between
 * the two panels and refreshes the buttons. Joining starts in OnEnterToRoomRequested and
 * joinToRoom; the answer comes later as an event and goes on in GoToRoom, to the game or to the
 * room's window. Between the two, JoinRoomTriggerType and _awaitedRoom record that this window
 * waits for a room, and HideStart and onDisconnected use them to take the request back. OnEnabled
 * and OnDisabled attach and detach the same handlers.
 */
using System.Collections;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Nakama;
using Movra.Runtime;
using static Movra.ControllersAndViews.Online.SecondArchitecture.V1.Lobby.MultiplayerRoomsListPanel_core;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V1.Lobby;

/// <summary>All games that the player is in or could join, and the people to play with. Each game derives its own.</summary>
public abstract partial class LobbyWindow_core : MultiplayerWindowTemplate_core
{
    public enum LobbyContent { Invalid, SavedGames, OpenGamesAndInvitations }

    const float refreshingPanelLoopInterval = 2;

    LobbyContent currentContent = LobbyContent.SavedGames;
    /// <summary>
    /// windowWasVisited is false from opening until the lists have first been shown.
    /// isWaitingForLists tells whether the loading pop-up was opened on behalf of the lists.
    /// </summary>
    bool windowWasVisited, isWaitingForLists;

    /// <summary>Into which room the player wants to be let; empty when the answer has come.</summary>
    string _awaitedRoom = "";

    /// <summary>
    /// Has to be set before a room is entered, because switchToRoomWindow goes there.
    /// </summary>
    public MenuWindowBase roomWindow { get; set; } = null!;

    protected ILobbySystem_core lobbySystem => systemsProvider!.LobbySystem!;

    IRoomSystem_core roomSystem => systemsProvider!.RoomSystem!;
    IInvitationsSystem_core invitationsSystem => systemsProvider!.InvitationsSystem!;
    IRenewSessionSystem_core renewSessionSystem => systemsProvider!.RenewSessionSystem!;
    bool IsConnected => systemsProvider!.ClientStateSystem!.IsConnected();
    bool gamesLimitReached => lobbySystem.GetUserRoomsCount() >= ServerConsts.maxUserRooms;
    /// <summary>
    /// Open rooms and the player's own come separately, and ShowLists needs both.
    /// </summary>
    bool areListsThere => lobbySystem.IsInitialBroadcastCompleted() && lobbySystem.IsUserRoomsInitialBroadcastCompleted();

    MultiplayerRoomsListPanel_core CurrentPanel => currentContent == LobbyContent.SavedGames ? savedGamesPanel : openGamesPanel;

    /// <summary>Begins a new game. The player may have one more.</summary>
    protected abstract void onCreateNewGameButtonClicked();

    /// <summary>For what a game has to look after while the lobby is open. The lists of rooms come by themselves.</summary>
    protected virtual void refreshLists() { }

    public override void OnConfirmButtonClicked() => OnEnterToRoomRequested();

    /// <summary>A card that lies over the window closes first.</summary>
    public override void OnBackButtonClicked()
    {
        if (userDetailsPanel.IsVisible)
            userDetailsPanel.OnBackClicked();
        else
            base.OnBackButtonClicked();
    }

    public override void RefreshSelectables() => Focus.AddTo(Owner);

    /// <summary>The first game, or the way to one.</summary>
    public override SelectableComponent? DefaultSelectableComponent =>
        CurrentPanel.Owner.GetInChildren<SelectableComponentUI>() ?? createNewGameButton.Owner.Get<SelectableComponent>();

    protected override void OnEnabled()
    {
        // Handlers are attached before anything is asked for, so that no answer is missed. Then
        // come the cached lists, the request for new ones, and last the check whether the player
        // is in a room already.
        base.OnEnabled();
        lobbySystem.OnRoomListsRecived += OnGamesListRecived;
        lobbySystem.OnUserRoomListReceived += OnUserGamesListRecived;
        lobbySystem.OnJoinedError += OnJoinedError;
        lobbySystem.OnRoomLeft += OnRoomLeft;
        lobbySystem.OnRoomAbandoned += OnRoomAbandoned;
        roomSystem.OnJoinedToRoom += OnAnswered;
        roomSystem.OnErrorOccured += onErrorOccured;
        renewSessionSystem.OnDisconnected += onDisconnected;
        renewSessionSystem.OnConnectionReestablished += onReconnected;
        renewSessionSystem.OnConnectionReestablishFailed += onReconnectFailed;
        (previousWindow, windowWasVisited) = (null, false);
        // windowWasVisited was reset just before, so lists that are cached already choose the tab
        // and the focus now. If they are missing, this opens the loading pop-up.
        ShowLists();
        lobbySystem.RefreshLobbyLoop();
        Run(refreshingPanelLoop());
        // The answer may have come while this window opened.
        if (lobbySystem.IsInRoom && roomSystem.GetRoomLabel() != null)
            GoToRoom();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // If this stayed true, WaitForLists would take the pop-up for open at the next opening and
        // not show it.
        isWaitingForLists = false;
        lobbySystem.OnRoomListsRecived -= OnGamesListRecived;
        lobbySystem.OnUserRoomListReceived -= OnUserGamesListRecived;
        lobbySystem.OnJoinedError -= OnJoinedError;
        lobbySystem.OnRoomLeft -= OnRoomLeft;
        lobbySystem.OnRoomAbandoned -= OnRoomAbandoned;
        roomSystem.OnJoinedToRoom -= OnAnswered;
        roomSystem.OnErrorOccured -= onErrorOccured;
        renewSessionSystem.OnDisconnected -= onDisconnected;
        renewSessionSystem.OnConnectionReestablished -= onReconnected;
        renewSessionSystem.OnConnectionReestablishFailed -= onReconnectFailed;
    }

    // ------------------------------------------------------------------------------------------------------------- the lists

    protected virtual void OnGamesListRecived(List<IRoomLabel_core> rooms) => ShowLists();
    /// <summary>
    /// Both handlers pass over the list they are given. ShowLists reads the caches again, because
    /// tabs, badges and buttons depend on both lists and on the invitations.
    /// </summary>
    protected virtual void OnUserGamesListRecived(List<ISavedRoom_core> rooms) => ShowLists();

    IEnumerator refreshingPanelLoop()
    {
        while (true)
        {
            // Asked again in each round: while no room can be joined the refresh is left out, but
            // the loop goes on. The first round comes without a wait.
            if (systemsProvider!.ClientStateSystem!.IsAbleToJoinRoom())
                refreshLists();
            yield return Wait.Seconds(refreshingPanelLoopInterval);
        }
    }

    /// <summary>Until both lists have come nobody knows what there is, and nothing says so.</summary>
    void ShowLists()
    {
        // While the session is being renewed no pop-up is shown for missing lists.
        WaitForLists(!areListsThere && !renewSessionSystem.IsTryingToRenewSession);
        if (areListsThere)
        {
            var saved = lobbySystem.GetCachedUserRoomsList();
            // Games in which it is the player's turn are handed over apart from the rest. Of five
            // saved games with two waiting, three go as rooms and two as additional ones, and the
            // tab counts 5.
            var yourTurn = saved.FindAll(room => room.IsActorCurrentActor(room.GetActorId()));
            updateDisplayingLists([.. saved.Except(yourTurn)], yourTurn, LobbyContent.SavedGames);
            var invitations = invitationsSystem.GetCachedRoomsFromInvites();
            // A room with an invitation may be in the public list too. It is taken out by its id,
            // or it would be shown and counted twice.
            var open = lobbySystem.GetCachedLobbyRoomsList().FindAll(room => !invitations.Exists(invited => invited.GetRoomId() == room.GetRoomId()));
            updateDisplayingLists(open, invitations, LobbyContent.OpenGamesAndInvitations);
            (_isYourTurn, _isInvited) = (yourTurn.Count > 0, invitations.Count > 0);
            // Runs once per opening, so lists that come later don't take the player away from the
            // tab they chose. Without saved games the open rooms come first.
            if (!windowWasVisited)
                setContentVisible(saved.Count > 0 ? LobbyContent.SavedGames : LobbyContent.OpenGamesAndInvitations);
            if (!windowWasVisited)
                SelectDefaultSelectable();
            windowWasVisited = true;
        }
        // Comes last, since it reads the flags, counts and tab set above. It also runs without
        // lists, to turn off what needs them.
        RefreshButtons();
    }

    /// <param name="additionalRooms">What concerns the player at once.</param>
    protected virtual void updateDisplayingLists(
        IReadOnlyList<IRoomLabel_core> rooms, IReadOnlyList<IRoomLabel_core> additionalRooms, LobbyContent content)
    {
        (content == LobbyContent.SavedGames ? savedGamesPanel : openGamesPanel).UpdateDisplayingList(rooms, additionalRooms);
        updateTabsCounters(rooms.Count + additionalRooms.Count, content);
    }

    void WaitForLists(bool isWaiting)
    {
        // ShowLists runs for each list that arrives. Without this test it would close the loading
        // pop-up that joinToRoom may have opened meanwhile.
        if (isWaiting == isWaitingForLists)
            return;
        isWaitingForLists = isWaiting;
        if (isWaiting)
            ShowLoadingPopUpWindow();
        else
            CloseLoadingPopUpWindow();
    }

    protected virtual void setActiveContent(LobbyContent content)
    {
        // Set before the buttons are refreshed, because they look at the panel of the current
        // content.
        currentContent = content;
        savedGamesPanel.Owner.SetActive(content == LobbyContent.SavedGames);
        openGamesPanel.Owner.SetActive(content == LobbyContent.OpenGamesAndInvitations);
        RefreshButtons();
    }

    void RefreshButtons()
    {
        // The buttons get their state before the focus is looked at, since that may be what turns
        // the focused one off. The focus then goes to the tab that is open.
        var isOwn = currentContent == LobbyContent.SavedGames;
        refreshEnterRoomButton();
        RefreshCreateGameButtonAvailability();
        ShowNextStep(isOwn);
        // What is off doesn't show that it has the focus.
        if (RewiredMovraInputManager.Instance.CurrentSelectedComponent is { } focused && Owner.Contains(focused.Owner) && !focused.IsActive())
            (isOwn ? savedGamesTab : openGamesTab).Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.UP, true);
    }

    /// <summary>
    /// A saved game counts towards the limit already, so it can be entered when the limit is
    /// reached; an open room would add one.
    /// </summary>
    protected virtual void refreshEnterRoomButton() => confirmButton!.Interactable =
        IsConnected && CurrentPanel.IsAnyRoomSelected && (currentContent == LobbyContent.SavedGames || !gamesLimitReached);

    protected virtual void RefreshCreateGameButtonAvailability()
    {
        // The limit is kept apart from connection and lists. OnNewGameRequested tests it again and
        // tells the player why there can't be another game.
        createNewGameButton.Interactable = IsConnected && areListsThere;
        createNewGameButton.CustomInteractable = !gamesLimitReached;
    }

    /// <summary>Whoever has clicked on a room and goes on with the keyboard goes on from there.</summary>
    protected virtual void OnSelectedRoomChanged(RoomListElement_core? row, RoomListPanelType panel)
    {
        // The row is null when nothing is selected any more. The focus then stays, but the buttons
        // still have to follow.
        row?.Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.DOWN, true);
        RefreshButtons();
    }

    // ------------------------------------------------------------------------------------------------------------- into a room

    protected virtual void OnEnterToRoomRequested()
    {
        // A double click arrives here without the confirm button, so the button's state is tested
        // again; it holds the rules for connection and limit.
        if (CurrentPanel.CurrentlySelectedRoomListElement?.RoomLabel is not { } room || !confirmButton!.Interactable)
            return;
        var roomId = room.GetRoomId()!;
        // The player's own games, rooms without a password and rooms with an invitation are
        // entered directly. For others the password is asked for, and closing that window without
        // confirming joins nothing.
        if (currentContent == LobbyContent.SavedGames || !room.IsPasswordProtected() || invitationsSystem.IsLocalPlayerInvitedToRoom(room))
            joinToRoom(roomId, null);
        else
            InputPopUpWindow_core.Instance.Show(ContentType.Password, $"{Texts.Core.Password}", (isConfirmed, password) =>
            {
                if (isConfirmed)
                    joinToRoom(roomId, password);
            }, message: "", title: $"{Texts.Core.EnterPasswordToJoin}");
    }

    protected virtual void OnDoubleClickRequested(RoomListElement_core? row, RoomListPanelType panel) => OnEnterToRoomRequested();

    protected virtual void joinToRoom(string roomId, string? password)
    {
        (lobbySystem.JoinRoomTriggerType, _awaitedRoom) = (JoinRoomTriggerType.Lobby, roomId);
        // Room and trigger are noted before the request, so an answer finds them. Without a
        // connection JoinToRoom isn't called, and the pop-up is told false, as it is when the
        // request isn't taken.
        ShowLoadingOrInternetConnectionProblemPopUp(IsConnected && lobbySystem.JoinToRoom(roomId, password, RoomCreationType.CreatedByUser));
    }

    /// <summary>Whoever goes elsewhere before the answer has come doesn't want to be in the room behind that.</summary>
    protected override void HideStart()
    {
        // Leaving for the room itself ends here, because GoToRoom has reset the trigger by then.
        // So does hiding the window when nothing was asked for.
        if (_awaitedRoom == "" || lobbySystem.JoinRoomTriggerType != JoinRoomTriggerType.Lobby)
            return;
        // Reset before leaving: if the answer still comes, OnJoinedToRoom doesn't take it for a
        // request of this window.
        lobbySystem.JoinRoomTriggerType = JoinRoomTriggerType.Invalid;
        // The room may have been entered already although its answer hasn't been handled. Then the
        // current room is left, otherwise the one that was asked for.
        lobbySystem.LeaveRoom(lobbySystem.IsInRoom ? lobbySystem.CurrentRoomID : _awaitedRoom);
        _awaitedRoom = "";
    }

    void OnAnswered(string roomId)
    {
        // Cleared before the window gives way to the room, so that HideStart finds nothing
        // awaited. It is done here and not in OnJoinedToRoom so that a derived lobby can't leave
        // it out.
        _awaitedRoom = "";
        OnJoinedToRoom(roomId);
    }

    /// <summary>Who joins from elsewhere goes on there.</summary>
    protected virtual void OnJoinedToRoom(string roomId)
    {
        if (lobbySystem.JoinRoomTriggerType == JoinRoomTriggerType.Lobby)
            GoToRoom();
    }

    void GoToRoom()
    {
        // The way into the room is over. HideStart and onDisconnected would otherwise take the
        // player for still waiting and leave the room.
        lobbySystem.JoinRoomTriggerType = JoinRoomTriggerType.Invalid;
        CloseLoadingPopUpWindow();
        // A game that has begun is loaded at once, unless it was restarted; then, as before a
        // start, the way leads to the room's window.
        if (roomSystem.IsGameStartedInRoomProps() && !lobbySystem.HasGameBeenRestarted(lobbySystem.CurrentRoomID))
            SceneLoader_core.Instance.LoadMultiplayerGame(systemsProvider);
        else
            switchToRoomWindow();
    }

    protected virtual void switchToRoomWindow() => switchToWindow(roomWindow, null);

    /// <summary>Who is refused on a way from elsewhere hears of it there.</summary>
    protected virtual void OnJoinedError(string message)
    {
        // The trigger tells whether this window asked; errors of other requests are passed over.
        if (lobbySystem.JoinRoomTriggerType == JoinRoomTriggerType.Lobby)
            onErrorOccured(message);
    }

    void OnRoomLeft(string roomId) => lobbySystem.RefreshLobbyLoop();
    protected virtual void OnRoomAbandoned(string roomId) => lobbySystem.RefreshLobbyLoop();

    void OnNewGameRequested()
    {
        if (gamesLimitReached)
            PopUpWindowWithMessage_core.Instance.Show($"{Texts.Core.TooManyGames}");
        else
            onCreateNewGameButtonClicked();
    }

    // ------------------------------------------------------------------------------------------------------------- out of a room

    protected virtual void OnRemoveRoomRequested(RoomListElement_core? row, RoomListPanelType panel)
    {
        // The row may not be null here, although the event's type allows it.
        var roomId = row!.RoomID;
        // Leaving a saved game needs a confirmation, refusing an invitation doesn't. If the player
        // is sure but there is no connection, or AbandonRoom returns false, the connection pop-up
        // comes. On success OnRoomAbandoned has the lists refreshed.
        if (panel == RoomListPanelType.SavedGamesPanel)
            AskToLeave(isSure =>
            {
                // The lists follow once it is done.
                if (isSure && !(IsConnected && lobbySystem.AbandonRoom(roomId)))
                    ShowInternetConnectionProblemPopUp();
            });
        else
            RejectInvition(roomId);
    }

    protected virtual void RejectInvition(string roomId)
    {
        // Nothing is removed from the list here; a request that was taken has the lists read
        // again.
        if (invitationsSystem.RequestRefuseInvitation(roomId))
            lobbySystem.RefreshLobbyLoop();
        else
            ShowInternetConnectionProblemPopUp();
    }

    /// <summary>What is lost then doesn't come back, so the answer is red.</summary>
    internal static void AskToLeave(PopUpWindow.OnCloseWindowWithConfirmOptionHandler onAnswered, Text? title = null)
    {
        var popUp = PopUpWindowWithMessage_core.Instance;
        // The texts are put into words before they are handed over, so the pop-up is told not to
        // look them up. Without a title an empty one is passed.
        popUp.Show($"{Texts.Core.ConfirmLeaveRoom}", onAnswered, new Hashtable
        {
            [PopUpWindowWithMessage_core.MessageAndTitleAlreadyLocalizedParamKey] = true,
            [PopUpWindowWithMessage_core.TitleParamKey] = $"{title}",
            [PopUpWindowWithMessage_core.ConfirmButtonColorParamKey] = popUp.NegativeConfrimButtonColor,
            [PopUpWindowWithMessage_core.ConfirmOptionLocalizationKeyParamKey] = PopUpWindowWithMessage_core.AbandonKey,
        });
    }

    // ------------------------------------------------------------------------------------------------------------- the connection

    protected override void OnUserDisconnected() { }

    /// <summary>The lists can still be read; what needs the connection is off until it is back.</summary>
    protected virtual void onDisconnected()
    {
        // Whoever was just let in would be brought back into a room that no window shows.
        var isOnTheWay = lobbySystem.JoinRoomTriggerType != JoinRoomTriggerType.Invalid && lobbySystem.LeaveRoom(lobbySystem.CurrentRoomID);
        // Reset after the line above has read it. LeaveRoom is called there only if a join was
        // under way, and its result decides whether the player is told.
        lobbySystem.JoinRoomTriggerType = JoinRoomTriggerType.Invalid;
        // The pop-up is closed right below without WaitForLists, so its flag has to be put right
        // by hand.
        isWaitingForLists = false;
        CloseLoadingPopUpWindow();
        if (isOnTheWay)
            ShowInternetConnectionProblemPopUp();
        RefreshButtons();
    }

    protected virtual void onReconnected()
    {
        // The buttons come back at once with the lists that are cached; newer lists follow through
        // their events.
        RefreshButtons();
        lobbySystem.RefreshLobbyLoop();
    }

    /// <summary>
    /// Here the player can't go on in the lobby: the pop-up is given the way back to the main menu.
    /// </summary>
    protected virtual void onReconnectFailed(string error) => ShowUserDisconnectedPopup(backToMainMenu);
}
