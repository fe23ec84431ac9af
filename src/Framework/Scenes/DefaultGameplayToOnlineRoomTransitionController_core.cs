using System.Collections;
using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Online;
using Movra.Runtime;

namespace Movra.Core.Scripts.Managers.SceneLoader.OnlineRoomTransition;

public interface IGameplayToOnlineRoomTransitionController_core
{
    /// <param name="parameters">The room's id is "RoomId".</param>
    IEnumerator ProceedJoinToRoom(IReadOnlyDictionary<string, object> parameters);
}

/// <summary>Leads from a game into another room: to the game there if it has started, else to the window of the room.</summary>
public class DefaultGameplayToOnlineRoomTransitionController_core(
    ISystemsProvider_core? systemsProvider, PlatformSceneManager_core scenes) : IGameplayToOnlineRoomTransitionController_core
{
    /// <summary>Seconds for which a lost connection is awaited behind the loading view.</summary>
    const float Patience = 15;

    bool IsSignedIn => systemsProvider?.AuthorizationSystem?.IsConnectedAndSignedIn == true;

    public virtual IEnumerator ProceedJoinToRoom(IReadOnlyDictionary<string, object> parameters)
    {
        if (systemsProvider is not { LobbySystem: { } lobby, RoomSystem: { } room }
            || parameters.GetValueOrDefault("RoomId") is not string { Length: > 0 } roomId || !IsKnown(lobby, roomId))
        {
            yield return emergencyExit();
            yield break;
        }
        if (lobby.IsInRoom && lobby.CurrentRoomID != roomId)
        {
            lobby.LeaveRoom(lobby.CurrentRoomID);
            yield return Wait.While(() => lobby.IsInRoom && IsSignedIn);
        }
        var refusal = PopUpWindowWithMessage_core.CouldNotConnectLocalizationKey;
        if (!lobby.IsInRoom)
            yield return Join(lobby, room, roomId, error => refusal = error);
        // A short loss of the connection changes nothing.
        var latest = Time.RealNow + Patience;
        yield return Wait.While(() =>
            systemsProvider.RenewSessionSystem?.IsTryingToRenewSession == true && (IsSignedIn || Time.RealNow < latest));
        // After a longer one nobody is to be brought into a room behind the menu.
        if (!IsSignedIn)
            lobby.LeaveRoom(lobby.CurrentRoomID);
        var isThere = lobby.IsInRoom;
        yield return proceedEitherToCurrentRoomWindowOrGameplay(lobby, room);
        if (!isThere)
            PopUpWindowWithMessage_core.ShowServerError(refusal);
    }

    /// <summary>Whoever is invited may hear of a room before it is listed.</summary>
    bool IsKnown(ILobbySystem_core lobby, string roomId) =>
        lobby.CurrentRoomID == roomId || lobby.IsRoomWithIdUserRoom(roomId, out _) || lobby.DoesRoomWithIdExistAndIsOpenGame(roomId, out _)
        || systemsProvider?.InvitationsSystem?.IsLocalPlayerInvitedToRoom(roomId) == true;

    IEnumerator Join(ILobbySystem_core lobby, IRoomSystem_core room, string roomId, Action<string> refused)
    {
        var isAnswered = false;
        room.OnJoinedToRoom += Arrive;
        lobby.OnJoinedError += Refuse;
        lobby.JoinToRoom(roomId, password: null, RoomCreationType.CreatedByUser);
        yield return Wait.Until(() => isAnswered || !IsSignedIn);
        room.OnJoinedToRoom -= Arrive;
        lobby.OnJoinedError -= Refuse;

        void Arrive(string joined) => isAnswered = true;

        void Refuse(string error)
        {
            isAnswered = true;
            refused(error);
        }
    }

    protected virtual IEnumerator proceedEitherToCurrentRoomWindowOrGameplay(ILobbySystem_core lobby, IRoomSystem_core room) =>
        !IsSignedIn || !lobby.IsInRoom || room.GetRoomLabel() == null ? emergencyExit()
        : room.IsGameStartedInRoomProps() ? scenes.LoadMultiplayerGame(systemsProvider)
        : OpenMenu(WindowToLoad.OnlineRoomWindow);

    protected virtual IEnumerator emergencyExit() => OpenMenu(IsSignedIn ? WindowToLoad.Lobby : WindowToLoad.InvalidWindow);

    IEnumerator OpenMenu(WindowToLoad window) => scenes.LoadMainMenu(makeAutosave: false, systemsProvider, (int)window);
}
