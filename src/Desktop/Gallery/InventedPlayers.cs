/*
 * Invents a whole online world for the gallery: users, a lobby, a room, invitations and a ranked
 * season. A scene sets the properties, then calls Enter, which builds the systems and binds a
 * provider through which windows reach them. Most answers are closures that read the properties
 * when asked, which is why IsReconnecting and IsInRoom can still change afterwards. The people are
 * shared static objects, and a person's name serves as id as well, so rooms, chat and leaderboard
 * can all refer to the same user.
 */
using Movra.Logic.ObjectCore;
using Movra.Online;
using Movra.Online.Data.Actors;
using Movra.Online.Data.Leaderboards;
using Movra.Online.Data.Room;
using Movra.Online.Data.Users;
using Movra.Online.Nakama;
using Movra.Runtime;

namespace Movra.Desktop.Gallery;

/// <summary>People and games that don't exist, for the windows that show such.</summary>
sealed partial class InventedPlayers
{
    /// <summary>
    /// Code elsewhere compares these by reference, and Mira is the local player throughout. The
    /// owl's name contains tags, so windows that show it receive markup inside a name.
    /// </summary>
    public static readonly IOnlineUser_core
        Mira = Person("Mira of the Marsh", isOnline: true), Juniper = Person("Juniper", isOnline: true, isFriend: true),
        Tom = Person("Old Tom", isOnline: true, isFriend: true), Ada = Person("Ada", isOnline: false, isFriend: true),
        Bram = Person("Bram the Patient", isOnline: true), Kasimir = Person("Kasimir", isOnline: false),
        Owl = Person("<b>Nightowl</b>", isOnline: true), Sorrel = Person("Sorrel", isOnline: false);

    /// <summary>Whether the player has games, and whether it is known yet.</summary>
    public bool HasGames { get; init; } = true;
    /// <summary>
    /// When false, the lobby reports its broadcasts as incomplete, and chat and notifications are
    /// reported as not known yet.
    /// </summary>
    public bool IsLoaded { get; init; } = true;
    /// <summary>
    /// Read at each ask, so it may be switched while a scene is running.
    /// </summary>
    public bool IsReconnecting { get; set; }
    /// <summary>
    /// When false, the leaderboard has no places, and there is neither a past season nor lifetime
    /// statistics.
    /// </summary>
    public bool HasPlayedThisSeason { get; init; } = true;
    /// <summary>
    /// Decides who sits first: Mira as host with Juniper as guest, or the other way round.
    /// </summary>
    public bool IsHost { get; init; } = true;
    /// <summary>
    /// Adds Tom on the fourth seat and makes everybody ready.
    /// </summary>
    public bool IsRoomFull { get; init; }
    /// <summary>
    /// Together with a working connection this makes IsConnectedAndInRoom true; LobbyScenes.Room
    /// sets it before building its window.
    /// </summary>
    public bool IsInRoom { get; set; }

