using System.Reflection;
using System.Text.RegularExpressions;

namespace Movra.Art.Catalogue;

/// <summary>
/// Marks a static method that takes a <see cref="Print"/> and draws on it. The picture is called like the method: DarkWoods becomes
/// "dark_woods", unless a name is given.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public abstract partial class PictureAttribute(string atlas, string? name) : Attribute
{
    internal abstract IEnumerable<Drawing> DrawingsOf(MethodInfo method);

    private protected Drawing Drawing(MethodInfo method, int seen, Func<SKBitmap> draw, string suffix = "") =>
        new(atlas, (name ?? InnerCapital().Replace(method.Name, "_$0").ToLowerInvariant()) + suffix, seen, method.DeclaringType!, draw);

    private protected static SKBitmap Pull(MethodInfo method, Print print, float wobble = 1.3f)
    {
        method.CreateDelegate<Action<Print>>()(print);
        return print.Pull(wobble);
    }

    [GeneratedRegex("(?<!^)[A-Z]")]
    private static partial Regex InnerCapital();
}
