/*
 * Fills a small bar with an icon and a line of text that tell how an invitation or saved room
 * stands. SetupMessage clears the bar, hides it for other types of room, and otherwise adds the
 * icon and then the words. Both take their colour from ColourOf, so they match. Derived classes
 * supply colours and icon names, and can override either step.
 */
using System.Numerics;
using Movra.Logic;
using Movra.Runtime;
using static Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms.MultiplayerRoomSlotView_core;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V1.OnlineRoom;

/// <summary>Tells at the end of a room's row whose turn it is, or that the player is invited. Of open rooms it has nothing to tell.</summary>
public abstract class RoomSlotStatusBarView_core : Component
{
    protected abstract Vector4 yourTurnColor { get; }
    protected abstract Vector4 otherPlayersTurnColor { get; }
    protected abstract Vector4 invitationColor { get; }

    protected abstract string postIconName { get; }
    protected abstract string clockMyTurnIconName { get; }
    protected abstract string clockOtherPlayerIconName { get; }

    public virtual void SetupMessage(MultiplayerRoomSlotType type, GameStatusAtLobby status, string otherPlayerName)
    {
        Owner.Empty();
        // The old content is already gone here, so a bar that is hidden now can't show stale words
        // when it is next switched on.
        Owner.SetActive(type is MultiplayerRoomSlotType.Invitation or MultiplayerRoomSlotType.SavedRoom);
        if (!Owner.ActiveSelf)
            return;
        setupIcon(type, status);
        setMessage(type, status, otherPlayerName);
    }

    /// <summary>
    /// The type is tested before the status, so an invitation gets the post icon whatever its
    /// status. Statuses other than YourTurn share the last icon.
    /// </summary>
    protected virtual void setupIcon(MultiplayerRoomSlotType type, GameStatusAtLobby status) => AddIcon(
        type == MultiplayerRoomSlotType.Invitation ? postIconName
        : status == GameStatusAtLobby.YourTurn ? clockMyTurnIconName
        : clockOtherPlayerIconName, type, status);

    /// <summary>
    /// The first matching case wins, so the order matters: an invitation ignores the status. The
    /// other player's name is used only in the last case, when a game is neither ended, unstarted
    /// nor waiting for this player.
    /// </summary>
    protected virtual void setMessage(MultiplayerRoomSlotType type, GameStatusAtLobby status, string otherPlayerName)
    {
        var words = (type, status) switch
        {
            (MultiplayerRoomSlotType.Invitation, _) => Texts.Core.InvitedToRoom,
            (_, GameStatusAtLobby.YourTurn) => Texts.Core.It_s_Your_Turn,
            (_, GameStatusAtLobby.Ended) => Texts.Core.GameFinished,
            (_, GameStatusAtLobby.NotStarted) => Texts.Core.NotStartedGameKey,
            _ => $"{Texts.Core.Turn1Txt}{LocalizationHelper_core.Space}{otherPlayerName}",
        };
        Ui.Text(Owner, words, new TextStyle { Size = 18, Rich = false }).Colour = ColourOf(type, status);
    }

    protected void AddIcon([ContentName("art/UI/")] string name, MultiplayerRoomSlotType type, GameStatusAtLobby status) =>
        Ui.Sign(Owner, name, ColourOf(type, status), 22);

    /// <summary>
    /// Finished and unstarted games take the colour of the other players' turn.
    /// </summary>
    Vector4 ColourOf(MultiplayerRoomSlotType type, GameStatusAtLobby status) =>
        type == MultiplayerRoomSlotType.Invitation ? invitationColor
        : status == GameStatusAtLobby.YourTurn ? yourTurnColor
        : otherPlayersTurnColor;
}
