using Movra.Logic;

namespace Movra.Online;

/// <summary>The game of a room.</summary>
public interface IGameplaySystem_core
{
    IOnlineGameModelManager_core OnlineGameModelManager { get; }

    /// <summary>Goes on from the last save of the room.</summary>
    void LoadGameModelFromServer();
}

/// <summary>Holds the game as all players of a room agree on it.</summary>
public interface IOnlineGameModelManager_core
{
    GameModelBase_core? GetOnlineGameModelCopy();
}
