using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>The key that does the same as a control. It is seen only while the keyboard is in use.</summary>
public sealed class KeyCap : Component
{
    const float Height = 25, Margin = 8, TextSize = 16, Beyond = 5;

    CanvasGroup _group = null!;
    Label _name = null!;
    ActionType _action;
    int _side, _which;
    bool _wasWriting;

    /// <summary>Without one it is hidden.</summary>
    public ActionType Action
    {
        set
        {
            _action = value;
            Refresh();
        }
    }

    /// <summary>Of a stick: 1 stands for right and up, -1 for left and down.</summary>
    public int Side
    {
        set
        {
            _side = value;
            Refresh();
        }
    }

    static RewiredMovraInputManager Manager => RewiredMovraInputManager.Instance;

    static bool IsWriting => EventSystem.Selected?.Get<InputField>() is { IsEditing: true };

    /// <summary>Adds the cap to a control, at a point of its right edge, over which it juts out a little.</summary>
    /// <param name="side">See <see cref="Side"/>.</param>
    /// <param name="which">Of the keys that do the same.</param>
    public static KeyCap Build(SceneObject control, ActionType action, float height = 0.5f, int side = 1, int which = 0)
    {
        var cap = Ui.Node(control, "Key");
        cap.Add<LayoutElement>(element => element.IgnoreLayout = true);
        cap.Rect.Place(1, height, 0, 0, Height, Height);
        (cap.Rect.Pivot, cap.Rect.AnchoredPosition) = (new(1, 0.5f), new(Beyond, 0));
        var plate = Ui.Plate(cap, "ButtonPaper");
        (plate.CatchesPointer, plate.PixelSize) = (false, plate.PixelSize * 0.45f);
        var name = Ui.Text(cap, "", new TextStyle { Size = TextSize, Bold = true, Alignment = TextAlign.Centre }).Shrinking(TextSize);
        name.Colour = Colours.Ink;
        name.Rect.Fill(Margin / 2, 0, Margin / 2, 0);
        return cap.Add<KeyCap>(it =>
        {
            (it._name, it._action, it._side, it._which) = (name, action, side, which);
            it._group = cap.Add<CanvasGroup>(group => group.BlocksPointer = false);
        });
    }

    protected override void OnEnabled()
    {
        Manager.OnControllTypeChanged += OnControllTypeChanged;
        Refresh();
    }

    protected override void OnUpdate()
    {
        if (IsWriting != _wasWriting)
            Refresh();
    }

    protected override void OnDisabled()
    {
        if (RewiredMovraInputManager.IsInputManagerInstanceActive)
            Manager.OnControllTypeChanged -= OnControllTypeChanged;
    }

    void OnControllTypeChanged(ControllType type) => Refresh();

    void Refresh()
    {
        _wasWriting = IsWriting;
        var name = Manager.CurrentControllType == ControllType.KEYBOARD ? NameOfKey() : "";
        if (_wasWriting && name.Length == 1)
            name = ""; // it would only be written
        _group.Alpha = name.Length > 0 ? 1 : 0;
        if (name.Length == 0)
            return;
        _name.Text = name;
        Rect.SetSize(new(MathF.Max(Height, _name.MeasureWidth(name) + 2 * Margin), Height));
    }

    string NameOfKey() =>
        Manager.GetCurrentKeyboardMap()?.Bindings.Where(it => it.Action == $"{_action}" && it.Scale == _side).ElementAtOrDefault(_which)?.Key switch
        {
            null => "",
            Key.Escape => "Esc",
            Key.PageDown => "PgDn",
            Key.PageUp => "PgUp",
            >= Key.D0 and <= Key.D9 and var digit => $"{digit - Key.D0}",
            { } key => $"{key}",
        };
}
