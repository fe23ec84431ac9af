/*
 * Supplies the words and notices of the invented players, and the chat and notification systems
 * that hand them out. Said and Notice make single entries, which the scenes also use directly, and
 * Ago turns their age in minutes into a timestamp. News wraps a fixed list in an Invented, while
 * Talk implements the chat interface itself, because what the player sends has to be kept and
 * announced. Enter makes one of each, so their lists last as long as that binding.
 */
using Movra.Online;
using Movra.Online.Data.Chat;
using Movra.Online.Data.Users;
using Movra.Online.Events;
using Movra.Online.Nakama;
using Movra.Runtime;
using MultiplayerConsts_core = Movra.OnlineMultiplayer.MultiplayerConsts_core;

namespace Movra.Desktop.Gallery;

// What they say to each other, and what the server has to tell.
sealed partial class InventedPlayers
{
    /// <summary>
    /// Whether the message is the player's own is decided by reference: only the Mira object itself
    /// counts, not another user of the same name.
    /// </summary>
    public static ChatMessageInfo_core Said(IOnlineUser_core who, double minutesAgo, string words) => new()
    {
        SenderName = who.GetDisplayName(), UserID = who.GetUserID(), Message = words, IsSenderLocal = who == Mira, Time = Ago(minutesAgo),
    };

    /// <summary>
    /// Except for plain news, the subject matter doubles as room id and room name. This agrees with
    /// Game, which also uses a room's name as its id, so "Juniper's fire" here and among the
    /// invitations mean the same room.
    /// </summary>
    public static OnlineNotification_core Notice(PushNotificationType type, string about, double minutesAgo, bool isNew = true) => new()
    {
        notificationType = type, creationTime = Ago(minutesAgo), subject = $"{Texts.Core.News}", message = about,
        inGameState = isNew ? OnlineNotification_core.Unseen : OnlineNotification_core.Seen,
        additionalInfo = type == PushNotificationType.News ? null : new() { [MultiplayerConsts_core.RoomIdKey] = about, ["roomName"] = about },
    };

    /// <summary>
    /// Fractions count too: 0.2 minutes gives a time 12,000 milliseconds before now.
    /// </summary>
    static long Ago(double minutes) => DateTimeOffset.UtcNow.AddMinutes(-minutes).ToUnixTimeMilliseconds();

    INotificationsSystem_core News()
    {
        const int day = 24 * 60;
        // The list is made once per call of News and then shared by the answers below, so the ages
        // are measured from the moment of entering. It stays empty unless the player has games and
        // they are loaded.
        List<OnlineNotification_core> news = !HasGames || !IsLoaded ? [] :
        [
            Notice(PushNotificationType.Turn, "Nine nights at the mill", 2), Notice(PushNotificationType.InviteToRoom, "Juniper's fire", 24),
            Notice(PushNotificationType.TimeForMoveAllmostOver, "Wolves again", 160, isNew: false),
            Notice(PushNotificationType.EndGame, "Sunday round", 2 * day, isNew: false),
            Notice(PushNotificationType.News, "A new season begins: Winter of the Wolves.", 4 * day, isNew: false),
        ];
        return Invented.Of<INotificationsSystem_core>(
            (nameof(INotificationsSystem_core.AreNotificationsKnown), _ => IsLoaded),
            (nameof(INotificationsSystem_core.GetAllPlayerNotifications), _ => news),
            (nameof(INotificationsSystem_core.HasAnyUnseenNotifications), _ => news.Count > 0));
    }

    /// <summary>Whatever the player says arrives at once.</summary>
    sealed class Talk(bool hasBegun, bool isKnown) : IChatSystem_core
    {
        /// <summary>
        /// Both lists are live: the history methods return them as they are, so a caller who keeps
        /// one sees later messages appear in it.
        /// </summary>
        readonly List<ChatMessageInfo_core>
            _party = !hasBegun ? [] :
            [
                Said(Juniper, 21, "Somebody has to take the first watch."),
                Said(Mira, 20, "Not me. I had it at the mill and still hear those crows."),
                Said(Tom, 16, "I'll do it. My dice are no good for anything else tonight."), Said(Juniper, 15, "Brave old man."),
                Said(Mira, 0.2, "Firewood first, though."),
            ],
            _everybody = !hasBegun ? [] :
            [
                Said(Bram, 54, "Has anybody beaten the Warlord without a cleric?"),
                Said(Owl, 48, "Twice. Keep two traps for him, and your fire above <size=300%>six."),
                Said(Kasimir, 47, "Whoever is blocked is not heard."), Said(Sorrel, 42, "One seat free at \"No hurry\"."), Said(Mira, 40, "On my way!"),
            ];

        public event OnChatMessageArrivedEvent_core? OnGlobalChatMessagesArrived, OnRoomChatMessageArrived;
        public event OnChatMessagesRefreshedEvent_core? OnGlobalChatMessagesRefreshed, OnRoomChatMessagesRefreshed;
        /// <summary>
        /// Nothing is ever lost here, so the accessors keep no listener.
        /// </summary>
        public event Action<string>? OnWordsLost { add { } remove { } }

        public bool IsGlobalChatHistoryKnown => isKnown;

        public bool RequestSendRoomChatMessage(string message) => Say(message, _party, OnRoomChatMessageArrived);
        public bool RequestSendGlobalChatMessage(string message) => Say(message, _everybody, OnGlobalChatMessagesArrived);

        public List<ChatMessageInfo_core> GetCachedGlobalChatHistory()
        {
            // Listeners are told before the list is returned, within the same call. A listener
            // that asks for this history again from its handler would start an endless recursion.
            OnGlobalChatMessagesRefreshed?.Invoke(_everybody);
            return _everybody;
        }

        public Task<List<ChatMessageInfo_core>> GetCachedRoomChatHistory()
        {
            // The same order holds as for the global chat, and the task is already completed when
            // the caller gets it.
            OnRoomChatMessagesRefreshed?.Invoke(_party);
            return Task.FromResult(_party);
        }

        public void SetGlobalChatHistoryAsSeen() { }
        public bool HasAnyUnseenGlobalChatMessages() => false;

        static bool Say(string words, List<ChatMessageInfo_core> said, OnChatMessageArrivedEvent_core? arrived)
        {
            var message = Said(Mira, 0, words);
            // The message joins the history before the event is raised, so a listener that reads
            // the list finds it there.
            said.Add(message);
            arrived?.Invoke(message);
            return true;
        }
    }
}
