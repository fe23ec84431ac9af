using Movra.Online.Data.Matchmaking;
using Movra.Online.Nakama;

namespace Movra.Online.Sample;

/// <summary>A player looks for as many others as are at hand; all else is the same for everybody.</summary>
public sealed class SampleWishes : MatchmakingQueryData_core
{
    public SampleWishes(int players) : base(MatchType_core.Normal, players, players, playerElo: 0, minEloRating: 0, maxEloRating: 0) { }
    public SampleWishes(Dictionary<string, string> properties) : base(properties) { }

    public override bool IsBaseCustomDataValid() => MaxPlayers <= SampleGameModel.MostPlayers;
    public override Dictionary<string, string> GetCustomStringProperties() => [];
    public override Dictionary<string, double> GetCustomNumericProperties() => [];
    public override void FromCustomProperties(Dictionary<string, string> properties) { }

    /// <summary>Two who want to play alone don't fit to one who wants a full table.</summary>
    public override string ToCustomQuery() =>
        GetQueryProperty(maxPlayersPropertyKey, $"{MaxPlayers}", QueryOperatorType.Must, QueryNumericOperatorType.Invalid);

    public override void FromCustomQuery(string query) { }
}

public sealed class SampleMatches : IMatchmakingQueryDataInterpreter_core
{
    public MatchmakingQueryData_core GetMatchmakingQueryDataFromProperties(Dictionary<string, string> properties) => new SampleWishes(properties);
    public DecisionInRoomDefinitionCustomData_core GetDecisionCustomData(List<MatchmakingQueryData_core> queries) => new();

    public RoomPublicCustomData_Core DecideCustomDataFromExpectedPlayersQueries(
        List<MatchmakingQueryData_core> queries, RoomPublicCustomData_Core? currentCustomData) => currentCustomData ?? new RoomPublicCustomData_Core();
}
