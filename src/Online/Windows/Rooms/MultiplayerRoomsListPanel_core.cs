/*
 * Shows two lists of rooms one below the other and lets the player choose a single room across
 * both. Build lays out the two sections and leaves them hidden; UpdateDisplayingList fills them,
 * lending them CreateRow to make rows, and then restores choice and focus. What happens to a row
 * comes back through the handlers that CreateRow attaches, which even out the selection over both
 * sections and pass the row on in the panel's events, along with the panel's type. No field holds
 * the choice: it is read from the rows' own IsOn.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms;
using Movra.Online;
using Movra.Runtime;
using static Movra.ControllersAndViews.Online.SecondArchitecture.V1.Lobby.SingleRoomsListView_core;
using static Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms.MultiplayerRoomSlotView_core;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V1.Lobby;

/// <summary>One page of the lobby: what concerns the player at once, then the rest. One room of both can be chosen.</summary>
public class MultiplayerRoomsListPanel_core : Component
{
    public enum RoomListPanelType { Invalid, SavedGamesPanel, OpenGamesAndInvitationsPanel }

    /// <summary>
    /// The row is null when a row was switched off and nothing is chosen any more. Only
    /// OnSlectedRoomChanged reports that; the other two events hand over the row they are about.
    /// </summary>
    public delegate void OnRoomSelectedHandler(RoomListElement_core? row, RoomListPanelType panel);

    RoomListPanelType roomListPanelType;
    SceneObject NoRoomsHereElement = null!;
    Func<SceneObject, MultiplayerRoomSlotView_core> _addRoomView = null!;

    /// <summary>Seen in this order.</summary>
    SingleRoomsListView_core additionaRoomslListView = null!, singleGameRoomsListView = null!;

    public event OnRoomSelectedHandler? OnSlectedRoomChanged;
    public event OnRoomSelectedHandler? OnRemoveRoomRequested;
    public event OnRoomSelectedHandler? OnDoubleClickRoomRequested;

    public RoomListElement_core? CurrentlySelectedRoomListElement => Rows.FirstOrDefault(row => row.IsOn);
    public bool IsAnyRoomSelected => CurrentlySelectedRoomListElement != null;

    /// <summary>
    /// Put together anew at each use, so it follows the sections as they change. The additional
    /// rooms come first, which decides the match when FirstOrDefault searches.
    /// </summary>
    IEnumerable<RoomListElement_core> Rows => additionaRoomslListView.RoomListElements.Concat(singleGameRoomsListView.RoomListElements);

    /// <param name="addRoomView">Puts what a row tells of its room into the row.</param>
    public static T Build<T>(SceneObject place, RoomListPanelType type, Func<SceneObject, MultiplayerRoomSlotView_core> addRoomView)
        where T : MultiplayerRoomsListPanel_core, new()
    {
        var isSaved = type == RoomListPanelType.SavedGamesPanel;
        var list = Ui.ScrollView(place).Content.Owner;
        list.Get<VerticalGroup>()!.Spacing = 6;
        var nothing = Ui.Nothing(place, "ic_newgame", isSaved ? Texts.Lobby.NoGames : Texts.Lobby.NoOpenGames);
        nothing.Rect.Fill(0, 0, 1, 1, 0, 60, 0, 60);
        nothing.SetActive(false);
        return place.Add<T>(it =>
        {
            (it.roomListPanelType, it.NoRoomsHereElement, it._addRoomView) = (type, nothing, addRoomView);
            it.additionaRoomslListView = isSaved
                ? SingleRoomsListView_core.Build(list, RoomListLabelType.SavedGamesYourTurn, MultiplayerRoomSlotType.SavedRoom, isRemovable: true)
                : SingleRoomsListView_core.Build(list, RoomListLabelType.Invitations, MultiplayerRoomSlotType.Invitation, isRemovable: true);
            it.singleGameRoomsListView = isSaved
                ? SingleRoomsListView_core.Build(list, RoomListLabelType.SavedGamesOpponensTurn, MultiplayerRoomSlotType.SavedRoom, isRemovable: true)
                : SingleRoomsListView_core.Build(list, RoomListLabelType.OpenGames, MultiplayerRoomSlotType.OpenRoom, isRemovable: false);
            // Until the first UpdateDisplayingList neither the sections nor the note about an
            // empty list can be seen, so the page doesn't claim that there are no rooms before it
            // has been given any.
            it.additionaRoomslListView.Owner.SetActive(false);
            it.singleGameRoomsListView.Owner.SetActive(false);
        });
    }

    /// <summary>The chosen room stays chosen and the focus where it was, if the room is still there.</summary>
    public virtual void UpdateDisplayingList(IReadOnlyList<IRoomLabel_core> rooms, IReadOnlyList<IRoomLabel_core> additionalRooms)
    {
        // Choice and focus are noted before Show changes the rows. The choice is kept as an ID,
        // because the room may have another row afterwards.
        var selected = CurrentlySelectedRoomListElement?.RoomID;
        var focused = Rows.FirstOrDefault(row => row.Owner.Get<SelectableComponent>() is { Selected: true });
        additionaRoomslListView.Owner.SetActive(true);
        singleGameRoomsListView.Owner.SetActive(true);
        singleGameRoomsListView.Show(rooms, CreateRow);
        additionaRoomslListView.Show(additionalRooms, CreateRow);
        // Counts both lists: with no rooms and one invitation the sum is 1, and the note stays
        // hidden.
        NoRoomsHereElement.SetActive(rooms.Count + additionalRooms.Count == 0);
        Owner.GetInParents<MenuWindowBase>()?.RefreshSelectables();
        // Either may have moved to the other section.
        if (selected != null)
            SelectRoomWithId(selected);
        // Focus moves only if the room now has a different row. If the same row still stands for
        // it, or the room is gone, nothing is entered.
        if (focused != null && GetRoomListElementWithRoomId(focused.RoomID) is { } row && row != focused)
            row.Owner.Get<SelectableComponent>()?.Enter(NavigationDirection.DOWN, true);
    }

    /// <summary>
    /// An unknown ID finds no row, and the null that results switches off the whole selection.
    /// </summary>
    public virtual void SelectRoomWithId(string roomId) => DeselectAllListElements(GetRoomListElementWithRoomId(roomId));

    public RoomListElement_core? GetRoomListElementWithRoomId(string roomId) =>
        additionaRoomslListView.GetRoomWithId(roomId) ?? singleGameRoomsListView.GetRoomWithId(roomId);

    public virtual void DeselectAllListElements(RoomListElement_core? exception)
    {
        foreach (var row in Rows)
            row.SetSelectionState(row == exception);
    }

    /// <param name="addRoomView">Puts what it tells of its room into the row.</param>
    protected virtual RoomListElement_core AddRow(SceneObject list, Func<SceneObject, MultiplayerRoomSlotView_core> addRoomView) =>
        RoomListElement_core.Build<RoomListElement_core>(list, addRoomView);

    /// <summary>
    /// Rows of both sections get the same handlers, and that is what lets a choice in one section
    /// clear the other. A derived class changes the row in AddRow and needn't attach these itself.
    /// </summary>
    RoomListElement_core CreateRow(SceneObject list)
    {
        var row = AddRow(list, _addRoomView);
        row.OnSelectListElement += OnListElementSelectionStateChanged;
        row.OnDeselectListElement += OnListElementSelectionStateChanged;
        row.OnRemoveListElement += removed => OnRemoveRoomRequested?.Invoke(removed, roomListPanelType);
        row.OnDoubleClickListElement += OnListElementDoubleClicked;
        return row;
    }

    protected virtual void OnListElementSelectionStateChanged(RoomListElement_core row)
    {
        // A row that was switched off leads to null here, so the rest are switched off too and
        // listeners hear that nothing is chosen.
        var selected = row.IsOn ? row : null;
        DeselectAllListElements(selected);
        OnSlectedRoomChanged?.Invoke(selected, roomListPanelType);
    }

    protected virtual void OnListElementDoubleClicked(RoomListElement_core row)
    {
        // The selection is settled and announced before the double click is, so whoever answers
        // the latter can already rely on CurrentlySelectedRoomListElement.
        DeselectAllListElements(row);
        OnSlectedRoomChanged?.Invoke(row, roomListPanelType);
        OnDoubleClickRoomRequested?.Invoke(row, roomListPanelType);
    }
}
