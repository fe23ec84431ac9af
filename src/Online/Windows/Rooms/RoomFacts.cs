/*
 * Draws a room's facts into a list row, rebuilding them only when something visible has changed.
 * Setup condenses the room into a record of plain values and compares it with the one last drawn.
 * If they differ, it empties Owner and has Show build the children again from the record alone.
 */
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online;

/// <summary>The name of a room, how many sit there, the pace, and how it stands.</summary>
public sealed class RoomFacts : MultiplayerRoomSlotView_core
{
    /// <summary>
    /// Records compare by value, which is what the check in Setup rests on. Whatever Show draws
    /// must be a member here, or a change in it would leave the old picture standing.
    /// </summary>
    sealed record Facts(
        string Name, int Taken, int Seats, TimeLimit Pace, bool IsLocked, MultiplayerRoomSlotType Type, GameStatusAtLobby Status, string Who);

    Facts? _shown;

    public override void Setup(IRoomLabel_core room, MultiplayerRoomSlotType type)
    {
        var saved = room as ISavedRoom_core;
        // A room that is not an ISavedRoom_core gets the default status and no first actor, so
        // null goes to Tidy for Who.
        var facts = new Facts(PlayerText.Tidy(room.GetRoomName(), PlayerText.LongestName), room.GetActorsCount(), room.GetMaxPlayers(),
            room.GetTimeLimit(), room.IsPasswordProtected(), type, saved == null ? default : StatusOf(saved),
            PlayerText.Tidy(saved?.GetCurrentActors()?.FirstOrDefault().Name, PlayerText.LongestName));
        if (facts == _shown)
            return;
        _shown = facts;
        Owner.Empty();
        Show(facts);
    }

    void Show(Facts room)
    {
        var text = Ui.Column(Owner, "Text", spacing: 3).Growing();
        Ui.Text(text, room.Name, new TextStyle { Size = 21, Bold = true, Rich = false, Roughness = 0.3f }).Shrinking(16);
        var facts = Ui.Row(text, "Facts", spacing: 3).Sized(height: 20);
        // With 4 seats and 2 taken, seats 0 and 1 get Paper, and 2 and 3 get QuietLine.
        for (var seat = 0; seat < room.Seats; seat++)
            Ui.Sign(facts, "Person", seat < room.Taken ? Colours.Paper : Colours.QuietLine, 17);
        Ui.Node(facts, "Gap").Sized(width: 12);
        Ui.Sign(facts, "Clock", Colours.PaperEdge, 17);
        Ui.Text(facts, $" {NameOf(room.Pace)}", 17);
        if (room.IsLocked)
        {
            Ui.Node(facts, "Gap").Sized(width: 12);
            Ui.Sign(facts, "Lock", Colours.PaperEdge, 18);
        }
        if (room.Type is MultiplayerRoomSlotType.Invitation or MultiplayerRoomSlotType.SavedRoom)
            Ui.Row(Owner, "Status", spacing: 12).Add<RoomStatus>().SetupMessage(room.Type, room.Status, room.Who);
    }
}
