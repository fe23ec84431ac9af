using System.Text.RegularExpressions;
using Movra.Logic;
using Movra.Platform;

namespace Movra.Online.Nakama;

/// <summary>Masks the words of "Configuration Data/BadWords.txt", of all languages at once.</summary>
public sealed class BWFProfanityFilter_core : FilterWithDictionary_core
{
    const string WordsPath = "Configuration Data/BadWords";
    const char Mask = '*';

    readonly Regex? words = Pattern(Assets.Text(WordsPath) ?? "");

    public override void SetLanguage(Language language) { }

    protected override string replace(string text) => words?.Replace(text, found => new string(Mask, found.Length)) ?? text;

    static Regex? Pattern(string list)
    {
        var entries = list.Split('\n').Select(line => line.Split('#')[0]).SelectMany(line => line.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries));
        var patterns = entries.Select(entry => Regex.Escape(entry).Replace(@"\*", @"\w*")).ToList();
        return patterns.Count == 0 ? null : new Regex($@"(?<!\w)(?:{string.Join('|', patterns)})(?!\w)", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
    }
}
