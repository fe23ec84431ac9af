using Movra.Logic.ObjectCore;

namespace Movra.Online.Nakama.V1;

/// <summary>All that a game may want to know of one who plays in a room.</summary>
public class MultiplayerPlayerInfo_core
{
    public string? Nickname { get; set; }
    public int ActorID { get; set; }
    public int PlayerInGameID { get; set; }
    public bool IsLocal { get; set; }
    public bool IsActive { get; set; }
    public bool Ready { get; set; }
    public PlayerType PlayerType { get; set; }
    public bool Kicked { get; set; }
    public bool RoomOwner { get; set; }
    public int ActorIDBeforeKick { get; set; }
    public string? PlayfabID { get; set; }

    public bool IsAI => PlayerType != PlayerType.Human;
}