    /// <summary>Makes them known to the windows of the present scene.</summary>
    public void Enter()
    {
        // These six are built once and then returned at each ask, so their listeners, sent
        // messages and loaded records survive between asks. The systems written inside the answers
        // below are made anew each time and keep nothing.
        var (users, room, lobby, season, chat, news) = (Users(), Room(), Lobby(), Season(), new Talk(HasGames && IsLoaded, IsLoaded), News());
        Services.Bind(Invented.Of<ISystemsProvider_core>(
            (nameof(ISystemsProvider_core.UsersSystem), _ => users),
            (nameof(ISystemsProvider_core.RoomSystem), _ => room),
            (nameof(ISystemsProvider_core.LobbySystem), _ => lobby),
            (nameof(ISystemsProvider_core.LeaderboardSystem), _ => season),
            (nameof(ISystemsProvider_core.ChatSystem), _ => chat),
            (nameof(ISystemsProvider_core.NotificationsSystem), _ => news),
            (nameof(ISystemsProvider_core.InvitationsSystem), _ => Invitations()),
            (nameof(ISystemsProvider_core.AccountManagementSystem), _ => Invented.Of<IAccountManagementSystem_core>(
                (nameof(IAccountManagementSystem_core.GetLocalDisplayName), _ => Mira.GetDisplayName()))),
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

    /// <summary>
    /// One name fills all three name arguments. The room depends on this, since it looks up user
    /// ids in a list of display names. The time is today at 21:42 local time, given in UTC.
    /// </summary>
    static IOnlineUser_core Person(string name, bool isOnline, bool isFriend = false) =>
        new MultiplayerUserInfo_core(isOnline, name, name, name, DateTime.Today.AddHours(21.7).ToUniversalTime(), isFriend);

    static IUsersSystem_core Users()
    {
        // Everybody who can be looked up, Mira included; an id outside this array counts as
        // offline.
        IOnlineUser_core[] all = [Juniper, Tom, Ada, Bram, Kasimir, Owl, Sorrel, Mira];
        return Invented.Of<IUsersSystem_core>(
            (nameof(IUsersSystem_core.GetCachedFriendList), _ => new List<IOnlineUser_core> { Juniper, Tom, Ada }),
            (nameof(IUsersSystem_core.GetCachedLastOnlineUsers), _ => new List<IOnlineUser_core> { Owl, Bram, Sorrel, Kasimir }),
            (nameof(IUsersSystem_core.IsUserOnline), asked => Array.Exists(all, user => user.GetUserID() == asked[0] as string && user.GetIsOnline())),
            (nameof(IUsersSystem_core.IsUserBlocked), asked => asked[0] as string == Kasimir.GetUserID()),
            (nameof(IUsersSystem_core.RequestInfoAboutUserOfNameOrEmail), _ => true),
            (nameof(IUsersSystem_core.RequestInfoAboutUsersOfId), asked =>
                Tell((List<string>)asked[0]!, (Action<List<IOnlineUser_core>>)asked[1]!)));

        // The callback runs before the request returns. Unknown ids are left out without notice,
        // and the users come in the order of the array above, not in the order wanted.
        object Tell(List<string> wanted, Action<List<IOnlineUser_core>> answer)
        {
            answer([.. all.Where(user => wanted.Contains(user.GetUserID()))]);
            return true;
        }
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

    /// <summary>
    /// The one invitation comes from Juniper, who is also the only one said to have invited the
    /// player to the current room.
    /// </summary>
    static IInvitationsSystem_core Invitations() => Invented.Of<IInvitationsSystem_core>(
        (nameof(IInvitationsSystem_core.GetCachedRoomsFromInvites), _ =>
            new List<IRoomLabel_core> { Game("Juniper's fire", 2, 4, TimeLimit.FiveMinutes, isLocked: true) }),
        (nameof(IInvitationsSystem_core.WasPlayerInvitedToCurrentRoom), asked => asked[0] as string == Juniper.GetUserID()));

    /// <summary>
    /// The name is also the id. Mind the order: callers give taken before seats, the label takes
    /// seats first.
    /// </summary>
    static RoomLabel_core Game(string name, int taken, int seats, TimeLimit pace, bool isLocked = false, RoomLobbyState state = RoomLobbyState.Open) =>
        new(name, name, null, pace, seats, taken, isLocked, state, MatchType_core.Normal);

    /// <param name="next">Whose turn it is; nobody's before the game begins.</param>
    static SavedRoom_core Saved(string name, int players, TimeLimit pace, IOnlineUser_core? next) => new(
        Game(name, next == null ? 2 : players, players, pace, state: next == null ? RoomLobbyState.Open : RoomLobbyState.GameStarted), 1,
        next == null ? [] : [(next == Mira ? 1 : 2, next.GetDisplayName())], 0);

    // ------------------------------------------------------------------------------------------------------------- a room

    IRoomSystem_core Room()
    {
        // Seat numbers serve as actor ids: 0 is the host, 1 the guest, 2 the computer player and 3
        // Tom.
        var (host, guest) = IsHost ? (Mira, Juniper) : (Juniper, Mira);
        (string Name, PlayerType Type)[] sitting =
        [
            (host.GetDisplayName(), PlayerType.Human), (guest.GetDisplayName(), PlayerType.Human), ("Ash", PlayerType.AIMedium),
            (Tom.GetDisplayName(), PlayerType.Human),
        ];
        // Cutting the array from its end keeps each seat's index equal to its index in sitting,
        // which the lookup of the player type below relies on.
        var seated = sitting.Take(IsRoomFull ? 4 : 3).Select(seat => seat.Name).ToList();
        // Until the room is full, only seat 1 isn't ready. An unknown user id gives -1 through
        // IndexOf, the one value IsActorInRoom rejects. The answers that index seated need the
        // number of a taken seat and throw for others.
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

    /// <summary>Strangers between the known ones, so that the list is long enough to scroll.</summary>
    List<ILeaderboardRecord_core> Places() => !HasPlayedThisSeason ? [] : [.. Enumerable.Range(1, 60).Select(rank => rank switch
    {
        1 => Place(Owl, rank), 9 => Place(Juniper, rank), 14 => Place(Mira, rank), 31 => Place(Tom, rank), 48 => Place(Ada, rank),
        _ => Place(Person($"Stranger {rank}", isOnline: false), rank),
    })];

    /// <summary>
    /// Each rank scores 12 less than the one before: 1668 for the first, 1512 for Mira on 14, 960
    /// for the last. Finding places by score needs this falling order. Gold, with its minimum of
    /// 1400, reaches down to rank 23 with 1404.
    /// </summary>
    static ILeaderboardRecord_core Place(IOnlineUser_core player, int rank) => new LeaderboardRecord_core(
        "winter", player.GetUsername(), player.GetUserID(), 1680 - rank * 12, 0, rank, 0,
        new LeaderboardRecordCustomData_core { seasonPlayerStatistics = new() { gamesWon = 14, gamesFinished = 23 } });

    ILeaderboardSystem_core Season()
    {
        // Each season has its own controller and so its own loaded records and listeners. They are
        // made once, outside the answers, so that a window gets the same controller whenever it
        // asks.
        var (winter, autumn) = (Season("Winter of the Wolves"), Season("Autumn {0}"));
        var best = new LifetimePlayerRankedStatistics_core { bestRank = new() { value = 3 }, bestScore = new() { value = 1512 } };
        return Invented.Of<ILeaderboardSystem_core>(
            (nameof(ILeaderboardSystem_core.DoPastSeasonsExist), _ => HasPlayedThisSeason),
            (nameof(ILeaderboardSystem_core.GetCachedLifetimeLeaderboardStatsForPlayersOfIds), _ => HasPlayedThisSeason
                ? new Dictionary<string, ILifetimePlayerRankedStatistics_core> { [Mira.GetUserID()] = best } : new()),
            (nameof(ILeaderboardSystem_core.GetLeaderboardController), asked => new List<ILeaderboardController_core?>
            {
                asked switch
                {
                    [ExpectedSeason.Current, _] => winter,
                    [ExpectedSeason.Previous, 0] when HasPlayedThisSeason => autumn,
                    _ => null,
                },
            }));
    }

    ILeaderboardController_core Season(string name)
    {
        var places = Places();
        // The records loaded so far by rank. Requests add to it, and a window gets this very
        // dictionary, not a copy.
        var shown = new Dictionary<int, ILeaderboardRecord_core>();
        // Declared before it is made because Read, which the answers call, raises the event on the
        // season itself. It is assigned by the time an answer can run.
        ILeaderboardController_core season = null!;
        season = Invented.Of<ILeaderboardController_core>(
            (nameof(season.GetControlledLeaderboardId), _ => IsLoaded ? name : ""),
            (nameof(season.GetCachedLeaderboardData), _ =>
                new LeaderboardData_core(SeasonStatus.Current, DateTimeOffset.Now.ToUnixTimeMilliseconds(), 0, null, name)),
            (nameof(season.GetSeasonLeaguesDefinitions), _ => new Dictionary<int, ILeagueDefinition_core>
            {
                [0] = new LeagueDefinition_core { leagueNameLKey = "LKey_League_Silver" },
                [1] = new LeagueDefinition_core { leagueNameLKey = "LKey_League_Gold", minScore = 1400 },
            }),
            (nameof(season.GetCachedLocalLeaderboardRecord), _ => places.Find(place => place.GetOwnerId() == Mira.GetUserID())),
            (nameof(season.GetCachedLeaderboardRecordsOfFriends), _ =>
                places.Where(place => place.GetRank() is 9 or 31 or 48).ToDictionary(place => place.GetOwnerId())),
            (nameof(season.GetAllCachedLeaderboardRecords), _ => shown),
            (nameof(season.RequestLoadOrRefreshFriendsRecords), _ => LeaderboardControllerInteractionResult.RequestNotSupportedForThisDepthLevel),
            (nameof(season.RequestLoadOrRefreshRecordsFromScore), asked =>
                ReadAnew(places.Count(place => place.GetScore() > (int)asked[0]!) - (int)asked[2]!, (int)asked[1]!)),
            (nameof(season.RequestLoadOrRefreshAdditionalRecords), asked => Read(
                asked[0] is LoadingRecordsCourse.Next ? shown.Keys.Max() : Math.Max(0, shown.Keys.Min() - 1 - (int)asked[1]!), (int)asked[1]!)));
        return season;

        // Drops what was loaded, so that the ranks in shown don't end up with a gap between an old
        // page and the new one.
        object ReadAnew(int first, int count)
        {
            shown.Clear();
            return Read(Math.Max(0, first), count);
        }

        object Read(int first, int count)
        {
            var page = places.Skip(first).Take(count).ToDictionary(place => place.GetRank());
            foreach (var (rank, place) in page)
                shown[rank] = place;
            // The records are in shown at once, but the listeners hear of them 0.3 seconds later,
            // after the request has returned Ok. The pair holds the first and last rank of the
            // page, such as (9, 28). Past the end the page is empty and the pair runs backwards,
            // such as (61, 60).
            Routines.After(0.3f, () => Invented.Raise(season, nameof(season.OnLeaderboardRecordsRefreshed), page, (first + 1, first + page.Count)));
            return LeaderboardControllerInteractionResult.Ok;
        }
    }
}
