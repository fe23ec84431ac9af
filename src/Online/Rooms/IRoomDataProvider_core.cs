using Movra.Online.Nakama.Messages;

namespace Movra.Online.Data.Room;

/// <summary>Makes of what the server tells of rooms what the windows show. Each answers null for what isn't a room.</summary>
public interface IRoomDataProvider_core
{
    IRoomLabel_core? GetRoomDataLabelFromLobbyCastedRoom((string RoomId, string Data) roomIdAndDataTuple);
    ISavedRoom_core? GetSavedRoomDataFromCastedRoom((string RoomId, string Data) roomIdAndDataTuple);
    IRoomLabel_core? GetIRoomLabelFromRoomLabel(string roomId, RoomLabel? roomLabel);
    ISavedRoom_core? GetSavedRoomDataFromMatchDataInUserGames(string roomId, MatchDataInUserGames? roomDataInUserGames);
}

/// <summary>Adds what a game wants to say of a new room.</summary>
public interface IRoomCustomDataProvider_core
{
    void SetCustomRoomCreationData(ref Dictionary<string, string> roomCreationData, RoomPublicCustomData_Core? roomPublicCustomData);
}
