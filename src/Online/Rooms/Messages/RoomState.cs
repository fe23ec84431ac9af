using Movra.Logic.ObjectCore;
using Newtonsoft.Json;

namespace Movra.Online.Nakama.Messages;

/// <summary>All that the server tells of a room. What it leaves out is empty.</summary>
[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public class RoomState
{
    public RoomLabel label = new();

    /// <summary>Zipped and in Base64.</summary>
    public string save = "";

    public RoomCustomData_Core? customData;
    public Dictionary<string, UserPresence> presences = [];
    public ActorsInRoomData actorsData = new();
    public string? roomOwner;
    public string? masterClient;
    public InvitedPlayersData invitationsData = new();
    public List<ActorInGameOrder> humanActorsOrder = [];
    public long moveLimitTimestamp;
    public ChatMessageOpData_Response[] chatMessageHistory = [];

    /// <summary>Whom the matchmaker wants here, by the user's id.</summary>
    public Dictionary<string, ExpectedActorData> expectedActors = [];

    public RoomCreationType creationType;
    public DecisionsInRoomData_core decisions = new();

    /// <summary>Each at the place that its id names.</summary>
    public GameResult?[] gameResults = [];
}

public class RoomLabel
{
    public RoomLobbyState lobbyState;
    public string? name;
    public League league;
    public bool passwordProtected;
    public int maxPlayers;
    public int actorsCount;
    public TimeLimit timeLimit;
    public bool spectatorsAllowed;
    public RoomPublicCustomData_Core? customData;
    public MatchType_core roomType;
}

[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public class ActorsInRoomData
{
    public int nextActorId;

    /// <summary>Keeps the order in which the seats were taken, also after one was given up.</summary>
    public OrderedDictionary<int, ActorData> actors = [];
}

/// <summary>A seat of the game.</summary>
public class ActorData
{
    public string? userId;
    public int actorId;
    public string? actorName;
    public PlayerType playerType;
    public int actorInGameID;
    public ActorCustomData_Core? actorCustomData;
    public ActorState actorState;
    public string? kickedUserId;
}

public class ExpectedActorData
{
    public string? userId;
    public ExpectedActorState actorState;
    public Dictionary<string, string>? matchMakerPreferenceProperties;
}

[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public class InvitedPlayersData
{
    public InvitedPlayerID[] players = [];
}

public class InvitedPlayerID
{
    public string? userId;
    public InvitationStatus currentInvitationStatus;
}
