using System.Diagnostics.CodeAnalysis;
using Movra.Online.Events;
using Movra.Online.Events.Lobby;

namespace Movra.Online;

/// <summary>The rooms that the player sees, and the way into them. It keeps itself up to date while the menu is open.</summary>
public interface ILobbySystem_core
{
    event OnLobbyRoomsInfoReceivedEvent_core? OnRoomListsRecived;
    event OnLobbyUserRoomsInfoReceivedEvent_core? OnUserRoomListReceived;
    event SimpleOnlineFailureEvent_core? OnJoinedError;
    event OnMatchmakingRoomJoinedError_core? OnMatchmakingJoinedError;
    event OnRoomCreatedEvent_core? OnRoomCreated;
    event SimpleOnlineFailureEvent_core? OnRoomCreationFailed;
    event OnRoomLeftEvent_core? OnRoomLeft;
    event OnRoomAbandoned_core? OnRoomAbandoned;

    /// <summary>Who joins a room notes here from where.</summary>
    JoinRoomTriggerType JoinRoomTriggerType { get; set; }

    /// <summary>Empty outside of rooms.</summary>
    string CurrentRoomID { get; }

    bool IsInRoom { get; }

    // Each request says whether it went out. Its outcome is an event.
    bool RequestCreateRoom(RoomCreationData? roomCreationData, RoomPublicCustomData_Core? roomPublicCustomData);
    bool JoinToRoom(string? roomId, string? password, RoomCreationType roomCreationType);
    bool LeaveRoom(string? roomId);

    /// <summary>Gives up the game of a room.</summary>
    bool AbandonRoom(string? roomId);

    bool IsGameStartedInRoomProps(string? roomId);
    bool IsGameEndedInRoomProps(string? roomId);
    bool HasGameBeenRestarted(string? roomId);

    List<IRoomLabel_core> GetCachedLobbyRoomsList();
    List<ISavedRoom_core> GetCachedUserRoomsList();
    bool IsInitialBroadcastCompleted();
    bool IsUserRoomsInitialBroadcastCompleted();
    bool IsRoomWithIdUserRoom(string? roomId, [NotNullWhen(true)] out IRoomLabel_core? roomLabel);
    bool DoesRoomWithIdExistAndIsOpenGame(string? roomId, [NotNullWhen(true)] out IRoomLabel_core? roomLabel);
    int GetUserRoomsCount();

    void RefreshLobbyLoop();
    OnlineSystemLoopStatus RequestStartSystemLoops();
    OnlineSystemLoopStatus RequestStopSystemLoops();
}
