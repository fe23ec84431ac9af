/*
 * Holds the online systems in one place, so that callers reach them through ISystemsProvider_core
 * without knowing how they are made. The installer fills the properties while it builds the
 * component, and until then they are null. When the component is destroyed, it takes the player
 * out of their room.
 */
using Movra.Runtime;

namespace Movra.Online.Nakama.V1.Management;

/// <summary>Through it the windows and the game reach the online systems.</summary>
public sealed class OnlineManager_core : Component, ISystemsProvider_core
{
    /// <summary>The one that woke last.</summary>
    public static ISystemsProvider_core? Instance { get; private set; }
    public static bool IsInstanceActive => Instance != null;

    public IRenewSessionSystem_core? RenewSessionSystem { get; internal set; }
    public IAuthorizationSystem_core? AuthorizationSystem { get; internal set; }
    public IRoomSystem_core? RoomSystem { get; internal set; }
    public ILobbySystem_core? LobbySystem { get; internal set; }
    public IClientStateSystem_core? ClientStateSystem { get; internal set; }
    /// <summary>
    /// Not set separately: it is the lobby seen through another interface, and null if there is no
    /// lobby or it doesn't handle invitations.
    /// </summary>
    public IInvitationsSystem_core? InvitationsSystem => LobbySystem as IInvitationsSystem_core;
    public IAccountManagementSystem_core? AccountManagementSystem { get; internal set; }
    public IChatSystem_core? ChatSystem { get; internal set; }
    public IUsersSystem_core? UsersSystem { get; internal set; }
    public INotificationsSystem_core? NotificationsSystem { get; internal set; }
    public ILeaderboardSystem_core? LeaderboardSystem { get; internal set; }
    public IMatchmakingSystem_core? MatchmakingSystem { get; internal set; }
    public IMatchStatsSystem_core? MatchStatsSystem { get; internal set; }
    public IProfanitySystem_core? ProfanitySystem { get; internal set; }

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed()
    {
        // Comparing with true also covers a missing client state system, whose null result counts
        // as not being in a room.
        if (LobbySystem is { } lobby && ClientStateSystem?.IsConnectedAndInRoom() == true)
            lobby.LeaveRoom(lobby.CurrentRoomID);
    }
}
