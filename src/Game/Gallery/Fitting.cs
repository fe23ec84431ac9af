using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Core.Support;
using Movra.Game.View;
using Movra.Logic;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>How things come to terms with the room they have, and with how many they are. One slider changes both.</summary>
static class Fitting
{
    const int Most = 8;

    static readonly Vector2 Room = new(200, 112);

    public static void Build(SceneObject stage)
    {
        var cells = new Cells(stage, new Vector2(236, 164), columns: 4);
        cells.HangFromTop(74);
        Ui.Text(stage, "The slider changes how much room there is, and how many share it.", align: TextAlign.Centre)
            .Rect.Fill(0, 1, 1, 1, 0, -62, 0, 28);
        Action<int> changed = _ => { };
        AddPicture(AddRoom("Keeping its shape"));
        AddShare(AddRoom("Half of the width"));
        AddColumn(AddRoom("Shares of the height"));
        AddWhole(AddRoom("All of it"));
        AddScaled(cells.Add("A share of the window"));
        AddCrowd(cells.Add("The more, the smaller"));
        AddLimited(cells.Add("Up to a limit"));
        AddBlended(cells.Add("One after the other"));
        AddTurned(cells.Add("Wide or square"));
        AddPadded(cells.Add("Edges"));
        AddSystems(cells.Add("On this system"));
        var made = AddPooled(cells.Add("Used again"));

        var slider = Ui.Slider(stage, 1, Most, Most, count => changed((int)count), wholeNumbers: true);
        slider.Rect.Place(0.5f, 0, 0, 72, 460, 40);
        changed(Most);
        Steps.On(stage)
            .Do("leave little room", () => slider.Value = 2)
            .Do("give it back", () => slider.Value = Most)
            .Until("nothing was made anew", () => made.Transform.Children.Count == Most);

        SceneObject AddRoom(string name)
        {
            var room = Ui.Plate(cells.Add(name), "Frame").Owner;
            changed += count => room.Rect.Place(0.5f, 0.5f, 0, 0, Room.X * (count + 6) / (Most + 6), Room.Y * (count + 6) / (Most + 6));
            return room;
        }

        void AddCrowd(SceneObject cell)
        {
            var row = Ui.Row(cell, "Row", spacing: 4);
            row.Get<HorizontalGroup>()!.Alignment = new Vector2(0.5f);
            var signs = AddSigns(row);
            var sizes = row.Add<SetLayoutElementsValuesByChildCount_core>(it =>
                (it.layoutGroup, it.minWidthCurve, it.prefferedWidthCurve, it.prefferedHeightCurve) =
                (row.Get<HorizontalGroup>(), SizeAmong, SizeAmong, SizeAmong));
            changed += count =>
            {
                Show(signs, count);
                sizes.Refresh();
            };
        }

        void AddLimited(SceneObject cell)
        {
            const float most = 112;
            Fill(-34).Add<HorizontalLayoutGroupMaxSize_core>(it => (it.m_maxWidth, it.Spacing, it.Padding) = (most, 4, new Padding(8)));
            Fill(64).Add<VerticalLayoutGroupMaxSize_core>(it => (it.m_maxHeight, it.Spacing, it.Padding) = (most, 4, new Padding(8)));

            SceneObject Fill(float x)
            {
                var line = Ui.Node(cell, "Line").OnPlate("Item").Fitted();
                line.Rect.Place(0.5f, 0.5f, x, 0, 0, 0);
                var signs = AddSigns(line);
                foreach (var sign in signs)
                    (sign.Get<LayoutElement>()!.MinWidth, sign.Get<LayoutElement>()!.MinHeight) = (0, 0);
                changed += count => Show(signs, count);
                return line;
            }
        }

        void AddBlended(SceneObject cell)
        {
            string[] party = ["Ranger", "Cleric", "Warrior", "Wizard"];
            var pictures = party.Select(name => Ui.Picture(cell, $"Adventurer/{name}Portrait").Owner.Add<LayoutAnimation>()).ToList();
            pictures.ForEach(picture => picture.Rect.Place(0.5f, 0.5f, 0, 0, 112, 112));
            var blend = cell.Add<BlendSwitchBetweenGraphics_core>(it => it.graphics = pictures);
            blend.SwitchTo(0, animating: false);
            changed += count => blend.SwitchTo((count - 1) * party.Length / Most);
        }

        SceneObject AddPooled(SceneObject cell)
        {
            var row = Ui.Node(cell, "Row");
            row.Rect.Place(0.5f, 0.5f, 0, 0, 160, 76);
            row.Add<GridGroup>(it => (it.CellSize, it.Spacing, it.Columns) = (new(34), new(8), 4));
            var pool = new ObjectPooler_Core<Image>(parent => Ui.Sign(parent, "Fire", Colours.Amber), row);
            var used = new Stack<Image>();
            changed += count =>
            {
                while (used.Count > count)
                    pool.Return(used.Pop());
                while (used.Count < count)
                    used.Push(pool.Get());
            };
            return row;
        }
    }

    static void AddPicture(SceneObject room)
    {
        var picture = Ui.Picture(room, "Location/DarkWoods_Wide", keepAspect: false);
        picture.Rect.Fill(0, 0.5f, 1, 0.5f, 10, 0, 10, 0);
        picture.Owner.Add<PreserveAspectRatio_core>(it => it.aspectRatio = picture.Sprite!.Size.X / picture.Sprite.Size.Y);
    }

