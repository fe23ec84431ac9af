using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Places the pieces of the party's panel as they are drawn: from the upper left corner, y down.</summary>
static class Panels
{
    public static T At<T>(this T piece, float x, float y, float width, float height) where T : Component
    {
        piece.Rect.Place(0, 1, x, -y, width, height);
        return piece;
    }

    public static SceneObject At(this SceneObject piece, float x, float y, float width, float height)
    {
        piece.Rect.Place(0, 1, x, -y, width, height);
        return piece;
    }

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
