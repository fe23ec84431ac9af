using System.Text.RegularExpressions;

namespace Movra.Platform;

/// <summary>Takes out of a text what nobody but the player may read: passwords, tokens and e-mail addresses.</summary>
public static partial class Secrets
{
    const string Hidden = "***";

    public static string Hide(string text) => Address().Replace(Value().Replace(Token().Replace(text, Hidden), Hidden), Hidden);

    /// <summary>Whether an entry of this name would hold one of them.</summary>
    public static bool IsNameOfOne(string name) => Name().IsMatch(name);

    [GeneratedRegex("passw|token|secret|e-?mail", RegexOptions.IgnoreCase)]
    private static partial Regex Name();

    /// <summary>What follows "password: ", "password=" or "password":.</summary>
    [GeneratedRegex("""(?<=(?:passw(?:or)?d|token|secret)\w*["']?\s?[:=]\s*)(?:"(?:[^"\\]|\\.)*"|'[^']*'|[^\s"'&,;}]+)""", RegexOptions.IgnoreCase)]
    private static partial Regex Value();

    /// <summary>Web tokens, and whatever is sent as one.</summary>
    [GeneratedRegex(@"\beyJ[\w-]+\.[\w-]+\.[\w-]*|(?<=\b(?:bearer|basic)\s)[\w.~+/=-]{8,}", RegexOptions.IgnoreCase)]
    private static partial Regex Token();

    [GeneratedRegex(@"[\w.%+-]+(?:@|%40)[\w-]+(?:\.[\w-]+)+")]
    private static partial Regex Address();
}
