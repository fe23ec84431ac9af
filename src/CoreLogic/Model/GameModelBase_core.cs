using Movra.Platform;

namespace Movra.Logic;

public enum GameNetworkMode { Invalid = 0, Local = 1, Online = 2 }

/// <summary>The identity of one game, and the one that is being played.</summary>
public abstract class GameModelBase_core
{
    [Saved] protected string? gameName;
    [Saved] protected GameNetworkMode gameNetworkMode;
    [Saved] protected string? roomId;
    protected string? gameAppVersion;

    protected GameModelBase_core() { }

    protected GameModelBase_core(NewGameData_core newGameData)
    {
        gameNetworkMode = newGameData.GameNetworkMode;
        gameName = Extensions.RemoveIllegalCharactersFromString(newGameData.GameName ?? "", out _);
        gameAppVersion = newGameData.GameAppVersion;
    }

    protected GameModelBase_core(GameModelBase_core objectToCopy)
    {
        gameName = objectToCopy.gameName;
        gameNetworkMode = objectToCopy.gameNetworkMode;
        roomId = objectToCopy.roomId;
        gameAppVersion = objectToCopy.gameAppVersion;
    }

    /// <summary>The game that scenes, saves and services read.</summary>
    public static GameModelBase_core? Instance { get; private set; }

    public string? GameName => gameName;
    public GameNetworkMode GameNetworkMode => gameNetworkMode;
    public string? GameAppVersion => gameAppVersion;

    public string? RoomId
    {
        get => roomId;
        set => roomId = value;
    }

    public abstract GameModelBase_core GetCopy();

    public void SetThisInstanceAsCurrent() => Instance = this;

    public static void CleanInstance() => Instance = null;
}
