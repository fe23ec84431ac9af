/*
 * Registers the menu and the table as scenes that are built in code, and opens the menu. Open
 * calls Register first, because the menu is loaded by the name registered there. The two build
 * methods are handed over as callbacks, and each sets up its own screen and links its windows or
 * controllers.
 */
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>Opens the sample game.</summary>
public static class SampleScenes
{
    const string Menu = "Kindling", Table = "Kindling's table";

    /// <summary>The scene that stays behind the menu is registered already, if there is one.</summary>
    public static void Open()
    {
        Register();
        if (PlatformSceneManager_core.SurroundingsSceneName is { } surroundings)
            Scenes.LoadAdditive(surroundings, active: false);
        Scenes.LoadAdditive(Menu);
    }

    public static void Register()
    {
        // The online systems must be bound before this, since SampleHonours reads the room system
        // in its constructor. It belongs to the persistent scene because its counting goes on
        // across menu and table.
        Services.Bind(new SampleHonours(Services.Get<ISystemsProvider_core>()!), Scene.Persistent);
        (PlatformSceneManager_core.DefaultMainMenuSceneName, PlatformSceneManager_core.DefaultGameplaySceneName) = (Menu, Table);
        RankingChangesPopUp.Register();
        Scenes.Register(Menu, BuildMenu);
        Scenes.Register(Table, BuildTable);
    }

    static void BuildMenu()
    {
        var stage = MainCanvasManager.BuildScreen("Kindling");
        TextTooltip.Build();
        var menu = OnlineMenu.Build(stage);
        // The menu gets the same room window that the lobby leads to, so both ways into a room end
        // in one window.
        var lobby = SampleLobby.Build(stage).Closed();
        (menu.lobbyWindow, menu.onlineRoomWindow) = (lobby, lobby.roomWindow);
        ChatAndNotificationsController_core.Build(menu);
    }

    static void BuildTable()
    {
        var stage = MainCanvasManager.BuildScreen("Table");
        // The table is built inside the callback, which gives the controller its views while it is
        // being added.
        var game = stage.Add<SampleGameplayController>(controller => controller.viewControllersManager_core = SampleTable.Build(stage));
        // In the place of what the table would say.
        ConnectionNotice.Build(stage, covers: true).At(270, 426, 740, 54);
        // Leaving from the pause goes through the controller's own method.
        SamplePause.Build(stage, game.LeaveIfSure);
        ShowChatAndNotificationsButtonManager_core.Build(stage).At(1188, 34, 52, 46);
        ChatAndNotificationsController_core.Build();
        Focus.AddTo(stage);
    }
}
