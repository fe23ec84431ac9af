using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

public enum ImageNumberType { Card }

/// <summary>A number in the cut digits of the game.</summary>
public sealed class ImageNumber : ImageNumber_Core
{
    const string AssetPath = "Assets/AtlasesSources/UI/Numbers/200PPU/";
    const float FontSizeOfCards = 102;

    public ImageNumberType ImageNumberType { get; init; }

    /// <summary>A row of digits in the middle of its parent.</summary>
    public static ImageNumber Build(SceneObject parent, string name, Vector4 color, int slots = 3)
    {
        var row = Ui.Node(parent, name);
        row.Add<HorizontalGroup>(group => (group.ControlWidth, group.ControlHeight, group.Alignment) = (false, false, new Vector2(0.5f)));
        var images = new List<Image>();
        for (var i = 0; i < slots; i++)
        {
            var image = Ui.Node(row, $"Digit {i + 1}").Add<Image>(image => image.CatchesPointer = false);
            image.Rect.Place(0, 1, 0, 0, 0, 0);
            image.Owner.SetActive(false);
            images.Add(image);
        }
        return row.Add<ImageNumber>(number =>
        {
            number.NumberImages = images;
            number.SetColors(color);
        });
    }

    protected override string getNumberSpriteName(int digit) => $"number_{getTypeString()}_{(digit is >= 0 and <= 9 ? digit : 0)}";

    protected override string getCharSpriteName(char character) => $"number_{getTypeString()}_" + character switch
    {
        '+' => "plus",
        '-' => "minus",
        '/' => "slash",
        '?' => "question",
        'x' => "x",
        _ => "",
    };

    protected override string getAssetPatch(string spriteName) => $"{AssetPath}{spriteName}.png";
    protected override float getFontSize() => ImageNumberType == ImageNumberType.Card ? FontSizeOfCards : base.getFontSize();

    string getTypeString() => ImageNumberType == ImageNumberType.Card ? "card" : "";
}
