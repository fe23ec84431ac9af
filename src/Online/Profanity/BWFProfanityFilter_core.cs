/*
 * Builds one case-insensitive pattern from the word list when the filter is constructed, and
 * replaces each match with as many asterisks as it has characters. The base class calls replace
 * only for texts it doesn't remember.
 */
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
        var entries = list.Split('\n').Select(line => line.Split('#')[0])
            .SelectMany(line => line.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)).ToList();
        // An empty list gives null instead of an empty pattern, and replace then returns the text
        // as it came.
        return entries.Count == 0 ? null : new Regex(string.Join('|', entries.Select(PatternOf)), RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);
    }

    /// <summary>Chinese and Japanese put no spaces between words, so theirs are found anywhere.</summary>
    static string PatternOf(string entry)
    {
        const char firstKana = '\u3040', lastIdeograph = '\u9FFF';
        // The entry bad* becomes bad\w* between the lookarounds: it masks all of badly but nothing
        // in forbad.
        return entry[0] is >= firstKana and <= lastIdeograph ? Regex.Escape(entry) : $@"(?<!\w){Regex.Escape(entry).Replace(@"\*", @"\w*")}(?!\w)";
    }
}
