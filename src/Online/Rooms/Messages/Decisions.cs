/*
 * Keeps a room's decisions by id; Current is derived, so it stays out of the JSON, and is null
 * without a matching entry.
 */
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
