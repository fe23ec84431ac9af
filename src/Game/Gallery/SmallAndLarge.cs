using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Whatever can differ between a small and a large screen, each on a plate of its own.</summary>
static class SmallAndLarge
{
    const float Sign = 56;

    public static void Build(SceneObject stage)
    {
        var cells = new Cells(stage, new Vector2(236, 164), columns: 4);
        cells.HangFromTop(28);
        var fire = AddSign(cells.Add("Being there"), "Fire");
        fire.Add<EnableOnBreakpoint_core>();
        var health = AddSign(cells.Add("Colour and scale"), "Health");
        health.Add<SwitchColorOnBreakpoint_core>(it =>
            (it.graphic, it.colorOnSmallScreen, it.colorOnRegularScreen) = (it.Owner.Get<Image>(), Colours.Amber, Colours.Blood));
        health.Add<SwitchScaleOnBreakpoint_core>(it => it.smallScreenScale = 1.6f);
        Ui.Text(cells.Add("Letters"), "Night", align: TextAlign.Centre).Owner.Add<SwitchFontSizeOnBreakpoint_core>(it =>
            it.fontSizes = [new(ScreenSizeType.Small, 44), new(ScreenSizeType.Regular, 22)]);
        AddWriting(cells.Add("Writing"));
        AddArranged(cells.Add("Distances"));
        AddGrid(cells.Add("Rows"));
        AddShares(cells.Add("Shares of a row"));
        AddLeaving(cells.Add("Out of the row"));
        AddNote(cells.Add("Room round words"));
        AddPlaces(cells.Add("Places"));
        AddCompanion(cells.Add("Keeping a distance"));
        AddPack(cells.Add("All at once"));

        var (small, large) = PretendedScreen.AddTo(stage);
        Steps.On(stage)
            .Do("have a large screen", () => large.IsOn = true)
            .Until("the fire is out", () => !fire.ActiveSelf)
            .Do("have a small screen", () => small.IsOn = true)
            .Until("it burns again", () => fire.ActiveSelf);
    }

    static SceneObject AddSign(SceneObject room, [ContentName("art/UI/")] string name, float x = 0, float y = 0, float size = Sign)
    {
        var sign = Ui.Sign(room, name, Colours.Amber, size).Owner;
        sign.Rect.Place(0.5f, 0.5f, x, y, size, size);
        return sign;
    }

    /// <summary>Other labels lend their whole look, but not their words.</summary>
    static void AddWriting(SceneObject room)
    {
        var title = Ui.Title(room, "", 31);
        var note = Ui.Text(room, "", new TextStyle { Size = 20, Italic = true, Alignment = TextAlign.Centre });
        Ui.Text(room, "Dark woods").Owner.Add<SwitchTextParametersOnBreakpoint_core>(it =>
            (it.smallScreenText, it.regularScreenText) = (title, note));
    }

    /// <summary>The upper row has numbers of its own, the lower one takes those of other rows.</summary>
    static void AddArranged(SceneObject room)
    {
        Add(30).Add<HorizontalOrVerticalLayoutGroupBreakpointController_Core>(it => it.layoutDataForScreenTypeList =
            [new(ScreenSizeType.Small, new(0, 0, 0, 0, Spacing: 4)), new(ScreenSizeType.Regular, new(0, 0, 0, 0, Spacing: 36))]);
        var (close, apart) = (Ui.Row(room, "Close", spacing: 36), Ui.Row(room, "Apart", spacing: 4));
        Add(-26).Add<SwitchHorizontalLayoutOnBreakpoint_core>(it =>
            (it.smallLayouter, it.regularLayouter) = (close.Get<HorizontalGroup>(), apart.Get<HorizontalGroup>()));

        SceneObject Add(float y)
        {
            var row = Ui.Row(room, "Row").Fitted();
            row.Rect.Place(0.5f, 0.5f, 0, y, 0, 0);
            for (var i = 0; i < 3; i++)
                Ui.Sign(row, "Creature", Colours.Amber, 40);
            return row;
        }
    }

    static void AddGrid(SceneObject room)
    {
        var grid = Ui.Node(room, "Grid");
        grid.Rect.Place(0.5f, 0.5f, 0, 0, 180, 104);
        grid.Add<GridGroup>(it => it.Alignment = new Vector2(0.5f));
        for (var i = 0; i < 6; i++)
            Ui.Sign(grid, "Dice", Colours.Amber);
        grid.Add<SwitchGridLayoutValuesOnBreakpoint_core>(it => (it.smallCellSize, it.smallSpacing, it.regularCellSize, it.regularSpacing) =
            (new(46), new(12), new(24), new(7)));
    }

