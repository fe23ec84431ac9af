namespace Movra.Runtime;

/// <summary>Toggles of which only one is on.</summary>
public sealed class ToggleGroup : Component
{
    readonly List<Toggle> _toggles = [];
    bool _turningOff;

    /// <summary>Whether the one that is on can be turned off, so that none is.</summary>
    public bool AllowSwitchOff { get; set; }

    public Toggle? Chosen => _toggles.Find(toggle => toggle.IsOn);

    public void SetAllTogglesOff(bool notify = true)
    {
        _turningOff = true;
        foreach (var toggle in _toggles.ToArray())
            Turn(toggle, notify);
        _turningOff = false;
    }

    internal void Add(Toggle toggle)
    {
        if (_toggles.Contains(toggle))
            return;
        _toggles.Add(toggle);
        if (toggle.IsOn)
            TurnOffOthers(toggle, notify: true);
    }

    internal void Remove(Toggle toggle) => _toggles.Remove(toggle);

    internal bool MayTurnOff(Toggle toggle) => AllowSwitchOff || _turningOff || _toggles.Exists(other => other != toggle && other.IsOn);

    internal void TurnOffOthers(Toggle chosen, bool notify)
    {
        foreach (var toggle in _toggles.ToArray())
            if (toggle != chosen)
                Turn(toggle, notify);
    }

    static void Turn(Toggle toggle, bool notify)
    {
        if (notify)
            toggle.IsOn = false;
        else
            toggle.SetIsOnWithoutNotify(false);
    }
}
