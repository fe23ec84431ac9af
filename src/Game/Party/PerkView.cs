using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The sign of a lasting effect.</summary>
public sealed class PerkView : Component
{
    const float Size = 32;

    public PerkVisualData VisualDataSet { get; private set; } = null!;
    public PerkType PerkType => VisualDataSet.Type;

    public static PerkView Build(SceneObject row, PerkVisualData data)
    {
        var icon = Ui.Picture(row, data.Image.Name);
        icon.Colour = Colours.PaperEdge;
        return icon.Owner.Sized(Size, Size).Add<PerkView>(view => view.VisualDataSet = data);
    }
}
