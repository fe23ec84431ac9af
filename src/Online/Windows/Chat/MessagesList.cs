/*
 * Decides how the rows of a list look. The base class gathers the messages, and the overrides here
 * turn them into MessageParameters and make the fitting empty row.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.ChatAndNotifications;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;
using Movra.Online.Data.Chat;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>What people say stands in bubbles, the news on paper.</summary>
public sealed class MessagesList : NotificationMessegesListView_core
{
    protected override MessageParameters GetNotificationSetupParametersForChatMessage(ChatMessageInfo_core message, bool senderIsOnline) =>
        MessageParameters.Of(message, senderIsOnline);

    protected override MessageParameters GetChatNewsNotificationsParameters(MultiplayerNotification_core notification, bool isWayOpen) =>
        MessageParameters.Of(notification, isWayOpen);

    /// <summary>
    /// The room is read at the click and not when the row is made, because Setup may have given the
    /// row newer parameters since. By then they are set, as the button comes only with setupView.
    /// </summary>
    protected override MessageBarView_core createNotoficationView(SceneObject list) => contentType == ContentType.NOTIFICATIONS
        ? NewsView.Build(list, row => JoinRoomFromChatNews(((MultiplayerNotification_core)row.Parameters!.CustomData!).RoomID))
        : ChatMessageView.Build(list);
}
