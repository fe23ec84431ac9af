using Movra.Online.Nakama.V1.Authorization;
using Movra.Online.Nakama.V1.Management;
using Movra.Runtime;

namespace Movra.Online.Nakama;

/// <summary>Makes the systems of one player and makes them known to each other. A game derives its own and adds what only it knows.</summary>
public class OnlineSystemsInstaller
{
    readonly IClient client;
    readonly ISocket socket;
    readonly JsonConverter_core jsonConverter = new();

    public OnlineSystemsInstaller(ScriptableConnectionData? settings) =>
        (client, socket) = SocketAndClientInstaller.Create(settings);

    /// <summary>Puts the way to the systems where every scene finds it.</summary>
    public OnlineManager_core Install()
    {
        var manager = Builders.Build(() =>
        {
            var owner = new SceneObject("Online");
            owner.Persist();
            return owner.Add<OnlineManager_core>(fill);
        });
        Services.Bind<ISystemsProvider_core>(manager, Scene.Persistent);
        return manager;
    }

    protected virtual void fill(OnlineManager_core manager)
    {
        var authorization = connect(new AuthorizationSystem_core(new OutsideServices()));
        manager.AuthorizationSystem = authorization;
        manager.ProfanitySystem = new DefaultProfanitySystem_core(new BWFProfanityFilter_core(), platformFilter: null);
    }

    protected T connect<T>(T system) where T : OnlineSystem_core
    {
        system.initSocket(socket);
        system.initClient(client);
        system.initJsonConverter(jsonConverter);
        return system;
    }
}
