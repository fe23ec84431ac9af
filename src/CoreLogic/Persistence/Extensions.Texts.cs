namespace Movra.Logic;

public static partial class Extensions
{
    /// <summary>The text without the characters that give this JSON its structure.</summary>
    public static string RemoveIllegalCharactersFromString(string text, out bool wasReplaced)
    {
        var legal = string.Concat(text.Split(',', '[', ']', '{', '}', ':'));
        wasReplaced = legal.Length != text.Length;
        return legal;
    }
}
