using System.Globalization;
using System.Text.Json.Nodes;

namespace Movra.Server;

/// <summary>
/// The small part of the server's search language that the game uses: required terms such as "+label.listed:1" or
/// "+properties.elo:>=900".
/// </summary>
public static class Query
{
    public static bool Matches(string query, JsonObject values) =>
        query.Split(' ', StringSplitOptions.RemoveEmptyEntries).All(term => term == "*" || Holds(term.TrimStart('+'), values));

    static bool Holds(string term, JsonObject values)
    {
        var colon = term.IndexOf(':');
        var name = term[(term.IndexOf('.') + 1)..colon];
        var wanted = term[(colon + 1)..];
        var sign = wanted.TakeWhile(letter => letter is '<' or '>' or '=').Count();
        if (values[name] is not { } value)
            return false;
        if (!double.TryParse(wanted[sign..], CultureInfo.InvariantCulture, out var number)
            || !double.TryParse(value.ToString(), CultureInfo.InvariantCulture, out var actual))
            return value.ToString() == wanted;
        return wanted[..sign] switch
        {
            ">" => actual > number,
            ">=" => actual >= number,
            "<" => actual < number,
            "<=" => actual <= number,
            _ => actual == number,
        };
    }
}
