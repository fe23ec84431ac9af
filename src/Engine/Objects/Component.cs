using System.Collections;

namespace Movra.Runtime;

/// <summary>A piece of behaviour on a <see cref="SceneObject"/>. Override only the callbacks you need.</summary>
public abstract class Component
{
    bool _enabled = true, _created, _awake;

    public SceneObject Owner { get; internal init; } = null!;
    public Transform Transform => Owner.Transform;
    public RectTransform Rect => Owner.Rect;
    public bool Destroyed { get; private set; }

    /// <summary>Turns the behaviour on and off, with its callback inside the call when the object is active.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            if (value && _created && Owner.ActiveInHierarchy)
                Rouse();
            else if (!value)
                Rest();
        }
    }

    public bool IsActiveAndEnabled => _enabled && Owner.ActiveInHierarchy;

    /// <summary>True between the enabled and the disabled callback.</summary>
    internal bool Awake => _awake;
    internal bool Started { get; set; }
    internal bool Injected { get; set; }

    protected internal virtual void OnCreated() { }
    protected internal virtual void OnEnabled() { }
    protected internal virtual void OnStarted() { }
    protected internal virtual void OnUpdate() { }
    protected internal virtual void OnLateUpdate() { }
    protected internal virtual void OnFixedStep() { }
    protected internal virtual void OnRectChanged() { }

    /// <summary>The player turned to another program or came back: see <see cref="Engine.IsPaused"/>.</summary>
    protected internal virtual void OnPauseChanged() { }

    /// <summary>The program ends, and everything still stands.</summary>
    protected internal virtual void OnQuit() { }

    protected internal virtual void OnDisabled() { }
    protected internal virtual void OnDestroyed() { }

    /// <summary>Starts a routine that ends when this component's object is deactivated or destroyed.</summary>
    public Routine Run(IEnumerator steps) => Routines.Run(steps, this);

    public void StopRoutines() => Routines.StopOf(this);

    public override string ToString() => $"{Owner} ({GetType().Name})";

    internal void Wake()
    {
        if (!_created)
        {
            _created = true;
            Call(static component => component.OnCreated());
        }
        if (_enabled && Owner.ActiveInHierarchy)
            Rouse();
    }

    void Rouse()
    {
        if (_awake || Destroyed)
            return;
        _awake = true;
        Callbacks.Add(this);
        Call(static component => component.OnEnabled());
    }

    internal void Rest()
    {
        if (!_awake)
            return;
        _awake = false;
        Callbacks.Remove(this);
        Call(static component => component.OnDisabled());
    }

    internal void Bury()
    {
        if (Destroyed)
            return;
        Destroyed = true;
        Routines.StopOf(this);
        if (_created)
            Call(static component => component.OnDestroyed());
    }

    void Call(Action<Component> callback) => Engine.Guard(this, callback);
}
