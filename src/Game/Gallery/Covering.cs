using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A picture that fills its window, whatever shape that has.</summary>
static class Covering
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Covering", 860);
        var room = Ui.Node(window, "Room").Sized(height: 340);
        var view = Ui.Node(room, "View");
        view.Add<RectMask>();
        view.Rect.Place(0.5f, 0.5f, 0, 0, 700, 330);
        var picture = Ui.Picture(view, "Location/DarkWoods", keepAspect: false);
        picture.Rect.Place(0.5f, 0.5f, 0, 0, picture.Sprite!.Size.X, picture.Sprite.Size.Y);
        picture.Rect.Pivot = new(0.5f);
        view.Add<WindowRatioAdjuster_core>(it => (it.imageToAdjust, it.windowCanvas) = (picture.Rect, view.Rect));
        Ui.Slider(window, 100, 740, 700, width => view.Rect.SetSize(new Vector2(width, 330)));
    }
}
