/*
 * Makes an object for an interface at run time, so that windows can work without a real system
 * behind them. Of stores answers by member name, and calls on the object arrive in Invoke, which
 * keeps listeners, gives the stored answer or falls back to a default. Raise calls the listeners
 * that Invoke has kept.
 */
using System.Reflection;

namespace Movra.Desktop.Gallery;

/// <summary>Stands in for a system that isn't there: it knows what it was told, and does nothing.</summary>
public class Invented : DispatchProxy
{
    readonly Dictionary<string, Delegate?> _listeners = [];
    Dictionary<string, Func<object?[], object?>> _answers = [];

    public static T Of<T>(params (string Member, Func<object?[], object?> Answer)[] answers) where T : class
    {
        // The members are keyed by name alone, so overloads share one answer and naming a member
        // twice throws.
        var system = Create<T, Invented>();
        ((Invented)(object)system)._answers = answers.ToDictionary(answer => answer.Member, answer => answer.Answer);
        return system;
    }

    /// <summary>Tells whoever listens to an event of such a system.</summary>
    public static void Raise(object system, string name, params object?[] news) =>
        ((Invented)system)._listeners.GetValueOrDefault(name)?.DynamicInvoke(news);

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        var (name, type) = (method!.Name, method.ReturnType);
        if (method.IsSpecialName && arguments is [Delegate listener])
        {
            // Both accessors lead to one key: add_OnX and remove_OnX become OnX, the name that
            // Raise expects.
            var heard = name[(name.IndexOf('_') + 1)..];
            var others = _listeners.GetValueOrDefault(heard);
            _listeners[heard] = name.StartsWith("add_") ? Delegate.Combine(others, listener) : Delegate.Remove(others, listener);
            return null;
        }
        // Getters lose their prefix, so a property can be named with nameof. An answer must box
        // exactly the member's return type, or the proxy's cast fails.
        if (_answers.TryGetValue(name.StartsWith("get_") ? name[4..] : name, out var answer))
            return answer(arguments ?? []);
        // Value types get their default, such as false or 0. A class without a parameterless
        // constructor can't be made here, so its member needs an answer.
        return type == typeof(string) ? "" : type == typeof(void) || type.IsInterface ? null : Activator.CreateInstance(type);
    }
}
