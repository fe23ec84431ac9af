/*
 * Gathers the online systems behind nullable properties, so callers test each one before use.
 */
namespace Movra.Online;

/// <summary>The one way to the online systems. A system that isn't there is null.</summary>
public interface ISystemsProvider_core
{
    IRenewSessionSystem_core? RenewSessionSystem { get; }
    IAuthorizationSystem_core? AuthorizationSystem { get; }
    /// <summary>
    /// Its GameplaySystem and ActorsSystem are nullable too, so reaching either takes a null check
    /// at both levels.
    /// </summary>
    IRoomSystem_core? RoomSystem { get; }
    ILobbySystem_core? LobbySystem { get; }
    IClientStateSystem_core? ClientStateSystem { get; }
    IInvitationsSystem_core? InvitationsSystem { get; }
    IAccountManagementSystem_core? AccountManagementSystem { get; }
    IChatSystem_core? ChatSystem { get; }
    IUsersSystem_core? UsersSystem { get; }
    INotificationsSystem_core? NotificationsSystem { get; }
    ILeaderboardSystem_core? LeaderboardSystem { get; }
    IMatchmakingSystem_core? MatchmakingSystem { get; }
    IMatchStatsSystem_core? MatchStatsSystem { get; }
    /// <summary>
    /// Can be passed to ChatMessageInfo_core.ReplaceProfanity unchecked, since that method answers
    /// false for null.
    /// </summary>
    IProfanitySystem_core? ProfanitySystem { get; }
}
