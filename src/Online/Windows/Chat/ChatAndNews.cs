/*
 * Puts into words and signs what the pop-ups beside a game say about the chat, the room, the news
 * and achievements. The base class calls these overrides when an event arrives and hands each
 * result to its panel, where null means that nothing is shown. Messages and notifications are
 * turned over to MessageParameters.Of, while joining, leaving and giving up a seat share About,
 * which answers null for an actor that isn't human.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.ChatAndNotifications;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.ChatAndNotifications;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Online;
using Movra.Online.Data.Chat;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>What pops up beside a game: who says what, who comes and goes, and what the server has to tell.</summary>
public class ChatAndNews : ChatAndNotificationsController_core
{
    protected override MessageParameters? GetPopupNotificationSetupParametersForRoomChatMessage(ChatMessageInfo_core message) =>
        MessageParameters.Of(message);

    /// <summary>
    /// Whatever isn't Joined gets the words for leaving, so a new transition status would need a
    /// case of its own here.
    /// </summary>
    protected override MessageParameters? GetPopupNotificationSetupParametersForPlayerLeftOrJoinedRoomInfo(
        IActorData_core actor, ActorRoomTransitionStatus transition) =>
        About(actor, transition == ActorRoomTransitionStatus.Joined ? Texts.Chat.HasJoined : Texts.Chat.HasLeft);

    /// <summary>
    /// The reason isn't looked at, so the words are the same for all of them.
    /// </summary>
    protected override MessageParameters? GetPopupNotificationSetupParametersForPlayerAbandonedRoom(
        IActorData_core actor, AbandonReason_core reason) =>
        About(actor, Texts.Chat.HasGivenUpSeat);

    protected override MessageParameters? GetPopupNotificationSetupParametersForInviteOrRoomPropmt(
        MultiplayerNotification_core notification) =>
        MessageParameters.Of(notification, isWayOpen: false);

    protected override MessageParameters? GetPopupNotificationSetupParametersForNews(MultiplayerNotification_core notification) =>
        MessageParameters.Of(notification, isWayOpen: false);

    /// <summary>
    /// Without this override the base version answers null and an unlocked achievement goes untold.
    /// </summary>
    protected override MessageParameters? GetPopupNotifiactionSetupParametersForAchievementUnlocked(Achievement_core achievement) =>
        new(achievement, achievement.GetLocalizedTitle(), achievement.GetLocalizedDescription()) { Sign = "Medal" };

    /// <summary>Computer players come and go with a press of the host.</summary>
    MessageParameters? About(IActorData_core actor, Text words) => actor.PlayerType != PlayerType.Human ? null
        : new(actor, PlayerText.Tidy(actor.ActorName, PlayerText.LongestName), $"{words}")
        {
            UserId = roomSystem.ActorsSystem!.GetUserNakamaIdForActorId(actor.ActorID), Sign = "Person",
        };
}
