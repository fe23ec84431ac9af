/*
 * Calls the frame callbacks of components that are awake, in the order they joined. A component
 * enters through Add when it is roused and leaves through Remove when it rests; both look up the
 * lists its type belongs in, which reflection finds once per type. Each pass, whether update,
 * fixed step, pause or quit, first starts the newcomers and then runs its own list. Components may
 * come and go during a pass, so the lists are changed in ways that keep the running loop's indices
 * valid.
 */
using System.Reflection;

namespace Movra.Runtime;

/// <summary>Who wants to be called each frame. Components that don't override a callback are never in its list.</summary>
static class Callbacks
{
    sealed class CallList(string callback, Action<Component> call)
    {
        readonly List<Component?> _members = [];
        int _gaps;

        public string Callback => callback;

        public void Add(Component component) => _members.Add(component);

        public void Remove(Component component)
        {
            if (_members.IndexOf(component) is var index and >= 0)
            {
                // Leaves a gap instead of closing up: if A in [A, B, C] removed itself during its
                // own call, B would slide to index 0 and be skipped.
                _members[index] = null;
                _gaps++;
            }
        }

        /// <summary>Calls those who were there at the beginning and still are. Whoever is new is started first.</summary>
        public void Run()
        {
            Start();
            // Taken after Start, so whoever joined there is called in this pass; whoever joins
            // during the loop waits for the next.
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

    /// <summary>What a type of component overrides.</summary>
    sealed record Wanted(CallList[] Lists, bool RectChanged);

    static readonly CallList Updating = new(nameof(Component.OnUpdate), component => component.OnUpdate());
    static readonly CallList LateUpdating = new(nameof(Component.OnLateUpdate), component => component.OnLateUpdate());
    static readonly CallList FixedStepping = new(nameof(Component.OnFixedStep), component => component.OnFixedStep());
    static readonly CallList Pausing = new(nameof(Component.OnPauseChanged), component => component.OnPauseChanged());
    static readonly CallList Quitting = new(nameof(Component.OnQuit), component => component.OnQuit());
    /// <summary>
    /// Must stay below the five lists, because static fields are initialised in the order they are
    /// written.
    /// </summary>
    static readonly CallList[] Lists = [Updating, LateUpdating, FixedStepping, Pausing, Quitting];

    static readonly Dictionary<Type, Wanted> WantedBy = [];
    static readonly List<Component> Starting = [];

    public static void Add(Component component)
    {
        if (!component.Started)
            Starting.Add(component);
        var (lists, rectChanged) = WhatIsWantedBy(component);
        foreach (var list in lists)
            list.Add(component);
        // Size changes have no list here; the rectangle keeps its own followers and tells them.
        if (rectChanged && component.Transform is RectTransform rect)
            rect.Follow(component);
    }

    public static void Remove(Component component)
    {
        if (!component.Started)
            Starting.Remove(component);
        var (lists, rectChanged) = WhatIsWantedBy(component);
        foreach (var list in lists)
            list.Remove(component);
        if (rectChanged && component.Transform is RectTransform rect)
            rect.Unfollow(component);
    }

    public static void Update() => Updating.Run();
    public static void LateUpdate() => LateUpdating.Run();
    public static void FixedStep() => FixedStepping.Run();
    public static void PauseChanged() => Pausing.Run();
    public static void Quit() => Quitting.Run();

    public static void Clear()
    {
        // WantedBy is kept, as it depends on types alone.
        Starting.Clear();
        foreach (var list in Lists)
            list.Clear();
    }

    /// <summary>Starts everyone who is new, also those who join while others start.</summary>
    static void Start()
    {
        // Count is read afresh each turn, which is how those who join meanwhile get their start.
        for (var i = 0; i < Starting.Count; i++)
        {
            var component = Starting[i];
            if (component.Started || !component.Awake)
                continue;
            // Set before the callback: should OnStarted disable its own component, Remove then
            // leaves Starting alone and the next in line isn't skipped.
            component.Started = true;
            Engine.Guard(component, static starter => starter.OnStarted());
        }
        Starting.Clear();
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
        // Reflection gives the most derived version, so an override inherited from a class between
        // also counts; only a method still declared by Component itself is left out.
        bool Overrides(string name) =>
            type.GetMethod(name, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])!.DeclaringType
                != typeof(Component);
        return new Wanted([.. Lists.Where(list => Overrides(list.Callback))], Overrides(nameof(Component.OnRectChanged)));
    }
}
