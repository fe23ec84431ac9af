namespace Movra.Online.Nakama;

public interface IMatchmakingInternalSystem_core : IMatchmakingSystem_core
{
    /// <summary>Asks the matched players whether they want to play.</summary>
    void RequestStartMMTimer(long timeToVoteInMs, DecisionInRoomDefinitionCustomData_core decisionCustomData);
}
