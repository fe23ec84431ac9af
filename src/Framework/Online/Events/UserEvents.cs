/*
 * Declares the signatures that report users, as a list, singly or by id alone.
 */
using Movra.Online.Data.Users;
using Movra.Online.Nakama;

namespace Movra.Online.Events.Users;

public delegate void OnUsersListReceivedEventHandler(List<IOnlineUser_core> usersList);
public delegate void OnLastOnlineUsersListReceivedEvent_core(LastOnlineList lastOnlineList);
/// <summary>
/// Keyed by a string, so one call can update several users.
/// </summary>
public delegate void OnTrackedUsersOnlineStatusUpdateEventHandler_core(Dictionary<string, IOnlineUser_core> lastOnlineList);
public delegate void OnOnlineUserEvent_core(IOnlineUser_core onlineUser);
public delegate void OnUserOfIdEventHandler_core(string userId);
