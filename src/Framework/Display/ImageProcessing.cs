using System.Globalization;
using System.Numerics;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Changes colours at once, and writes them as hexadecimal digits. What is missing is left out.</summary>
public static class ImageProcessing
{
    public static void ChangeAlpha(Graphic? graphic, float alpha)
    {
        if (graphic.Exists())
            graphic.Alpha = alpha;
    }

    public static void ChangeImageAlpha(Image? image, float alpha) => ChangeAlpha(image, alpha);
    public static void ChangeTextAlpha(Label? text, float alpha) => ChangeAlpha(text, alpha);

    // The same for what stands on the board.
    public static void ChangeSpriteRendererAlpha(Graphic? sprite, float alpha) => ChangeAlpha(sprite, alpha);
    public static void ChangeTextMeshAlpha(Label? text, float alpha) => ChangeAlpha(text, alpha);

    public static void ChangeImageColor(Image? image, Vector4 colour)
    {
        if (image.Exists())
            image.Colour = colour;
    }

    /// <summary>Of all pictures and texts that are seen below an object.</summary>
    public static void ChangeSpriteGroupAlpha(SceneObject? parent, float alpha)
    {
        if (parent.Exists())
            parent.GetAllInChildren<Graphic>().ForEach(graphic => graphic.Alpha = alpha);
    }

    /// <summary>Six or eight digits, without anything before them; everything else is white.</summary>
    public static Vector4 Hex2RGB(string text)
    {
        return text.Length is 6 or 8 ? new(Read(0), Read(2), Read(4), text.Length == 8 ? Read(6) : 1) : Colours.White;

        float Read(int at) => byte.Parse(text.AsSpan(at, 2), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture) / 255f;
    }

    /// <summary>Eight digits for a colour tag.</summary>
    public static string RGB2Hex(Vector4 colour)
    {
        return Digits(colour.X) + Digits(colour.Y) + Digits(colour.Z) + Digits(colour.W);

        static string Digits(float component) => ((int)(component * 255)).ToString("X2");
    }

    /// <summary>Two digits for a share of 0 to 1.</summary>
    public static string FloatPercentageToHexString(float share) => ((int)MathF.Round(Math.Clamp(share, 0, 1) * 255)).ToString("X2");
}
