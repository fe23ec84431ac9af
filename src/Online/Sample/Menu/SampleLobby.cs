using Movra.ControllersAndViews;
using Movra.ControllersAndViews.Online;
using Movra.Logic.ObjectCore;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>A new game has a seat for everybody who may come. The computer can take those that stay free.</summary>
public sealed class SampleLobby : LobbyWindow_core
{
    public RoomAutoCreatorWindow_core roomCreatorWindow { get; set; } = null!;

    /// <summary>The lobby, and the windows that lead from it into a room.</summary>
    public static SampleLobby Build(SceneObject stage)
    {
        var (lobby, room, creator) = (Build<SampleLobby>(stage), OnlineRoomWindow_core.Build<SampleRoomWindow>(stage).Closed(),
            RoomAutoCreatorWindow_core.Build<SampleRoomCreator>(stage).Closed());
        (lobby.roomWindow, lobby.roomCreatorWindow, creator.roomWindow, room.lobbyWindow) = (room, creator, room, lobby);
        return lobby;
    }

    protected override void onCreateNewGameButtonClicked() => switchToWindow(roomCreatorWindow, new Dictionary<string, object>
    {
        [RoomAutoCreatorWindow_core.RoomCreationDataParamKey] = new RoomCreationData
        {
            displayName = systemsProvider!.AccountManagementSystem!.GetLocalDisplayName(), maxPlayers = SampleGameModel.MostPlayers,
            timeLimit = TimeLimit.FiveMinutes, matchType_Core = MatchType_core.Ranked,
        },
    });
}

public sealed class SampleRoomWindow : OnlineRoomWindow_core
{
    protected override ActorCustomData_Core NewSeat(PlayerType playerType) => new SampleActorCustomData { isReady = true };
}

public sealed class SampleRoomCreator : RoomAutoCreatorWindow_core
{
    protected override bool bookGameSpecificPlayerUniqueIdentifierForLocalPlayer() =>
        roomSystem.JoinGame(systemsProvider!.AccountManagementSystem?.GetLocalDisplayName(), new SampleActorCustomData { isReady = true });
}
