/*
 * Answers the platform helper's questions with the filter passed in; a word is legal when the
 * filter leaves it unchanged.
 */
using Movra.Logic;
using Movra.Managers;

namespace Movra.Online.Nakama;

/// <summary>A desktop has no opinion of words, so that of the game counts.</summary>
public sealed class DesktopHelper_core(IProfanityFilter_core words) : DefaultPlatformHelper
{
    protected override (bool Success, bool IsLegal) isWordLegalProfanityWise(Language language, string word)
    {
        words.Replace(word, out var isMasked);
        return (true, !isMasked);
    }

    protected override (bool Success, string Text, int MaskedWords) replaceProfanity(Language language, string text)
    {
        var masked = words.Replace(text, out _);
        // Compares the pieces between spaces in pairs: "a bad day" masked as "a *** day" counts 1.
        return (true, masked, text.Split(' ').Zip(masked.Split(' ')).Count(word => word.First != word.Second));
    }
}
