namespace Movra.Runtime;

public static partial class Ui
{
    /// <summary>The name of a window, cut like the pictures.</summary>
    public static Label Title(SceneObject parent, Text text, float size = 46) =>
        Text(parent, text,
            new TextStyle { Size = size, Bold = true, Title = true, Alignment = TextAlign.Centre, LetterSpacing = 0.04f, Roughness = 1 });

    public static Label Heading(SceneObject parent, Text text, float size = 24)
    {
        var heading = Text(parent, text, new TextStyle { Size = size, Bold = true, Roughness = 0.5f });
        heading.Colour = Colours.PaperEdge;
        return heading;
    }

    /// <summary>Running text on a dark ground.</summary>
    public static Label Text(SceneObject parent, Text text, float size = 20, TextAlign align = TextAlign.Left)
    {
        var label = Text(parent, text, new TextStyle { Size = size, Alignment = align });
        label.Colour = Colours.Text;
        return label;
    }

    public static Label Text(SceneObject parent, Text text, TextStyle style) => Text<Label>(parent, text, style);

    /// <summary>The same with a label that can do more.</summary>
    public static T Text<T>(SceneObject parent, Text text, TextStyle style) where T : Label, new() => Node(parent, "Text").Add<T>(label =>
    {
        label.Style = style;
        label.Words = text;
        label.Colour = Colours.Light;
        label.CatchesPointer = false;
    });

    /// <summary>Lets a text grow smaller, at most down to a size, until it fits its room.</summary>
    public static Label Shrinking(this Label label, float smallest, bool wrap = false)
    {
        (label.Wrap, label.BestFit, label.MinSize, label.MaxSize) = (wrap, true, smallest, label.Size);
        return label;
    }

    /// <summary>One line that grows smaller when its room is too narrow, as it may be in another language.</summary>
    static Label Caption(SceneObject parent, Text text, float size, TextAlign align = TextAlign.Centre) =>
        Text(parent, text, new TextStyle { Size = size, Bold = true, Alignment = align, Roughness = 0.4f }).Shrinking(size * 0.55f);
}
