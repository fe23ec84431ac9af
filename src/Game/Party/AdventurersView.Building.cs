using Movra.Runtime;

namespace Movra.Game.View;

public sealed partial class AdventurersView
{
    const float ColumnWidth = 300, Top = 56;

    SceneObject _list = null!;

    /// <param name="parent">Lies on a canvas before the camera, for the sake of the solid dice.</param>
    public static AdventurersView Build(SceneObject parent) => Builders.Build(() =>
    {
        var panel = Ui.Node(parent, "Party");
        panel.Rect.Fill(0, 0, 0, 1, 0, 0, -ColumnWidth, Top);
        var ground = Ui.Plate(panel, "Panel");
        ground.Rect.Fill(-8, -8, -2, -6);
        var scroll = Ui.ScrollView(panel);
        scroll.Viewport!.Fill();
        return panel.Add<AdventurersView>(view => view._list = scroll.Content.Owner);
    });
}
