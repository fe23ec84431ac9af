/*
 * Describes a vote in a room: DecisionData_core holds its state and the votes so far, and
 * DecisionInRoomDefinition_core the rules it runs by. These classes only carry the data and
 * enforce none of the rules.
 */
using Newtonsoft.Json;

namespace Movra.Online;

public enum DecisionState { Invalid = 0, AwaitingUsersVotes = 1, TimeForDecisionHasRunOut = 2, DecisionProcessEnded = 3 }
public enum DecisionNoVoteEffect { Invalid = 0, NoEffect = 1, KickNoVoteActors = 2 }
public enum DecisionEndMaker { Invalid = 0, RoomOwner = 1, MasterClient = 2 }
public enum DecisionVoters { Invalid = 0, All = 1, AllActors = 2 }
public enum DecisionChangeVotePermit { Invalid = 0, Always = 1, Never = 2 }

/// <summary>What the users of a room vote on.</summary>
[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public class DecisionData_core
{
    public int decisionId;
    public DecisionState decisionState;
    public DecisionInRoomDefinition_core? decisionDefinition;

    /// <summary>By the id of the user.</summary>
    public Dictionary<string, DecisionVote_core> votes = [];

    /// <summary>
    /// Written to the JSON even when 0, since only nulls are left out.
    /// </summary>
    public long endVoteTimestamp;
}

public class DecisionInRoomDefinition_core
{
    public DecisionNoVoteEffect noVoteEffect;
    public DecisionEndMaker decisionEndMaker;
    public DecisionVoters allowedToVote;
    public DecisionChangeVotePermit changeVotePermit;
    public long timeForVote;
    /// <summary>
    /// The null handling set on DecisionData_core covers that class's own members, not this one.
    /// </summary>
    public DecisionInRoomDefinitionCustomData_core? customData;
}
