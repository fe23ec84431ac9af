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

    /// <summary>The mark of an exhausted card. On its own ground it doesn't mix with the picture.</summary>
    public static SceneObject TornCard(SceneObject parent)
    {
        var mark = Ui.Plate(parent, "Panel", 12);
        mark.CatchesPointer = false;
        Ui.Sign(mark.Owner, "Exhausted", Colours.Text).Rect.Fill(0.12f, 0.12f, 0.88f, 0.88f, 0, 0, 0, 0);
        return mark.Owner;
    }
}
