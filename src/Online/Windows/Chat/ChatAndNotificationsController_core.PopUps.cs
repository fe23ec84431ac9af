using Movra.ControllersAndViews.Online.SecondArchitecture.V1.ChatAndNotifications;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Chat;
using Movra.Online.Nakama;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;

// What the player hears of in passing, unless they are looking at it already.
public sealed partial class ChatAndNotificationsController_core
{
    void OnGlobalChatMessagesArrived(ChatMessageInfo_core message) => SomethingIsNew();
    void OnGlobalChatMessagesRefreshed(List<ChatMessageInfo_core> messages) => SomethingIsNew();
    void OnNotificationsReceived(List<OnlineNotification_core> notifications) => SomethingIsNew();

    void SomethingIsNew()
    {
        MarkAsSeen();
        reconsiderBadgeVsibility();
    }

    void OnRoomChatMessageArrived(ChatMessageInfo_core message)
    {
        if (message.IsSenderLocal || IsParentalControlEnabled || systemsProvider.UsersSystem!.IsUserBlocked(message.UserID)
            || chatAndNotificationsWindow.CurrentState == ChatAndNotificationsWindowState.ROOM_CHAT)
            return;
        _hasRoomSpoken = true;
        reconsiderBadgeVsibility();
        Show(MessageParameters.Of(message));
    }

    void OnNewNotificationRecived(List<OnlineNotification_core> notifications)
    {
        SomethingIsNew();
        if (chatAndNotificationsWindow.CurrentState == ChatAndNotificationsWindowState.NOTIFICATIONS)
            return;
        _newsChecker.Check(notifications.ConvertAll(notification => new MultiplayerNotification_core(notification)));
    }

    void OnNewsChecked(List<MultiplayerNotification_core> news, object? additionalData)
    {
        foreach (var notification in news)
            if (notification.PushType is not (PushNotificationType.NoType or PushNotificationType.NewGameReleased))
                Show(MessageParameters.Of(notification, isWayOpen: false));
    }

    void OnOtherPlayerJoinedRoom(IActorData_core actor) => ShowAbout(actor, Texts.Chat.HasJoined);
    void OnOtherPlayerLeftRoom(IActorData_core actor) => ShowAbout(actor, Texts.Chat.HasLeft);

    /// <summary>Before the game begins. Later a computer player takes the seat, and the table tells of it.</summary>
    void OnOtherPlayerAbandonedRoom(IActorData_core actor, AbandonReason_core reason) => ShowAbout(actor, Texts.Chat.HasGivenUpSeat);

    /// <summary>Else a computer player takes the seat.</summary>
    void OnTimeLimitWarningReceived(List<int> actorIds, long timeStamp)
    {
        if (actorIds.Exists(roomSystem.ActorsSystem!.IsPlayerWithIDLocal))
            Show(new MessageParameters(null, LanguageManager.GetLocalized("LKey_PushNotificationTimeIsAllmostOverTitle"), $"{Texts.Core.It_s_Your_Turn}")
            {
                Sign = "Clock",
            });
    }

    void OnAchievementUnlocked(Achievement_core achievement) =>
        Show(new MessageParameters(achievement, achievement.GetLocalizedTitle(), achievement.GetLocalizedDescription()) { Sign = "Medal" });

    /// <summary>Computer players come and go with a press of the host.</summary>
    void ShowAbout(IActorData_core actor, Text words)
    {
        if (actor.PlayerType == PlayerType.Human)
            Show(new MessageParameters(actor, PlayerText.Tidy(actor.ActorName, PlayerText.LongestName), $"{words}")
            {
                UserId = roomSystem.ActorsSystem!.GetUserNakamaIdForActorId(actor.ActorID), Sign = "Person",
            });
    }

    void Show(MessageParameters news) => popUpNotificationsPanel.RequestShowNotification(news);
}
