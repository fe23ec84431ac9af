using Movra.Logic.ObjectCore;

namespace Movra.Online.Nakama.Messages;

/// <summary>What a client asks of the room. Some requests come back to everybody as they are.</summary>
public abstract class OpDataFromClient;

public class StartGameOpData : OpDataFromClient
{
    public string? save;
    public Dictionary<int, int>? actorsInGameId;
}

public class JoinGameOpData : OpDataFromClient
{
    public string? actorName;
    public ActorCustomData_Core? actorCustomData;
    public Dictionary<int, int>? actorUniques;
}

public class AddAIActorOpData : OpDataFromClient
{
    public string? actorName;
    public PlayerType playerType;
    public ActorCustomData_Core? actorCustomData;
    public Dictionary<int, int>? actorUniques;
}

/// <summary>What is empty stays as it was.</summary>
public class UpdateAIActorOpData : OpDataFromClient
{
    public int actorId;
    public string? actorName;
    public PlayerType? playerType;
    public ActorCustomData_Core? actorCustomData;
}

public class RemoveAIActorOpData : OpDataFromClient
{
    public int actorId;
}

public class SendInvitationOpData
{
    public string? userId;
}

public class SaveGameOpData : OpDataFromClient
{
    public string? save;

    /// <summary>The newest move of somebody else that the save holds. The room keeps those that came after it.</summary>
    public int lastMoveId;

    /// <inheritdoc cref="MoveInfoOpData.stay"/>
    public string? stay;
}

public class EndGameOpData : OpDataFromClient
{
    public List<EndGamePlace>? endGameActorPlaces;
}

public class EndGamePlace
{
    public int actorId;
    public int place;
}

public class MoveInfoOpData : OpDataFromClient
{
    public string? move;

    /// <summary>The sender's stay in the room: from each save that the room gave him to the next.</summary>
    public string? stay;
}

public class UpdateActorsInGameOrderOpData : OpDataFromClient
{
    public List<ActorInGameOrder>? humanActorsOrder;
    public bool updateTimeLimitTimestamp;
}

public class UpdateAIActorsListOpData : OpDataFromClient
{
    public List<int>? actorIds;
}

public class SubmitStatisticsOpData : ISubmitStatisticsOpData
{
    public Dictionary<string, List<float>>? gameStatistics;
    public Dictionary<int, Dictionary<string, List<float>>>? actorsStatistics;
}

public class UpdateActorPropertiesOpData : OpDataFromClient
{
    public int actorId;
    public string? actorName;
    public ActorCustomData_Core? actorCustomData;
}

public class ChatMessageOpData
{
    public string? chatMessage;
    public ChatMessageCustomData_Core? chatCustomData;
}

public class ChatMessageCustomData_Core
{
    public string? foo;
    public long number;
}

public class UpdateCustomPublicRoomDataOpData : OpDataFromClient
{
    public RoomPublicCustomData_Core? customData;
}

public class UpdateCustomRoomDataOpData : OpDataFromClient
{
    public RoomCustomData_Core? customData;
}

public class StartDecisionProcessOpData
{
    public DecisionInRoomDefinition_core? decisionDefinition;
}

public class VoteOnDecisionOpData
{
    public int decisionId;
    public DecisionVote_core? vote;
}

public class GameResultAcknowledgementOpData : OpDataFromClient
{
    public int gameResultId;
}
