using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>What the windows of locations have in common: the dark, and a picture that fills the window.</summary>
static class FullScreenBackground
{
    /// <summary>Wider than any window.</summary>
    const float Beyond = 2000;

    public static (SceneObject View, CanvasGroup Group) AddDark(SceneObject parent) => AddGroup(AddGround(parent));

    public static SceneObject AddGround(SceneObject parent)
    {
        var ground = Ui.Node(parent, "Dark");
        ground.Rect.Fill(-Beyond, -Beyond, -Beyond, -Beyond);
        ground.Add<Image>(image => image.Colour = Colours.Ink);
        return ground;
    }

    public static (SceneObject View, CanvasGroup Group) AddView(SceneObject parent) => AddGroup(Ui.Node(parent, "View"));

    /// <summary>Covers its parent whatever the window's shape.</summary>
    public static Image AddPicture(SceneObject view)
    {
        var picture = Ui.Picture(view, "Location/OldMill", keepAspect: false);
        picture.Owner.Add<OverfitImageInParent>();
        return picture;
    }

    static (SceneObject, CanvasGroup) AddGroup(SceneObject view)
    {
        var group = view.Add<CanvasGroup>(it => it.Alpha = 0);
        view.SetActive(false);
        return (view, group);
    }
}
