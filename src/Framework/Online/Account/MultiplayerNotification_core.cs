/*
 * Holds one notification, built either from the server's record or from the loose values of a
 * message to the device, and turns its type into a title and a message in the player's language.
 * Both constructors reduce the type's number to a PushNotificationType, on which the texts depend.
 * A checker reads the room's name through GetStringsToCheck and returns it through
 * SetCheckedString. Texts about a room use whatever RoomDisplayName holds at the moment of the
 * call.
 */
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

    // As a message to a device names them.
    const string notificationTitleKey = "nt", notificationMessageKey = "nm", notificationLinkedURLDefaultKey = "nlud",
        notificationLinkedURLAndroidKey = "nlua", notificationLinkedURLiOSKey = "nlui", notificationLinkedURLSteamKey = "nlus";

    /// <summary>
    /// The words that were sent, shown when GetLocalizedTitle or GetLocalizedMessage has no case
    /// for the type.
    /// </summary>
    readonly string title, message;

    public MultiplayerNotification_core(OnlineNotification_core notification)
    {
        (title, message) = (notification.subject ?? "", notification.message ?? "");
        PushType = GetNotificationTypeFromValue((long)notification.notificationType);
        OriginTime = notification.creationTime;
        Read = notification.inGameState == OnlineNotification_core.Seen;
        RoomID = notification.additionalInfo?.GetValueOrDefault(MultiplayerConsts_core.RoomIdKey) ?? "";
        RoomDisplayName = notification.additionalInfo?.GetValueOrDefault(roomNameKey) ?? "";
        // No name means nothing to check, so it counts as done at once.
        AreAllNamesChecked = RoomDisplayName == "";
    }

    /// <summary>From a message to the device. What it leaves out, or says in another form, stays empty.</summary>
    public MultiplayerNotification_core(IReadOnlyDictionary<string, object?> values)
    {
        (title, message) = (Text(notificationTitleKey) ?? "", Text(notificationMessageKey) ?? "");
        // Formatting first lets a whole number as well as a numeric string through: 3 and "3" both
        // give 3. Anything else, a missing value too, leaves 0.
        long.TryParse($"{values.GetValueOrDefault(MultiplayerConsts_core.NotificationTypeIdKey)}", out var type);
        PushType = GetNotificationTypeFromValue(type);
        // Only a real boolean true counts; the text "true" or the number 1 gives false.
        Sent = values.GetValueOrDefault(MultiplayerConsts_core.NotificationsSentKey) is true;
        Read = values.GetValueOrDefault(MultiplayerConsts_core.NotificationReadKey) is true;
        RoomID = Text(MultiplayerConsts_core.RoomIdKey) ?? "";
        SenderDisplayName = Text(MultiplayerConsts_core.InvitationSenderNicknameKey);
        (LinkedURLdefault, LinkedURLandroid) = (Text(notificationLinkedURLDefaultKey), Text(notificationLinkedURLAndroidKey));
        (LinkedURLiOS, LinkedURLsteam) = (Text(notificationLinkedURLiOSKey), Text(notificationLinkedURLSteamKey));

        // A value that is missing or no string gives null, which the callers keep or turn into an
        // empty text.
        string? Text(string key) => values.GetValueOrDefault(key) as string;
    }

    public PushNotificationType PushType { get; }
    public long OriginTime { get; set; }
    public bool Sent { get; }
    public bool Read { get; }
    public string? SenderDisplayName { get; }

    // Where it leads, on each platform.
    public string? LinkedURLdefault { get; }
    public string? LinkedURLandroid { get; }
    public string? LinkedURLiOS { get; }
    public string? LinkedURLsteam { get; }

    /// <summary>Empty when it is about no room.</summary>
    public string RoomID { get; }

    /// <summary>
    /// Taken for granted until someone sets it; neither constructor finds out.
    /// </summary>
    public bool RoomExists { get; set; } = true;
    public string RoomDisplayName { get; set; } = "";

    /// <summary>As the player who opened the room has written it, once the name is checked.</summary>
    public string OriginalRoomDisplayName { get; private set; } = "";

    public bool AreAllNamesChecked { get; private set; }

    /// <summary>
    /// A number that no member has falls back to the enum's zero value instead of being cast to an
    /// undefined one.
    /// </summary>
    public static PushNotificationType GetNotificationTypeFromValue(long value) =>
        Enum.GetValues<PushNotificationType>().FirstOrDefault(type => (long)type == value);

    /// <summary>The same for all that say the same of a room.</summary>
    public string GetNotificationEntryID() => $"{RoomID}_{PushType:D}";

    /// <summary>The copy counts as not checked.</summary>
    public MultiplayerNotification_core GetCopy()
    {
        // A shallow clone is enough: the fields here are strings, numbers and flags, so nothing
        // changeable is shared. A subclass comes back as its own type.
        var copy = (MultiplayerNotification_core)MemberwiseClone();
        (copy.OriginalRoomDisplayName, copy.AreAllNamesChecked) = ("", false);
        return copy;
    }

    public virtual bool IsImportantAlert() => PushType is PushNotificationType.TimeForMoveAllmostOver or PushNotificationType.TimeOver;

    /// <summary>
    /// Turn and TimeRunning share a title and differ only in their message. Types without a case,
    /// such as NewGameReleased, show the title that was sent.
    /// </summary>
    public virtual string GetLocalizedTitle() => PushType switch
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

    /// <summary>
    /// The cases differ from those of the title: Sale and MovraNews have a localized title but the
    /// message as sent, NewGameReleased the other way round.
    /// </summary>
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
    /// <summary>
    /// Its entry belongs to the one at the same place in GetStringsToCheck; both lists hold exactly
    /// one.
    /// </summary>
    public List<bool> AreStringsChecked() => [AreAllNamesChecked];

    /// <summary>
    /// The right side is read before anything is assigned, so the name as written moves to
    /// OriginalRoomDisplayName: "abc" checked to "***" leaves "abc" there. With a single string the
    /// index plays no part. Call it once for each name, because a second call would store the
    /// checked name as the original.
    /// </summary>
    public void SetCheckedString(string checkedText, int index) =>
        (OriginalRoomDisplayName, RoomDisplayName, AreAllNamesChecked) = (RoomDisplayName, checkedText, true);

    string AboutRoom(string key) => $"{Localized(key)} {RoomDisplayName}";
    static string Localized(string key) => LanguageManager.GetLocalized(key);
}
