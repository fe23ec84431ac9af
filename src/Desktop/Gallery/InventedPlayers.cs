using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Online.Data.Actors;
using Movra.Online.Data.Leaderboards;
using Movra.Online.Data.Room;
using Movra.Online.Data.Users;
using Movra.Runtime;

namespace Movra.Desktop.Gallery;

/// <summary>People and games that don't exist, for the windows that show such.</summary>
sealed partial class InventedPlayers
{
    public static readonly IOnlineUser_core
        Mira = Person("Mira of the Marsh", isOnline: true), Juniper = Person("Juniper", isOnline: true, isFriend: true),
        Tom = Person("Old Tom", isOnline: true, isFriend: true), Ada = Person("Ada", isOnline: false, isFriend: true),
        Bram = Person("Bram the Patient", isOnline: true), Kasimir = Person("Kasimir", isOnline: false),
        Owl = Person("<b>Nightowl</b>", isOnline: true), Sorrel = Person("Sorrel", isOnline: false);

    /// <summary>Whether the player has games, and whether it is known yet.</summary>
    public bool HasGames { get; init; } = true;
    public bool IsLoaded { get; init; } = true;
    public bool IsReconnecting { get; set; }
    public bool HasPlayedThisSeason { get; init; } = true;
    public bool IsHost { get; init; } = true;
    public bool IsRoomFull { get; init; }
    public bool IsInRoom { get; set; }

    /// <summary>Makes them known to the windows of the present scene.</summary>
    public void Enter()
    {
        var (users, room, lobby, season, chat, news) = (Users(), Room(), Lobby(), Season(), new Talk(HasGames), News());
        Services.Bind(Invented.Of<ISystemsProvider_core>(
            (nameof(ISystemsProvider_core.UsersSystem), _ => users),
            (nameof(ISystemsProvider_core.RoomSystem), _ => room),
            (nameof(ISystemsProvider_core.LobbySystem), _ => lobby),
            (nameof(ISystemsProvider_core.LeaderboardSystem), _ => season),
            (nameof(ISystemsProvider_core.ChatSystem), _ => chat),
            (nameof(ISystemsProvider_core.NotificationsSystem), _ => news),
            (nameof(ISystemsProvider_core.InvitationsSystem), _ => Invitations()),
            (nameof(ISystemsProvider_core.AuthorizationSystem), _ => Invented.Of<IAuthorizationSystem_core>(
                (nameof(IAuthorizationSystem_core.UserID), _ => Mira.GetUserID()),
                (nameof(IAuthorizationSystem_core.GetLocalUsername), _ => Mira.GetDisplayName()),
                (nameof(IAuthorizationSystem_core.IsConnectedAndSignedIn), _ => true))),
            (nameof(ISystemsProvider_core.RenewSessionSystem), _ => Invented.Of<IRenewSessionSystem_core>(
                (nameof(IRenewSessionSystem_core.IsTryingToRenewSession), _ => IsReconnecting))),
            (nameof(ISystemsProvider_core.ClientStateSystem), _ => Invented.Of<IClientStateSystem_core>(
                (nameof(IClientStateSystem_core.IsConnected), _ => !IsReconnecting),
                (nameof(IClientStateSystem_core.IsConnectedAndInRoom), _ => IsInRoom && !IsReconnecting)))));
    }

    static IOnlineUser_core Person(string name, bool isOnline, bool isFriend = false) =>
        new MultiplayerUserInfo_core(isOnline, name, name, name, DateTime.Today.AddHours(21.7).ToUniversalTime(), isFriend);

    static IUsersSystem_core Users()
    {
        IOnlineUser_core[] all = [Juniper, Tom, Ada, Bram, Kasimir, Owl, Sorrel, Mira];
        return Invented.Of<IUsersSystem_core>(
            (nameof(IUsersSystem_core.GetCachedFriendList), _ => new List<IOnlineUser_core> { Juniper, Tom, Ada }),
            (nameof(IUsersSystem_core.GetCachedLastOnlineUsers), _ => new List<IOnlineUser_core> { Owl, Bram, Sorrel, Kasimir }),
            (nameof(IUsersSystem_core.IsUserOnline), asked => Array.Exists(all, user => user.GetUserID() == asked[0] as string && user.GetIsOnline())),
            (nameof(IUsersSystem_core.IsUserBlocked), asked => asked[0] as string == Kasimir.GetUserID()),
            (nameof(IUsersSystem_core.RequestInfoAboutUserOfNameOrEmail), _ => true),
            (nameof(IUsersSystem_core.RequestInfoAboutUsersOfId), asked =>
            {
                var wanted = (List<string>)asked[0]!;
                ((Action<List<IOnlineUser_core>>)asked[1]!)([.. all.Where(user => wanted.Contains(user.GetUserID()))]);
                return true;
            }));
    }

    // ------------------------------------------------------------------------------------------------------------- games

    ILobbySystem_core Lobby() => Invented.Of<ILobbySystem_core>(
        (nameof(ILobbySystem_core.IsInitialBroadcastCompleted), _ => IsLoaded),
        (nameof(ILobbySystem_core.IsUserRoomsInitialBroadcastCompleted), _ => IsLoaded),
        (nameof(ILobbySystem_core.RequestCreateRoom), _ => true),
        (nameof(ILobbySystem_core.IsRoomWithIdUserRoom), _ => true),
        (nameof(ILobbySystem_core.GetUserRoomsCount), _ => HasGames ? 5 : 0),
        (nameof(ILobbySystem_core.GetCachedUserRoomsList), _ => !HasGames ? new List<ISavedRoom_core>() :
        [
            Saved("Nine nights at the mill", 4, TimeLimit.OneDay, Mira), Saved("The long road", 3, TimeLimit.ThreeDays, Juniper),
            Saved("Wolves again", 2, TimeLimit.OneWeek, Mira), Saved("Only the brave", 4, TimeLimit.OneDay, null),
            Saved("Sunday round", 4, TimeLimit.FiveMinutes, Tom),
        ]),
        (nameof(ILobbySystem_core.GetCachedLobbyRoomsList), _ => new List<IRoomLabel_core>
        {
            Game("First night, be kind", 1, 4, TimeLimit.OneDay), Game("Hard and quick", 3, 4, TimeLimit.FiveMinutes),
            Game("Friends of the owl", 2, 3, TimeLimit.ThreeDays, isLocked: true), Game("No hurry", 1, 2, TimeLimit.NoLimit),
            Game("Warlord hunters", 2, 4, TimeLimit.OneDay),
        }));

