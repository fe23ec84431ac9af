/*
 * Holds the plain records into which messages from the room are read, with no logic of their own.
 * JsonConverter_core creates them and picks the converters for custom data by record type. What a
 * message leaves out keeps its default, so references may be null and numbers 0, and readers have
 * to check. No field has a JSON name of its own, so renaming one changes what is read.
 */
namespace Movra.Online.Nakama.Messages;

// What the server tells those in a room.

public class StartGameOpData_Response
{
    public Dictionary<int, int>? actorsInGameId;
}

/// <summary>
/// Errors inside this record are marked as handled while reading, so a broken piece of custom data
/// doesn't cost the whole message.
/// </summary>
public class JoinGameOpData_Response
{
    public ActorData? actorData;
}

/// <summary>
/// Uses the same actor converter as a join, but here an error makes the whole message come out as
/// null.
/// </summary>
public class AddAIActorOpData_Response
{
    public ActorData? actorData;
}

public class SendInvitationOpData_Response
{
    public string? userId;
}

public class CloseMatchmakingOpData_Response
{
    public RoomLobbyState lobbyState;
}

/// <summary>The room says for whom the sender may move.</summary>
public class MoveInfoOpData_Response
{
    public string? move;
    public int moveId;
    public int actorId;

    /// <summary>Who also moves for the computer players.</summary>
    public bool byMasterClient;

    /// <inheritdoc cref="MoveInfoOpData.stay"/>
    public string? stay;
}

public class EndGameOpData_Response
{
    public long roomEndGameTimestamp;
}

public class UpdateActorsInGameOrderOpData_Response
{
    public List<ActorInGameOrder>? humanActorsOrder;
    public long moveLimitTimestamp;
}

public class ActorKickedOpData_Response
{
    public List<int>? actorIds;
    public ActorKickReason reason;
}

public class TimeLimitWarningOpData
{
    public List<int>? actorIds;
    public long moveLimitTimestamp;
}

public class NewGameResultEstablishedOpData
{
    public int gameResultId;
    public GameResult? gameResult;
}

public class AbandonGameOpData_Response
{
    public int actorId;
    public string? userId;
}

public class ChatMessageOpData_Response
{
    public string? userId;
    public string? chatMessage;
    public long creationTime;
    public ChatMessageCustomData_Core? chatCustomData;
}

/// <summary>
/// Read as leniently as a join, so the state may arrive with parts missing.
/// </summary>
public class GetRoomStateOpData_Response
{
    public RoomState? state;
}

/// <summary>A part of the save. An empty one says that the room has none.</summary>
public class GetGameSaveOpData_Response
{
    public string? save;
    public int partId;
    public int partsCount;
}

public class OpDataFailureResponse
{
    public RoomOpCode roomOpCode;
    public string? error;
}

public class RoomOwnerChanged_Response
{
    public string? roomOwner;
}

public class MasterClientChanged_Response
{
    public string? masterClient;
}

public class UserJoinRoom_Response
{
    public UserPresence? userPresence;
    /// <summary>
    /// Null when the message names no actor, which a plain int would show as 0.
    /// </summary>
    public int? actorId;
}

public class UserLeftRoom_Response
{
    public UserPresence? userPresence;
    public int? actorId;
}

/// <summary>
/// Custom data of a decision is created by the game's converter. The base converter throws, and the
/// message is then read as null.
/// </summary>
public class StartDecisionProcessOpData_Response
{
    public DecisionData_core? decision;
}

public class VoteOnDecisionOpData_Response
{
    public int decisionId;
    public DecisionVote_core? vote;
    public string? userId;
    public int actorId;
}

public class EndDecisionProcessOpData
{
    public int decisionId;
    public EndDecisionCustomData_core? customData;
}

public class DecisionTimeHasRunOutOpData
{
    public int decisionId;
}

public class GameResultAcknowledgementOpData_Response
{
    public int gameResultId;
    public string? userId;
    public long ackTimestamp;
}
