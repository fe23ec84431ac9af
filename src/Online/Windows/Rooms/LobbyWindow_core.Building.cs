/*
 * Builds the lobby's controls and keeps tabs, badges and buttons in step with the lists. Fill
 * makes two room panels that share one place, one behind each tab, and wires their events to the
 * handlers in the rest of the class. A tab that goes on calls setActiveContent, which shows its
 * panel. The virtual Add methods let a derived lobby put in panels and rows of its own; Fill calls
 * them while it is still building, so they can't count on controls that are made later.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;
using Movra.Runtime;
using static Movra.ControllersAndViews.Online.SecondArchitecture.V1.Lobby.MultiplayerRoomsListPanel_core;
using static Movra.Logic.LocalizationHelper_core;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V1.Lobby;

public abstract partial class LobbyWindow_core
{
    CustomInteractabilityButton_core createNewGameButton = null!;
    MultiplayerRoomsListPanel_core savedGamesPanel = null!, openGamesPanel = null!;
    Toggle savedGamesTab = null!, openGamesTab = null!;
    SceneObject yourTurnAlertObject = null!, invitationAlertObject = null!;
    /// <summary>
    /// _isEmpty is set by updateTabsCounters and colours the button for a new game. The other two
    /// are set by ShowLists and decide about the badges.
    /// </summary>
    bool _isEmpty, _isYourTurn, _isInvited;

    public UserDetailsPanel_core userDetailsPanel { get; private set; } = null!;

    public static T Build<T>(SceneObject stage) where T : LobbyWindow_core, new()
    {
        var window = Fireside.Wide(stage, Texts.Online.PlayOnline);
        return window.Add<T>(it => it.Fill(window));
    }

    void Fill(SceneObject window)
    {
        const float tab = 46, tabWidth = 230, left = WideWindow.ListLeft, top = WideWindow.Top, width = WideWindow.ListWidth;
        WideWindow.AddCorner(this);
        // Made early but filled near the end, because the list of people is given
        // userDetailsPanel, which has to exist by then.
        var people = Ui.Node(window, "People");
        var tabs = window.Add<ToggleGroup>();
        savedGamesTab = Ui.Choice(window, Texts.Core.SavedGames, tabs, isOn: true, tab).At(left, top, tabWidth, tab);
        openGamesTab = Ui.Choice(window, Texts.Core.OpenRooms, tabs, height: tab).At(left + tabWidth + 12, top, tabWidth, tab);
        // Bound once both tabs have their first state. A change of tab needs the panels and
        // buttons made below, so nothing may switch tabs before Fill is done.
        savedGamesTab.ValueChanged.Bind(isOn => OnTabChanged(isOn, LobbyContent.SavedGames));
        openGamesTab.ValueChanged.Bind(isOn => OnTabChanged(isOn, LobbyContent.OpenGamesAndInvitations));
        (yourTurnAlertObject, invitationAlertObject) = (Ui.Badge(savedGamesTab.Owner), Ui.Badge(openGamesTab.Owner));
        // The colour is asked for whenever the button refreshes: amber while the player has no
        // saved games, paper otherwise. ShowNextStep does that refresh.
        createNewGameButton = Ui.Button<CustomInteractabilityButton_core>(window, Texts.Core.CreateRoomKey, OnNewGameRequested,
            () => _isEmpty ? PlateSet.Amber : PlateSet.Paper, "ic_createroom", tab).At(left + width - 220, top, 220, tab);

        savedGamesPanel = AddPanel(RoomListPanelType.SavedGamesPanel);
        openGamesPanel = AddPanel(RoomListPanelType.OpenGamesAndInvitationsPanel);
        backButton = MenuLook.BackButton(window, WideWindow.Left, WideWindow.Footer, 210, WideWindow.FooterHeight);
        ConnectionNotice.Build(window).At(WideWindow.Left + 230, WideWindow.Footer, 540, WideWindow.FooterHeight);
        confirmButton = MenuLook.NextButton(window, Texts.Core.Load_Game, WideWindow.Right - 280, WideWindow.Footer, 280, WideWindow.FooterHeight);
        confirmButtonSetup = confirmButton.Owner.Add<ConfirmButtonSetup>(it =>
            it.confirmButtonText = it.Owner.GetInChildren<Label>(inactive: true));

        userDetailsPanel = AddUserDetailsPanel(window, WideWindow.ListLeft - 10);
        userDetailsPanel.RequestSelectDefaultSelectable += () => SelectDefaultSelectable();
        AddUserListPanel(people, WideWindow.Left, top, WideWindow.PanelHeight);
        // Agrees with the tab that starts on and with the first value of currentContent; change
        // the three together.
        openGamesPanel.Owner.SetActive(false);

        MultiplayerRoomsListPanel_core AddPanel(RoomListPanelType type)
        {
            // The list begins 60 below the tabs' top and ends 18 above the footer, hence 60 + 18 =
            // 78.
            var place = Ui.Node(window, $"{type}").At(left, top + 60, width, WideWindow.Footer - top - 78);
            var panel = AddRoomsPanel(place, type);
            panel.OnSlectedRoomChanged += OnSelectedRoomChanged;
            panel.OnRemoveRoomRequested += OnRemoveRoomRequested;
            panel.OnDoubleClickRoomRequested += OnDoubleClickRequested;
            return panel;
        }
    }

    /// <inheritdoc cref="UserDetailsPanel_core.Build"/>
    protected virtual UserDetailsPanel_core AddUserDetailsPanel(SceneObject window, float free) =>
        UserDetailsPanel_core.Build<PlayerCard>(window, free);

    /// <summary>The list behind one of the tabs.</summary>
    protected virtual MultiplayerRoomsListPanel_core AddRoomsPanel(SceneObject place, RoomListPanelType type) =>
        MultiplayerRoomsListPanel_core.Build<MultiplayerRoomsListPanel_core>(place, type, AddRoomView);

    protected virtual UserListPanelBase_core AddUserListPanel(SceneObject people, float x, float y, float height) =>
        UserListRankedPanel_core.Build<UserListRankedPanel_core>(people, x, y, height, userDetailsPanel);

    /// <summary>A game that tells more of its rooms has rows of its own.</summary>
    protected virtual MultiplayerRoomSlotView_core AddRoomView(SceneObject row) => row.Add<RoomFacts>();

    void OnTabChanged(bool isOn, LobbyContent content)
    {
        // The tab that goes off is passed over, or its panel would be shown again.
        if (isOn)
            setActiveContent(content);
    }

    protected virtual void setContentVisible(LobbyContent content)
    {
        var (tab, other) = content == LobbyContent.SavedGames ? (savedGamesTab, openGamesTab) : (openGamesTab, savedGamesTab);
        // The switch goes by way of the tab: its change leads through OnTabChanged to
        // setActiveContent, so tab and panel can't differ.
        tab.IsOn = true;
        // While the window opens, neither knows of the other.
        other.SetIsOnWithoutNotify(false);
    }

    protected virtual void updateTabsCounters(int amountOfRooms, LobbyContent content)
    {
        // With three saved games the tab reads its name, two spaces and 3. The label is looked for
        // among inactive ones too, so that a hidden tab is counted as well.
        var isOwn = content == LobbyContent.SavedGames;
        (isOwn ? savedGamesTab : openGamesTab).Owner.GetInChildren<Label>(inactive: true)!.Words =
            $"{(isOwn ? Texts.Core.SavedGames : Texts.Core.OpenRooms)}  {amountOfRooms}";
        // Open rooms don't matter here: the button for a new game stands out when the player has
        // no game, however many could be joined.
        if (isOwn)
            _isEmpty = amountOfRooms == 0;
    }

    /// <summary>An ember stands on the tab that isn't open when something waits there.</summary>
    protected virtual void updateTabAlerts(bool isYourTurn, bool isInvited)
    {
        yourTurnAlertObject.SetActive(isYourTurn);
        invitationAlertObject.SetActive(isInvited);
    }

    void ShowNextStep(bool isOwn)
    {
        // A badge needs both something waiting and the other tab being open. With both flags set
        // and the saved games open, just the one for invitations is lit.
        updateTabAlerts(_isYourTurn && !isOwn, _isInvited && isOwn);
        confirmButtonSetup!.Setup(isOwn ? ConfirmButtonTextType.LoadGame : ConfirmButtonTextType.Join);
        // _isEmpty may have changed since the button was last drawn.
        createNewGameButton.RefreshState(instant: true);
    }
}
