using System.Reflection;

namespace Movra.Tests;

/// <summary>Stands in for something with many members: those that a test names answer as it says, all others with nothing.</summary>
public class Fake : DispatchProxy
{
    Dictionary<string, Func<object?>> _answers = [];

    public static T Of<T>(params (string Member, Func<object?> Answer)[] answers) where T : class
    {
        var fake = Create<T, Fake>();
        ((Fake)(object)fake)._answers = answers.ToDictionary(answer => answer.Member, answer => answer.Answer);
        return fake;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        var (name, type) = (method!.Name, method.ReturnType);
        if (_answers.TryGetValue(name.StartsWith("get_") ? name[4..] : name, out var answer))
            return answer();
        return type.IsValueType && type != typeof(void) ? Activator.CreateInstance(type) : null;
    }
}
