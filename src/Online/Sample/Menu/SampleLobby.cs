/*
 * Builds the windows that lead from the lobby into a room and links them to each other. Only the
 * lobby is left as built; the others start closed. Seats made by the room window and the room
 * creator carry custom data that is ready at once, so SampleActorsSystem counts their players as
 * ready and a full room needn't wait for them.
 */
using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.Lobby;
using Movra.ControllersAndViews.Online.SecondArchitecture.V1.RoomCreation;
using Movra.ControllersAndViews.Online.SecondArchitecture.V2.OnlineRoom;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>A new game has a seat for everybody who may come. The computer can take those that stay free.</summary>
public sealed class SampleLobby : LobbyWindow_core
{
    /// <summary>
    /// Filled in by the static Build; the button for a new game needs it.
    /// </summary>
    NewRoomWindow _newRoom = null!;

    /// <summary>The lobby, and the windows that lead from it into a room.</summary>
    public static SampleLobby Build(SceneObject stage)
    {
        // Lobby and room refer to each other, so the windows are all made first and linked
        // afterwards.
        var (lobby, room, creator) = (Build<SampleLobby>(stage), OnlineRoomWindow_core.Build<SampleRoomWindow>(stage).Closed(),
            RoomAutoCreatorWindow_core.Build<SampleRoomCreator>(stage).Closed());
        var newRoom = NewRoomWindow.Build(stage, SampleGameModel.MostPlayers).Closed();
        (newRoom.MatchType, newRoom.roomCreatorWindow) = (MatchType_core.Ranked, creator);
        (lobby.roomWindow, lobby._newRoom, creator.roomWindow, room.lobbyWindow) = (room, newRoom, room, lobby);
        return lobby;
    }

    protected override void onCreateNewGameButtonClicked() => switchToWindow(_newRoom, null);
}

public sealed class SampleRoomWindow : OnlineRoomWindow_core
{
    protected override ActorCustomData_Core NewSeat(PlayerType playerType) => new SampleActorCustomData { isReady = true };
}

public sealed class SampleRoomCreator : RoomAutoCreatorWindow_core
{
    /// <summary>
    /// Without an account system the name passed on is null, but systemsProvider itself must be
    /// set.
    /// </summary>
    protected override bool bookGameSpecificPlayerUniqueIdentifierForLocalPlayer() =>
        roomSystem.JoinGame(systemsProvider!.AccountManagementSystem?.GetLocalDisplayName(), new SampleActorCustomData { isReady = true });
}
