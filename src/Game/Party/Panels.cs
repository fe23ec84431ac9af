using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>What several pieces of the party's panels share.</summary>
static class Panels
{
    /// <summary>An ability's picture that fills a place; what juts out is cut off.</summary>
    public static Image Ability(SceneObject parent, float x, float y, float width, float height)
    {
        const float aspect = 1.2f;
        var window = Ui.Node(parent, "Picture").At(x, y, width, height);
        window.Add<RectMask>();
        var picture = Ui.Picture(window, "Ability/Wound");
        var seen = Math.Max(width, height * aspect);
        picture.Rect.Place(0.5f, 0.5f, 0, 0, seen, seen / aspect);
        return picture;
    }
}
