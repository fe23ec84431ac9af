/*
 * Turns operator values into the characters that MatchmakingQueryData_core.GetQueryProperty places
 * before the property name and before the value.
 */
namespace Movra.Online.Nakama;

public enum QueryOperatorType { Invalid = 0, Should = 1, Must = 2, MustNot = 3 }
public enum QueryNumericOperatorType { Invalid = 0, GreaterThan = 1, GreaterThanOrEqual = 2, LessThan = 3, LessThanOrEqual = 4 }

/// <summary>How the matchmaker's query language writes its operators.</summary>
public static class ServerTypesExtensions
{
    /// <summary>
    /// Should is written without a sign, so it shares the empty text with Invalid; GetQueryProperty
    /// drops Invalid clauses before asking here.
    /// </summary>
    public static string ToQueryText(this QueryOperatorType type) => type switch
    {
        QueryOperatorType.Must => "+",
        QueryOperatorType.MustNot => "-",
        _ => "",
    };

    /// <summary>
    /// Invalid yields no comparison sign, so the value follows the colon directly, as in the match
    /// type clause.
    /// </summary>
    public static string ToQueryText(this QueryNumericOperatorType type) => type switch
    {
        QueryNumericOperatorType.GreaterThan => ">",
        QueryNumericOperatorType.GreaterThanOrEqual => ">=",
        QueryNumericOperatorType.LessThan => "<",
        QueryNumericOperatorType.LessThanOrEqual => "<=",
        _ => "",
    };
}
