/*
 * Lists the gallery scenes that show the chat, the news and the pop-ups. LobbyScenes builds a
 * lobby or a room and returns the chat controller, which Open then asks for one window state. What
 * the chat and news hold follows from the InventedPlayers given to the scene. ShowPopUps needs no
 * controller: it enters the players itself and hands its messages straight to a pop-up panel.
 */
using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;
using Movra.Game;
using Movra.Game.Gallery;
using Movra.Online;
using Movra.Runtime;
using static Movra.Desktop.Gallery.InventedPlayers;

namespace Movra.Desktop.Gallery;

/// <summary>The chat with its news, beside the lobby and a room.</summary>
static class ChatScenes
{
    public static readonly GalleryScene[] All =
    [
        new("Game chat", stage => Open(LobbyScenes.Room(stage, new()), ChatAndNotificationsWindowState.ROOM_CHAT), IsWhole: true),
        new("Global chat", stage => Open(LobbyScenes.Lobby(stage, new()), ChatAndNotificationsWindowState.GLOBAL_CHAT), IsWhole: true),
        new("News", stage => Open(LobbyScenes.Lobby(stage, new()), ChatAndNotificationsWindowState.NOTIFICATIONS), IsWhole: true),
        new("Empty chat", stage => Open(LobbyScenes.Lobby(stage, new() { HasGames = false }), ChatAndNotificationsWindowState.GLOBAL_CHAT), IsWhole: true),
        new("No news", stage => Open(LobbyScenes.Lobby(stage, new() { HasGames = false }), ChatAndNotificationsWindowState.NOTIFICATIONS), IsWhole: true),
        new("Chat, disconnected", LoseConnection, IsWhole: true),
        new("Pop-up news", ShowPopUps, IsWhole: true),
    ];

    /// <summary>
    /// The wait of 0.2 seconds means the controller is asked only after the scene's builder has
    /// returned.
    /// </summary>
    static void Open(ChatAndNotificationsController_core chat, ChatAndNotificationsWindowState state) =>
        Routines.After(0.2f, () => chat.showChatWithCertainStateOpen(state), linkedTo: chat.Owner);

    static void LoseConnection(SceneObject stage)
    {
        var players = new InventedPlayers();
        Open(LobbyScenes.Room(stage, players), ChatAndNotificationsWindowState.ROOM_CHAT);
        // The chat opens at 0.2 seconds while still connected, and the connection goes at 0.8. No
        // event is raised here: the bound systems read IsReconnecting at each ask, so a window
        // sees the change when it next asks.
        Routines.After(0.8f, () => players.IsReconnecting = true, linkedTo: stage);
    }

    static void ShowPopUps(SceneObject stage)
    {
        new InventedPlayers().Enter();
        MenuCamp.BuildSurroundings();
        var news = PopUpNotificationsPanel_core.Build<PopUpNotificationsPanel_core>(stage);
        news.RequestShowNotification(MessageParameters.Of(Said(Juniper, 0, "Somebody has to take the first watch, and it won't be me.")));
        news.RequestShowNotification(MessageParameters.Of(new(Notice(PushNotificationType.InviteToRoom, "Juniper's fire", 0)), isWayOpen: false));
        news.RequestShowNotification(new(null, Tom.GetDisplayName(), $"{Texts.Chat.HasJoined}") { UserId = Tom.GetUserID() });
        news.RequestShowNotification(new(null, "Bonfire", "Have 15 firewood.") { Sign = "Medal" });
    }
}
