using System.Collections.Immutable;

namespace Movra.Runtime;

/// <summary>Answers by name what a player does, whatever device is used: "Confirm" went down, "LeftStickHorizontal" is at 0.7.</summary>
public sealed class InputPlayer
{
    readonly ControllerMap[] _defaults;
    readonly List<ControllerMap> _maps;
    readonly Dictionary<string, List<Binding>> _bindings = [];

    public InputPlayer(params ControllerMap[] defaults)
    {
        _defaults = defaults;
        _maps = [.. defaults];
        CollectBindings();
    }

    public IReadOnlyList<ControllerMap> Maps => _maps;

    /// <summary>All devices belong to the one player there is.</summary>
    public ImmutableArray<Controller> Controllers => Runtime.Controllers.All;

    public bool WentDown(string action) => IsPressed(action, before: false) && !IsPressed(action, before: true);
    public bool IsDown(string action) => IsPressed(action, before: false);
    public bool WentUp(string action) => !IsPressed(action, before: false) && IsPressed(action, before: true);

    /// <summary>Whether a kind of device does anything that has a meaning, such as a stick pushed to any side, now or in the last frame.</summary>
    public bool Uses(ControllerKind kind, bool before = false)
    {
        foreach (var map in _maps)
            if (map.Kind == kind)
                for (var i = 0; i < map.Bindings.Count; i++)
                    if (MathF.Abs(map.Bindings[i].Value(before)) >= Binding.Pressed)
                        return true;
        return false;
    }

    /// <summary>-1 to 1; what pulls in opposite directions cancels out.</summary>
    public float Axis(string action) => Math.Clamp(Value(action, before: false), -1, 1);

    /// <summary>Uses a map in place of the one with the same kind and category.</summary>
    public void SetMap(ControllerMap map)
    {
        _maps.RemoveAll(old => old.Kind == map.Kind && old.Category == map.Category);
        _maps.Insert(0, map);
        CollectBindings();
    }

    /// <summary>Goes back to the maps that the player began with.</summary>
    public void LoadDefaultMaps(ControllerKind kind)
    {
        _maps.RemoveAll(map => map.Kind == kind);
        _maps.AddRange(_defaults.Where(map => map.Kind == kind));
        CollectBindings();
    }

    void CollectBindings()
    {
        _bindings.Clear();
        foreach (var binding in _maps.SelectMany(map => map.Bindings))
        {
            if (!_bindings.TryGetValue(binding.Action, out var list))
                _bindings[binding.Action] = list = [];
            list.Add(binding);
        }
    }

    /// <summary>An axis is a button as well, pressed towards its positive end.</summary>
    bool IsPressed(string action, bool before) => Value(action, before) >= Binding.Pressed;

    float Value(string action, bool before)
    {
        var sum = 0f;
        if (_bindings.TryGetValue(action, out var bindings))
            foreach (var binding in bindings)
                sum += binding.Value(before);
        return sum;
    }
}
