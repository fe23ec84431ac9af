using System.Collections;
using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Everything that can change with time on a flat thing, there and back again.</summary>
static class Changes
{
    const float Duration = 0.45f, Cell = 178, Sign = 70;

    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Changes", 962);
        var cells = new Cells(window, new(160, Cell), columns: 5);
        var steps = Steps.On(stage);

        Add("Move", "Hand", it => [Move(it, 26), Move(it, 0)]);
        Add("Turn", "Map", it => [iTweenUI.RotateTransform(it, new(0, 0, 120), Duration), iTweenUI.RotateTransform(it, default, Duration)]);
        Add("Grow", "Fire", it => [iTweenUI.ScaleTo(it, new(1.6f), Duration), iTweenUI.ScaleTo(it, Vector3.One, Duration)]);
        Add("Stretch", "Horde", it => [Resize(it, Sign * 1.8f), Resize(it, Sign)]);
        Add("Colour", "Health", it => [Paint(it, Colours.Blood), Paint(it, Colours.Amber)]);
        Add("Fade", "Night", it => [iTweenUI.FadeOutImage(it, Duration), iTweenUI.FadeInImage(it, Duration)]);
        Add("Another picture", "Camp", it =>
        {
            it.Owner.Add<LayoutAnimation>();
            return [Replace(it, "Watch"), Replace(it, "Camp")];
        });
        Add("Fade a group", "Watch", it =>
        {
            var group = it.Owner.Add<CanvasGroup>();
            return [iTweenUI.FadeOutCanvasGroup(group, Duration), iTweenUI.FadeInCanvasGroup(group, Duration)];
        });
        AddRoom();
        var number = ImageNumber.Build(cells.Add("Count"), "Number", Colours.Amber);
        number.SetDefaultTextSize(Sign);
        number.SetNumber(0);
        steps.Do("count", () => number.Run(Count(number))).Until("it is counted", () => number.Number == 15);

        void Add(string name, [ContentName("art/UI/")] string sign, Func<Image, IEnumerable<IEnumerator>> change)
        {
            var image = Ui.Sign(cells.Add(name), sign, Colours.Amber);
            image.KeepAspect = false;
            image.Rect.Place(0.5f, 0.5f, 0, 0, Sign, Sign);
            AddStep(name, image, () => change(image));
        }

        // The neighbours make room.
        void AddRoom()
        {
            const string name = "Room in a row";
            const float narrow = 24, wide = 60, height = 64;
            var row = Ui.Row(cells.Add(name), "Row", spacing: 6);
            row.Get<HorizontalGroup>()!.Alignment = new Vector2(0.5f);
            var plates = Array.ConvertAll(["Frame", "Note", "Frame"], plate => Ui.Plate(row, plate).Owner.Sized(narrow, height));
            var middle = plates[1].Get<LayoutElement>()!;
            AddStep(name, middle, () =>
            [
                iTweenUI.ChangeLayoutElementPreferredSizeToSize(middle, new(wide, height), Duration),
                iTweenUI.ChangeLayoutElementMinSizeToSize(middle, new(1.3f * wide, height), Duration),
                iTweenUI.ChangeLayoutElementMinSizeToSize(middle, new(narrow, height), Duration),
                iTweenUI.ChangeLayoutElementPreferredSizeToSize(middle, new(narrow, height), Duration),
            ]);
        }

        void AddStep(string name, Component thing, Func<IEnumerable<IEnumerator>> changes)
        {
            Routine? running = null;
            steps.Do(name, () => running = thing.Run(OneByOne(changes()))).Until($"{name} is over", () => running!.Ended);
        }
    }

    static IEnumerator OneByOne(IEnumerable<IEnumerator> changes) => changes.GetEnumerator();

    static IEnumerator Move(Image image, float y) => iTweenUI.MoveRectTransformToLocalPosition(image, new(0, y, 0), Duration);
    static IEnumerator Resize(Image image, float width) => iTweenUI.ChangeRectTransformSize(image, new(width, Sign), Duration, delay: 0);
    static IEnumerator Paint(Image image, Vector4 colour) => iTweenUI.ChangeImageColorToColor(image, colour, Duration);

    static IEnumerator Replace(Image image, [ContentName("art/UI/")] string sign)
    {
        var isDone = false;
        AnimationHelper_core.ChangeImageIconWithFade(image.Owner.Get<LayoutAnimation>(), image, Sprites.Get("UI/" + sign), Duration,
            () => isDone = true);
        yield return Wait.Until(() => isDone);
    }

    static IEnumerator Count(ImageNumber number)
    {
        yield return AnimationHelper_core.ChangeImageNumberValue(15, 0, number, Duration);
        yield return AnimationHelper_core.ChangeImageNumberValue(0, 15, number, 2 * Duration, AnimationHelper_core.EaseType.EaseOut);
    }
}
