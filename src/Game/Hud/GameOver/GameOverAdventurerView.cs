using Movra.Runtime;

namespace Movra.Game.View;

public sealed class GameOverAdventurerView : Component
{
    Image _portrait = null!;

    public static GameOverAdventurerView Build(SceneObject parent, string name)
    {
        var picture = Ui.Picture(parent, "Adventurer/RangerVictory", keepAspect: false);
        picture.Owner.Name = name;
        return picture.Owner.Add<GameOverAdventurerView>(it => it._portrait = picture);
    }

    public void Initialize(AdventurerVisualData visualData, bool isVictory) =>
        _portrait.Sprite = isVictory ? visualData.ImageVictory : visualData.ImageDefeated;
}