    /// <summary>One plate knows its sizes, the other one takes them from elsewhere.</summary>
    static void AddShares(SceneObject room)
    {
        var row = Ui.Row(room, "Row", spacing: 8);
        row.Rect.Fill(18, 24, 18, 24);
        Ui.Plate(row, "Note").Owner.Sized(height: 70).Add<LayoutElementBreakpointController_core>(it =>
            it.layoutElementDataForScreenTypeList =
            [
                new(ScreenSizeType.Small, new(false, preferredWidth: 130)),
                new(ScreenSizeType.Regular, new(false, preferredWidth: 60)),
            ]);
        var (narrow, wide) = (Ui.Node(room, "Narrow").Sized(60, 70), Ui.Node(room, "Wide").Sized(130, 70));
        Ui.Plate(row, "Note").Owner.Sized(60, 70).Add<SwitchLayoutElementValuesOnBreakpoint_core>(it =>
            (it.smallScreenTemplate, it.regularScreenTemplate) = (narrow.Get<LayoutElement>(), wide.Get<LayoutElement>()));
    }

    /// <summary>On a small screen the fire leaves its place between the creatures.</summary>
    static void AddLeaving(SceneObject room)
    {
        var row = Ui.Row(room, "Row", spacing: 8);
        row.Get<HorizontalGroup>()!.Alignment = new Vector2(0.5f);
        var signs = Array.ConvertAll(["Creature", "Fire", "Creature"], sign => Ui.Sign(row, sign, Colours.Amber, 44).Owner);
        signs[1].Add<BreakpointLayoutElementDynamicPercentageAdjuster_core>(it =>
            (it.disableDynamicLayouterOnSmallBreakpoint, it.breakPointSave) = (true, BreakPointSave.Of(AddPlace(room, 0, 34, 44))));
    }

    static void AddNote(SceneObject room)
    {
        var note = Ui.Row(room, "Note", padding: new Padding(14, 8)).OnPlate("Note").Fitted();
        note.Rect.Place(0.5f, 0.5f, 0, 0, 0, 0);
        var words = Ui.Text(note, "Keep watch", align: TextAlign.Centre);
        words.Colour = Colours.Ink;
        words.Owner.Sized(width: 160).Get<LayoutElement>()!.MinWidth = 100;
        note.Add<ContentSizeFitterBreakpointController_core>(it => it.contentSizeFitterDataForScreenTypePairList =
        [
            new(ScreenSizeType.Small, new(Fit.PreferredSize, Fit.PreferredSize)),
            new(ScreenSizeType.Regular, new(Fit.MinSize, Fit.PreferredSize)),
        ]);
    }

    static void AddPlaces(SceneObject room)
    {
        var (left, right) = (AddPlace(room, -60, 0), AddPlace(room, 60, 0));
        AddSign(room, "Night").Add<SwitchRectPositionOnBreakpoint_core>(it => (it.smallRectTransform, it.regularRectTransform) = (left, right));
    }

    /// <summary>Follows a die that wanders: above it on a small screen, beside it on a large one.</summary>
    static void AddCompanion(SceneObject room)
    {
        var die = AddSign(room, "Dice", y: -22, size: 40);
        var flame = AddSign(room, "Fire", size: 32).Add<ComplexRelativePositionOnBreakpoint_core>(it => (it.smallScreen, it.regularScreen) =
            (new(die.Rect, new(0.1f, 1), 0, 0, 0, 6), new(die.Rect, new(1, 0.1f), 0, 6, 0, 0)));
        die.Add<TransformSendNotificationAfterChange_core>(it => it.notifiersToCall = [flame]);
        Tween.Value(-70, 50, 3, x => die.Rect.AnchoredPosition = new(x, -22), die).Ease(Eases.InOutSine).Loop(backAndForth: true);
    }

    /// <summary>Three creatures stand in a line or in a heap.</summary>
    static void AddPack(SceneObject room) => room.Add<BreakpointSaveController_core>(it =>
    {
        for (var i = -1; i <= 1; i++)
        {
            it.rectsToSave.Add(AddSign(room, "Creature").Rect);
            it.smallBreakPointSaves.Add(BreakPointSave.Of(AddPlace(room, i * 66, 0)));
            it.regularBreakPointSaves.Add(BreakPointSave.Of(AddPlace(room, i * 30, i == 0 ? 26 : -22)));
        }
    });

    static RectTransform AddPlace(SceneObject room, float x, float y, float size = Sign) =>
        Ui.Node(room, "Place").Rect.Place(0.5f, 0.5f, x, y, size, size);
}
