/*
 * Connects the room with the rules: it supplies the model manager, turns the room's seats into the
 * data of a new game, and makes the model from that.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Online.Nakama.V1.Gameplay;

namespace Movra.Online.Sample;

sealed class SampleGameplaySystem : GameplaySystem_core
{
    protected override OnlineGameModelManager_core createOnlineGameModelManager() => new SampleGameModelManager();

    /// <summary>
    /// The order of the actors here decides the ids in the game, since InitPlayers numbers the
    /// players by their index.
    /// </summary>
    protected override NewGameData_core getNewGameDataFromRoomProperties() => new()
    {
        GameNetworkMode = GameNetworkMode.Online,
        GameName = roomSystem.GetRoomLabel()?.GetRoomName(),
        PlayersData = [.. getActorDataFromRoomProperties()!.Values.Select(actor => new NewPlayerData_core(actor.actorName ?? "", actor.playerType))],
    };

    protected override GameModelBase_core createNewGameModel(NewGameData_core newGameData)
    {
        var model = new SampleGameModel(newGameData);
        // This performs the first BeginRoundPAD, so round 1 is already set up when the model is
        // returned.
        model.StartGame();
        return model;
    }

    /// <summary>The last throw ends the game; who stores it after that tells the room.</summary>
    protected override bool moveInfoContainsEndGameAction(object moveInfo) =>
        moveInfo is MoveInfo_core { Actions: [.., ThrowDicePAD] } && OnlineGameModelManager.IsGameEndedInGameModel();
}
