using Movra.Online.Data.Users;
using Movra.Online.Events;
using Movra.Online.Events.Users;

namespace Movra.Online;

/// <summary>The other players: friends, who was here lately, whom one doesn't want to see.</summary>
public interface IUsersSystem_core
{
    event OnUsersListReceivedEventHandler? OnBlockedUsersListReceived;
    event OnUsersListReceivedEventHandler? OnFriendsListReceived;

    /// <summary>The newest comes first.</summary>
    event OnUsersListReceivedEventHandler? OnLastOnlineUsersListReceived;
    event OnTrackedUsersOnlineStatusUpdateEventHandler_core? OnTrackedUsersOnlineStatusUpdateReceived;
    event SimpleOnlineEvent_core? OnFriendAdded;
    event OnUserOfIdEventHandler_core? OnCantAddFriendOfId;
    event SimpleOnlineEvent_core? OnFriendDeleted;
    event OnOnlineUserEvent_core? OnOnlineUserFoundByNameOrEmail;

    /// <summary>Says the key of a text when the server can't be reached, and else nothing.</summary>
    event SimpleOnlineFailureEvent_core? OnFindUserByNameOrEmailFailed;

    List<IOnlineUser_core> GetCachedFriendList();
    bool IsUserOnline(string userId);
    List<IOnlineUser_core> GetCachedLastOnlineUsers();
    bool IsInitialBroadcastCompleted { get; }

    // A true says only that the request was started; how it went is told by the events.
    bool AddFriend(string userID);
    bool DeleteFriend(string userID);
    bool IsUserBlocked(string userId);
    bool BlockUser(string userId);
    bool UnblockUser(string userId);
    bool RequestRefreshFriendList();
    bool RequestRefreshLastOnlineUsers();

    /// <param name="onUsersListReceived">Not called when none of them is known.</param>
    bool RequestInfoAboutUsersOfId(List<string>? usersId, Action<List<IOnlineUser_core>>? onUsersListReceived);

    bool RequestInfoAboutUserOfNameOrEmail(Dictionary<string, string>? parameterForUserSearch);

    /// <summary>Follows exactly these players from now on.</summary>
    bool RequestStartTrackingOnlineStatusUsersOfIds(List<string>? userIDsList);
}
