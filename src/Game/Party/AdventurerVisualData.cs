using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>How an adventurer looks and what is said about them.</summary>
public sealed class AdventurerVisualData(AdventurerData modelData)
{
    public int ModelDataId => modelData.Id;
    public IReadOnlyList<AbilityCardType> AbilityCardTypes => modelData.AbilityCardTypes;
    public bool IsRanged => modelData.Range > 1;

    public Sprite Image => Picture("Image");
    public Sprite ImageVictory => Picture("Victory");
    public Sprite ImageDefeated => Picture("Defeated");
    public Sprite ImageHorizontal => Picture("Horizontal");
    public Sprite PortraitInAdventurerView => Picture("Portrait");
    public Sprite DeadPortraitInAdventurerView => Picture("DeadPortrait");

    public string LocalizedName => Text("");
    public string LocalizedDescription => Text("_Desc");
    public string LocalizedCampActionTitle => Text("_Camp");
    public string LocalizedCampActionDescription => Text("_CampDesc");

    Sprite Picture(string kind) => Sprites.Get($"Adventurer/{modelData.Name}{kind}");
    string Text(string kind) => $"Adventurers/LKey_{modelData.Name}{kind}".GetTranslation();
}