    static void AddShare(SceneObject room)
    {
        var row = Ui.Row(room, "Row");
        row.Get<HorizontalGroup>()!.Alignment = new Vector2(0.5f);
        Ui.Plate(row, "Note").Owner.Sized(height: 40).Add<LayoutElementDynamicPercentageAdjuster_core>(it =>
            (it.referenceSizeFrom, it.windowRectTransform, it.minWidth, it.preferedWidth) =
            (LayoutElementDynamicPercentageAdjuster_core.ReferenceSizeFrom.Window, room.Rect, new(0.5f), new(0.5f)));
    }

    static void AddColumn(SceneObject room)
    {
        var column = Ui.Node(room, "Column");
        foreach (var sign in (string[])["Night", "Fire", "Dice"])
            Ui.Sign(column, sign, Colours.Amber).Rect.Place(0.5f, 0.5f, 0, 0, 22, 22);
        column.Add<PercentageBasedLayouter_core>(it => (it.percentagePaddingTop, it.percentageDistanceBetweenElements) = (0.2f, 0.3f)).RefreshLayout();
    }

    static void AddWhole(SceneObject room)
    {
        var note = Ui.Plate(room, "Note");
        note.Rect.Place(0.5f, 0.5f, 0, 0, 180, 92);
        var words = Ui.Text(note.Owner, "Words and plate shrink as one.", 20, TextAlign.Centre);
        words.Colour = Colours.Ink;
        words.Rect.Fill(12, 8, 12, 8);
        room.Add<ScaleToFitInParent>(it => it._rectToFit = note.Rect);
    }

    static void AddTurned(SceneObject cell)
    {
        var note = Ui.Plate(cell, "Note").Rect.Place(0.5f, 0.5f, 0, 0, 0, 0);
        cell.Add<ChangeRectTransformOnAspectRatio>(it => (it._rectTransformToSet, it._rectTransformPhone, it._rectTransformTablet) =
            (note, AddPlace(170, 70), AddPlace(90, 108)));

        RectTransform AddPlace(float width, float height) => Ui.Node(cell, "Place").Rect.Place(0.5f, 0.5f, 0, 0, width, height);
    }

    static void AddPadded(SceneObject cell)
    {
        var frame = Ui.Row(cell, "Frame").OnPlate("Frame");
        frame.Rect.Place(0.5f, 0.5f, 0, 0, Room.X, Room.Y);
        frame.Get<HorizontalGroup>()!.ExpandHeight = true;
        Ui.Plate(frame, "Note").Owner.Sized(0, 0).Growing();
        frame.Add<PaddingBasedOnScreenSize_core>(it => (it.layout, it.paddings) =
            (frame.Get<HorizontalGroup>()!, new(Share, Share, Share, Share)));

        static float Share(float pixels) => pixels / 45;
    }

    /// <summary>
    /// Each system has its own word, and the one with the long word a wider plate. A flame marks the quick ones. What only others show is
    /// missing.
    /// </summary>
    static void AddSystems(SceneObject cell)
    {
        const PlatformVerifier.PlatformType here = PlatformVerifier.CurrentPlatformType;
        var note = Ui.Plate(cell, "Note");
        note.Rect.Place(0.5f, 0.5f, 0, 0, 100, 64);
        note.Owner.Add<ResizeElementOnPlatform_core>(it => (it.platformsToResizeOn, it.width) = ([here], 190));
        var words = Ui.Text(note.Owner, "", 20, TextAlign.Centre);
        words.Colour = Colours.Ink;
        words.Owner.Add<PlatformDependentLocalize_core>(it =>
            (it.key, it.exceptions) = (PromotionalListElement.BuyLocalizationKey, [new(here, PromotionalListElement.SeeInGooglePlayLocalizationKey)]));
        var quick = Ui.Sign(cell, "Fire", Colours.Amber);
        quick.Rect.Place(1, 1, -10, -8, 24, 24);
        quick.Owner.Add<QualityDependentDisabler_core>();
        Ui.Sign(cell, "Fire", Colours.Blood).Owner.Add<DisableGameObjectOnPlatform_core>(it => it.platformsToDisableOn = [here]);
    }

    /// <summary>One sign takes a share of the window, the other is as large as it would be on a window of a known height.</summary>
    static void AddScaled(SceneObject cell)
    {
        var known = Ui.Sign(cell, "Night", Colours.Amber);
        known.Rect.Place(0.5f, 0.5f, 52, 0, 40, 40);
        known.Owner.Add<ScaleTransformToScreenSize>(it => it._transformToScale = known.Rect);
        var sign = Ui.Sign(cell, "Fire", Colours.Amber);
        sign.Rect.Place(0.5f, 0.5f, -44, 0, 40, 40);
        sign.Owner.Add<ScaleRectTransformWithScreenSize_core>(it => (it.screenPercentage, it.sizeOnScaleOne) = (0.15f, 40));
        cell.Add<ScaleRectTransformWithScreenSizeInvoker_core>();
    }

    static List<SceneObject> AddSigns(SceneObject row) =>
        [.. Enumerable.Range(0, Most).Select(_ => Ui.Sign(row, "Creature", Colours.Amber, 40).Owner)];

    static void Show(List<SceneObject> signs, int count)
    {
        for (var i = 0; i < signs.Count; i++)
            signs[i].SetActive(i < count);
    }

    static float SizeAmong(float count) => MathF.Min(90, 190 / count - 4);
}
