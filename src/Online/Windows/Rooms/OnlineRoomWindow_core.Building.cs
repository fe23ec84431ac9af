/*
 * Builds the room window's controls and writes the state of the room into them. Build runs Fill
 * once, which creates the seats, the status strip, the buttons and the panels and attaches the
 * seat handlers. Afterwards the refresh methods and ShowStatus are called again and again from the
 * window's refresh, and they reuse those controls instead of making new ones, except for the row
 * of facts. Derived windows vary the parts through the virtual Add methods and MostSeats.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.OnlineRoom;

public abstract partial class OnlineRoomWindow_core
{
    const int SeatsInRow = 4;
    const float SeatGap = 14;

    readonly List<UserInRoomSlot_core> _slots = [];
    Label _title = null!, gameStatusDescriptionLabelLocalization = null!;
    Image _statusSign = null!;
    SceneObject _facts = null!;
    (TimeLimit Pace, bool IsLocked)? _shownFacts;

    public UserDetailsPanel_core userDetailsPanel { get; private set; } = null!;
    public UserListPanelBase_core userListPanel { get; private set; } = null!;

    public static T Build<T>(SceneObject stage) where T : OnlineRoomWindow_core, new()
    {
        var window = Fireside.Wide(stage, Texts.Online.PlayOnline);
        return window.Add<T>(it => it.Fill(window));
    }

    /// <summary>
    /// MostSeats and the Add methods are called from here, while the window is still being built,
    /// so overrides can't count on a room being there.
    /// </summary>
    void Fill(SceneObject window)
    {
        const float left = WideWindow.ListLeft, width = WideWindow.ListWidth;
        _title = window.GetInChildren<Label>(inactive: true)!;
        // The title will show a room name that a player typed, so markup in it has to appear as
        // plain characters.
        _title.Style = _title.Style with { Rich = false };
        WideWindow.AddCorner(this);
        var people = Ui.Node(window, "People");
        _facts = Ui.Row(window, "Facts", spacing: 8).At(left, WideWindow.Top, width, 30);
        // More rows have to do with the height of one.
        var rows = (MostSeats + SeatsInRow - 1) / SeatsInRow;
        var seatWidth = (width - (SeatsInRow - 1) * SeatGap) / SeatsInRow;
        // All rows together are as tall as a single one would be. For a seat 160 wide, one row is
        // 150 * 4 / 3 + 110 = 310 high; two rows get (310 - 14) / 2 = 148 each, and 148 + 14 + 148
        // is 310 again.
        var seatHeight = ((seatWidth - 10) * 4 / 3 + 110 - (rows - 1) * SeatGap) / rows;
        for (var seat = 0; seat < MostSeats; seat++)
        {
            // Seats run from left to right, then down: seat 5 gives row 1, column 1, the second
            // place in the second row.
            var (row, column) = Math.DivRem(seat, SeatsInRow);
            var place = Ui.Plate(window, "Panel").Owner.At(left + column * (seatWidth + SeatGap),
                WideWindow.Top + 46 + row * (seatHeight + SeatGap), seatWidth, seatHeight);
            var slot = AddSlot(place);
            slot.OnDeleteButtonOrLeaveRoomClicked += OnDeleteAIPlayeOrLeaveRoomrButtonClicked;
            slot.OnAbandonButtonClicked += _ => OnAbandonRoomRequested();
            slot.OnAddAIButtonClicked += OnAddAI;
            slot.OnAITypeChanged += OnAITypeChanged;
            _slots.Add(slot);
        }
        var strip = Ui.Plate(window, "Panel").Owner.At(left, WideWindow.Footer - 74, width, 56);
        _statusSign = Ui.Sign(strip, "Clock", Colours.PaperEdge, 28).At(20, 14, 28, 28);
        gameStatusDescriptionLabelLocalization = Ui.Text(strip, "", 20).Shrinking(14, wrap: true).At(62, 4, width - 80, 48);

        backButton = Ui.Button<CustomInteractabilityButton_core>(window, Texts.Core.Abandon, sign: "Back", height: WideWindow.FooterHeight)
            .At(WideWindow.Left, WideWindow.Footer, 210, WideWindow.FooterHeight);
        GamepadButtonIcon.Build(backButton.Owner, ActionType.Back, alwaysVisible: true);
        confirmButton = MenuLook.NextButton(window, Texts.Core.StartGame, WideWindow.Right - 280, WideWindow.Footer, 280, WideWindow.FooterHeight);
        userDetailsPanel = AddUserDetailsPanel(window, WideWindow.ListLeft - 10);
        userDetailsPanel.RequestSelectDefaultSelectable += () => SelectDefaultSelectable();
        // Comes after userDetailsPanel, which AddUserListPanel hands on to the list.
        userListPanel = AddUserListPanel(people, WideWindow.Left, WideWindow.Top, WideWindow.PanelHeight);
    }

    /// <inheritdoc cref="UserDetailsPanel_core.Build"/>
    protected virtual UserDetailsPanel_core AddUserDetailsPanel(SceneObject window, float free) =>
        UserDetailsPanel_core.Build<PlayerCard>(window, free);

    protected virtual UserListPanelBase_core AddUserListPanel(SceneObject people, float x, float y, float height) =>
        UserListPanel_core.Build<UserListPanel_core>(people, x, y, height, userDetailsPanel);

    /// <summary>A game for more players has room for all of them, up to eight.</summary>
    protected virtual int MostSeats => 4;

    /// <summary>A game that tells more of its players has seats of its own.</summary>
    protected virtual UserInRoomSlot_core AddSlot(SceneObject place) => place.Add<RoomSeat>();

    protected virtual void refreshPlayersList(List<IActorData_core> actors, int maxPlayers, bool isLocalPlayerRoomOwner)
    {
        // With four slots, room for three and two actors, the first two slots get their actor, the
        // third gets null and so counts as free, and the fourth is hidden. Slots are never added
        // here, so a game for more players than MostSeats has to override it.
        for (var seat = 0; seat < _slots.Count; seat++)
        {
            _slots[seat].SetWholeSlotActive(seat < maxPlayers);
            if (seat >= maxPlayers)
                continue;
            _slots[seat].InjectSystems(systemsProvider!);
            _slots[seat].SetPlayerInfo(actors.ElementAtOrDefault(seat), isLocalPlayerRoomOwner);
        }
    }

    protected virtual void refreshRoomDetailsControls()
    {
        // The label can't be null when refreshWindowDetails calls this, as it checks IsThere
        // first. Other callers must do the same.
        var room = roomSystem.GetRoomLabel()!;
        _title.Text = PlayerText.Tidy(room.GetRoomName(), PlayerText.LongestName).ToUpperInvariant();
        // The window refreshes every two seconds, but the row is rebuilt only when pace or lock
        // differ from what it shows. The tuples compare by value, and the null at the start
        // differs from any of them.
        var facts = (room.GetTimeLimit(), room.IsPasswordProtected());
        if (facts == _shownFacts)
            return;
        _shownFacts = facts;
        // Without this the new facts would be added behind the old ones.
        _facts.Empty();
        AddFact("Clock", MultiplayerRoomSlotView_core.NameOf(room.GetTimeLimit()));
        if (room.IsPasswordProtected())
            AddFact("Lock", Texts.Lobby.WithPassword);
    }

    /// <summary>
    /// The gap at the end sets one fact apart from the next, wider than the row's own spacing
    /// between a sign and its text.
    /// </summary>
    void AddFact(string sign, Text text)
    {
        Ui.Sign(_facts, sign, Colours.PaperEdge, 20);
        Ui.Text(_facts, text, 18);
        Ui.Node(_facts, "Gap").Sized(width: 18);
    }

    /// <summary>
    /// canStart tells whether the room is ready, not whether the button can be pressed: once the
    /// host has started the game, the button is off while the strip keeps its fire and amber.
    /// </summary>
    void ShowStatus(Text status, bool canStart)
    {
        gameStatusDescriptionLabelLocalization.Words = status;
        gameStatusDescriptionLabelLocalization.Colour = canStart ? Colours.Light : Colours.Text;
        _statusSign.Sprite = Sprites.Get(canStart ? "UI/Fire" : "UI/Clock");
        _statusSign.Colour = canStart ? Colours.Amber : Colours.PaperEdge;
    }
}
