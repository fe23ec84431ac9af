using Movra.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews.Online.SecondArchitecture.V1.LobbyRooms;

/// <summary>What a row tells of its room.</summary>
public abstract class MultiplayerRoomSlotView_core : Component
{
    public enum MultiplayerRoomSlotType { NoType, OpenRoom, Invitation, SavedRoom }
    public enum GameStatusAtLobby { Invalid, YourTurn, OpponentsTurn, NotStarted, Ended }

    /// <summary>Comes again and again, mostly with nothing new.</summary>
    public abstract void Setup(IRoomLabel_core room, MultiplayerRoomSlotType type);

    /// <summary>The row itself shows already that it is the chosen one.</summary>
    public virtual void SetSelected(bool isSelected) { }

    public static Text NameOf(TimeLimit pace) => pace switch
    {
        TimeLimit.FiveMinutes => Texts.Lobby.Live,
        TimeLimit.OneDay => Texts.Lobby.OneDay,
        TimeLimit.TwoDays => Texts.Lobby.TwoDays,
        TimeLimit.ThreeDays => Texts.Lobby.ThreeDays,
        TimeLimit.OneWeek => Texts.Lobby.OneWeek,
        _ => Texts.Lobby.NoLimit,
    };

    protected static GameStatusAtLobby StatusOf(ISavedRoom_core room) => room.GetLobbyState() switch
    {
        RoomLobbyState.GameEnded => GameStatusAtLobby.Ended,
        RoomLobbyState.GameStarted => room.IsActorCurrentActor(room.GetActorId()) ? GameStatusAtLobby.YourTurn : GameStatusAtLobby.OpponentsTurn,
        _ => GameStatusAtLobby.NotStarted,
    };
}
