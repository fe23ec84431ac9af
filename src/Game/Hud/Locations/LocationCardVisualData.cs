using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>How a location looks and what it is called.</summary>
public sealed class LocationCardVisualData(LocationCardData modelData)
{
    public int ModelDataId => modelData.Id;

    /// <summary>As wide as the window.</summary>
    public Sprite Image => Sprites.Get($"Location/{modelData.Name}_Wide");
    public Sprite MiniatureImage => CheckMapImage;
    public Sprite CheckMapImage => Sprites.Get($"Location/{modelData.Name}");
    public Text LocalizedName => Texts.Of($"Locations/LKey_{modelData.Name}");
    public Text LocalizedDescription => Texts.Of($"Locations/LKey_{modelData.Name}_Desc");

    /// <summary>What holds here, without a loss that the first night doesn't know.</summary>
    public Text RuleOn(int night) => night == 1 && modelData.PowerType == LocationPowerType.BarrenPlains
        ? Texts.Locations.BarrenPlains_FirstNight
        : LocalizedDescription;

    internal CardFace.Location Face => CardFace.Location.Of(modelData);
}
