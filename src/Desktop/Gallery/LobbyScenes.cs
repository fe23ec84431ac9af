/*
 * Builds the lobby, room, leaderboard and room creation scenes on invented players. Begin comes
 * first in each: it binds the players' systems and raises the camp behind the window, and only
 * then is the window built. Lobby and Room also return the chat controller, which ChatScenes uses
 * to open the chat. Scenes that need a further step get there by clicking controls through Press
 * and Open, or by calling the lobby directly, shortly after it is built.
 */
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.RoomCreation;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.Lobby;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.OnlineRoom;
using Movra.Game;
using Movra.Game.Gallery;
using Movra.Game.View;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Users;
using Movra.Online.Sample;
using Movra.Runtime;

namespace Movra.Desktop.Gallery;

/// <summary>The lobby and its rooms as they are, with players and games that don't exist.</summary>
static class LobbyScenes
{
    public static readonly GalleryScene[] All =
    [
        new("Lobby", stage => Lobby(stage, new()), IsWhole: true),
        new("Open games", stage => Lobby(stage, new(), lobby => Press(lobby, Texts.Core.OpenRooms)), IsWhole: true),
        new("Empty lobby", stage => Lobby(stage, new() { HasGames = false }, lobby => Press(lobby, Texts.Core.SavedGames)), IsWhole: true),
        new("Lobby, loading", stage => Lobby(stage, new() { IsLoaded = false }), IsWhole: true),
        new("Lobby, disconnected", stage => Lobby(stage, new() { IsReconnecting = true }), IsWhole: true),
        new("Season", stage => Lobby(stage, new(), lobby => Press(lobby, Texts.Lobby.Season)), IsWhole: true),
        new("New season", stage => Lobby(stage, new() { HasPlayedThisSeason = false }, lobby => Press(lobby, Texts.Lobby.Season)), IsWhole: true),
        new("Leaderboard", stage => Leaderboard(stage, new()), IsWhole: true),
        new("Leaderboard, empty", stage => Leaderboard(stage, new() { HasPlayedThisSeason = false }), IsWhole: true),
        new("Leaderboard, loading", stage => Leaderboard(stage, new() { IsLoaded = false }), IsWhole: true),
        new("Player in the lobby", stage => Lobby(stage, new(), lobby => Open(lobby, InventedPlayers.Ada)), IsWhole: true),
        new("Player found", stage => Lobby(stage, new(), lobby => lobby.userDetailsPanel.ShowCentered(InventedPlayers.Bram)), IsWhole: true),
        new("Blocked player", stage => Lobby(stage, new(), lobby => lobby.userDetailsPanel.ShowCentered(InventedPlayers.Kasimir)), IsWhole: true),
        new("Player search", stage => Lobby(stage, new(), lobby => Press(lobby, Texts.Core.FindPlayer)), IsWhole: true),
        new("Room", stage => Room(stage, new()), IsWhole: true),
        new("Full room", stage => Room(stage, new() { IsRoomFull = true }), IsWhole: true),
        new("Guest in a room", stage => Room(stage, new() { IsHost = false, IsRoomFull = true }), IsWhole: true),
        new("Room, disconnected", stage => Room(stage, new() { IsReconnecting = true }), IsWhole: true),
        new("New room", NewRoom, IsWhole: true),
        new("Lighting the fire", LightFire, IsWhole: true),
    ];

    /// <summary>
    /// The further step waits 0.2 seconds, so the lobby and the chat are both built before anything
    /// is pressed.
    /// </summary>
    public static ChatAndNotificationsController_core Lobby(SceneObject stage, InventedPlayers players, Action<SampleLobby>? then = null)
    {
        Begin(stage, players, shade: 0.3f);
        var lobby = SampleLobby.Build(stage);
        if (then != null)
            Routines.After(0.2f, () => then(lobby), linkedTo: stage);
        return ChatAndNotificationsController_core.Build();
    }

    public static ChatAndNotificationsController_core Room(SceneObject stage, InventedPlayers players)
    {
        // Set before the window is built, so that the window already finds the player in a room
        // when it first asks.
        players.IsInRoom = true;
        Begin(stage, players, shade: 0.3f);
        OnlineRoomWindow_core.Build<SampleRoomWindow>(stage);
        return ChatAndNotificationsController_core.Build();
    }

    static void Leaderboard(SceneObject stage, InventedPlayers players)
    {
        Begin(stage, players, shade: 0.3f);
        SeasonRankingWindow.Build(stage);
    }

    static void NewRoom(SceneObject stage)
    {
        Begin(stage, new(), shade: 0.3f);
        // The match type is changed on the finished window, which therefore shows ranked settings
        // from the start of the scene.
        NewRoomWindow.Build(stage, mostPlayers: 4).MatchType = MatchType_core.Ranked;
    }

    static void LightFire(SceneObject stage)
    {
        Begin(stage, new(), shade: 0);
        // The window is built closed and then opened through ShowWindow, because the room's data
        // reaches it as a parameter of that call. The delay of 0 leaves the opening to the
        // scheduler instead of doing it during the build.
        var window = RoomAutoCreatorWindow_core.Build<SampleRoomCreator>(stage).Closed();
        Routines.After(0, () => Routines.Run(MenuWindowBase.ShowWindow(window, new Dictionary<string, object>
        {
            [RoomAutoCreatorWindow_core.RoomCreationDataParamKey] = new RoomCreationData { displayName = "Nine nights at the mill" },
        })), linkedTo: stage);
    }

    static void Begin(SceneObject stage, InventedPlayers players, float shade)
    {
        // The players come first, since whatever is built afterwards may ask for their systems.
        players.Enter();
        Services.Bind<IReportsSender_core>(stage.Add<LogsSender_core>());
        NightCamp.Build();
        MenuCamp.Build();
        // Needs a BoardViews to exist by now, active or not: an empty result would make the index
        // throw. So this has to stay behind the building of the camps.
        Scenes.FindAll<BoardViews>(inactive: true)[0].Show(BoardView.MenuSecondary);
        Fireside.Shade(stage, shade);
    }

    /// <summary>
    /// Finds the control by its object's name, which must equal the text in the current language.
    /// If there is none, the scene fails here with a null reference.
    /// </summary>
    static void Press(Component window, Text name) =>
        EventSystem.Click(window.Owner.GetAllInChildren<Selectable>().Find(control => control.Owner.Name == $"{name}")!.Owner);

    /// <summary>
    /// The player needs a row in the lobby by then. Ada has one as a friend; Bram and Kasimir are
    /// shown through the details panel in the scenes above, without a row.
    /// </summary>
    static void Open(SampleLobby lobby, IOnlineUser_core player) =>
        EventSystem.Click(lobby.Owner.GetAllInChildren<UserListElement_core>().Find(row => row.UserId == player.GetUserID())!.Owner);
}
