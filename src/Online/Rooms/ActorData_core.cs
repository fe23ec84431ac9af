/*
 * Describes who sits in a seat; after construction only the name and its checked mark change, both
 * through ReplaceProfanity.
 */
using Movra.Logic.ObjectCore;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Data.Actors;

public class ActorData_core(
    int actorID, string? actorName, PlayerType playerType, int actorInGameID, ActorCustomData_Core? actorCustomData)
    : IActorData_core, IProfanityElement_core
{
    /// <summary>
    /// Null data gives an actor with id 0, no name and the default player type instead of an
    /// exception.
    /// </summary>
    public ActorData_core(ActorData? actorData) : this(
        actorData?.actorId ?? 0, actorData?.actorName, actorData?.playerType ?? default, actorData?.actorInGameID ?? 0,
        actorData?.actorCustomData)
    { }

    public int ActorID => actorID;
    public string? ActorName { get; private set; } = actorName;
    public PlayerType PlayerType => playerType;
    public int ActorInGameID => actorInGameID;
    public ActorCustomData_Core? ActorCustomData => actorCustomData;
    public bool ProfanityChecked { get; private set; }

    public async Task<bool> ReplaceProfanity(ProfanityCheckMode_core mode, IProfanitySystem_core? profanitySystem)
    {
        // False comes back here and also when a check replaced nothing; ProfanityChecked tells the
        // two apart, as it is set only after a check.
        if (profanitySystem == null)
            return false;
        var name = await profanitySystem.ReplaceProfanity(mode, ActorName ?? "");
        ActorName = name.Result;
        ProfanityChecked = true;
        return name.AnythingReplaced;
    }
}
