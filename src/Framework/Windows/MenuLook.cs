using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>What the windows of menus are made of. Places are counted from the upper left corner, y down.</summary>
public static class MenuLook
{
    /// <summary>Room for a window that is laid out in 1280 x 720 units. On a larger canvas it keeps to the middle, or to a side.</summary>
    /// <param name="side">0 is the left edge, 1 the right one.</param>
    public static SceneObject Sheet(SceneObject stage, string name, float side = 0.5f)
    {
        var sheet = Ui.Node(stage, name);
        sheet.Rect.Place(side, 0.5f, 0, 0, Ui.Reference.X, Ui.Reference.Y);
        return sheet;
    }

    /// <summary>A window with its name; whatever is in it gets a place.</summary>
    public static SceneObject Window(SceneObject stage, Text title, float x, float y, float width, float height)
    {
        const float margin = 60;
        var window = Ui.Frame(stage, $"{title}").At(x, y, width, height);
        Ui.Title(window, InCapitals(title), 38).Shrinking(20).At(margin, 32, width - 2 * margin, 48);
        Ui.Divider(window).At(margin, 80, width - 2 * margin, 26);
        return window;
    }

    /// <summary>Windows of a menu begin invisible and away, so that they can fade in.</summary>
    public static T Closed<T>(this T window) where T : MenuWindowBase
    {
        window.Owner.Add<CanvasGroup>(group => group.Alpha = 0);
        window.Owner.SetActive(false);
        return window;
    }

    public static Text InCapitals(Text text) => new(new Capitals(text));

    public static CustomInteractabilityButton_core BackButton(SceneObject parent, float x, float y, float width = 220, float height = 50)
    {
        const float roomForKey = 35;
        var button = Ui.Button<CustomInteractabilityButton_core>(parent, Texts.Core.Back, sign: "Back", height: height).At(x, y, width, height);
        var group = button.Owner.Get<HorizontalGroup>()!;
        group.Padding = group.Padding with { Left = roomForKey, Right = roomForKey };
        GamepadButtonIcon.Build(button.Owner, ActionType.Back, alwaysVisible: true);
        return button;
    }

    /// <summary>The next step; its arrow comes after the word.</summary>
    public static CustomInteractabilityButton_core NextButton(SceneObject parent, Text text, float x, float y, float width = 280,
        float height = 50, Func<PlateSet>? plates = null)
    {
        var button = Ui.Button<CustomInteractabilityButton_core>(parent, text, null, plates ?? (() => PlateSet.Amber), "ic_next", height)
            .At(x, y, width, height);
        button.Owner.Get<HorizontalGroup>()!.Reverse = true;
        GamepadButtonIcon.Build(button.Owner, ActionType.Next, alwaysVisible: true);
        return button;
    }

    /// <summary>The signs of a list of buttons stand below one another, and so do their words.</summary>
    /// <param name="shortcut">The gamepad's button that does the same; its sign stands at the end. Else one comes with the focus.</param>
    public static Button Listed(this Button button, float height, ActionType? shortcut = null)
    {
        const float middleOfSigns = 44, words = 80, signPart = 0.55f;
        var sign = height * signPart;
        var group = button.Owner.Get<HorizontalGroup>()!;
        group.Alignment = new Vector2(0, 0.5f);
        group.Padding = group.Padding with { Left = middleOfSigns - sign / 2, Right = 38 };
        group.Spacing = words - middleOfSigns - sign / 2;
        GamepadButtonIcon.Build(button.Owner, shortcut ?? ActionType.Confirm, alwaysVisible: shortcut != null,
            hasKey: shortcut == ActionType.Back);
        return button;
    }

    public static Label Bold(SceneObject parent, Text text, float size, TextAlign align = TextAlign.Left, float roughness = 0.4f) =>
        Ui.Text(parent, text, new TextStyle { Size = size, Bold = true, Alignment = align, Roughness = roughness }).Shrinking(size * 0.6f);

    /// <summary>Lets something glide to where it stands.</summary>
    /// <param name="way">From there to where it begins.</param>
    public static void GlideFrom(this RectTransform thing, Vector2 way, float duration, float delay = 0)
    {
        Tweens.Complete(thing);
        var place = thing.AnchoredPosition;
        thing.AnchoredPosition += way;
        Tween.To(() => thing.AnchoredPosition, value => thing.AnchoredPosition = value, place, duration, thing)
            .Delay(delay).Ease(Eases.OutCubic).Real = true;
    }

    sealed record Capitals(Text Text)
    {
        public override string ToString() => $"{Text}".ToUpperInvariant();
    }
}
