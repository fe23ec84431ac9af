namespace Movra.Online.Nakama;

/// <summary>One thing that the server tells the player, as it is stored there.</summary>
public class OnlineNotification_core
{
    public const int Unseen = 1, Seen = 2;

    public string? message;
    public string? subject;
    public int inGameState;
    public long creationTime;
    public PushNotificationType notificationType;
    public Dictionary<string, string>? additionalInfo;
    public string? notificationId;

    public void SetNotificationId(string? notificationId)
    {
        if (!string.IsNullOrEmpty(notificationId))
            this.notificationId = notificationId;
    }
}
