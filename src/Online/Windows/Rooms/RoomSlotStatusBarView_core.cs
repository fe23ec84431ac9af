using Movra.Logic;
using Movra.Runtime;
using static Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms.MultiplayerRoomSlotView_core;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V1.OnlineRoom;

/// <summary>Tells at the end of a room's row whose turn it is, or that the player is invited. Amber is what waits for the player.</summary>
public sealed class RoomSlotStatusBarView_core : Component
{
    public void SetupMessage(MultiplayerRoomSlotType type, GameStatusAtLobby status, string otherPlayerName)
    {
        var (sign, colour, words) = (type, status) switch
        {
            (MultiplayerRoomSlotType.Invitation, _) => ("Feedback", Colours.Amber, Texts.Core.InvitedToRoom),
            (_, GameStatusAtLobby.YourTurn) => ("Fire", Colours.Amber, Texts.Core.It_s_Your_Turn),
            (_, GameStatusAtLobby.Ended) => ("ic_seeresults", Colours.Text, Texts.Core.GameFinished),
            (_, GameStatusAtLobby.NotStarted) => ("Clock", Colours.Text, Texts.Core.NotStartedGameKey),
            _ => ("Clock", Colours.Text, $"{Texts.Core.Turn1Txt}{LocalizationHelper_core.Space}{otherPlayerName}"),
        };
        Owner.Empty();
        Ui.Sign(Owner, sign, colour, 22);
        Ui.Text(Owner, words, new TextStyle { Size = 18, Rich = false }).Colour = colour;
    }
}
