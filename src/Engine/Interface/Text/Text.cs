using System.Runtime.CompilerServices;

namespace Movra.Runtime;

/// <summary>What is written somewhere, read again when the language changes. A plain string says the same in every language.</summary>
/// <remarks>An interpolated string follows the language as well, if it is given as a text: <c>label.Words = $"{Texts.Game.Camp} {number}"</c>.</remarks>
[InterpolatedStringHandler]
public sealed class Text
{
    readonly List<object?> _parts;

    /// <param name="part">Its <see cref="object.ToString"/> tells the text in the current language.</param>
    public Text(object part) => _parts = [part];

    public Text(int literalLength, int partCount) => _parts = new List<object?>(2 * partCount + 1);

    public static implicit operator Text(string text) => new(text);

    /// <summary>What somebody typed, for a place in a text that may hold tags: none of it counts as one.</summary>
    public static string AsTyped(string typed) => typed.Replace("<", "<lt>");

    public bool IsEmpty => ToString().Length == 0;

    public void AppendLiteral(string text) => _parts.Add(text);

    public void AppendFormatted(object? value) => _parts.Add(value);

    public void AppendFormatted(object? value, string format) => _parts.Add(string.Format($"{{0:{format}}}", value));

    /// <summary>The text in the current language.</summary>
    public override string ToString() => _parts is [string text] ? text : string.Concat(_parts);
}
