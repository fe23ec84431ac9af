/*
 * Holds a player's matchmaking wishes and turns them into what the matchmaker reads. ToQuery
 * states whom the player accepts, while the string and numeric properties describe the player to
 * others. FromProperties reads the framework's fields back from texts; FromQuery leaves the
 * reading to the subclass. Neither the constructors nor the conversions call IsValid, so the
 * caller decides when to check.
 */
using Movra.Logic;
using Movra.Online.Nakama;

namespace Movra.Online.Data.Matchmaking;

/// <summary>Whom a player wants to play with, as the matchmaker reads it. A game adds its own wishes.</summary>
public abstract class MatchmakingQueryData_core
{
    /// <summary>
    /// Filled with operator, name, comparison and value: Must, elo, &gt;= and 1200 give
    /// "+properties.elo:&gt;=1200 ". The blank at the end keeps joined clauses apart.
    /// </summary>
    public const string queryPropertyFormat = "{0}properties.{1}:{2}{3} ";
    public const string matchTypePropertyKey = "roomType";
    public const string minPlayersPropertyKey = "minPlayers";
    public const string maxPlayersPropertyKey = "maxPlayers";
    public const string minEloRatingPropertyKey = "minEloRating";
    public const string maxEloRatingPropertyKey = "maxEloRating";
    public const string queryEloPropertyKey = "elo";

    /// <summary>
    /// Marks a missing rating, so it must stay outside the range of real ones.
    /// </summary>
    const int NoRating = -1;

    int matchType, minPlayers, maxPlayers, minEloRating, maxEloRating, playerElo;

    protected MatchmakingQueryData_core(
        MatchType_core matchType, int minPlayers, int maxPlayers, int playerElo, int minEloRating, int maxEloRating)
    {
        this.matchType = (int)matchType;
        this.minPlayers = minPlayers;
        this.maxPlayers = maxPlayers;
        this.playerElo = playerElo;
        this.minEloRating = minEloRating;
        this.maxEloRating = maxEloRating;
    }

    /// <summary>
    /// The subclass's override runs before its own constructor body, though after its field
    /// initialisers, so it can't rely on anything that body sets. The same holds for the
    /// constructor below.
    /// </summary>
    protected MatchmakingQueryData_core(string query) => FromQuery(query);
    protected MatchmakingQueryData_core(Dictionary<string, string> properties) => FromProperties(properties);

    public MatchType_core MatchType => (MatchType_core)matchType;
    public int MinPlayers => minPlayers;
    public int MaxPlayers => maxPlayers;
    public int MinEloRating => minEloRating;
    public int MaxEloRating => maxEloRating;

    /// <summary>-1 for a player who has no rating yet.</summary>
    public int PlayerElo { get => playerElo; set => playerElo = value; }

    public abstract bool IsBaseCustomDataValid();
    public abstract Dictionary<string, string> GetCustomStringProperties();
    public abstract Dictionary<string, double> GetCustomNumericProperties();
    public abstract void FromCustomProperties(Dictionary<string, string> properties);
    public abstract string ToCustomQuery();
    public abstract void FromCustomQuery(string query);

    /// <summary>
    /// Players 2 to 4 pass, 4 to 2 fail. A ranked search also needs a rating, and match types other
    /// than Normal and Ranked fail. The game's own check runs last, only once these hold.
    /// </summary>
    public bool IsValid() =>
        minPlayers > 0 && maxPlayers >= minPlayers
        && (MatchType == MatchType_core.Normal || (MatchType == MatchType_core.Ranked && playerElo != NoRating))
        && IsBaseCustomDataValid();

    public void FromQuery(string query) => FromCustomQuery(query);

    public void FromProperties(Dictionary<string, string> properties)
    {
        FromCustomProperties(properties);
        Read(matchTypePropertyKey, ref matchType);
        Read(minPlayersPropertyKey, ref minPlayers);
        Read(maxPlayersPropertyKey, ref maxPlayers);
        Read(queryEloPropertyKey, ref playerElo);
        Read(minEloRatingPropertyKey, ref minEloRating);
        Read(maxEloRatingPropertyKey, ref maxEloRating);

        void Read(string key, ref int field)
        {
            // A missing key leaves the field as it was, without a log entry.
            if (!properties.TryGetValue(key, out var text))
                return;
            // Parsing goes into a separate variable because TryParse writes 0 on failure, which
            // would wipe the field. "12" is stored as 12; "2.5" is logged and changes nothing.
            if (int.TryParse(text, out var number))
                field = number;
            else
                DebugLogger_core.LogError($"Failed to parse {key} from matchmaking query properties");
        }
    }

    public string ToQuery()
    {
        // The match type goes out as its number, the same value that ToNumericProperties publishes
        // under this key.
        var query = GetQueryProperty(matchTypePropertyKey, $"{matchType}", QueryOperatorType.Must, QueryNumericOperatorType.Invalid);
        // Two required clauses on one key form an inclusive range: 1100 and 1300 give
        // "+properties.elo:>=1100 +properties.elo:<=1300 ". They test the elo that
        // ToNumericProperties publishes. Other match types get no rating limit.
        if (MatchType == MatchType_core.Ranked)
            query += GetQueryProperty(queryEloPropertyKey, $"{minEloRating}", QueryOperatorType.Must, QueryNumericOperatorType.GreaterThanOrEqual)
                + GetQueryProperty(queryEloPropertyKey, $"{maxEloRating}", QueryOperatorType.Must, QueryNumericOperatorType.LessThanOrEqual);
        return query + ToCustomQuery();
    }

    /// <summary>
    /// Returns a new dictionary, so a caller's changes don't reach the one the subclass handed
    /// over.
    /// </summary>
    public Dictionary<string, string> ToStringProperties() => new(GetCustomStringProperties());

    /// <summary>What a game adds never replaces the framework's own wishes.</summary>
    public Dictionary<string, double> ToNumericProperties()
    {
        var properties = new Dictionary<string, double>
        {
            [matchTypePropertyKey] = matchType,
            [minPlayersPropertyKey] = minPlayers,
            [maxPlayersPropertyKey] = maxPlayers,
        };
        if (MatchType == MatchType_core.Ranked)
        {
            properties[minEloRatingPropertyKey] = minEloRating;
            properties[maxEloRatingPropertyKey] = maxEloRating;
        }
        // An unrated player is sent without an elo, since -1 would otherwise be compared like a
        // real rating.
        if (playerElo == NoRating)
            DebugLogger_core.LogError($"Player's elo with value of {playerElo}!");
        else
            properties[queryEloPropertyKey] = playerElo;
        // Runs after the framework's entries because TryAdd keeps whichever came first: a game's
        // own "minPlayers" is dropped with a warning.
        foreach (var (key, value) in GetCustomNumericProperties())
            if (!properties.TryAdd(key, value))
                DebugLogger_core.LogWarning($"The matchmaking property {key} is already taken.");
        return properties;
    }

    /// <summary>One clause of a query, with a blank at its end.</summary>
    protected static string GetQueryProperty(
        string propertyName, string propertyValue, QueryOperatorType queryOperatorType, QueryNumericOperatorType numericOperatorType) =>
        queryOperatorType == QueryOperatorType.Invalid || propertyName.Length == 0 || propertyValue.Length == 0 ? ""
        : string.Format(queryPropertyFormat, queryOperatorType.ToQueryText(), propertyName, numericOperatorType.ToQueryText(), propertyValue);
}
