using System.Numerics;

namespace Movra.Runtime;

public static partial class Ui
{
    const float ButtonHeight = 48, RayWidth = 26, WideMargin = 0.45f, NarrowMargin = 0.15f;

    /// <summary>How high the plates of buttons are drawn; lower buttons get smaller corners.</summary>
    const float PlateHeight = 56;

    /// <summary>A plate with a word on it, and perhaps a sign before it.</summary>
    public static Button Button(SceneObject parent, Text text, Action? clicked = null, PlateSet? plates = null,
        [ContentName(Interface)] string? sign = null, float height = ButtonHeight) =>
        Button<Button>(parent, text, clicked, plates, sign, height);

    /// <inheritdoc cref="Button{T}(SceneObject, Text, Action?, Func{PlateSet}, string?, float)"/>
    public static Button Button(SceneObject parent, Text text, Action? clicked, Func<PlateSet> plates,
        [ContentName(Interface)] string? sign = null, float height = ButtonHeight) =>
        Button<Button>(parent, text, clicked, plates, sign, height);

    /// <summary>The same with a button that can do more.</summary>
    public static T Button<T>(SceneObject parent, Text text, Action? clicked = null, PlateSet? plates = null,
        [ContentName(Interface)] string? sign = null, float height = ButtonHeight) where T : Button, new() =>
        Button<T>(parent, text, clicked, () => plates ?? PlateSet.Paper, sign, height);

    /// <param name="plates">Asked whenever the button changes its look.</param>
    public static T Button<T>(SceneObject parent, Text text, Action? clicked, Func<PlateSet> plates,
        [ContentName(Interface)] string? sign = null, float height = ButtonHeight) where T : Button, new()
    {
        var thing = Node(parent, !text.IsEmpty ? text.ToString() : sign ?? "Button");
        var (plate, content) = (AddButtonPlate(thing, height, text.IsEmpty ? NarrowMargin : WideMargin), new List<Graphic>());
        if (sign != null)
            content.Add(Sign(thing, sign, Colours.Ink, height * 0.55f));
        if (!text.IsEmpty)
            content.Add(Caption(thing, text, height * 0.48f));
        var rays = Rays(thing);
        return thing.Add<T>(button =>
        {
            button.Transition = Transition.None;
            button.Look = (state, focused) =>
            {
                ShowPlate(plate, plates().For(state, focused), content);
                rays.SetActive(focused);
            };
            if (clicked != null)
                button.Clicked.Bind(clicked);
        });
    }

    /// <summary>One of several possibilities in a row: the chosen one is amber.</summary>
    /// <param name="sign">Choices with signs stand close together, without room for rays.</param>
    /// <param name="upright">Whether the sign stands above the word instead of before it.</param>
    public static Toggle Choice(SceneObject parent, Text text, ToggleGroup group, bool isOn = false, float height = ButtonHeight,
        string? sign = null, bool upright = false) => Choice<Toggle>(parent, text, group, isOn, height, sign, upright);

    /// <inheritdoc cref="Choice"/>
    public static T Choice<T>(SceneObject parent, Text text, ToggleGroup group, bool isOn = false, float height = ButtonHeight,
        string? sign = null, bool upright = false) where T : Toggle, new()
    {
        var thing = Node(parent, text.ToString());
        var (plate, content) = (AddButtonPlate(thing, height, sign == null ? WideMargin : NarrowMargin, upright), new List<Graphic>());
        if (sign != null)
            content.Add(Sign(thing, sign, Colours.Light, height * (upright ? 0.8f : 0.5f)));
        content.Add(Caption(thing, text, height * (sign == null ? 0.48f : 0.385f)));
        var rays = sign == null ? Rays(thing) : null;
        return thing.Add<T>(toggle =>
        {
            toggle.Transition = Transition.None;
            toggle.Look = (state, focused) =>
            {
                ShowPlate(plate, (toggle.IsOn ? PlateSet.Amber : PlateSet.Outline).For(state, focused), content);
                rays?.SetActive(focused);
            };
            toggle.SetIsOnWithoutNotify(isOn);
            toggle.Group = group;
        });
    }

    /// <summary>A box to tick, with its text beside it.</summary>
    public static Toggle CheckBox(SceneObject parent, Text text, bool isOn = false, Action<bool>? changed = null) =>
        CheckBox<Toggle>(parent, text, isOn, changed);

    /// <inheritdoc cref="CheckBox"/>
    public static T CheckBox<T>(SceneObject parent, Text text, bool isOn = false, Action<bool>? changed = null) where T : Toggle, new()
    {
        var thing = Row(parent, text.ToString());
        thing.Add<Image>(image => image.Colour = Colours.Clear);
        var content = Row(thing, "Content", spacing: 10);
        var box = Picture(content, "UI/CheckBox");
        box.Owner.Sized(36, 36);
        var tick = Picture(box.Owner, "UI/CheckBoxTicked");
        var (label, rays) = (Text(content, text).Shrinking(15, wrap: true), Rays(content));
        return thing.Add<T>(toggle =>
        {
            toggle.CheckMark = tick;
            toggle.Transition = Transition.None;
            toggle.Look = (state, focused) =>
            {
                label.Colour = state == SelectionState.Disabled ? Colours.OffText : focused ? Colours.Light : Colours.Text;
                rays.SetActive(focused);
            };
            toggle.SetIsOnWithoutNotify(isOn);
            if (changed != null)
                toggle.ValueChanged.Bind(changed);
        });
    }

    /// <param name="margin">At both sides, as a share of the height.</param>
    static Image AddButtonPlate(SceneObject thing, float height, float margin = WideMargin, bool upright = false)
    {
        if (upright)
            thing.Add<VerticalGroup>(Arrange);
        else
            thing.Add<HorizontalGroup>(Arrange);
        thing.Sized(height: height);
        return AddPlate(thing, PlateSet.Paper.Normal, scale: height / PlateHeight);

        void Arrange(LineGroup group)
        {
            (group.Spacing, group.Alignment) = (height * (margin == NarrowMargin ? 0.12f : 0.16f), new Vector2(0.5f));
            group.Padding = new Padding(height * margin, height * 0.1f);
        }
    }

    static void ShowPlate(Image plate, string name, List<Graphic> content)
    {
        plate.Sprite = Sprites.Get("UI/" + name);
        foreach (var graphic in content)
            graphic.Colour = PlateSet.InkOn(name);
    }

    /// <summary>Small rays to both sides of what has the focus.</summary>
    public static SceneObject Rays(SceneObject thing)
    {
        var rays = Node(thing, "Rays");
        rays.Add<LayoutElement>(element => element.IgnoreLayout = true);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var image = Picture(rays, "UI/FocusRays", keepAspect: false);
            image.Rect.Fill((side + 1) / 2, 0, (side + 1) / 2, 1, 0, -2, -RayWidth, -2);
            image.Rect.Pivot = new Vector2(0, 0.5f);
            image.Rect.AnchoredPosition = Vector2.Zero;
            image.Transform.LocalScale = new Vector3(side, 1, 1);
        }
        rays.SetActive(false);
        return rays;
    }
}
