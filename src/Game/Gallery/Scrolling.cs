/*
 * Shows two ways to help with a list that is longer than its view. The list of nights has a button
 * that appears when tonight is out of sight and brings it back; the strip of camps has arrows at
 * both ends that scroll while held. BuildNights returns its list and button, so that the steps can
 * scroll away and see the button come and go.
 */
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Lists that say where they go on, and bring back what was scrolled away.</summary>
static class Scrolling
{
    const int Nights = 20, Tonight = 12;

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Scrolling", 780);
        var (list, back) = BuildNights(window);
        BuildCamps(window);

        Steps.On(stage)
            .Do("scroll to the first night", () => list.VerticalNormalizedPosition = 1)
            .Until("there is a way back", () => back.Owner.ActiveSelf)
            .Do("take it", () => EventSystem.Submit(back.Owner))
            .Until("tonight is in sight", () => !back.Owner.ActiveSelf);
    }

    /// <summary>Tonight can always be found again.</summary>
    static (ScrollView List, Button Back) BuildNights(SceneObject window)
    {
        var list = Ui.ScrollView(window, height: 200);
        list.Content.Owner.Get<VerticalGroup>()!.Spacing = 8;
        var finder = list.Owner.Add<ScrollRectEnsureVisible>();
        // ToArray makes each button once; a lazy query would add new ones to the list whenever it
        // was read. Night 12 is found at index 11.
        var nights = Enumerable.Range(1, Nights).Select(AddNight).ToArray();
        var back = Ui.Button(window, "Back to tonight", () => finder.CenterOnItem(nights[Tonight - 1].Rect), sign: "Search");
        // The button is itself the marker for the unseen element, so whether it is active tells if
        // tonight is in sight.
        window.Add<ScrollRectElementAlwaysSeen_core>(it =>
        {
            (it.elementInScrollRect, it.scrollRectTransform) = (nights[Tonight - 1].Rect, list.Viewport);
            (it.markerWhenElementNotVisible, it.maximumDistanceForMarkerToShow) = (back.Owner, 1);
        });
        return (list, back);

        Button AddNight(int night) => Ui.Button(list.Content.Owner, night == Tonight ? "Tonight" : $"Night {night}",
            plates: night == Tonight ? PlateSet.Amber : PlateSet.Outline, height: 40);
    }

    /// <summary>Arrows that scroll while they are held.</summary>
    static void BuildCamps(SceneObject window)
    {
        const float height = 56, arrow = 36;
        // The strip is 76 high: 56 for the buttons and 20 below them, which the viewport leaves
        // free for the scrollbar.
        var strip = Ui.Node(window, "Camps").Sized(height: height + 20);
        strip.Add<Image>(image => image.Colour = Colours.Clear);
        var view = Ui.Node(strip, "Viewport");
        view.Rect.Fill(0, 20, 0, 0);
        var mask = view.Add<RectMask>();
        var row = Ui.Row(view, "Content").Fitted(vertical: Fit.Unconstrained);
        // The row is held at the left edge only and takes its width from its content. With the
        // pivot on the left as well, it grows to the right and its start stays in place.
        row.Rect.Fill(0, 0, 0, 1, 0, 0, 0, 0);
        row.Rect.Pivot = new(0, 0.5f);
        foreach (var camp in (string[])["Old mill", "Frozen lake", "Broken bridge", "Quiet hollow", "Standing stones", "Bear's den"])
            Ui.Button(row, camp, plates: PlateSet.Outline, height: height);
        var bar = Ui.Scrollbar(strip);
        bar.Axis = Axis.Horizontal;
        // Leaves the width of an arrow free at both ends and is 12 high.
        bar.Rect.Fill(0, 0, 1, 0, arrow, 0, arrow, -12);
        strip.Add<ScrollView>(it =>
            (it.Content, it.Viewport, it.HorizontalScrollbar, it.Horizontal, it.Vertical) = (row.Rect, view.Rect, bar, true, false));
        strip.Add<ScrollToStartAtEnable>();
        // The arrows must be there before the controller is set up, as it takes their buttons from
        // them.
        var (left, right) = (AddArrow(0), AddArrow(1));
        strip.Add<ScrollbarScrollingIndicatorsWithMaskController_core>(it =>
        {
            (it.scrollbar, it.mask) = (bar, mask);
            (it.scrollbarLeftIndicator, it.scrollbarRightIndicator) = (left, right);
            (it.scrollbarLeftButton, it.scrollbarRightButton) =
                (left.Owner.Get<ContinuousPressButton_core>(), right.Owner.Get<ContinuousPressButton_core>());
        });

        Image AddArrow(float side)
        {
            var sign = Ui.Sign(strip, "DropDown", Colours.Amber, arrow);
            sign.CatchesPointer = true;
            // A side of 0 is the left end, 1 the right.
            sign.Rect.Place(side, 0.5f, 0, 10, arrow, arrow);
            sign.Rect.Pivot = new(0.5f);
            // With the pivot in the middle the arrow turns on the spot, but it must then be moved
            // in by half its size, 18, to stay within the strip. The 10 upwards is the middle of
            // the viewport, which lies half of the 20 above that of the strip.
            sign.Rect.AnchoredPosition = new(side == 0 ? arrow / 2 : -arrow / 2, 10);
            sign.Transform.LocalEuler = new(0, 0, side == 0 ? -90 : 90);
            sign.Owner.Add<ContinuousPressButton_core>();
            return sign;
        }
    }
}
