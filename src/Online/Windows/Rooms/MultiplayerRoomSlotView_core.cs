using Movra.ControllersAndViews.Online.SecondArchitecture.V1.OnlineRoom;
using Movra.Logic;
using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms;

/// <summary>What a row tells of its room: its name, who sits there, the pace, and how it stands.</summary>
public sealed class MultiplayerRoomSlotView_core : Component
{
    public enum MultiplayerRoomSlotType { NoType, OpenRoom, Invitation, SavedRoom }
    public enum GameStatusAtLobby { Invalid, YourTurn, OpponentsTurn, NotStarted, Ended }

    sealed record Facts(
        string Name, int Taken, int Seats, TimeLimit Pace, bool IsLocked, MultiplayerRoomSlotType Type, GameStatusAtLobby Status, string Who);

    Facts? _shown;

    public void Setup(IRoomLabel_core room, MultiplayerRoomSlotType type)
    {
        var saved = room as ISavedRoom_core;
        var facts = new Facts(PlayerText.Tidy(room.GetRoomName(), PlayerText.LongestName), room.GetActorsCount(), room.GetMaxPlayers(), room.GetTimeLimit(), room.IsPasswordProtected(),
            type, saved == null ? default : StatusOf(saved), PlayerText.Tidy(saved?.GetCurrentActors()?.FirstOrDefault().Name, PlayerText.LongestName));
        if (facts == _shown)
            return;
        _shown = facts;
        Owner.Empty();
        Show(facts);
    }

    public static Text NameOf(TimeLimit pace) => pace switch
    {
        TimeLimit.FiveMinutes => Texts.Lobby.Live,
        TimeLimit.OneDay => Texts.Lobby.OneDay,
        TimeLimit.TwoDays => Texts.Lobby.TwoDays,
        TimeLimit.ThreeDays => Texts.Lobby.ThreeDays,
        TimeLimit.OneWeek => Texts.Lobby.OneWeek,
        _ => Texts.Lobby.NoLimit,
    };

    static GameStatusAtLobby StatusOf(ISavedRoom_core room) => room.GetLobbyState() switch
    {
        RoomLobbyState.GameEnded => GameStatusAtLobby.Ended,
        RoomLobbyState.GameStarted => room.IsActorCurrentActor(room.GetActorId()) ? GameStatusAtLobby.YourTurn : GameStatusAtLobby.OpponentsTurn,
        _ => GameStatusAtLobby.NotStarted,
    };

    void Show(Facts room)
    {
        var text = Ui.Column(Owner, "Text", spacing: 3).Growing();
        Ui.Text(text, room.Name, new TextStyle { Size = 21, Bold = true, Rich = false, Roughness = 0.3f }).Shrinking(16);
        var facts = Ui.Row(text, "Facts", spacing: 3).Sized(height: 20);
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
            Ui.Row(Owner, "Status", spacing: 12).Add<RoomSlotStatusBarView_core>().SetupMessage(room.Type, room.Status, room.Who);
    }
}
