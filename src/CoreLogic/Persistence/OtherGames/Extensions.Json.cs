using System.Text.RegularExpressions;
using Movra.Platform;

namespace Movra.Logic;

// A small JSON of texts that knows structure but no quoting: the characters ,[]{}: must not stand inside values.
public static partial class Extensions
{
    // With the comma before it, or else the one behind it.
    [GeneratedRegex(@"(?<comma>,)?""(?<key>\w+)_BA"":bytearrstart(?<value>.*?)bytearraystop(?(comma)|,?)", RegexOptions.Singleline)]
    private static partial Regex ByteArrayEntry { get; }

    /// <summary>Keys keep their quotes, values are the texts as they stand. Byte-array entries lose quotes and marks.</summary>
    public static Dictionary<string, string> FromJsonToDictionary(string json)
    {
        var byteArrays = ByteArrayEntry.Matches(json);
        try
        {
            var entries = FromJsonToStringList(ByteArrayEntry.Replace(json, ""))
                .ToDictionary(entry => entry[..entry.IndexOf(':')], entry => entry[(entry.IndexOf(':') + 1)..]);
            foreach (var entry in byteArrays.Where(entry => entry.Groups["value"].Length > 0))
                entries.Add(entry.Groups["key"].Value, entry.Groups["value"].Value);
            return entries;
        }
        catch (ArgumentException)
        {
            DevConsole.LogError("Exception przy tworzeniu słownika.");
            return [];
        }
    }

    /// <summary>The texts of the outermost elements of an object or a list.</summary>
    public static List<string> FromJsonToStringList(string json)
    {
        var elements = new List<string>();
        int start = 1, depth = 0;
        for (var i = 1; i < json.Length - 1; i++)
        {
            depth += json[i] switch { '[' or '{' => 1, ']' or '}' => -1, _ => 0 };
            if (json[i] == ',' && depth == 0)
            {
                elements.Add(json[start..i]);
                start = i + 1;
            }
        }
        if (json.Length > 2)
            elements.Add(json[start..^1]);
        return elements;
    }
}
