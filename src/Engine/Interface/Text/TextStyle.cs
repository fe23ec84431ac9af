using System.Numerics;

namespace Movra.Runtime;

public enum TextAlign { Left, Centre, Right }

/// <summary>How a text is set.</summary>
public sealed record TextStyle
{
    /// <summary>In units of the canvas; capitals are about two thirds of it high.</summary>
    public float Size { get; init; } = 18;
    public bool Bold { get; init; }
    public bool Italic { get; init; }

    /// <summary>Set in the heavier faces that some languages have for the names of windows.</summary>
    public bool Title { get; init; }
    public TextAlign Alignment { get; init; }

    /// <summary>The distance of lines, 1 being usual; and more room between letters, as a share of the size.</summary>
    public float LineSpacing { get; init; } = 1;
    public float LetterSpacing { get; init; }

    /// <summary>How unsteady the letters are cut: 0 is clean print, 1 a title cut with a knife.</summary>
    public float Roughness { get; init; }

    /// <summary>The width of a line round the letters.</summary>
    public float Outline { get; init; }
    public Vector4 OutlineColour { get; init; } = Renderer.Background;

    /// <summary>Whether tags such as &lt;b&gt; are obeyed, or shown as they are written.</summary>
    public bool Rich { get; init; } = true;
}
