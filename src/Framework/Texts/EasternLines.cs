/*
 * Puts line breaks into long stretches of letters that have no blank. Break counts the letters
 * between blanks, line breaks and tags, and each time 14 have come together it asks FindBreak
 * where the new line should begin. The places are only collected during the scan and are put in
 * after it.
 */
using System.Buffers;

namespace Movra.ControllersAndViews;

/// <summary>Breaks Chinese and Japanese texts, which have no blanks, where a reader would take a breath.</summary>
static class EasternLines
{
    const int maxCharactersWithoutSpaceInAsianLanguages = 14;

    static readonly SearchValues<char> BreakAfter = SearchValues.Create("、。，；！？々」』”を・：）");
    static readonly SearchValues<char> BreakBefore = SearchValues.Create("（「『“+0123456789");

    public static string Break(string text)
    {
        var breaks = new List<int>();
        var (run, isInTag) = (0, false);
        for (var i = 0; i < text.Length; i++)
            switch (text[i])
            {
                // A tag starts the count anew at both its ends, so the range given to FindBreak
                // never reaches into one.
                case '<':
                    (run, isInTag) = (0, true);
                    break;
                case '>' when isInTag:
                    (run, isInTag) = (0, false);
                    break;
                case ' ' or '\n':
                    run = 0;
                    break;
                default:
                    if (isInTag || ++run < maxCharactersWithoutSpaceInAsianLanguages)
                        break;
                    breaks.Add(FindBreak(text, i - run + 1, i));
                    run = 0;
                    break;
            }
        // Goes from last to first, because each insertion moves what stands behind it.
        for (var i = breaks.Count - 1; i >= 0; i--)
            // No line stays empty.
            if (breaks[i] > 0 && text[breaks[i] - 1] != '\n')
                text = text.Insert(breaks[i], "\n");
        return text;
    }

    /// <summary>The character that begins the new line.</summary>
    static int FindBreak(string text, int start, int end)
    {
        // The mark nearest to the end wins: with 、 at 9 and the end at 13, the new line begins at
        // 10.
        for (var i = end - 1; i >= start; i--)
        {
            if (BreakAfter.Contains(text[i]))
                return i + 1;
            if (!BreakBefore.Contains(text[i]))
                continue;
            // Numbers stay whole.
            while (i > start && BreakBefore.Contains(text[i - 1]))
                i--;
            return i;
        }
        // Without any mark, an end at 13 gives 6, unless 6 and 7 are both katakana.
        var middle = end - maxCharactersWithoutSpaceInAsianLanguages / 2;
        if (!IsKatakana(text[middle]) || !IsKatakana(text[middle + 1]))
            return middle;
        // A foreign word stays whole.
        var word = end - 1;
        while (word > start && IsKatakana(text[word]) && IsKatakana(text[word + 1]))
            word--;
        return word;
    }

    /// <summary>
    /// The range takes in the long mark ー, which therefore counts as part of its word.
    /// </summary>
    static bool IsKatakana(char letter) => letter is >= '\u30A0' and <= '\u30FE';
}
