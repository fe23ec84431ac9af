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
        var window = Ui.Window(stage, "Changes", 860);
        var cells = new Cells(window, new(Cell), columns: 4);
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
        var number = ImageNumber.Build(cells.Add("Count"), "Number", Colours.Amber);
        number.SetDefaultTextSize(Sign);
        number.SetNumber(0);
        steps.Do("count", () => number.Run(Count(number))).Until("it is counted", () => number.Number == 15);

        void Add(string name, [ContentName("art/UI/")] string sign, Func<Image, IEnumerable<IEnumerator>> change)
        {
            var image = Ui.Sign(cells.Add(name), sign, Colours.Amber);
            image.KeepAspect = false;
            image.Rect.Place(0.5f, 0.5f, 0, 0, Sign, Sign);
            Routine? running = null;
            steps.Do(name, () => running = image.Run(OneByOne(change(image)))).Until($"{name} is over", () => running!.Ended);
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
