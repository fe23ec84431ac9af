using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace Movra.Managers;

/// <summary>Tells e-mail addresses from other texts.</summary>
public static partial class RegexValidation_core
{
    const string emailPattern = """
        ^[\w!#$%&'*+\-/=?\^_`{|}~]+(\.[\w!#$%&'*+\-/=?\^_`{|}~]+)*@((([\-\w]+\.)+[a-zA-Z]{2,63})|(([0-9]{1,3}\.){3}[0-9]{1,3}))$
        """;

    public static bool ValidateEmailFormat([NotNullWhen(true)] string? text) =>
        !string.IsNullOrEmpty(text) && !text.EndsWith('\n') && Email.IsMatch(text); // the pattern's end would let a line end through

    /// <summary>False only for an empty text.</summary>
    public static bool ValidateForEmailOrNickname(string? text, out string email, out string userName)
    {
        var isEmail = ValidateEmailFormat(text);
        (email, userName) = isEmail ? (text!, "") : ("", text ?? "");
        return !string.IsNullOrEmpty(text);
    }

    [GeneratedRegex(emailPattern)]
    private static partial Regex Email { get; }
}
