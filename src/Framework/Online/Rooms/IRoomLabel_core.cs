using Movra.Online.Support;

namespace Movra.Online;

/// <summary>A room as the list of rooms shows it.</summary>
public interface IRoomLabel_core : IGetCopy_core<IRoomLabel_core>
{
    string? GetRoomId();
    string? GetRoomName();
    RoomPublicCustomData_Core? GetRoomPublicCustomData();
    RoomLobbyState GetLobbyState();
    bool IsPasswordProtected();
    int GetMaxPlayers();
    int GetActorsCount();
    TimeLimit GetTimeLimit();
    MatchType_core GetRoomType();
}
