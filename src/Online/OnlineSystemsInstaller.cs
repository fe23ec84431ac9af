/*
 * Creates one client and one socket, builds the online systems around them and publishes the
 * manager that holds them. The constructor makes only authorization and lobby, so that a derived
 * makeGame can already use them. Install then builds the manager, and fill works in three passes:
 * create and connect the systems, put them on the manager, and introduce them to each other. A
 * system may therefore rely on its neighbours only from its init call on, not while it is being
 * connected.
 */
using Movra.Managers;
using Movra.Online.Nakama.V1.AccountManagement;
using Movra.Online.Nakama.V1.Authorization;
using Movra.Online.Nakama.V1.Chat;
using Movra.Online.Nakama.V1.ClientState;
using Movra.Online.Nakama.V1.Leaderboards;
using Movra.Online.Nakama.V1.Lobby;
using Movra.Online.Nakama.V1.Management;
using Movra.Online.Nakama.V1.Matchmaking;
using Movra.Online.Nakama.V1.MatchStats;
using Movra.Online.Nakama.V1.Notifications;
using Movra.Online.Nakama.V1.RenewSession;
using Movra.Online.Nakama.V1.Users;
using Movra.Runtime;

namespace Movra.Online.Nakama;

/// <summary>Makes the systems of one player and makes them known to each other. Each game derives its own.</summary>
public abstract class OnlineSystemsInstaller
{
    readonly ScriptableConnectionData? settings;
    readonly IClient client;
    readonly ISocket socket;

    protected readonly JsonConverter_core jsonConverter = new();
    protected readonly AuthorizationSystem_core authorization;
    protected readonly LobbySystem_core lobby;

    protected OnlineSystemsInstaller(ScriptableConnectionData? settings)
    {
        this.settings = settings;
        (client, socket) = SocketAndClientInstaller.Create(settings);
        // This reads a virtual property before the body of a derived constructor has run, so an
        // override of outsideServices can't depend on anything assigned there.
        authorization = connect(new AuthorizationSystem_core(outsideServices));
        lobby = connect(new LobbySystem_core());
    }

    protected virtual OutsideServices outsideServices { get; } = new();

    /// <summary>Masks with the game's own filter, and with that of the platform if there is one.</summary>
    protected virtual IProfanitySystem_core profanity { get; } =
        new DefaultProfanitySystem_core(new BWFProfanityFilter_core(), platformFilter: null);
    /// <summary>
    /// Evaluated anew at each access, unlike profanity above, which is created once and shared by
    /// all the systems that receive it.
    /// </summary>
    protected virtual LeaderboardDataProvider_core leaderboardData => new();
    protected virtual MatchStatsSystem_core newMatchStats() => new();

    /// <summary>Knows where the game keeps its saves.</summary>
    protected virtual NakamaLogsSender_core addLogsSender(SceneObject owner) => owner.Add<NakamaLogsSender_core>();

    /// <summary>Is to <see cref="connect"/> each system that it makes.</summary>
    protected abstract GameSystems makeGame();

    /// <summary>Puts the way to the systems where every scene finds it.</summary>
    public OnlineManager_core Install()
    {
        var manager = Builders.Build(() =>
        {
            var owner = new SceneObject("Online");
            owner.Persist();
            // The returned sender isn't kept. It is looked up on the owner further down, so an
            // override has to add its component to this very object.
            addLogsSender(owner);
            return owner.Add<OnlineManager_core>(fill);
        });
        // Bound to the persistent scene, like the owner itself, so the systems outlast a change of
        // scene.
        Services.Bind<ISystemsProvider_core>(manager, Scene.Persistent);
        Services.Bind<ILogsSender_core>(manager.Owner.Get<NakamaLogsSender_core>()!, Scene.Persistent);
        // The same component serves both interfaces; logs and reports go through one sender.
        Services.Bind<IReportsSender_core>(manager.Owner.Get<NakamaLogsSender_core>()!, Scene.Persistent);
        // The types are compared exactly, so a helper derived from DefaultPlatformHelper counts as
        // already chosen and stays. Without a base filter the helper isn't replaced either.
        var platforms = PlatformHelper_core.Instance;
        // An edition for another platform may have put its own there.
        if (profanity.BaseProfanityFilter is { } words && platforms.CurrentPlatform.GetType() == typeof(DefaultPlatformHelper))
            platforms.CurrentPlatform = new DesktopHelper_core(words);
        // Registers the intermediary scene with nothing to build.
        Scenes.Register(PlatformSceneManager_core.DefaultMultiplayerToMultiplayerIntermediarySceneName, () => { });
        return manager;
    }

    protected T connect<T>(T system) where T : OnlineSystem_core
    {
        // Setting the socket and the client calls the system's hooks at once, before the converter
        // is there and before its init method has run. Hooks may subscribe to events but can't use
        // either yet.
        system.initSocket(socket);
        system.initClient(client);
        system.initJsonConverter(jsonConverter);
        return system;
    }

    void fill(OnlineManager_core manager)
    {
        var renewal = connect(new RenewSessionSystem_core());
        var clientState = connect(new ClientStateSystem_core(lobby));
        // Without settings the key is empty rather than null.
        var account = connect(new AccountManagementSystem_core(settings?.HttpKey ?? "", outsideServices));
        var notifications = connect(new NotificationSystem_core());
        var users = connect(new UsersSystem_core());
        var chat = connect(new ChatSystem_core());
        var matchmaking = connect(new MatchmakingSystem_core());
        var leaderboards = connect(new LeaderboardSystem_core(leaderboardData));
        var matchStats = connect(newMatchStats());
        // Called before the manager has any systems, so makeGame has to work with the lobby,
        // authorization and converter fields instead of the manager's properties.
        var game = makeGame();

        // All properties are set before the first init call, because matchmaking is handed the
        // manager itself and would otherwise find nulls there.
        manager.RenewSessionSystem = renewal;
        manager.AuthorizationSystem = authorization;
        manager.RoomSystem = game.Room;
        manager.LobbySystem = lobby;
        manager.ClientStateSystem = clientState;
        manager.AccountManagementSystem = account;
        manager.ChatSystem = chat;
        manager.UsersSystem = users;
        manager.NotificationsSystem = notifications;
        manager.LeaderboardSystem = leaderboards;
        manager.MatchmakingSystem = matchmaking;
        manager.MatchStatsSystem = matchStats;
        manager.ProfanitySystem = profanity;

        renewal.initSystem(authorization, lobby);
        lobby.initSystem(game.RoomData, game.RoomCustomData, profanity, authorization, game.Room);
        // Authorization is passed twice because it fills two separate parameters, as it also does
        // for account and leaderboards.
        game.Room.initSystem(
            game.Gameplay, lobby, authorization, game.Actors, chat, game.RoomData, profanity, authorization, matchmaking,
            game.MatchmakingQueryData);
        matchmaking.initSystems(manager, game.Room, game.ActorData);
        matchStats.initSystem(game.Room, lobby);
        account.InitSystems(authorization, authorization);
        users.initSystem(authorization, profanity, account);
        // Starts the polling loop, which waits until the socket is connected and a session exists,
        // so nobody has to be signed in yet.
        notifications.InitSystems(authorization);
        chat.initSystem(authorization, lobby, game.Room, users, profanity);
        leaderboards.InjectDependencies(authorization, authorization, profanity);
    }
}
