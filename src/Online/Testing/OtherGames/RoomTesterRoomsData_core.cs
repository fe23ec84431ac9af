using Movra.Logic;
using Newtonsoft.Json;

namespace Movra.Online.Testing;

public enum TestState_core { NotTested = 0, InProgress = 1, Tested_OK = 2, Tested_ERROR = 3, CantJoin = 4 }

/// <summary>A room that was found on the server, and how far its test has come.</summary>
public struct RoomInfo_core
{
    public string? UserID, RoomID;

    /// <summary>As the server tells it.</summary>
    public long LastMadeMoveTime;

    public TestState_core TestState;
    public List<string>? Messages;
    public int JoinAttempts;

    public void SetMessages(List<string> messages) => Messages = [.. messages];

    public void AddMessage(string? message)
    {
        if (!string.IsNullOrEmpty(message))
            (Messages ??= []).Add(message);
    }
}

/// <summary>The rooms of a search. They are kept in a file, since a test may take the whole program with it.</summary>
public sealed class RoomTesterRoomsData_core
{
    const string FileName = "roomTesterRoomData.json";

    public List<RoomInfo_core> LastActiveRooms { get; set; } = [];
    public List<string> LastActiveUsers { get; set; } = [];

    static string File => SaveDataHandler_core.GetPathForFile(FileName);

    public static void SaveDataToFile(RoomTesterRoomsData_core? data)
    {
        if (data != null)
            SaveDataHandler_core.SaveStringToFile(JsonConvert.SerializeObject(data), File);
    }

    public static RoomTesterRoomsData_core? LoadSavedDataIfExisting()
    {
        try
        {
            return JsonConvert.DeserializeObject<RoomTesterRoomsData_core>(SaveDataHandler_core.LoadStringFromFile(File));
        }
        catch (JsonException error)
        {
            DebugLogger_core.LogError($"{FileName} can't be read: {error.Message}");
            return null;
        }
    }

    /// <summary>Where somebody played last comes first.</summary>
    public void SortRooms() => LastActiveRooms = [.. LastActiveRooms.OrderByDescending(room => room.LastMadeMoveTime)];

    // The place of the first room in that state, or -1; and that room, or an empty one.

    public int GetFirstNotTestedRoomId() => Find(TestState_core.NotTested);
    public int GetInProgressRoomId() => Find(TestState_core.InProgress);
    public RoomInfo_core GetFirstNotTestedRoomInfo() => LastActiveRooms.ElementAtOrDefault(GetFirstNotTestedRoomId());
    public RoomInfo_core GetInProgressRoomInfo() => LastActiveRooms.ElementAtOrDefault(GetInProgressRoomId());

    public void SetFirstNotTestedRoomInfo(RoomInfo_core room) => Replace(GetFirstNotTestedRoomId(), room);
    public void SetInProgressRoomInfo(RoomInfo_core room) => Replace(GetInProgressRoomId(), room);

    public void DeleteDuplicates() => LastActiveRooms = [.. LastActiveRooms.DistinctBy(room => room.RoomID)];

    /// <param name="count">0 leaves them all.</param>
    public void Trim(int count)
    {
        if (count > 0)
            LastActiveRooms = [.. LastActiveRooms.Take(count)];
    }

    int Find(TestState_core state) => LastActiveRooms.FindIndex(room => room.TestState == state);

    void Replace(int place, RoomInfo_core room)
    {
        if (place >= 0)
            LastActiveRooms[place] = room;
    }
}
