using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Two choices that have the stage taken for a small or a large screen, whatever the window is.</summary>
static class PretendedScreen
{
    public static (Toggle Small, Toggle Large) AddTo(SceneObject stage)
    {
        var manager = stage.GetInParents<MainCanvasManager>()!;
        var sizes = Ui.Row(stage, "Sizes", spacing: 14);
        sizes.Rect.Place(0.5f, 0, 0, 72, 460, 44);
        var group = sizes.Add<ToggleGroup>();
        var small = Ui.Choice(sizes, "A small screen", group, isOn: true);
        var large = Ui.Choice(sizes, "A large screen", group);
        small.Owner.Growing();
        large.Owner.Growing();
        small.ValueChanged.Bind(Pretend);
        Pretend(isSmall: true);
        return (small, large);

        // Every height is small then, or none.
        void Pretend(bool isSmall)
        {
            manager.smallScreenHeightLimit = isSmall ? float.PositiveInfinity : 0;
            manager.RequestRefresh();
        }
    }
}
