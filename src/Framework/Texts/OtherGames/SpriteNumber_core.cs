/*
 * Shows a number as one sprite per digit, in a row centred on local position 0. Draw fills the
 * places that the number needs, switches off those behind them and then has Centre line up the
 * ones that are on. Subclasses supply the sprites through getDigitForSprite.
 */
using System.Numerics;
using Movra.Runtime;

/// <summary>A number in pictures that stands on the board, its digits in a row round the middle.</summary>
public class SpriteNumber_core : Component
{
    /// <summary>
    /// Stands for no number, so -1 itself is never drawn.
    /// </summary>
    const int NoNumber = -1;

    public int Number { get; private set; } = NoNumber;

    /// <summary>In units of the row.</summary>
    public float CharacterWidth { get; set; } = 0.5f;
    public float Spacing { get; set; } = 0.1f;

    /// <summary>A place for each digit, from left to right. A longer number isn't drawn.</summary>
    public IReadOnlyList<Image?> Digits { get; set; } = [];

    public void SetNumber(int number)
    {
        if (Number == number)
            return;
        Number = number;
        DrawNumber();
    }

    public void Clear()
    {
        Number = NoNumber;
        Draw("");
    }

    protected virtual Sprite? getDigitForSprite(int digit) => null;

    /// <summary>
    /// Without a number, places that are still switched on must be hidden.
    /// </summary>
    protected override void OnEnabled()
    {
        if (Number == NoNumber)
            Clear();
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
        // When the text is longer than Digits, neither loop runs and the places stay as they were.
        for (var i = 0; i < text.Length && text.Length <= Digits.Count; i++)
            if (Digits[i] is { } image && char.IsAsciiDigit(text[i]))
            {
                image.Owner.SetActive(true);
                image.Sprite = getDigitForSprite(text[i] - '0');
            }
        for (var i = Digits.Count - 1; i >= text.Length; i--)
            Digits[i]?.Owner.SetActive(false);
        Centre();
    }

    void Centre()
    {
        var shown = Digits.Count(image => image is { Owner.ActiveSelf: true });
        // Three digits of width 0.5 with spacing 0.1 take 1.7, so the first stands at 0.25 - 0.85
        // = -0.6 and the others at 0 and 0.6.
        var first = CharacterWidth / 2 - (CharacterWidth * shown + Spacing * (shown - 1)) / 2;
        for (var i = 0; i < Digits.Count; i++)
            if (Digits[i] is { Owner.ActiveSelf: true } image)
                image.Transform.LocalPosition = new Vector3(first + (CharacterWidth + Spacing) * i, 0, 0);
    }
}
