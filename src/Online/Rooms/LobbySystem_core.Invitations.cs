/*
 * Sends and refuses invitations and answers questions about them. The two requests check their
 * input and the connection, start an async method and return at once, so true means only that the
 * attempt began. Invitations from others arrive by way of the lists: a connection or a
 * notification calls RefreshLobbyLoop, which can renew cachedRoomsFromInvites.
 */
using Movra.Logic;
using Movra.Online.Events.Invitations;
using Movra.Online.Nakama.Messages;
using Newtonsoft.Json;

namespace Movra.Online.Nakama.V1.Lobby;

/// <summary>Asks others into the room, and answers when others ask.</summary>
public partial class LobbySystem_core
{
    public event OnPlayerInvitedEvent_core? OnPlayerInvited;

    protected override void onSocketInjected()
    {
        // Whoever has just signed in is waiting for the lists.
        socket!.Connected += RefreshLobbyLoop;
        // The server has told the player something, which may be an invitation.
        socket.ReceivedNotification += _ => RefreshLobbyLoop();
    }

    public bool RequestInvitePlayerToCurrentRoom(string targetNakamaUserId)
    {
        if (string.IsNullOrWhiteSpace(targetNakamaUserId) || !isConnected())
            return false;
        invite(targetNakamaUserId);
        return true;
    }

    /// <summary>
    /// The cached list isn't touched, so the room still counts as an invitation until a refresh has
    /// read the list again.
    /// </summary>
    public bool RequestRefuseInvitation(string roomId)
    {
        if (string.IsNullOrEmpty(roomId) || !isConnected())
            return false;
        refuse(roomId);
        return true;
    }

    public List<IRoomLabel_core> GetCachedRoomsFromInvites() => cachedRoomsFromInvites.ConvertAll(room => room.GetCopy());
    /// <summary>
    /// A null label becomes an empty id, for which Find gives null, so the answer is false.
    /// </summary>
    public bool IsLocalPlayerInvitedToRoom(IRoomLabel_core? roomLabel) => IsLocalPlayerInvitedToRoom(roomLabel?.GetRoomId() ?? "");
    public bool IsLocalPlayerInvitedToRoom(string roomId) => Find(cachedRoomsFromInvites, roomId) != null;

    /// <summary>
    /// A declined invitation doesn't count here, so for somebody who refused this is false and the
    /// next method true.
    /// </summary>
    public bool WasPlayerInvitedToCurrentRoom(string userId) => wasInvited(userId, InvitationStatus.Sent, InvitationStatus.Accepted);
    public bool WasInvitationToCurrentRoomDeclinedByPlayerOfId(string userId) => wasInvited(userId, InvitationStatus.Declined);

    /// <summary>
    /// Outside of a room the chain gives null, which the comparison with true turns into false.
    /// </summary>
    bool wasInvited(string userId, params InvitationStatus[] statuses) =>
        roomSystem?.RoomState?.invitationsData.players.Any(player =>
            player.userId == userId && statuses.Contains(player.currentInvitationStatus)) == true;

    /// <summary>
    /// The event is raised only if isDone reports that the message was sent; the caller of the
    /// request has long had its answer by then.
    /// </summary>
    async void invite(string targetUserId)
    {
        DebugLogger_core.Log($"Attempt to send invitation to user: {targetUserId}", DebugLogType.OnlineLogic);
        if (await isDone(socket!.SendToRoomAsync(CurrentRoomID, RoomOpCode.INVITE_PLAYER, new SendInvitationOpData { userId = targetUserId })))
            OnPlayerInvited?.Invoke(targetUserId);
    }

    async void refuse(string roomId) =>
        await isDone(socket!.RpcAsync("reject_invitation", JsonConvert.SerializeObject(new RoomRequest(roomId))));
}