    static IInvitationsSystem_core Invitations() => Invented.Of<IInvitationsSystem_core>(
        (nameof(IInvitationsSystem_core.GetCachedRoomsFromInvites), _ =>
            new List<IRoomLabel_core> { Game("Juniper's fire", 2, 4, TimeLimit.FiveMinutes, isLocked: true) }),
        (nameof(IInvitationsSystem_core.WasPlayerInvitedToCurrentRoom), asked => asked[0] as string == Juniper.GetUserID()));

    static RoomLabel_core Game(string name, int taken, int seats, TimeLimit pace, bool isLocked = false, RoomLobbyState state = RoomLobbyState.Open) =>
        new(name, name, null, pace, seats, taken, isLocked, state, MatchType_core.Normal);

    /// <param name="next">Whose turn it is; nobody's before the game begins.</param>
    static SavedRoom_core Saved(string name, int players, TimeLimit pace, IOnlineUser_core? next) => new(
        Game(name, next == null ? 2 : players, players, pace, state: next == null ? RoomLobbyState.Open : RoomLobbyState.GameStarted), 1,
        next == null ? [] : [(next == Mira ? 1 : 2, next.GetDisplayName())], 0);

    // ------------------------------------------------------------------------------------------------------------- a room

    IRoomSystem_core Room()
    {
        var (host, guest) = IsHost ? (Mira, Juniper) : (Juniper, Mira);
        (string Name, PlayerType Type)[] sitting =
        [
            (host.GetDisplayName(), PlayerType.Human), (guest.GetDisplayName(), PlayerType.Human), ("Ash", PlayerType.AIMedium),
            (Tom.GetDisplayName(), PlayerType.Human),
        ];
        var seated = sitting.Take(IsRoomFull ? 4 : 3).Select(seat => seat.Name).ToList();
        var actors = Invented.Of<IActorsSystem_core>(
            (nameof(IActorsSystem_core.GetActorsDataList), _ => seated
                .Select((name, seat) => (IActorData_core)new ActorData_core(seat, name, sitting[seat].Type, seat, null)).ToList()),
            (nameof(IActorsSystem_core.GetLocalPlayerActorData), _ => new ActorData_core(0, Mira.GetDisplayName(), PlayerType.Human, 0, null)),
            (nameof(IActorsSystem_core.IsLocalPlayerRoomOwner), _ => IsHost),
            (nameof(IActorsSystem_core.IsRoomOwner), asked => asked[0] is 0),
            (nameof(IActorsSystem_core.IsPlayerWithIDLocal), asked => asked[0] is int seat && seated[seat] == Mira.GetDisplayName()),
            (nameof(IActorsSystem_core.IsPlayerReady), asked => IsRoomFull || asked[0] is not 1),
            (nameof(IActorsSystem_core.AreAllPlayersReadyToPlay), _ => IsRoomFull),
            (nameof(IActorsSystem_core.IsActorInRoom), asked => asked[0] is not -1),
            (nameof(IActorsSystem_core.GetActorIdForUserID), asked => seated.IndexOf((string)asked[0]!)),
            (nameof(IActorsSystem_core.GetUserNakamaIdForActorId), asked => seated[(int)asked[0]!]));
        return Invented.Of<IRoomSystem_core>(
            (nameof(IRoomSystem_core.ActorsSystem), _ => actors),
            (nameof(IRoomSystem_core.GetRoomLabel), _ => Game("Nine nights at the mill", seated.Count, 4, TimeLimit.OneDay, isLocked: true)),
            (nameof(IRoomSystem_core.GetMaxNumberOfPlayersInRoom), _ => 4),
            (nameof(IRoomSystem_core.GetNumberOfPlayersInRoom), _ => seated.Count),
            (nameof(IRoomSystem_core.CanGameBeStarted), _ => true));
    }

    // ------------------------------------------------------------------------------------------------------------- the season

    ILeaderboardSystem_core Season()
    {
        var statistics = new LeaderboardRecordCustomData_core { seasonPlayerStatistics = new() { gamesWon = 14, gamesFinished = 23 } };
        var season = Invented.Of<ILeaderboardController_core>(
            (nameof(ILeaderboardController_core.GetControlledLeaderboardId), _ => "winter"),
            (nameof(ILeaderboardController_core.GetCachedLeaderboardData), _ =>
                new LeaderboardData_core(SeasonStatus.Current, DateTimeOffset.Now.ToUnixTimeMilliseconds(), 0, null, "Winter of the Wolves")),
            (nameof(ILeaderboardController_core.GetCachedLocalLeaderboardRecord), _ =>
                HasPlayedThisSeason ? new LeaderboardRecord_core("winter", "Mira", Mira.GetUserID(), 1240, 0, 14, 0, statistics) : null));
        return Invented.Of<ILeaderboardSystem_core>(
            (nameof(ILeaderboardSystem_core.GetLeaderboardController), _ => new List<ILeaderboardController_core?> { season }));
    }
}
