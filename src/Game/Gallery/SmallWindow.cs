using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A window that opens from a corner and shrinks back to it.</summary>
static class SmallWindow
{
    public static void Build(SceneObject stage)
    {
        var layer = Ui.Node(stage, "Layer");
        var group = layer.Add<CanvasGroup>();
        var window = Ui.Window(layer, "Small window", 620);
        Ui.Text(window, "It goes to its corner when it is closed, and comes back when it is called.", align: TextAlign.Centre);
        var close = Ui.Button(window, "Close", plates: PlateSet.Outline);
        var corner = Place("Corner", 0, 0);
        var middle = Place("Middle", 0.5f, 0.5f);
        var closing = close.Owner.Add<CloseOrMinimizeButton>(it => it.Button = close);
        var view = layer.Add<BaseMinimizedView>(it =>
        {
            (it.overlayAnimatedLayout, it.mainWindowAnimatedLayout, it.closeButton) = (group, window.Rect, closing);
            (it.openedWindowTargetAnimatedLayout, it.closedWindowTargetAnimatedLayout) = (middle, corner);
        });
        view.OnViewChangeStateRequested += it => it.Close(animating: true);
        var open = Ui.Button(stage, "Open the window", () => view.Open(animating: true));
        open.Rect.Place(0, 0, 24, 24, 230, 48);
        view.Open(animating: false);

        RectTransform Place(string name, float x, float y)
        {
            var place = Ui.Node(stage, name);
            place.Rect.Place(x, y, x == 0 ? 60 : 0, y == 0 ? 30 : 0, 160, 40);
            return place.Rect;
        }
    }
}
