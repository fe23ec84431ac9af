namespace Movra.Online.Nakama.Testing;

/// <summary>The games of one run of the rooms tester, and which of them is next. It outlives the scenes that the run goes through.</summary>
public sealed class RoomsToTestData_core
{
    public List<LastActiveRoom_core> RoomsToTest { get; } = [];
    public int CurrentRoomId { get; set; } = -1;

    public LastActiveRoom_core? CurrentRoom => RoomsToTest.ElementAtOrDefault(CurrentRoomId);

    public void AddMessageToCurrentRoom(string message) => CurrentRoom?.Messages.Add(message);
    public void AddMessagesToCurrentRoom(IEnumerable<string> messages) => CurrentRoom?.Messages.AddRange(messages);
    public void SetErrorOccuredToCurrentRoom(bool hasError) => CurrentRoom?.ErrorDuringTesting = hasError;

    public void Clear()
    {
        RoomsToTest.Clear();
        CurrentRoomId = 0;
    }
}

/// <summary>A game that somebody played lately, and what came of playing it again.</summary>
/// <param name="userId">On whose list it was found.</param>
public sealed class LastActiveRoom_core(string userId, string oryginalRoomId)
{
    public string UserID => userId;
    public string OryginalRoomID => oryginalRoomId;
    public string CopiedRoomID { get; set; } = "";
    public List<string> Messages { get; } = [];
    public bool ErrorDuringTesting { get; set; }
}
