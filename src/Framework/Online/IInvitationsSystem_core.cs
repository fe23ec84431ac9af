/*
 * Defines how invitations are sent, refused and looked up, with an event for an invited player.
 * Requests return a bool at once rather than a task.
 */
using Movra.Online.Events.Invitations;

namespace Movra.Online;

/// <summary>Asks others into the room, and answers when others ask.</summary>
public interface IInvitationsSystem_core
{
    event OnPlayerInvitedEvent_core? OnPlayerInvited;

    bool RequestInvitePlayerToCurrentRoom(string targetNakamaUserId);
    bool RequestRefuseInvitation(string roomId);
    /// <summary>
    /// Accepts a null label, while the overload below requires an id.
    /// </summary>
    bool IsLocalPlayerInvitedToRoom(IRoomLabel_core? roomLabel);
    bool IsLocalPlayerInvitedToRoom(string roomId);
    bool WasPlayerInvitedToCurrentRoom(string userId);
    bool WasInvitationToCurrentRoomDeclinedByPlayerOfId(string userId);
    List<IRoomLabel_core> GetCachedRoomsFromInvites();
}
