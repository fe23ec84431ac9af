/*
 * Shows one group of rooms as a heading with a count above a column of rows. Build lays out the
 * section once and fixes the type of room and whether its rows are removable. Show can then be
 * called with each new list of rooms: it matches the rows to them, updates the count and hides
 * both parts when the list is empty. The caller supplies the function that makes a row, so the
 * group doesn't depend on a particular kind.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms;
using Movra.Online;
using Movra.Runtime;
using static Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms.MultiplayerRoomSlotView_core;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V1.Lobby;

/// <summary>Rooms below a heading that counts them. Without rooms there is neither.</summary>
public sealed class SingleRoomsListView_core : Component
{
    public enum RoomListLabelType { Invalid = 0, Invitations = 1, SavedGamesYourTurn = 2, SavedGamesOpponensTurn = 3, OpenGames = 4 }

    Label AmountOfRoomsText = null!;
    SceneObject HeaderObject = null!, RoomsListElementsContainer = null!;
    MultiplayerRoomSlotType _type;
    bool _isRemovable;

    /// <summary>
    /// Filled and kept in step by Show; the rows' own objects live in RoomsListElementsContainer.
    /// </summary>
    public List<RoomListElement_core> RoomListElements { get; } = [];

    public static SingleRoomsListView_core Build(SceneObject list, RoomListLabelType label, MultiplayerRoomSlotType type, bool isRemovable)
    {
        var title = GetRoomListLabelTitleLocalized(label);
        var section = Ui.Column(list, $"{title}", spacing: 5);
        var header = Ui.Row(section, "Heading", spacing: 10).Sized(height: 34);
        Ui.Heading(header, title, 20);
        var count = Ui.Heading(header, "", 20);
        count.Colour = Colours.OffText;
        // The column for the rows is created after the heading in the same section, which places
        // it below.
        return section.Add<SingleRoomsListView_core>(it =>
        {
            (it.HeaderObject, it.AmountOfRoomsText, it._type, it._isRemovable) = (header, count, type, isRemovable);
            it.RoomsListElementsContainer = Ui.Column(section, "Rooms", spacing: 5);
        });
    }

    /// <summary>
    /// Invalid and unknown labels give an empty title.
    /// </summary>
    public static Text GetRoomListLabelTitleLocalized(RoomListLabelType label) => label switch
    {
        RoomListLabelType.Invitations => Texts.Core.Invitations,
        RoomListLabelType.SavedGamesYourTurn => Texts.Core.YourTurn,
        RoomListLabelType.SavedGamesOpponensTurn => Texts.Core.Awaiting,
        RoomListLabelType.OpenGames => Texts.Core.OpenRooms,
        _ => "",
    };

    public void Show(IReadOnlyList<IRoomLabel_core> rooms, Func<SceneObject, RoomListElement_core> create)
    {
        // Rows are paired with rooms by room id, so the row of a room that stays can keep its
        // state. New rows are made inside the container, and Setup gives a row its room along with
        // the type and removability fixed in Build.
        RoomListElements.Match(rooms, (row, room) => row.RoomID == room.GetRoomId(), () => create(RoomsListElementsContainer),
            (row, room) => row.Setup(room, _type, _isRemovable));
        AmountOfRoomsText.Text = $"{rooms.Count}";
        // Only the heading and the rows are hidden; the section object itself stays active.
        HeaderObject.SetActive(rooms.Count > 0);
        RoomsListElementsContainer.SetActive(rooms.Count > 0);
    }

    /// <summary>
    /// Null when no row has this id.
    /// </summary>
    public RoomListElement_core? GetRoomWithId(string roomId) => RoomListElements.Find(row => row.RoomID == roomId);
}
