using System.Reflection;

namespace Movra.Runtime;

/// <summary>Marks a field, property or method that <see cref="Services"/> fills before the component wakes.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method)]
public sealed class InjectAttribute : Attribute
{
    /// <summary>A missing service leaves an optional member alone; otherwise it is reported.</summary>
    public bool Optional { get; init; }
}

/// <summary>Interfaces and who serves them, for all loaded scenes. A scene's bindings end with it.</summary>
public static class Services
{
    sealed record Binding(Lazy<object> Instance, Scene Scene);

    sealed record Target(Type[] Wanted, bool Optional, Action<object, object[]> Fill);

    static readonly Dictionary<Type, List<Binding>> Bound = [];
    static readonly Dictionary<Type, Target[]> TargetsOf = [];

    /// <param name="scene">With which the binding ends; without one, the current scene.</param>
    public static void Bind<T>(T instance, Scene? scene = null) where T : class => Bind(typeof(T), new Lazy<object>(instance), scene);

    /// <summary>Makes the service when it is first asked for.</summary>
    public static void BindLazy<T>(Func<T> maker) where T : class => Bind(typeof(T), new Lazy<object>(() => maker()), null);

    /// <summary>The newest binding of the interface, or null.</summary>
    public static T? Get<T>() where T : class => (T?)Find(typeof(T));

    /// <param name="atLast">Whether the component can't wait for a service any longer.</param>
    internal static void Inject(Component component, bool atLast = true)
    {
        if (component.Injected)
            return;
        var targets = Targets(component.GetType());
        if (!atLast && targets.Any(target => target.Wanted.Any(type => Find(type) == null)))
            return;
        component.Injected = true;
        foreach (var (wanted, optional, fill) in targets)
        {
            var found = wanted.Select(Find).ToArray();
            if (!found.Contains(null))
                Engine.Guard(component, owner => fill(owner, found!));
            else if (!optional)
                Platform.DevConsole.LogError($"{component} needs "
                    + string.Join(", ", wanted.Where(type => Find(type) == null).Select(type => type.Name)));
        }
    }

    internal static void Release(Scene scene)
    {
        foreach (var bindings in Bound.Values)
            bindings.RemoveAll(binding => binding.Scene == scene);
    }

    static void Bind(Type type, Lazy<object> instance, Scene? scene)
    {
        if (!Bound.TryGetValue(type, out var bindings))
            Bound[type] = bindings = [];
        bindings.Add(new Binding(instance, scene ?? Scene.Current));
    }

    static object? Find(Type type) =>
        Bound.TryGetValue(type, out var bindings) && bindings.Count > 0 ? bindings[^1].Instance.Value : null;

    const BindingFlags OwnMembers =
        BindingFlags.Instance | BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic;

    static Target[] Targets(Type type)
    {
        if (TargetsOf.TryGetValue(type, out var known))
            return known;
        var targets = new List<Target>();
        // Members of the base class are filled before those of the class derived from it.
        for (var at = type; at != typeof(Component) && at != null; at = at.BaseType)
            targets.InsertRange(0, at.GetMembers(OwnMembers)
                .Select(member => (Member: member, Mark: member.GetCustomAttribute<InjectAttribute>()))
                .Where(found => found.Mark != null)
                .Select(found => ToTarget(found.Member, found.Mark!.Optional)));
        return TargetsOf[type] = [.. targets];
    }

    static Target ToTarget(MemberInfo member, bool optional) => member switch
    {
        FieldInfo field => new([field.FieldType], optional, (owner, found) => field.SetValue(owner, found[0])),
        PropertyInfo property => new([property.PropertyType], optional, (owner, found) => property.SetValue(owner, found[0])),
        MethodInfo method => new([.. method.GetParameters().Select(parameter => parameter.ParameterType)], optional,
            (owner, found) => method.Invoke(owner, BindingFlags.DoNotWrapExceptions, null, found, null)),
        _ => throw new InvalidOperationException($"{member} can't be injected"),
    };
}
