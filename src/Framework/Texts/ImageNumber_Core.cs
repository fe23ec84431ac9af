using System.Numerics;
using Movra.Runtime;

/// <summary>A number or a short text drawn with a picture for each character. What stands in brackets may have a colour of its own.</summary>
public abstract class ImageNumber_Core : Component
{
    const int NoNumber = -1;

    string _drawnText = "";
    bool _mustDraw = true;

    /// <summary>A place for each character, from left to right. A text that is longer isn't drawn.</summary>
    public IReadOnlyList<Image?> NumberImages { get; set; } = [];
    public Vector4 DefaultColor { get; private set; } = Vector4.One;
    public Vector4 ColorInBrackets { get; private set; } = Vector4.One;

    /// <summary>Gives each picture the width that keeps its proportions.</summary>
    public bool AutoWidth { get; set; } = true;

    /// <summary>Makes each picture as high as its sprite is, measured by the font's size.</summary>
    public bool ScaleHeight { get; set; } = true;

    /// <summary>The height of a picture whose sprite is as high as the font's size.</summary>
    public float DefaultTextSize { get; private set; } = 18;
    public float DefaultFontSize { get; init; } = 42;

    public int Number { get; private set; } = NoNumber;
    public string? NumberText { get; private set; }

    public void SetNumber(int number)
    {
        if (Number == number)
            return;
        (Number, NumberText) = (number, null);
        DrawNumber();
    }

    public void SetText(string text)
    {
        (Number, NumberText) = (NoNumber, text);
        Draw(text);
    }

    public void Clear()
    {
        (Number, NumberText) = (NoNumber, null);
        Draw("");
    }

    public void SetColors(Vector4 color) => SetColors(color, color);

    public void SetColors(Vector4 defaultColor, Vector4 colorInBrackets)
    {
        if ((DefaultColor, ColorInBrackets) == (defaultColor, colorInBrackets))
            return;
        (DefaultColor, ColorInBrackets, _mustDraw) = (defaultColor, colorInBrackets, true);
        Refresh();
    }

    public void SetDefaultColor(Vector4 color) => SetColors(color, ColorInBrackets);
    public void SetColorInBrackets(Vector4 color) => SetColors(DefaultColor, color);
    public void SetAlpha(float alpha) => SetColors(DefaultColor with { W = alpha }, ColorInBrackets with { W = alpha });

    /// <summary>Counts from the next drawing on.</summary>
    public void SetDefaultTextSize(float size) => DefaultTextSize = size;

    protected override void OnEnabled() => Refresh();

    protected abstract string getNumberSpriteName(int digit);
    protected abstract string getCharSpriteName(char character);

    /// <summary>Where the picture of a sprite is drawn from, for tools.</summary>
    protected abstract string getAssetPatch(string spriteName);
    protected virtual string getAtlasName() => "UI";
    protected virtual float getFontSize() => DefaultFontSize;

    void Refresh()
    {
        if (!string.IsNullOrEmpty(NumberText))
            Draw(NumberText);
        else
            DrawNumber();
    }

    void DrawNumber()
    {
        if (Number != NoNumber)
            Draw(Number.ToString());
    }

    void Draw(string text)
    {
        if (text == _drawnText && !_mustDraw)
            return;
        (_drawnText, _mustDraw) = (text, false);
        if (text.Length > NumberImages.Count)
            return;
        var inBrackets = false;
        for (var i = 0; i < NumberImages.Count; i++)
        {
            inBrackets = i < text.Length && (text[i] == '(' || inBrackets && text[i - 1] != ')');
            if (NumberImages[i] is not { } image)
                continue;
            var sprite = i < text.Length ? SpriteOf(text[i]) : null;
            image.Owner.SetActive(sprite != null);
            if (sprite != null)
                Show(image, sprite, inBrackets ? ColorInBrackets : DefaultColor);
        }
    }

    /// <summary>None for a character without a picture: its place stays empty.</summary>
    Sprite? SpriteOf(char character)
    {
        var name = char.IsAsciiDigit(character) ? getNumberSpriteName(character - '0') : getCharSpriteName(character);
        var path = $"{getAtlasName()}/{name}";
        return name.Length > 0 && Sprites.Exists(path) ? Sprites.Get(path) : null;
    }

    void Show(Image image, Sprite sprite, Vector4 color)
    {
        image.Sprite = sprite;
        image.Colour = color;
        if (ScaleHeight)
            image.Rect.SetSize(Axis.Vertical, sprite.Size.Y / getFontSize() * DefaultTextSize);
        if (AutoWidth)
            image.Rect.SetSize(Axis.Horizontal, sprite.Size.X / sprite.Size.Y * image.Rect.Height);
    }
}
