using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>How an adventurer looks and what is said about them.</summary>
public sealed class AdventurerVisualData(AdventurerData modelData)
{
    public int ModelDataId => modelData.Id;
    public string Name => modelData.Name;
    public IReadOnlyList<AbilityCardType> AbilityCardTypes => modelData.AbilityCardTypes;
    public int Range => modelData.Range;
    public bool IsRanged => modelData.Range > 1;

    public Sprite Image => Picture("Image");
    public Sprite ImageVictory => Picture("Victory");
    public Sprite ImageDefeated => Picture("Defeated");
    public Sprite ImageHorizontal => Picture("Horizontal");
    public Sprite PortraitInAdventurerView => Picture("Portrait");
    public Sprite DeadPortraitInAdventurerView => Picture("DeadPortrait");

    public Sprite CampActionImage => Sprites.Get($"CampAction/{modelData.SpecialActionType}");

    public Text LocalizedName => Words("");
    public Text LocalizedDescription => Words("_Desc");
    public Text LocalizedCampActionTitle => Words("_Camp");
    public Text LocalizedCampActionDescription => Words("_CampDesc");

    Sprite Picture(string kind) => Sprites.Get($"Adventurer/{modelData.Name}{kind}");
    Text Words(string kind) => Texts.Of($"Adventurers/LKey_{modelData.Name}{kind}");
}
