using Movra.Logic.ObjectCore;

namespace Movra.Logic;

/// <summary>One player of a game to be created, or of a stored one.</summary>
public class NewPlayerData_core
{
    public string? PlayerName = "";
    public PlayerType PlayerType;

    public NewPlayerData_core() { }

    public NewPlayerData_core(string playerName, PlayerType type)
    {
        PlayerName = playerName;
        PlayerType = type;
    }

    public NewPlayerData_core(NewPlayerData_core? objectToCopy)
    {
        PlayerName = objectToCopy?.PlayerName;
        PlayerType = objectToCopy?.PlayerType ?? PlayerType.Invalid;
    }

    public virtual NewPlayerData_core GetCopy() => new(this);
}
