namespace Movra.Runtime;

/// <summary>The pointer is over an object and all those above it: whoever is new hears it enter, the others that it left.</summary>
/// <remarks>While keyboard or gamepad are in use, what they stand on counts as under the pointer, and nothing else does.</remarks>
sealed class PointerHover
{
    readonly List<SceneObject> _entered = [], _under = [], _gone = [];
    bool _stepping;

    public void Step(PointerEvent pointer)
    {
        // Whoever is told may move the focus: the next step sees it.
        if (_stepping)
            return;
        _stepping = true;
        foreach (var thing in _gone)
            _entered.Remove(thing);
        _gone.Clear();
        Find(pointer);
        Tell(pointer);
        _stepping = false;
    }

    /// <summary>What went out of sight knows nothing of the pointer any more. When it comes back, be it at once, it is entered anew.</summary>
    public void Forget(SceneObject thing)
    {
        if (_entered.Contains(thing))
            _gone.Add(thing);
    }

    public void Clear()
    {
        _entered.Clear();
        _gone.Clear();
        _stepping = false;
    }

    void Find(PointerEvent pointer)
    {
        _under.Clear();
        var nearest = Navigation.IsInUse ? Navigation.Focus : pointer.Hit.Thing;
        for (var at = nearest is { ActiveInHierarchy: true } ? nearest : null; at != null; at = at.Parent)
            _under.Add(at);
    }

    void Tell(PointerEvent pointer)
    {
        for (var i = _entered.Count - 1; i >= 0; i--)
            if (!_under.Contains(_entered[i]))
            {
                var left = _entered[i];
                _entered.RemoveAt(i);
                EventSystem.Send<IPointerExit>(left, pointer, static (handler, pointer) => handler.OnPointerExit(pointer));
            }
        for (var i = _under.Count - 1; i >= 0; i--)
            if (!_entered.Contains(_under[i]))
            {
                _entered.Add(_under[i]);
                EventSystem.Send<IPointerEnter>(_under[i], pointer, static (handler, pointer) => handler.OnPointerEnter(pointer));
            }
    }
}
