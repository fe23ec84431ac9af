/*
 * Declares the signatures for lists of rooms and recent users, and for what happens to a single
 * room.
 */
using Movra.Online.Nakama;

namespace Movra.Online.Events.Lobby;

public delegate void OnLobbyRoomsInfoReceivedEvent_core(List<IRoomLabel_core> roomList);
public delegate void OnLobbyUserRoomsInfoReceivedEvent_core(List<ISavedRoom_core> roomList);
public delegate void OnLastOnlineUsersListReceivedEvent_core(LastOnlineList lastOnlineList);
public delegate void OnRoomJoinedEvent_core(string roomId);
public delegate void OnRoomCreatedEvent_core(string roomId);
public delegate void OnRoomLeftEvent_core(string roomId);
public delegate void OnRoomAbandoned_core(string roomId);
/// <summary>
/// Names the room besides the error, whereas ILobbySystem_core.OnJoinedError passes on a text
/// alone.
/// </summary>
public delegate void OnMatchmakingRoomJoinedError_core(string roomId, string error);
