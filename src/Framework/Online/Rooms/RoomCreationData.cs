namespace Movra.Online;

/// <summary>What a player wishes of a new room.</summary>
public class RoomCreationData
{
    public string? displayName;
    public int maxPlayers;
    public bool passwordProtected;
    public string? password;
    public bool spectatorsAllowed;
    public TimeLimit timeLimit;
    public League league;
    public RoomCustomData_Core? roomPublicCustomData;
    public MatchType_core matchType_Core;
}
