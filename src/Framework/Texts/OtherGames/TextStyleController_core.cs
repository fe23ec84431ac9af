/*
 * Copies the look held in a ScriptableTextStyle onto labels. When the component is created it
 * takes the label it was given, or else the one on its own object, and styles it if
 * updateTextOnAwake is set. Nothing watches the style, so a later change shows only after another
 * call of UpdateText.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

public enum FontStyle { Normal = 0, Bold = 1, Italic = 2, BoldAndItalic = 3 }

/// <summary>How texts of one kind look, wherever they are.</summary>
public sealed record ScriptableTextStyle
{
    public FontStyle FontStyle { get; init; }
    public int FontSize { get; init; } = 14;
    public int LineSpacing { get; init; } = 1;
    public bool RichText { get; init; }
    public Vector4 Color { get; init; } = Colours.White;
    public bool Outline { get; init; }
    /// <summary>
    /// Counts only while Outline is set; otherwise UpdateText passes 0.
    /// </summary>
    public float Thickness { get; init; } = 1;
    public Vector4 OutlineColor { get; init; } = Colours.Black;
}

/// <summary>Gives the label of its object, or others, the look of a style.</summary>
public sealed class TextStyleController_core : Component
{
    public ScriptableTextStyle style { get; set; } = new();
    /// <summary>
    /// Read once, in OnCreated.
    /// </summary>
    public bool updateTextOnAwake { get; set; } = true;
    public Label? text { get; set; }

    public void UpdateText(Label label)
    {
        // Styles are compared by value, not by bits, so a new FontStyle is neither bold nor italic
        // until it is named here.
        label.Style = label.Style with
        {
            Bold = style.FontStyle is FontStyle.Bold or FontStyle.BoldAndItalic,
            Italic = style.FontStyle is FontStyle.Italic or FontStyle.BoldAndItalic,
            Size = style.FontSize,
            LineSpacing = style.LineSpacing,
            Rich = style.RichText,
            Outline = style.Outline ? style.Thickness : 0,
            OutlineColour = style.OutlineColor,
        };
        (label.MaxSize, label.Colour) = (style.FontSize, style.Color);
    }

    protected override void OnCreated()
    {
        text ??= Owner.Get<Label>();
        if (updateTextOnAwake && text != null)
            UpdateText(text);
    }
}
