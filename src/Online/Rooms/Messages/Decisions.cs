using Newtonsoft.Json;

namespace Movra.Online.Nakama.Messages;

[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public class DecisionsInRoomData_core
{
    /// <summary>The one that is voted on now.</summary>
    public int nextDecisionId;

    public Dictionary<int, DecisionData_core> decisions = [];

    [JsonIgnore] public DecisionData_core? Current => decisions.GetValueOrDefault(nextDecisionId);
}

[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public class DecisionData_core
{
    public int decisionId;
    public DecisionState decisionState;
    public DecisionInRoomDefinition_core? decisionDefinition;
    public Dictionary<string, DecisionVote_core> votes = [];
    public long endVoteTimestamp;
}

public class DecisionInRoomDefinition_core
{
    public DecisionNoVoteEffect noVoteEffect;
    public DecisionEndMaker decisionEndMaker;
    public DecisionVoters allowedToVote;
    public DecisionChangeVotePermit changeVotePermit;
    public long timeForVote;
    public DecisionInRoomDefinitionCustomData_core? customData;
}
