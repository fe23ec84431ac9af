namespace Movra.Runtime;

public enum ContentType { Standard, Alphanumeric, Integer, Decimal, Name, EmailAddress, Password, Pin }

/// <summary>Which letters may be written into which kind of field; '\0' refuses one.</summary>
static class ContentFilter
{
    const string InEmail = "!#$%&'*+-/=?^_`{|}~.@";

    public static Func<string, int, char, char>? For(ContentType type) => type switch
    {
        ContentType.Alphanumeric => static (_, _, letter) => char.IsLetterOrDigit(letter) ? letter : '\0',
        ContentType.Integer => static (text, at, letter) => IsNumber(text, at, letter, withPoint: false),
        ContentType.Decimal => static (text, at, letter) => IsNumber(text, at, letter, withPoint: true),
        ContentType.Name => InName,
        ContentType.EmailAddress => static (text, _, letter) =>
            letter == '@' && text.Contains('@') ? '\0' : char.IsAsciiLetterOrDigit(letter) || InEmail.Contains(letter) ? letter : '\0',
        ContentType.Pin => static (_, _, letter) => char.IsAsciiDigit(letter) ? letter : '\0',
        _ => null,
    };

    static char IsNumber(string text, int at, char letter, bool withPoint) =>
        char.IsAsciiDigit(letter) || letter == '-' && at == 0 && !text.Contains('-') || withPoint && letter == '.' && !text.Contains('.')
            ? letter : '\0';

    /// <summary>Names begin with a capital and hold at most one gap at a time.</summary>
    static char InName(string text, int at, char letter)
    {
        var before = at > 0 ? text[at - 1] : ' ';
        if (char.IsLetter(letter))
            return before == ' ' ? char.ToUpperInvariant(letter) : letter;
        return letter is ' ' or '\'' or '-' && char.IsLetter(before) ? letter : '\0';
    }
}
