using System.Globalization;
using System.Text;

namespace Movra.ControllersAndViews.Online;

/// <summary>What players have typed, as it can be shown beside the words of others.</summary>
public static class PlayerText
{
    public const int LongestName = 40, LongestMessage = 300;

    /// <summary>Letters of some languages carry up to three marks; more of them would grow over other lines.</summary>
    const int MostMarks = 3;

    const int ZeroWidthNonJoiner = 0x200C, ZeroWidthJoiner = 0x200D;

    /// <summary>One line of bounded length, without signs that turn or cover what stands around it.</summary>
    public static string Tidy(string? text, int longest = LongestMessage)
    {
        var (tidy, length, marks) = (new StringBuilder(), 0, 0);
        foreach (var letter in (text ?? "").Trim().EnumerateRunes())
        {
            var category = Rune.GetUnicodeCategory(letter);
            if (category == UnicodeCategory.Format && letter.Value is not (ZeroWidthJoiner or ZeroWidthNonJoiner))
                continue;
            marks = category is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark ? marks + 1 : 0;
            if (marks > MostMarks)
                continue;
            var isSpace = Rune.IsWhiteSpace(letter) || Rune.IsControl(letter);
            if (isSpace && tidy.Length > 0 && tidy[^1] == ' ')
                continue;
            if (++length > longest)
                return $"{tidy.ToString().TrimEnd()} ...";
            tidy.Append(isSpace ? " " : letter.ToString());
        }
        return tidy.ToString();
    }
}
