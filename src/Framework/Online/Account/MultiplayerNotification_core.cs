using Movra.Logic;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Nakama;
using IProfanityCheckedElement_core = Movra.OnlineMultiplayer.IProfanityCheckedElement_core;
using MultiplayerConsts_core = Movra.OnlineMultiplayer.MultiplayerConsts_core;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V1.ChatAndNotifications;

/// <summary>A notification as the player reads it.</summary>
public class MultiplayerNotification_core : IProfanityCheckedElement_core
{
    /// <summary>As the server names it.</summary>
    const string roomNameKey = "roomName";

    readonly string title, message;

    public MultiplayerNotification_core(OnlineNotification_core notification)
    {
        (title, message) = (notification.subject ?? "", notification.message ?? "");
        PushType = Enum.IsDefined(notification.notificationType) ? notification.notificationType : PushNotificationType.NoType;
        OriginTime = notification.creationTime;
        Read = notification.inGameState == OnlineNotification_core.Seen;
        RoomID = notification.additionalInfo?.GetValueOrDefault(MultiplayerConsts_core.RoomIdKey) ?? "";
        RoomDisplayName = OriginalRoomDisplayName = notification.additionalInfo?.GetValueOrDefault(roomNameKey) ?? "";
        AreAllNamesChecked = RoomDisplayName == "";
    }

    public PushNotificationType PushType { get; }
    public long OriginTime { get; }
    public bool Read { get; }

    /// <summary>Empty when it is about no room.</summary>
    public string RoomID { get; }

    public string RoomDisplayName { get; private set; }

    /// <summary>As the player who opened the room has written it.</summary>
    public string OriginalRoomDisplayName { get; }

    public bool AreAllNamesChecked { get; private set; }

    public bool IsImportantAlert() => PushType is PushNotificationType.TimeForMoveAllmostOver or PushNotificationType.TimeOver;

    public string GetLocalizedTitle() => PushType switch
    {
        PushNotificationType.Turn or PushNotificationType.TimeRunning => Localized("LKey_It's Your Turn!"),
        PushNotificationType.StartGame => Localized("LKey_PushNotificationGameIsStartedTitle"),
        PushNotificationType.EndGame => Localized("LKey_PushNotificationGameEndTitle"),
        PushNotificationType.GameCanBeStarted => Localized("LKey_PushNotificationGameCouldStartTitle"),
        PushNotificationType.TimeForMoveAllmostOver => Localized("LKey_PushNotificationTimeIsAllmostOverTitle"),
        PushNotificationType.TimeOver => Localized("LKey_PushNotificationTimeIsOverTitle"),
        PushNotificationType.InviteToRoom => Localized("LKey_PushNotificationInvitationTitle"),
        PushNotificationType.NewExpansion => Localized("LKey_PushNewExpansionsTitle"),
        PushNotificationType.Sale => Localized("LKey_BlackFridaySale"),
        PushNotificationType.MovraNews => Localized("LKey_PushMovraNewsTitle"),
        _ => title,
    };

    public string GetLocalizedMessage() => PushType switch
    {
        PushNotificationType.Turn => AboutRoom("LKey_PushNotificationTurnInGameMessage"),
        PushNotificationType.StartGame => AboutRoom("LKey_PushNotificationGameIsStartedMessage"),
        PushNotificationType.EndGame => AboutRoom("LKey_PushNotificationGameEndMessage"),
        PushNotificationType.GameCanBeStarted => AboutRoom("LKey_PushNotificationGameCouldStartMessage"),
        PushNotificationType.TimeForMoveAllmostOver => AboutRoom("LKey_PushNotificationTimeIsAllmostOverMessage"),
        PushNotificationType.TimeRunning => AboutRoom("LKey_PushNotificationTimeIsRunningMessage"),
        PushNotificationType.TimeOver => AboutRoom("LKey_PushNotificationTimeIsOverMessage"),
        PushNotificationType.InviteToRoom => AboutRoom("LKey_PushNotificationInvitationMessage"),
        PushNotificationType.NewExpansion => Localized("LKey_PushNewExtensionAvailableKey"),
        PushNotificationType.NewGameReleased => Localized("LKey_PushAdSeeNewGameKey"),
        _ => message,
    };

    public List<string> GetStringsToCheck() => [RoomDisplayName];
    public List<bool> AreStringsChecked() => [AreAllNamesChecked];
    public void SetCheckedString(string checkedText, int index) => (RoomDisplayName, AreAllNamesChecked) = (checkedText, true);

    string AboutRoom(string key) => $"{Localized(key)} {RoomDisplayName}";
    static string Localized(string key) => LanguageManager.GetLocalized(key);
}
