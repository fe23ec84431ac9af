/*
 * Gives the status bar its colours and icons, and adds an icon of its own for finished saved
 * games. Everything else, including the order of icon and words, comes from the base class.
 */
using System.Numerics;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.OnlineRoom;
using Movra.Runtime;
using static Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms.MultiplayerRoomSlotView_core;

namespace Movra.ControllersAndViews.Online;

/// <summary>Amber is what waits for the player.</summary>
public sealed class RoomStatus : RoomSlotStatusBarView_core
{
    protected override Vector4 yourTurnColor => Colours.Amber;
    protected override Vector4 otherPlayersTurnColor => Colours.Text;
    protected override Vector4 invitationColor => Colours.Amber;
    protected override string postIconName => "Feedback";
    protected override string clockMyTurnIconName => "Fire";
    protected override string clockOtherPlayerIconName => "Clock";

    /// <summary>
    /// For a saved room that has ended, the base would choose the clock. The replacement still goes
    /// through AddIcon, so its colour matches the words: Colours.Text, as for another player's
    /// turn.
    /// </summary>
    protected override void setupIcon(MultiplayerRoomSlotType type, GameStatusAtLobby status)
    {
        if (type == MultiplayerRoomSlotType.SavedRoom && status == GameStatusAtLobby.Ended)
            AddIcon("ic_seeresults", type, status);
        else
            base.setupIcon(type, status);
    }
}
