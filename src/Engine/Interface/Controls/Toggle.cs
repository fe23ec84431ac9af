namespace Movra.Runtime;

/// <summary>Is on or off.</summary>
public class Toggle : Selectable, IPointerClick, ISubmit
{
    bool _isOn;
    ToggleGroup? _group;

    public ControlEvent<bool> ValueChanged { get; } = new();

    /// <summary>Seen while the toggle is on.</summary>
    public Graphic? CheckMark { get; set; }

    /// <summary>Tells the listeners when it changes, whoever sets it.</summary>
    public bool IsOn { get => _isOn; set => Set(value, notify: true); }

    public ToggleGroup? Group
    {
        get => _group;
        set
        {
            _group?.Remove(this);
            _group = value;
            if (IsActiveAndEnabled)
                _group?.Add(this);
        }
    }

    public void SetIsOnWithoutNotify(bool isOn) => Set(isOn, notify: false);

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left && IsUsable)
            IsOn = !IsOn;
    }

    public virtual void OnSubmit(PointerEvent pointer)
    {
        if (IsUsable)
            IsOn = !IsOn;
    }

    protected internal override void OnEnabled()
    {
        _group?.Add(this);
        base.OnEnabled();
        ShowValue();
    }

    protected internal override void OnDisabled()
    {
        _group?.Remove(this);
        base.OnDisabled();
    }

    protected virtual void ShowValue()
    {
        CheckMark?.Enabled = _isOn;
        RefreshState(instant: false);
    }

    void Set(bool isOn, bool notify)
    {
        if (_isOn == isOn || !isOn && IsActiveAndEnabled && _group is { } strict && !strict.MayTurnOff(this))
            return;
        _isOn = isOn;
        if (isOn && IsActiveAndEnabled)
            _group?.TurnOffOthers(this, notify);
        ShowValue();
        if (notify)
            ValueChanged.Raise(isOn);
    }
}
