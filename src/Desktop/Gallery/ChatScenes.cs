using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.Game;
using Movra.Game.Gallery;
using Movra.Game.View;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Chat;
using Movra.Online.Nakama;
using Movra.Runtime;

namespace Movra.Desktop.Gallery;

/// <summary>The chat with its news, as players who don't exist use it.</summary>
static class ChatScenes
{
    public static readonly GalleryScene[] All =
    [
        new("Game chat", stage => Chat(stage, ChatAndNotificationsWindowState.ROOM_CHAT), IsWhole: true),
        new("Global chat", stage => Chat(stage, ChatAndNotificationsWindowState.GLOBAL_CHAT), IsWhole: true),
        new("News", stage => Chat(stage, ChatAndNotificationsWindowState.NOTIFICATIONS), IsWhole: true),
        new("Empty chat", stage => Chat(stage, ChatAndNotificationsWindowState.GLOBAL_CHAT, isEmpty: true), IsWhole: true),
        new("No news", stage => Chat(stage, ChatAndNotificationsWindowState.NOTIFICATIONS, isEmpty: true), IsWhole: true),
        new("Pop-up news", PopUps, IsWhole: true),
    ];

    static void Chat(SceneObject stage, ChatAndNotificationsWindowState state, bool isEmpty = false)
    {
        new InventedTalk { IsEmpty = isEmpty, IsInRoom = state == ChatAndNotificationsWindowState.ROOM_CHAT }.Enter();
        NightCamp.Build();
        MenuCamp.Build();
        Scenes.FindAll<BoardViews>(inactive: true)[0].Show(BoardView.MenuSecondary);
        var window = Fireside.Wide(stage, "Play online");
        ShowChatAndNotificationsButtonManager_core.Build(window).At(1200 - 44 - 116, 36, 52, 46);
        var chat = ChatAndNotificationsController_core.Build();
        Routines.After(0.3f, () => chat.showChatWithCertainStateOpen(state), linkedTo: stage);
    }

    static void PopUps(SceneObject stage)
    {
        new InventedTalk { IsInRoom = true }.Enter();
        NightCamp.Build();
        MenuCamp.Build();
        Scenes.FindAll<BoardViews>(inactive: true)[0].Show(BoardView.MenuSecondary);
        var news = PopUpNotificationsPanel_core.Build(stage);
        news.RequestShowNotification(MessageParameters.Of(InventedTalk.Said("Juniper", 3, "Somebody has to take the first watch, and it won't be me.")));
        news.RequestShowNotification(MessageParameters.Of(new(InventedTalk.News(PushNotificationType.InviteToRoom, "Juniper's fire", 2)), isWayOpen: false));
        news.RequestShowNotification(new(null, "Old Tom", $"{Texts.Chat.HasJoined}") { UserId = "Old Tom" });
        news.RequestShowNotification(new(null, "Bonfire", "Have 15 firewood.") { Sign = "Medal" });
    }
}

sealed class InventedTalk
{
    public bool IsEmpty { get; init; }
    public bool IsInRoom { get; init; }

    public static ChatMessageInfo_core Said(string who, double minutesAgo, string words) => new()
    {
        SenderName = who, UserID = who, Message = words, IsSenderLocal = who == "Mira of the Marsh",
        Time = DateTimeOffset.UtcNow.AddMinutes(-minutesAgo).ToUnixTimeMilliseconds(),
    };

    public static OnlineNotification_core News(PushNotificationType type, string about, double minutesAgo, bool isNew = true) => new()
    {
        notificationType = type, creationTime = DateTimeOffset.UtcNow.AddMinutes(-minutesAgo).ToUnixTimeMilliseconds(),
        subject = $"{Texts.Core.News}", message = about, inGameState = isNew ? OnlineNotification_core.Unseen : OnlineNotification_core.Seen,
        additionalInfo = type == PushNotificationType.News ? null : new() { ["rid"] = about, ["roomName"] = about },
    };

