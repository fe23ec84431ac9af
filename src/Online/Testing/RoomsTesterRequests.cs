using Movra.Online.Nakama.Messages;

namespace Movra.Online.Nakama.Testing;

/// <summary>The functions of the server that only developers may call.</summary>
static class RoomsTesterConsts_core
{
    public const string GetRoomStateRPCName = "get_room_state", GetRoomOfUserRPCName = "get_room_of_user",
        GetRoomOfAnyUserRPCName = "get_matches_of_other_user", AddRoomToUserListRPCName = "add_room_to_user_list", CreateRoomRPCName = "create_match";
}

// What they are asked with. Each carries the developers' pass phrase.

record GetRoomsOfAnyUserRPCRequest(string userId, string a_dev);
record GetRoomOfUserRPCRequest(string userId, string matchId, string a_dev);
record GetRoomStateRPCRequest(string matchId, string a_dev);
record CreateRoomWithStateRPCRequest(string stringified_state, string a_dev);
record AddRoomToListOfUserRPCRequest(string userId, string matchId, string stringified_matchDataInUserGames, string a_dev);

/// <summary>All games in which somebody has a seat.</summary>
record GetRoomOfAnyUserRPCResponse_core(List<RoomOfAnyUserListElement_core>? Objects);

/// <param name="Key">The room's id.</param>
record RoomOfAnyUserListElement_core(string Key, MatchDataInUserGames? Value);
