using Movra.Logic.ObjectCore;
using Movra.Online.Events;

namespace Movra.Online;

/// <summary>The seats of the room: who or what plays there.</summary>
public interface IActorsSystem_core
{
    event SimpleOnlineEvent_core? OnActorsInRoomDataChanged;

    // Each request says whether it went out. The seats change when the server answers.
    bool AddAIPlayerToRoom(PlayerType playerType, string name, ActorCustomData_Core? actorCustomData);
    bool ModifyAIPlayerInRoom(
        int actorId, string name, PlayerType playerType, ActorCustomData_Core? actorCustomData,
        bool changeName, bool changeType, bool changeCustomData);
    bool ModifyHumanPlayerInRoom(int actorId, ActorCustomData_Core? actorCustomData, bool changeCustomData);
    bool DeleteAIPlayer(int actorId);

    IActorData_core? GetLocalPlayerActorData();
    IActorData_core? GetRoomOwnerData();
    List<IActorData_core> GetActorsDataList();
    bool IsLocalPlayerRoomOwner();
    bool IsRoomOwner(int actorId);
    bool IsPlayerWithIDLocal(int actorId);
    bool IsActorInRoom(int actorId);
    bool IsPlayerReady(int actorId);
    bool IsLocalPlayerReadyToPlay();
    bool AreAllPlayersReadyToPlay();

    // -1 and the empty text stand for nobody.
    int GetLocalPlayerInGameId();
    int GetActorIdForInGameId(int inGameId);
    int GetActorIdForUserID(string userId);
    string GetUserNakamaIdForActorId(int actorId);
}
