using System.Reflection;

namespace Movra.Desktop.Gallery;

/// <summary>Stands in for a system that isn't there: it knows what it was told, and does nothing.</summary>
public class Invented : DispatchProxy
{
    Dictionary<string, Func<object?[], object?>> _answers = [];

    public static T Of<T>(params (string Member, Func<object?[], object?> Answer)[] answers) where T : class
    {
        var system = Create<T, Invented>();
        ((Invented)(object)system)._answers = answers.ToDictionary(answer => answer.Member, answer => answer.Answer);
        return system;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        var (name, type) = (method!.Name, method.ReturnType);
        if (_answers.TryGetValue(name.StartsWith("get_") ? name[4..] : name, out var answer))
            return answer(arguments ?? []);
        return type == typeof(string) ? "" : type == typeof(void) || type.IsInterface ? null : Activator.CreateInstance(type);
    }
}
