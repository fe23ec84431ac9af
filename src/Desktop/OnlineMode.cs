using System.Diagnostics;
using System.Text.Json;
using Movra.Game;
using Movra.Game.View;
using Movra.Managers;
using Movra.Online.Nakama;
using Movra.Online.Nakama.Testing;
using Movra.Online.Nakama.V1.Management;
using Movra.Online.Sample;
using Movra.Runtime;

namespace Movra.Desktop;

/// <summary>The small game for several players, and a trial of it without windows.</summary>
static class OnlineMode
{
    /// <summary>
    /// Within the player's folder: what is kept of playing at the game's own server. The password there goes to no other server, and the
    /// honours don't mix with Emberline's.
    /// </summary>
    public const string Folder = "Kindling";

    /// <summary>Null while the game's data names none.</summary>
    public static ScriptableConnectionData? OwnServer => ScriptableConnectionData.Load() is { ServerIPAdress: not "" } own ? own : null;

    /// <summary>Whether there is a server to play at, or one can be started.</summary>
    public static bool HasServer(Options options) =>
        options.Server != null || options.Online && OwnServer != null || LocalServerProcess.IsThere;

    /// <summary>Opens the game. Without any server it starts one, which ends with this program.</summary>
    public static void Open(Uri? server)
    {
        if (server == null && OwnServer is { } own)
        {
            Connect(own);
        }
        else
        {
            server ??= LocalServerProcess.Start();
            Console.WriteLine($"Others join with: ./play --online {server.Authority}");
            Connect(server);
        }
        PopUpTemplates.Register();
        Scenes.Register(NightCamp.Scene, MenuCamp.BuildSurroundings);
        PlatformSceneManager_core.SurroundingsSceneName = NightCamp.Scene;
        SampleScenes.Open();
    }

    /// <summary>Tells in one line of JSON what came of the games.</summary>
    public static int Try(Options options)
    {
        var server = options.Server ?? LocalServerProcess.Start(options.Trouble);
        var trial = new OnlineTrial(() => StartPlayer(server), server, Console.Error);
        var report = trial.Run(options.OnlineTrial, options.Seed).GetAwaiter().GetResult();
        Console.WriteLine(JsonSerializer.Serialize(report, SimulationMode.Json));
        return report.Desynchronised + report.Errors == 0 ? 0 : 1;
    }

    public static void TestRooms(RoomsTesterSettings settings)
    {
        var server = settings.Test;
        Connect(new ScriptableConnectionData(server.Scheme, server.Host, server.Port, server.ServerKey, server.HttpKey));
        PopUpTemplates.Register();
        SampleScenes.Register();
        RoomsTester_core.Register(settings);
        Scenes.LoadAlone(PlatformSceneManager_core.DefaultRoomTesterSceneName);
    }

    /// <summary>One of the trial's players.</summary>
    public static int PlayBlind(Uri server)
    {
        MainThread.Enter();
        var online = Connect(server);
        PopUpTemplates.Register();
        SampleScenes.Open();
        SimulatedPlayer.Run(online);
        return 0;
    }

    static OnlineManager_core Connect(Uri server) =>
        Connect(new ScriptableConnectionData(ScriptableConnectionData.Load() ?? new(), server.Scheme, server.Host, server.Port));

    static OnlineManager_core Connect(ScriptableConnectionData server) => new SampleSystemsInstaller(server).Install();

    static Process StartPlayer(Uri server)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(OnlineMode).Assembly.Location, "--online-player", server.Authority])
        {
            RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true,
        };
        // Each has preferences and saves of its own.
        start.Environment["EMBERLINE_DATA"] = Directory.CreateTempSubdirectory("emberline-player").FullName;
        return Process.Start(start)!;
    }
}
