namespace Movra.Runtime;

/// <summary>Tells listeners what a control did. What its builder bound stays; what was added later can be removed at once.</summary>
public sealed class ControlEvent<T>
{
    Action<T>? _bound, _added;

    /// <summary>For builders: survives <see cref="RemoveAll"/>.</summary>
    public void Bind(Action<T> listener) => _bound += listener;

    public void Add(Action<T> listener) => _added += listener;
    public void Remove(Action<T> listener) => _added -= listener;
    public void RemoveAll() => _added = null;

    public void Raise(T value)
    {
        var (bound, added) = (_bound, _added);
        bound?.Invoke(value);
        added?.Invoke(value);
    }
}

/// <inheritdoc cref="ControlEvent{T}"/>
public sealed class ControlEvent
{
    Action? _bound, _added;

    /// <inheritdoc cref="ControlEvent{T}.Bind"/>
    public void Bind(Action listener) => _bound += listener;

    public void Add(Action listener) => _added += listener;
    public void Remove(Action listener) => _added -= listener;
    public void RemoveAll() => _added = null;

    public void Raise()
    {
        var (bound, added) = (_bound, _added);
        bound?.Invoke();
        added?.Invoke();
    }
}
