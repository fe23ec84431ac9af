using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>How high a text is, and the narrowest room in which it is no higher, so that its lines are about equally long.</summary>
readonly record struct TextRoom(float Width, float Height)
{
    /// <summary>Setting a text takes its time, and the same cards appear again and again.</summary>
    static readonly Dictionary<(string Text, float Size, float Width), TextRoom> Known = [];

    public static TextRoom Of(string text, TextStyle style, float width)
    {
        var key = (text, style.Size, width);
        if (!Known.TryGetValue(key, out var room))
            Known[key] = room = Measure(text, style, width);
        return room;
    }

    static TextRoom Measure(string text, TextStyle style, float width)
    {
        const float step = 6;
        var height = new TextLayout(text, style, width).Size.Y;
        for (var tooNarrow = width / 2; width - tooNarrow > step;)
        {
            var middle = (width + tooNarrow) / 2;
            var layout = new TextLayout(text, style, middle);
            if (layout.Size.Y > height || layout.SplitsWords)
                tooNarrow = middle;
            else
                width = middle;
        }
        return new(width, height);
    }
}
