using System.Reflection;

namespace Movra.Runtime;

/// <summary>Who wants to be called each frame. Components that don't override a callback are never in its list.</summary>
static class Callbacks
{
    sealed class CallList(Action<Component> call)
    {
        readonly List<Component?> _members = [];
        int _gaps;

        public void Add(Component component) => _members.Add(component);

        public void Remove(Component component)
        {
            if (_members.IndexOf(component) is var index and >= 0)
            {
                _members[index] = null;
                _gaps++;
            }
        }

        /// <summary>Calls those who were there at the beginning and still are.</summary>
        public void Run()
        {
            var count = _members.Count;
            for (var i = 0; i < count; i++)
                if (_members[i] is { } component)
                    Engine.Guard(component, call);
            if (_gaps > 0)
                _members.RemoveAll(member => member == null);
            _gaps = 0;
        }

        public void Clear()
        {
            _members.Clear();
            _gaps = 0;
        }
    }

    [Flags]
    enum Wanted { None, Update = 1, LateUpdate = 2, FixedStep = 4, RectChanged = 8 }

    static readonly Dictionary<Type, Wanted> WantedBy = [];
    static readonly List<Component> Starting = [];
    static readonly CallList Updating = new(component => component.OnUpdate());
    static readonly CallList LateUpdating = new(component => component.OnLateUpdate());
    static readonly CallList FixedStepping = new(component => component.OnFixedStep());

    public static void Add(Component component)
    {
        var wanted = WhatIsWantedBy(component);
        if (!component.Started)
            Starting.Add(component);
        if (wanted.HasFlag(Wanted.Update))
            Updating.Add(component);
        if (wanted.HasFlag(Wanted.LateUpdate))
            LateUpdating.Add(component);
        if (wanted.HasFlag(Wanted.FixedStep))
            FixedStepping.Add(component);
        if (wanted.HasFlag(Wanted.RectChanged) && component.Transform is RectTransform rect)
            rect.Follow(component);
    }

    public static void Remove(Component component)
    {
        var wanted = WhatIsWantedBy(component);
        if (!component.Started)
            Starting.Remove(component);
        if (wanted.HasFlag(Wanted.Update))
            Updating.Remove(component);
        if (wanted.HasFlag(Wanted.LateUpdate))
            LateUpdating.Remove(component);
        if (wanted.HasFlag(Wanted.FixedStep))
            FixedStepping.Remove(component);
        if (wanted.HasFlag(Wanted.RectChanged) && component.Transform is RectTransform rect)
            rect.Unfollow(component);
    }

    /// <summary>Starts everyone who is new, also those who join while others start.</summary>
    public static void Start()
    {
        for (var i = 0; i < Starting.Count; i++)
        {
            var component = Starting[i];
            if (component.Started || !component.Awake)
                continue;
            component.Started = true;
            Engine.Guard(component, static starter => starter.OnStarted());
        }
        Starting.Clear();
    }

    public static void Update() => Updating.Run();
    public static void LateUpdate() => LateUpdating.Run();
    public static void FixedStep() => FixedStepping.Run();

    public static void Clear()
    {
        Starting.Clear();
        Updating.Clear();
        LateUpdating.Clear();
        FixedStepping.Clear();
    }

    static Wanted WhatIsWantedBy(Component component)
    {
        var type = component.GetType();
        if (!WantedBy.TryGetValue(type, out var wanted))
            WantedBy[type] = wanted = FindWanted(type);
        return wanted;
    }

    static Wanted FindWanted(Type type)
    {
        bool Overrides(string name) =>
            type.GetMethod(name, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])!.DeclaringType != typeof(Component);
        return (Overrides(nameof(Component.OnUpdate)) ? Wanted.Update : 0)
            | (Overrides(nameof(Component.OnLateUpdate)) ? Wanted.LateUpdate : 0)
            | (Overrides(nameof(Component.OnFixedStep)) ? Wanted.FixedStep : 0)
            | (Overrides(nameof(Component.OnRectChanged)) ? Wanted.RectChanged : 0);
    }
}
