using Movra.Online.Data.Matchmaking;

namespace Movra.Online.Nakama;

/// <summary>Makes of the wishes of matched players a game for all of them. Only games that match players have one.</summary>
public interface IMatchmakingQueryDataInterpreter_core
{
    MatchmakingQueryData_core? GetMatchmakingQueryDataFromProperties(Dictionary<string, string> properties);

    RoomPublicCustomData_Core? DecideCustomDataFromExpectedPlayersQueries(
        List<MatchmakingQueryData_core> queries, RoomPublicCustomData_Core? currentCustomData);

    DecisionInRoomDefinitionCustomData_core? GetDecisionCustomData(List<MatchmakingQueryData_core> queries);
}
