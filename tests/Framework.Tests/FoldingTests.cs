/*
 * Tests sections and menus that fold, and a picture that is scaled to fill its window. The
 * constructor stops scaled time for all of them, so folding has to go on without it. Section
 * builds a list whose elements have the given heights. The tests let frames run and then read
 * heights and positions, which show both the finished layout and, in one case, the way there.
 */
using Movra.ControllersAndViews;

namespace Movra.Tests;

public class FoldingTests : InterfaceTest
{
    /// <summary>The game may stand still behind its menu.</summary>
    public FoldingTests() => Time.Scale = 0;

    [Theory]
    [InlineData(false, new float[] { -10, -58, -58 })]
    [InlineData(true, new float[] { 5, 53, 53 })]
    public void A_section_stacks_what_has_a_height(bool asDrawer, float[] places)
    {
        // Padding is 10 above and 5 below, with 8 between elements. From the top the places are
        // -10 and -10 - 40 - 8 = -58, and a drawer counts up from the bottom with 5 and 5 + 40 + 8
        // = 53. The element without height takes no spacing either, so the third shares its place.
        // The whole is 10 + 40 + 8 + 60 + 5 = 123.
        var section = Section(Screen, [40, 0, 60], it =>
            (it.isSetUpAsDrawer, it.topPadding, it.bottomPadding, it.elementSpacing, it.foldOnStart) = (asDrawer, 10, 5, 8, false));
        Frames(1);
        Assert.Equal(places, section.elements.Select(element => element.Rect.AnchoredPosition.Y));
        Assert.Equal(123, section.Rect.Height);
        section.elements[2].Owner.DestroyNow();
        // The destroyed element is still in the list when the section counts again, and has to be
        // passed over: 10 + 40 + 5 = 55.
        section.OnAnyChildHeightChanged();
        Assert.Equal(55, section.Rect.Height);
    }

    [Fact]
    public void A_section_within_another_moves_what_lies_below_it()
    {
        var heading = Builders.Build(() => Ui.Button<CustomInteractabilityButton_core>(Screen, "more"));
        // The element in the middle is itself a section, 40 high when open. It begins folded, so
        // the outer one starts at 30 + 30 = 60.
        var outer = Section(Screen, [30, 0, 30], it => it.foldOnStart = false, (list, index) =>
            index == 1 ? Section(list, [20, 20], it => it.triggerButton = heading).Owner : null);
        Frames(2);
        Assert.Equal(60, outer.Rect.Height);
        heading.CustomInteractable = false;
        EventSystem.Click(heading.Owner);
        Frames(30);
        Assert.Equal(60, outer.Rect.Height);
        heading.CustomInteractable = true;
        EventSystem.Click(heading.Owner);
        Frames(10);
        // Ten frames after the click the outer height lies between folded and open, so it follows
        // the inner one on the way and not only at the end.
        Assert.InRange(outer.Rect.Height, 61, 99);
        Frames(30);
        // Open, the heights are 30 + 40 + 30 = 100, and the last element begins below the first
        // two at -70.
        Assert.Equal((100f, -70f), (outer.Rect.Height, outer.elements[2].Rect.AnchoredPosition.Y));
        EventSystem.Click(heading.Owner);
        Frames(30);
        Assert.Equal((60f, false), (outer.Rect.Height, outer.elements[1].Owner.ActiveSelf));
    }

    [Theory]
    [InlineData(true, 52)]
    [InlineData(false, 142)]
    public void A_menu_begins_as_high_as_its_header_or_with_all_its_entries(bool isFolded, float height)
    {
        var menu = Builders.Build(() =>
        {
            var place = Box("menu", 0, 0, 100, 0);
            return place.Add<FoldableMenu>(it =>
            {
                (it.foldOnStart, it.contentRectTransform, it.header) = (isFolded, place.Rect, Box("header", 0, 0, 100, 52, place).Rect);
                foreach (var entry in (float[])[60, 40, 40])
                    it.Add(Box("entry", 0, 0, 100, entry, place).Add<FoldableMenuElement>());
            });
        });
        Frames(30);
        Assert.Equal(height, menu.Rect.Height);
        // An entry counts as hidden if its object is off or its picture is fully transparent,
        // since either will do.
        Assert.All(menu.contentList, entry => Assert.Equal(isFolded, !entry.Owner.ActiveSelf || entry.Owner.Get<Image>()!.Alpha == 0));
    }

    [Theory]
    [InlineData(800, 800, 1.6f)]
    [InlineData(2000, 400, 2)]
    public void A_picture_covers_its_window(float width, float height, float scale)
    {
        // To cover 800 by 800, a picture of 1000 by 500 needs 0.8 across and 1.6 upwards. The
        // larger wins, so no edge stays bare. For 2000 by 400 these are 2 and 0.8.
        var picture = Box("picture", 0, 0, 1000, 500);
        Box("window", 0, 0, width, height).Add<WindowRatioAdjuster_core>(it => (it.imageToAdjust, it.windowCanvas) = (picture.Rect, it.Rect));
        Assert.Equal(scale, picture.Transform.LocalScale.X);
    }

    /// <summary>
    /// An inner builder can supply the element for an index, and that entry of the heights is then
    /// not used. Where it returns null, a plain box of the given height is made.
    /// </summary>
    FoldableSection_core Section(SceneObject parent, float[] heights, Action<FoldableSection_core> setUp,
        Func<SceneObject, int, SceneObject?>? inner = null) => Builders.Build(() =>
    {
        var list = Box("list", 0, 0, 100, 0, parent);
        list.Add<FoldableLayoutElement_core>();
        return list.Add<FoldableSection_core>(it =>
        {
            it.elements = [.. heights.Select((height, index) =>
            {
                var thing = inner?.Invoke(list, index) ?? Box("thing", 0, 0, 100, height, list);
                // A section made by the inner builder already has its layout element from the line
                // above that added it, and a second one would split the two roles.
                return thing.GetOrAdd<FoldableLayoutElement_core>();
            })];
            setUp(it);
        });
    });
}
