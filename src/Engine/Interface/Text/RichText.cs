using System.Globalization;
using System.Numerics;

namespace Movra.Runtime;

/// <summary>A stretch of text that looks the same throughout, or a picture among the letters.</summary>
readonly record struct TextPiece(string Text, float Size, bool Bold, bool Italic, Vector4? Colour, Sprite? Icon = null);

/// <summary>Reads &lt;b&gt; &lt;i&gt; &lt;color=#RRGGBBAA&gt; &lt;size=150%&gt; &lt;size=18&gt; &lt;icon=Atlas/Name&gt; and &lt;lt&gt;, which is a plain &lt;.</summary>
/// <remarks>A closing tag that closes nothing is dropped, an open one holds to the end, and what is no tag is text.</remarks>
static class RichText
{
    public static List<TextPiece> Parse(string text, TextStyle style, Func<string, Sprite> findIcon)
    {
        var pieces = new List<TextPiece>();
        var open = new List<(string Name, TextPiece Before)>();
        var look = new TextPiece("", style.Size, style.Bold, style.Italic, null);
        var start = 0;
        for (var at = 0; style.Rich && at < text.Length; at++)
        {
            var end = text[at] == '<' ? text.IndexOf('>', at) : -1;
            if (end < 0 || !IsTag(text[(at + 1)..end], out var name, out var value))
                continue;
            Add(text[start..at]);
            (start, at) = (end + 1, end);
            if (name == "icon")
                pieces.Add(look with { Text = TextLayout.IconSpace, Icon = findIcon(value) });
            else if (name == "lt")
                Add("<");
            else if (name[0] != '/')
            {
                open.Add((name, look));
                look = Apply(look, name, value, style);
            }
            else if (open.FindLastIndex(tag => tag.Name == name[1..]) is var index and >= 0)
            {
                look = open[index].Before;
                open.RemoveRange(index, open.Count - index);
            }
        }
        Add(text[start..]);
        return pieces;

        void Add(string letters)
        {
            if (letters.Length > 0)
                pieces.Add(look with { Text = letters });
        }
    }

    static bool IsTag(string inside, out string name, out string value)
    {
        var sign = inside.IndexOf('=');
        name = (sign < 0 ? inside : inside[..sign]).Trim().ToLowerInvariant();
        value = sign < 0 ? "" : inside[(sign + 1)..].Trim().Trim('"');
        return name is "b" or "i" or "lt" or "/b" or "/i" or "/color" or "/size" || sign > 0 && name is "color" or "size" or "icon";
    }

    /// <summary>A value that can't be read changes nothing.</summary>
    static TextPiece Apply(TextPiece look, string name, string value, TextStyle style) => name switch
    {
        "b" => look with { Bold = true },
        "i" => look with { Italic = true },
        "color" => look with { Colour = ReadColour(value) ?? look.Colour },
        _ when value.EndsWith('%') => ReadNumber(value[..^1]) is { } share ? look with { Size = style.Size * share / 100 } : look,
        _ => ReadNumber(value) is { } size ? look with { Size = size } : look,
    };

    static Vector4? ReadColour(string value)
    {
        if (value.Length is not (7 or 9) || value[0] != '#' || !uint.TryParse(value.AsSpan(1), NumberStyles.HexNumber, null, out var number))
            return null;
        return value.Length == 7 ? Colours.FromHex(number) : Colours.FromHex(number >> 8, (number & 255) / 255f);
    }

    static float? ReadNumber(string value) =>
        float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number is > 0 and < 1000 ? number : null;
}
