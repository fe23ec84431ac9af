using Movra.Online.Nakama.V1.Room;

namespace Movra.Online.Nakama;

/// <summary>What the room asks of its game.</summary>
public interface IGameplayInternalSystem_core : IGameplaySystem_core
{
    IOnlineGameModelManagerInternal_core OnlineGameModelManagerInternal { get; }

    /// <summary>The number of the last received move that the model holds; -1 if a save holds them all.</summary>
    int LastMadeMoveId { get; }

    /// <summary>Tells the moves of this stay in the room from those before it.</summary>
    string Stay { get; }

    void Setup(RoomSystem_core roomSystem, IActorsSystem_core actorsSystem);
    void StartGame();
    void OnMatchStateReceived(long code, string text);
    void CleanupOnRoomLeft();
}

public interface IOnlineGameModelManagerInternal_core : IOnlineGameModelManager_core
{
    /// <returns>Whether there was anything to set.</returns>
    bool SetGameModelFromString(string gameModelString);
}
