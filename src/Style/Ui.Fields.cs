namespace Movra.Runtime;

public static partial class Ui
{
    const float FieldHeight = 44, FieldText = 20, RowHeight = 40;

    public static Slider Slider(SceneObject parent, float min, float max, float value, Action<float>? changed = null,
        bool wholeNumbers = false) => Slider<Slider>(parent, min, max, value, changed, wholeNumbers);

    /// <inheritdoc cref="Slider"/>
    public static T Slider<T>(SceneObject parent, float min, float max, float value, Action<float>? changed = null,
        bool wholeNumbers = false) where T : Slider, new()
    {
        const float knobWidth = 32, knobHeight = 40, trackHeight = 16;
        var thing = Node(parent, "Slider").Sized(height: knobHeight);
        thing.Add<Image>(image => image.Colour = Colours.Clear);
        var track = Plate(thing, "SliderTrack", corner: 8);
        track.Rect.Fill(0, 0.5f, 1, 0.5f, 0, -trackHeight / 2, 0, -trackHeight / 2);
        // The knob runs from the middle of its first place to the middle of its last.
        var run = Node(thing, "Run");
        run.Rect.Fill(knobWidth / 2, 0, knobWidth / 2, 0);
        var fill = Plate(run, "SliderFill", corner: 8);
        fill.Rect.Fill(0, 0.5f, 1, 0.5f, -knobWidth / 2, -trackHeight / 2, 0, -trackHeight / 2);
        var knob = Picture(run, "UI/SliderKnob");
        knob.Rect.Place(0.5f, 0.5f, 0, 0, knobWidth, knobHeight);
        var rays = Rays(knob.Owner);
        return thing.Add<T>(slider =>
        {
            (slider.MinValue, slider.MaxValue, slider.WholeNumbers) = (min, max, wholeNumbers);
            (slider.FillRect, slider.HandleRect) = (fill.Rect, knob.Rect);
            slider.SetValueWithoutNotify(value);
            slider.Transition = Transition.None;
            slider.Look = (state, focused) =>
            {
                knob.Colour = fill.Colour = state == SelectionState.Disabled ? Colours.OffText : Colours.White;
                rays.SetActive(focused);
            };
            if (changed != null)
                slider.ValueChanged.Bind(changed);
        });
    }

    public static InputField InputField(SceneObject parent, string text = "", Text? placeholder = null,
        ContentType type = ContentType.Standard, bool multiLine = false) =>
        InputField<InputField>(parent, text, placeholder, type, multiLine);

    /// <inheritdoc cref="InputField"/>
    public static T InputField<T>(SceneObject parent, string text = "", Text? placeholder = null,
        ContentType type = ContentType.Standard, bool multiLine = false) where T : InputField, new()
    {
        const float margin = 14;
        var thing = Node(parent, "Input Field").Sized(height: FieldHeight);
        var plate = AddPlate(thing, "InputField");
        var area = Node(thing, "Text Area");
        var above = multiLine ? 10 : 4;
        area.Rect.Fill(margin, above, margin, above);
        area.Add<RectMask>();
        var hint = Text(area, placeholder ?? "", new TextStyle { Size = FieldText, Italic = true });
        var label = Text(area, text, new TextStyle { Size = FieldText, Rich = false });
        hint.Colour = Colours.OffText;
        hint.Shrinking(FieldText * 0.7f, wrap: multiLine);
        label.Wrap = multiLine;
        hint.VerticalAlignment = label.VerticalAlignment = multiLine ? VerticalAlign.Top : VerticalAlign.Middle;
        return thing.Add<T>(field =>
        {
            (field.TextLabel, field.Placeholder, field.MultiLine, field.ContentType) = (label, hint, multiLine, type);
            (field.SelectionColour, field.CaretColour) = (Colours.Amber.Fade(0.5f), Colours.Light);
            field.SetTextWithoutNotify(text);
            field.Transition = Transition.None;
            field.Look = (state, focused) =>
            {
                plate.Sprite = Sprites.Get(focused || field.IsEditing ? "UI/InputFieldFocus" : "UI/InputField");
                label.Colour = state == SelectionState.Disabled ? Colours.OffText : Colours.Light;
            };
        });
    }

    public static Dropdown Dropdown(SceneObject parent, IReadOnlyList<Text> options, int value = 0, Action<int>? changed = null) =>
        Dropdown<Dropdown>(parent, options, value, changed);

    /// <inheritdoc cref="Dropdown"/>
    public static T Dropdown<T>(SceneObject parent, IReadOnlyList<Text> options, int value = 0, Action<int>? changed = null)
        where T : Dropdown, new()
    {
        var thing = Node(parent, "Dropdown");
        var plate = AddButtonPlate(thing, FieldHeight);
        var caption = Caption(thing, "", FieldText, TextAlign.Left);
        caption.Owner.Growing();
        var arrow = Sign(thing, "DropDown", Colours.Ink, 16);
        var rays = Rays(thing);
        return thing.Add<T>(dropdown =>
        {
            dropdown.Transition = Transition.None;
            dropdown.Look = (state, focused) =>
            {
                ShowPlate(plate, PlateSet.Paper.For(state, focused), [caption, arrow]);
                rays.SetActive(focused);
            };
            (dropdown.Caption, dropdown.ListBuilder, dropdown.RowBuilder) = (caption, DropdownList, DropdownRow);
            dropdown.Options = options;
            dropdown.SetValueWithoutNotify(value);
            if (changed != null)
                dropdown.ValueChanged.Bind(changed);
        });
    }

    static SceneObject DropdownList(Dropdown dropdown)
    {
        const float edge = 8, gap = 2, mostRows = 6;
        var height = Math.Min(mostRows, dropdown.Options.Count) * RowHeight + edge * 2;
        var canvas = Canvas.Of(dropdown.Transform)!.Root.Rect;
        var roomBelow = canvas.ToLocal(dropdown.Rect.ToWorld(0, 0)).Y - canvas.Area.Y;
        var list = Node(dropdown.Owner, "List");
        list.Add<LayoutElement>(element => element.IgnoreLayout = true);
        if (roomBelow > height)
            list.Rect.Fill(0, 0, 1, 0, 0, -height - gap, 0, gap);
        else
            list.Rect.Fill(0, 1, 1, 1, 0, gap, 0, -height - gap);
        AddPlate(list, "Panel");
        AddScrolling(list, edge);
        return list;
    }

    static (Toggle Toggle, Label Label) DropdownRow(SceneObject content)
    {
        var row = Row(content, "Item", padding: new Padding(14, 0)).Sized(height: RowHeight);
        var ground = row.Add<Image>();
        var label = Caption(row, "", FieldText, TextAlign.Left);
        label.Owner.Growing();
        return (row.Add<Toggle>(toggle =>
        {
            toggle.Transition = Transition.None;
            toggle.Look = (_, focused) =>
            {
                ground.Colour = focused ? Colours.Paper : Colours.Clear;
                label.Colour = focused ? Colours.Ink : toggle.IsOn ? Colours.Amber : Colours.Text;
            };
        }), label);
    }
}
