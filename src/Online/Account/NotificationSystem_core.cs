/*
 * Keeps the signed-in player's notifications by id and tells listeners which are new. A push from
 * the server and a timed loop both lead to fetch, which asks for the full list and adds unknown
 * ids to the cache. The getters read only that cache, so they answer at once but know nothing
 * before the first fetch. InitSystems has to run before a push arrives, because fetch needs the
 * session provider. A change of user empties everything.
 */
using Movra.Logic;
using Movra.Online.Events.Notifications;
using Newtonsoft.Json;

namespace Movra.Online.Nakama.V1.Notifications;

/// <summary>Asks whether the server has something to tell the player: when it says so, and every few seconds in case that got lost.</summary>
public class NotificationSystem_core : OnlineSystem_core, INotificationsSystem_core
{
    const float notificationsLoopRefreshInSeconds = 20;

    ISessionProvider_core sessionProvider = null!;
    readonly Dictionary<string, OnlineNotification_core> cachedNotificationsDict = [];
    bool afterInitialNotificationsBroadcast;

    public event OnNotificationsInfoReceivedEvent_core? OnNewNotificationsArrived;
    public event OnNotificationsInfoReceivedEvent_core? OnNotificationsReceived;

    public void InitSystems(ISessionProvider_core sessionProvider)
    {
        this.sessionProvider = sessionProvider;
        sessionProvider.OnUserChanged += forget;
        repeatWhileSignedIn(sessionProvider, notificationsLoopRefreshInSeconds, fetch);
    }

    /// <summary>
    /// The push itself is ignored; it only triggers a fetch, so both ways in share the same checks
    /// against duplicates.
    /// </summary>
    protected override void onSocketInjected() => socket!.ReceivedNotification += _ => start(fetch());

    public bool AreNotificationsKnown => afterInitialNotificationsBroadcast;

    public List<OnlineNotification_core> GetAllPlayerNotifications() => [.. cachedNotificationsDict.Values];

    public bool HasAnyUnseenNotifications() => unseen.Any();

    public void MarkAllNotificationsAsSeen()
    {
        // The copy fixes which notifications are reported, since unseen is evaluated anew on each
        // use and others may arrive before the server answers.
        if (isConnected() && HasAnyUnseenNotifications())
            start(markAsSeen([.. unseen]));
    }

    IEnumerable<OnlineNotification_core> unseen =>
        cachedNotificationsDict.Values.Where(notification => notification.inGameState == OnlineNotification_core.Unseen);

    void forget()
    {
        cachedNotificationsDict.Clear();
        afterInitialNotificationsBroadcast = false;
    }

    async Task fetch()
    {
        if (sessionProvider.Session is not { } session)
            return;
        var answer = await socket!.RpcAsync("get_notifications");
        var received = JsonConvert.DeserializeObject<Dictionary<string, OnlineNotification_core>>(answer.Payload) ?? [];
        // The user may have changed during the call. Going on would put the former player's
        // notifications into the cache that forget has just emptied.
        if (!sessionProvider.IsStillSignedIn(session))
            return;
        var news = new List<OnlineNotification_core>();
        foreach (var (id, notification) in received)
        {
            notification.SetNotificationId(id);
            // A known id keeps its cached object, and with it the seen state set here.
            if (cachedNotificationsDict.TryAdd(id, notification))
                news.Add(notification);
        }
        // The first answer is announced even when empty, later ones only with news. If a and b
        // come first, OnNotificationsReceived gets both; if a, b and c follow,
        // OnNewNotificationsArrived gets only c.
        var isFirst = !afterInitialNotificationsBroadcast;
        afterInitialNotificationsBroadcast = true;
        if (isFirst || news.Count > 0)
            (isFirst ? OnNotificationsReceived : OnNewNotificationsArrived)?.Invoke(news);
    }

    async Task markAsSeen(List<OnlineNotification_core> notifications)
    {
        // The ids are serialized twice: the list becomes a JSON string, which is then one value
        // inside the payload object. The seen state changes only after the server confirms.
        var ids = serializeObject(notifications.ConvertAll(notification => notification.notificationId));
        var payload = new Dictionary<string, string> { ["notifications_to_mark"] = ids };
        var answer = await socket!.RpcAsync("mark_notifications_as_seen", serializeObject(payload));
        var response = JsonConvert.DeserializeObject<BasicRPCResponse_core>(answer.Payload);
        if (response is { Success: true })
            notifications.ForEach(notification => notification.inGameState = OnlineNotification_core.Seen);
        else
            DebugLogger_core.LogWarning($"The notifications stay new: {response?.Message}");
    }
}
