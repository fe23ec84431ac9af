using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Online.Nakama.V1.Management;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>Opens the sample game.</summary>
public static class SampleScenes
{
    const string Menu = "Kindling", Table = "Kindling's table";

    /// <summary>Signs in a new guest, of whom nothing is kept here, and shows the games.</summary>
    public static void Open(OnlineManager_core online)
    {
        Build();
        var guest = $"Guest {Random.Shared.Next(1000, 10000)}";
        online.AuthorizationSystem!.CreateAccount($"{Guid.NewGuid():N}@guest.example", $"{Guid.NewGuid()}", guest, guest);
    }

    public static void Build()
    {
        (PlatformSceneManager_core.DefaultMainMenuSceneName, PlatformSceneManager_core.DefaultGameplaySceneName) = (Menu, Table);
        Scenes.Register(Menu, SampleMenu.Build);
        Scenes.Register(Table, BuildTable);
        Scenes.LoadAlone(Menu);
    }

    static void BuildTable()
    {
        var stage = MainCanvasManager.BuildScreen("Table");
        stage.Add<SampleGameplayController>(controller => controller.viewControllersManager_core = SampleTable.Build(stage));
        Focus.AddTo(stage);
    }
}
