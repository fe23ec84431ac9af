/*
 * Builds a window whose picture, title, text and signs each carry components with one value for
 * small screens and one for regular ones. PretendedScreen comes last and switches between them by
 * moving the height limit of the canvas manager, starting with the small screen. The steps go to
 * the large screen and back and check sizes that differ between the two.
 */
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>One window for a small and for a large screen: each of its parts knows both of its places.</summary>
static class ScreenSizes
{
    static readonly Vector2 Size = new(820, 440);

    public static void Build(SceneObject stage)
    {
        var window = Ui.Frame(stage, "Dark woods");
        window.Rect.Place(0.5f, 0.5f, 0, 40, Size.X, Size.Y);

        var picture = Ui.Picture(window, "Location/DarkWoods");
        picture.Owner.Add<SwitchSpriteOnBreakpoint_core>(it => (it.smallScreenTemplate, it.regularScreenTemplate) =
            (Sprites.Get("Location/DarkWoods"), Sprites.Get("Location/DarkWoods_Wide")));
        Place(picture, small: new(-230, 0, 280, 300), regular: new(0, 68, 440, 248));

        var name = Ui.Title(window, "Dark woods");
        name.Owner.Add<SwitchTextSizeOnBreakpoint_core>(it => (it.smallTextSize, it.regularTextSize) = (52, 38));
        Place(name, small: new(150, 80, 420, 70), regular: new(0, -82, 600, 50));

        var text = Ui.Text(window, "The night is long among old trees. Whoever keeps the fire burning sees what comes between them.",
            align: TextAlign.Centre);
        text.Owner.Add<SwitchTextSizeOnBreakpoint_core>(it => (it.smallTextSize, it.regularTextSize) = (26, 20));
        Place(text, small: new(150, -50, 380, 180), regular: new(0, -142, 560, 60));

        var signs = Array.ConvertAll(["Night", "Creature"], sign => Ui.Sign(window, sign, Colours.Amber).Owner);
        // The factor is -1 for the first sign and 1 for the second, so they stand at -305 and 305,
        // each 40 away from the regular picture, which is 440 wide. A third sign would land at
        // 915, outside the window.
        for (var i = 0; i < signs.Length; i++)
            signs[i].Rect.Place(0.5f, 0.5f, (i * 2 - 1) * 305, 68, 90, 90);
        // Only the regular list is filled, so the signs are gone on a small screen.
        window.Add<SwitchGameObjectOnBreakpoint_core>(it => it.regularGameObjects = signs);

        var (small, large) = PretendedScreen.AddTo(stage);
        // Half the window is 410, between the picture's small width of 280 and its regular 440.
        // The text has 20 on a large screen, so anything above that is the small one's 26.
        Steps.On(stage)
            .Do("have a large screen", () => large.IsOn = true)
            .Until("there is room for the signs", () => signs[0].ActiveInHierarchy && picture.Rect.Width > Size.X / 2)
            .Do("have a small screen", () => small.IsOn = true)
            .Until("the letters are large", () => !signs[0].ActiveInHierarchy && text.Size > 20);
    }

    /// <param name="small">Its middle, from that of the window, and its size.</param>
    static void Place(Component thing, Area small, Area regular)
    {
        thing.Owner.Add<SwitchRectTransformValuesOnBreakpoint_core>(it =>
            (it.smallRectTransform, it.regularRectTransform) = (Template(small), Template(regular)));

        // The templates are empty nodes beside the thing, under the same parent, because their
        // places are measured from that parent's middle. Under another parent the same numbers
        // would mean another place.
        RectTransform Template(Area area) =>
            Ui.Node(thing.Transform.Parent!.Owner, "Place").Rect.Place(0.5f, 0.5f, area.X, area.Y, area.Width, area.Height);
    }
}
