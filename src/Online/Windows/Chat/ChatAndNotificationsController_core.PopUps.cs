/*
 * Decides which events reach the player as a pop-up and which only change the badge on the chat
 * buttons. Handlers subscribed in OnEnabled filter what arrives, ask an abstract or virtual method
 * for the words and pass the result through Show to the panel. New notifications take a longer
 * way: they go through _newsChecker and come back in OnNewsChecked, where their type chooses the
 * words. What the open window already displays is marked as seen and not popped up again.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.ChatAndNotifications;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Chat;
using Movra.Online.Nakama;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;

// What the player hears of in passing, unless they are looking at it already.
public abstract partial class ChatAndNotificationsController_core
{
    protected enum ActorRoomTransitionStatus { Invalid = 0, Joined = 1, Left = 2 }

    // What the pop-ups say. Where there is nothing to say, none comes.

    protected abstract MessageParameters? GetPopupNotificationSetupParametersForRoomChatMessage(ChatMessageInfo_core message);
    protected abstract MessageParameters? GetPopupNotificationSetupParametersForPlayerLeftOrJoinedRoomInfo(
        IActorData_core actor, ActorRoomTransitionStatus transition);
    protected abstract MessageParameters? GetPopupNotificationSetupParametersForPlayerAbandonedRoom(
        IActorData_core actor, AbandonReason_core reason);
    protected abstract MessageParameters? GetPopupNotificationSetupParametersForInviteOrRoomPropmt(MultiplayerNotification_core notification);
    protected abstract MessageParameters? GetPopupNotificationSetupParametersForNews(MultiplayerNotification_core notification);
    protected virtual MessageParameters? GetPopupNotifiactionSetupParametersForAchievementUnlocked(Achievement_core achievement) => null;

    /// <summary>
    /// The message isn't used here: talk in the global chat touches the seen marks and the badge
    /// but brings no pop-up.
    /// </summary>
    protected virtual void OnGlobalChatMessagesArrived(ChatMessageInfo_core message) => SomethingIsNew();
    void OnGlobalChatMessagesRefreshed(List<ChatMessageInfo_core> messages) => SomethingIsNew();
    void OnNotificationsReceived(List<OnlineNotification_core> notifications) => SomethingIsNew();

    void SomethingIsNew()
    {
        // Has to come before the badge, which asks the systems for what is still unseen. The other
        // way round, a message arriving in the open list would light the badge.
        MarkAsSeen();
        reconsiderBadgeVsibility();
    }

    protected virtual void OnRoomChatMessageArrived(ChatMessageInfo_core message)
    {
        // Leaves before the room is noted, so a message that is the player's own, blocked, under
        // parental control or already in view lights no badge either.
        if (message.IsSenderLocal || IsParentalControlEnabled || systemsProvider.UsersSystem!.IsUserBlocked(message.UserID)
            || chatAndNotificationsWindow.CurrentState == ChatAndNotificationsWindowState.ROOM_CHAT)
            return;
        // Kept as the room's id and not as a flag, so the badge counts it only while the player is
        // in that same room.
        _roomThatHasSpoken = lobbySystem.CurrentRoomID;
        reconsiderBadgeVsibility();
        Show(GetPopupNotificationSetupParametersForRoomChatMessage(message));
    }

    protected virtual void OnNewNotificationRecived(List<OnlineNotification_core> notifications)
    {
        SomethingIsNew();
        // With the list open, SomethingIsNew has just marked these as seen, and a pop-up would
        // only repeat them.
        if (chatAndNotificationsWindow.CurrentState == ChatAndNotificationsWindowState.NOTIFICATIONS)
            return;
        _newsChecker.Check(notifications.ConvertAll(notification => new MultiplayerNotification_core(notification)));
    }

    void OnNewsChecked(List<MultiplayerNotification_core> news, object? additionalData)
    {
        // The ranges follow the numeric order of PushNotificationType: Turn to InviteToRoom with
        // both ends, News up to but without NewGameReleased. A type outside both is dropped
        // silently, so where a new value is put in the enum decides whether it pops up.
        foreach (var notification in news)
            if (notification.PushType is >= PushNotificationType.Turn and <= PushNotificationType.InviteToRoom)
                Show(GetPopupNotificationSetupParametersForInviteOrRoomPropmt(notification));
            else if (notification.PushType is >= PushNotificationType.News and < PushNotificationType.NewGameReleased)
                Show(GetPopupNotificationSetupParametersForNews(notification));
    }

    protected virtual void OnOtherPlayerJoinedRoom(IActorData_core actor) =>
        Show(GetPopupNotificationSetupParametersForPlayerLeftOrJoinedRoomInfo(actor, ActorRoomTransitionStatus.Joined));

    protected virtual void OnOtherPlayerLeftRoom(IActorData_core actor) =>
        Show(GetPopupNotificationSetupParametersForPlayerLeftOrJoinedRoomInfo(actor, ActorRoomTransitionStatus.Left));

    /// <summary>Before the game begins. Later a computer player takes the seat, and the table tells of it.</summary>
    protected virtual void OnOtherPlayerAbandonedRoom(IActorData_core actor, AbandonReason_core reason) =>
        Show(GetPopupNotificationSetupParametersForPlayerAbandonedRoom(actor, reason));

    /// <summary>Else a computer player takes the seat.</summary>
    void OnTimeLimitWarningReceived(List<int> actorIds, long timeStamp)
    {
        // One warning can name several actors. Exists makes one pop-up of it when at least one of
        // them is local, and none when they are all others.
        if (actorIds.Exists(roomSystem.ActorsSystem!.IsPlayerWithIDLocal))
            Show(new MessageParameters(null, LanguageManager.GetLocalized("LKey_PushNotificationTimeIsAllmostOverTitle"), $"{Texts.Core.It_s_Your_Turn}")
            {
                Sign = "Clock",
            });
    }

    protected virtual void OnAchievementUnlocked(Achievement_core achievement) =>
        Show(GetPopupNotifiactionSetupParametersForAchievementUnlocked(achievement));

    /// <summary>
    /// Null is passed on as it is, so the callers needn't test for it and the panel has to take it
    /// as no news.
    /// </summary>
    void Show(MessageParameters? news) => popUpNotificationsPanel.RequestShowNotification(news);
}
