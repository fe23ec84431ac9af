namespace Movra.Online.Nakama;

/// <summary>The ways in which the server reaches a player.</summary>
public enum NotificationPlatformType { Invalid = 0, InGameNotifications = 1, Email = 2, IOSPush = 3, AndroidPush = 4, Steam = 5 }

[Flags]
public enum NotificationPlatformState
{
    Invalid = 0, Configured = 1, GameNotificationsOn = 2, GameMarketingNotificationsOn = 4, MovraMarketingNotificationsOn = 8,
}
