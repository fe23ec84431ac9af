/*
 * Plays through the room tester with an answer held in constants instead of one from a server.
 * Starting a search fills the room list from that answer, and each press on continue marks the
 * next untested room as passed. Both save the list to a file and log what they did. The button for
 * a specific room only logs parameters.
 */
using Movra.Online.Testing;
using Movra.Runtime;

namespace Movra.Desktop.Gallery;

/// <summary>The older test of rooms with a server that doesn't exist: it shows what would be asked, and knows the answers.</summary>
sealed class InventedRoomTester : RoomTester_core
{
    /// <summary>
    /// The games are wrapped in the helper's own prefix and suffix, so that its parser reads them
    /// like a response.
    /// </summary>
    const string App = "emberline", Me = "tester", Games = """{"night_7":{"glm":1700000000},"mill_2":{"glm":1700000900}}""",
        Answer = RoomTesterPlayfabHelper_core.ResponsePrefix + Games + RoomTesterPlayfabHelper_core.ResponseSuffix;

    readonly RoomTesterPlayfabHelper_core _requests = new("secret");

    public static void Build(SceneObject stage) => Build<InventedRoomTester>(stage);

    protected override void onStarNewSearchButtonClicked()
    {
        CurrentState = RoomTesterProcedure_core.CreatingLastActiveRoomList;
        roomsAndPlayersData = new() { LastActiveRooms = RoomTesterPlayfabHelper_core.GetRoomNamesFromResponse(Answer) };
        // Duplicates go and the order is settled before saving, so the file and the log show the
        // same list.
        roomsAndPlayersData.DeleteDuplicates();
        roomsAndPlayersData.SortRooms();
        RoomTesterRoomsData_core.SaveDataToFile(roomsAndPlayersData);
        log($"{_requests.GetJsonParamsForGetPlayersActiveRoomsList(App, Me)}\n\n"
            + string.Join('\n', roomsAndPlayersData.LastActiveRooms.Select(room => room.RoomID)), isError: false);
        CurrentState = RoomTesterProcedure_core.None;
    }

    protected override void onContinueSearchButtonClicked()
    {
        var room = roomsAndPlayersData.GetFirstNotTestedRoomInfo();
        // A room without an id means that none is left to test; nothing is saved or logged then.
        if (room.RoomID == null)
            return;
        room.TestState = TestState_core.Tested_OK;
        // The changed room is handed back before the save, so that the file contains its new
        // state.
        roomsAndPlayersData.SetFirstNotTestedRoomInfo(room);
        RoomTesterRoomsData_core.SaveDataToFile(roomsAndPlayersData);
        log($"{room.RoomID}: {room.TestState}", isError: false);
    }

    /// <summary>
    /// Logs the parameters for deleting a game, filled from the two text fields; nothing is sent
    /// from here.
    /// </summary>
    protected override void onTestSpecificRoomButtonClicked() => log(
        _requests.GetJsonParamsForDeleteGameFormServer(App, specificRoomPlayerIdTextField.Text, specificRoomIdTextField.Text), isError: false);
}
