using Movra.Online.Events.Notifications;
using Movra.Online.Nakama;

namespace Movra.Online;

/// <summary>What the server has to tell the player.</summary>
public interface INotificationsSystem_core
{
    event OnNotificationsInfoReceivedEvent_core? OnNewNotificationsArrived;

    /// <summary>Raised once, with everything there is after signing in.</summary>
    event OnNotificationsInfoReceivedEvent_core? OnNotificationsReceived;

    /// <summary>Whether the server has told yet what there is.</summary>
    bool AreNotificationsKnown { get; }

    List<OnlineNotification_core> GetAllPlayerNotifications();
    void MarkAllNotificationsAsSeen();
    bool HasAnyUnseenNotifications();
}
