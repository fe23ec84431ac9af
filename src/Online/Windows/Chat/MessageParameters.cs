using System.Globalization;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.ChatAndNotifications;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Chat;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>What a row of the chat, a row of the news or a pop-up tells.</summary>
/// <param name="CustomData">What it is about: a <see cref="ChatMessageInfo_core"/> or a <see cref="MultiplayerNotification_core"/>.</param>
public record MessageParameters(object? CustomData, string Title, string Words)
{
    /// <summary>Whose face stands beside it; without one it has a sign.</summary>
    public string UserId { get; init; } = "";
    public string Sign { get; init; } = "Info";

    public string When { get; init; } = "";
    public bool IsOnline { get; init; }
    public bool IsOwn { get; init; }
    public bool IsNew { get; init; }

    /// <summary>The way to the game that it tells about.</summary>
    public string Button { get; init; } = "";

    /// <summary>Tells one message from another, also after the server sent them anew.</summary>
    public string Id => CustomData switch
    {
        ChatMessageInfo_core message => $"{message.UserID} {message.Time} {message.Message}",
        MultiplayerNotification_core notification => $"{notification.PushType} {notification.RoomID} {notification.OriginTime}",
        _ => "",
    };

    public bool ReadsLike(MessageParameters? other) => other != null && other with { CustomData = CustomData } == this;

    public static MessageParameters Of(ChatMessageInfo_core message, bool isOnline = false) =>
        new(message, PlayerText.Tidy(message.SenderName, PlayerText.LongestName), PlayerText.Tidy(message.Message))
        {
            UserId = message.UserID, When = TellTime(message.Time), IsOnline = isOnline, IsOwn = message.IsSenderLocal,
        };

    /// <param name="isWayOpen">Whether the player can go to the game now.</param>
    public static MessageParameters Of(MultiplayerNotification_core notification, bool isWayOpen)
    {
        var (sign, button) = notification.PushType switch
        {
            PushNotificationType.Turn or PushNotificationType.StartGame => ("Fire", Texts.Chat.Play),
            PushNotificationType.InviteToRoom => ("Feedback", Texts.Core.Join),
            PushNotificationType.GameCanBeStarted => ("HeroesView", Texts.Chat.Play),
            PushNotificationType.TimeForMoveAllmostOver or PushNotificationType.TimeRunning => ("Clock", Texts.Chat.Play),
            PushNotificationType.TimeOver => ("Clock", Texts.Chat.Play),
            PushNotificationType.EndGame => ("ic_seeresults", Texts.Core.SeeResults),
            _ => ("Info", ""),
        };
        var words = notification.RoomDisplayName != "" ? notification.RoomDisplayName : notification.GetLocalizedMessage();
        return new(notification, notification.GetLocalizedTitle(), PlayerText.Tidy(words))
        {
            Sign = sign, When = TellTime(notification.OriginTime), IsNew = !notification.Read, Button = isWayOpen ? $"{button}" : "",
        };
    }

    static string TellTime(long milliseconds)
    {
        var now = Clock.UtcNow.ToLocalTime();
        var time = DateTime.UnixEpoch.AddMilliseconds(Math.Clamp(milliseconds, 0, long.MaxValue / TimeSpan.TicksPerMillisecond / 4)).ToLocalTime();
        return now - time < TimeSpan.FromMinutes(1) ? LanguageManager.GetLocalized("LKey_Core_LessThanMinuteKey")
            : time.ToString(time.Date == now.Date ? "HH:mm" : "dd/MM", CultureInfo.InvariantCulture);
    }
}