    public void Enter()
    {
        List<ChatMessageInfo_core> party =
        [
            Said("Juniper", 21, "Somebody has to take the first watch."),
            Said("Mira of the Marsh", 20, "Not me. I had it at the mill and still hear those crows."),
            Said("Old Tom", 16, "I'll do it. My dice are no good for anything else tonight."), Said("Juniper", 15, "Brave old man."),
            Said("Mira of the Marsh", 0.2, "Firewood first, though."),
        ];
        List<ChatMessageInfo_core> everybody =
        [
            Said("Bram the Patient", 24 * 60 * 2, "Has anybody beaten the Warlord without a cleric?"),
            Said("<b>Nightowl</b>", 8, "Twice. Keep two traps for him, and your fire above <size=300%>six."),
            Said("Kasimir", 2, "One seat free at \"No hurry\"."), Said("Mira of the Marsh", 1, "On my way!"),
        ];
        List<OnlineNotification_core> news =
        [
            News(PushNotificationType.Turn, "Nine nights at the mill", 2), News(PushNotificationType.InviteToRoom, "Juniper's fire", 20),
            News(PushNotificationType.TimeForMoveAllmostOver, "Wolves again", 160, isNew: false),
            News(PushNotificationType.EndGame, "Sunday round", 60 * 48, isNew: false),
            News(PushNotificationType.News, "A new season begins: Winter of the Wolves.", 60 * 96, isNew: false),
        ];
        if (IsEmpty)
            (party, everybody, news) = ([], [], []);
        var actors = Invented.Of<IActorsSystem_core>((nameof(IActorsSystem_core.IsActorInRoom), _ => true));
        var chat = new Talk(party, everybody);
        var (room, lobby) = (Invented.Of<IRoomSystem_core>((nameof(IRoomSystem_core.ActorsSystem), _ => actors)), Invented.Of<ILobbySystem_core>(
            (nameof(ILobbySystem_core.IsRoomWithIdUserRoom), _ => true)));
        var (users, notifications) = (Invented.Of<IUsersSystem_core>((nameof(IUsersSystem_core.IsUserOnline), asked => asked[0] is not "Kasimir")),
            Invented.Of<INotificationsSystem_core>(
                (nameof(INotificationsSystem_core.GetAllPlayerNotifications), _ => news),
                (nameof(INotificationsSystem_core.HasAnyUnseenNotifications), _ => !IsEmpty)));
        Services.Bind(Invented.Of<ISystemsProvider_core>(
            (nameof(ISystemsProvider_core.ChatSystem), _ => chat),
            (nameof(ISystemsProvider_core.RoomSystem), _ => room),
            (nameof(ISystemsProvider_core.LobbySystem), _ => lobby),
            (nameof(ISystemsProvider_core.UsersSystem), _ => users),
            (nameof(ISystemsProvider_core.NotificationsSystem), _ => notifications),
            (nameof(ISystemsProvider_core.InvitationsSystem), _ => Invented.Of<IInvitationsSystem_core>()),
            (nameof(ISystemsProvider_core.AuthorizationSystem), _ => Invented.Of<IAuthorizationSystem_core>()),
            (nameof(ISystemsProvider_core.RenewSessionSystem), _ => Invented.Of<IRenewSessionSystem_core>()),
            (nameof(ISystemsProvider_core.ClientStateSystem), _ => Invented.Of<IClientStateSystem_core>(
                (nameof(IClientStateSystem_core.IsConnected), _ => true),
                (nameof(IClientStateSystem_core.IsConnectedAndInRoom), _ => IsInRoom)))));
    }

    /// <summary>Whatever the player says arrives at once.</summary>
    sealed class Talk(List<ChatMessageInfo_core> party, List<ChatMessageInfo_core> everybody) : IChatSystem_core
    {
        public event Movra.Online.Events.OnChatMessageArrivedEvent_core? OnGlobalChatMessagesArrived, OnRoomChatMessageArrived;
        public event Movra.Online.Events.OnChatMessagesRefreshedEvent_core? OnGlobalChatMessagesRefreshed { add { } remove { } }
        public event Movra.Online.Events.OnChatMessagesRefreshedEvent_core? OnRoomChatMessagesRefreshed;

        public bool RequestSendRoomChatMessage(string message)
        {
            OnRoomChatMessageArrived?.Invoke(Said("Mira of the Marsh", 0, message));
            return true;
        }

        public bool RequestSendGlobalChatMessage(string message)
        {
            OnGlobalChatMessagesArrived?.Invoke(Said("Mira of the Marsh", 0, message));
            return true;
        }

        public List<ChatMessageInfo_core> GetCachedGlobalChatHistory() => everybody;

        public Task<List<ChatMessageInfo_core>> GetCachedRoomChatHistory()
        {
            OnRoomChatMessagesRefreshed?.Invoke(party);
            return Task.FromResult(party);
        }

        public void SetGlobalChatHistoryAsSeen() { }
        public bool HasAnyUnseenGlobalChatMessages() => false;
    }
}
