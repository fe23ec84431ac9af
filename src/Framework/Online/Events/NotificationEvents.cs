/*
 * Declares the signature that hands over received notifications as one list.
 */
using Movra.Online.Nakama;

namespace Movra.Online.Events.Notifications;

public delegate void OnNotificationsInfoReceivedEvent_core(List<OnlineNotification_core> notificationsList);
