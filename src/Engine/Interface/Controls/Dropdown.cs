namespace Movra.Runtime;

/// <summary>Chooses one of several texts from a list that opens below it.</summary>
/// <remarks>
/// While it is open, the list is the child "Dropdown List/Viewport/Content", with the template of its rows first and then
/// a row for each option.
/// </remarks>
public class Dropdown : Selectable, IPointerClick, ISubmit, ICancel
{
    const string ListName = "Dropdown List", ContentPath = "Viewport/Content";

    List<Text> _options = [];
    int _value;
    SceneObject? _list, _blocker;
    int _closedIn = -1;

    public ControlEvent<int> ValueChanged { get; } = new();

    /// <summary>Shows the chosen option.</summary>
    public Label? Caption { get; set; }

    /// <summary>Builds the open list below the dropdown; it must hold "Viewport/Content".</summary>
    public Func<Dropdown, SceneObject> ListBuilder { get; set; } = null!;

    /// <summary>Builds a row below the content and returns its toggle and its label.</summary>
    public Func<SceneObject, (Toggle Toggle, Label Label)> RowBuilder { get; set; } = null!;

    public IReadOnlyList<Text> Options
    {
        get => _options;
        set
        {
            _options = [.. value];
            _value = Math.Clamp(_value, 0, Math.Max(0, _options.Count - 1));
            ShowValue();
        }
    }

    public int Value { get => _value; set => Set(value, notify: true); }
    public bool IsOpen => _list.Exists();

    /// <summary>Whether keys belong to the list: also the one that just closed it.</summary>
    public bool TakesKeys => IsOpen || Time.Frame == _closedIn;

    public void SetValueWithoutNotify(int value) => Set(value, notify: false);

    public void Show()
    {
        if (IsOpen || !IsUsable || _options.Count == 0)
            return;
        _blocker = Builders.Build(BuildBlocker);
        _list = Builders.Build(BuildList);
        var chosen = _list.Find(ContentPath)!.Transform.Children[_value + 1].Owner;
        Layout.RebuildNow(_list.Rect);
        _list.GetInChildren<ScrollView>()?.Reveal(chosen.Rect);
        EventSystem.Select(chosen);
    }

    public virtual void Hide()
    {
        if (!IsOpen)
            return;
        var hadSelection = EventSystem.Selected is { } selected && selected.GetInParents<Dropdown>() == this;
        _list!.DestroyNow();
        _blocker!.DestroyNow();
        _closedIn = Time.Frame;
        if (hadSelection)
            Select();
    }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left)
            Show();
    }

    public virtual void OnSubmit(PointerEvent pointer) => Show();
    public virtual void OnCancel(PointerEvent pointer) => Hide();

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        ShowValue();
    }

    protected internal override void OnDisabled()
    {
        Hide();
        base.OnDisabled();
    }

    SceneObject BuildList()
    {
        var list = ListBuilder(this);
        list.Name = ListName;
        OnTop(list, above: 2);
        var content = list.Find(ContentPath) ?? throw new InvalidOperationException($"{list} has no {ContentPath}");
        RowBuilder(content).Toggle.Owner.SetActive(false);
        Toggle? above = null;
        for (var i = 0; i < _options.Count; i++)
        {
            var (index, (toggle, label)) = (i, RowBuilder(content));
            toggle.Owner.Name = $"Item {i}: {_options[i]}";
            label.Words = _options[i];
            toggle.SetIsOnWithoutNotify(i == _value);
            toggle.ValueChanged.Bind(_ => Choose(toggle, index));
            // The keyboard stays in the list.
            (toggle.Left, toggle.Right, toggle.Up, toggle.Down) = (toggle, toggle, above ?? toggle, toggle);
            above?.Down = toggle;
            above = toggle;
        }
        return list;
    }

    /// <summary>A click beside the list closes it and does nothing else.</summary>
    SceneObject BuildBlocker()
    {
        var blocker = new SceneObject("Blocker", Canvas.Of(Transform)!.Root.Owner, flat: true);
        blocker.Rect.Fill();
        OnTop(blocker, above: 1);
        blocker.Add<Image>(image => image.Colour = Colours.Clear);
        blocker.Add<Button>(button =>
        {
            button.Transition = Transition.None;
            button.Clicked.Bind(Hide);
        });
        return blocker;
    }

    void OnTop(SceneObject thing, int above) =>
        thing.Add<Canvas>(canvas => canvas.SortOrder = Canvas.Of(Transform)!.Root.SortOrder + above);

    void Choose(Toggle toggle, int index)
    {
        // Choosing what is already chosen turns its toggle off; it stays chosen.
        toggle.SetIsOnWithoutNotify(true);
        Value = index;
        Hide();
    }

    void Set(int value, bool notify)
    {
        value = Math.Clamp(value, 0, Math.Max(0, _options.Count - 1));
        if (_value == value)
            return;
        _value = value;
        ShowValue();
        if (notify)
            ValueChanged.Raise(value);
    }

    void ShowValue() => Caption?.Words = _value < _options.Count ? _options[_value] : "";
}
