using System.Collections.Immutable;
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;

namespace Movra.Texts;

/// <summary>The pictures and sounds that src/Art makes, by path and name without an ending: "art/UI/Fire".</summary>
public sealed class MadeFiles(string list)
{
    const string ListName = "made.txt";

    /// <summary>Each line holds a key, a blank and a path.</summary>
    readonly HashSet<string> _names = [.. list.Split('\n').Where(line => line.Contains(' '))
        .Select(line => Regex.Replace(line.Substring(line.IndexOf(' ') + 1).Trim(), @"\.\w+$", ""))];

    /// <summary>Null in a project that shows none of them.</summary>
    public static MadeFiles? Among(ImmutableArray<AdditionalText> files) =>
        files.FirstOrDefault(file => file.Path.EndsWith(ListName))?.GetText() is { } text ? new MadeFiles(text.ToString()) : null;

    /// <param name="name">May hold *, which stands for anything; then one such file is enough.</param>
    public bool Has(string name)
    {
        if (!name.Contains('*'))
            return _names.Contains(name);
        var pattern = new Regex($"^{Regex.Escape(name).Replace(@"\*", ".*")}$");
        return _names.Any(pattern.IsMatch);
    }
}
