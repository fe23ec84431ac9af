using System.Reflection;

namespace Movra.Art.Catalogue;

/// <summary>
/// Marks a static method that takes a <see cref="Print"/> and draws on it. The picture is called like the method, unless a name is given;
/// creatures, abilities and locations are called as in the game's data.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public abstract class PictureAttribute(string atlas, string? name) : Attribute, IDrawingSource
{
    public abstract IEnumerable<Drawing> DrawingsOf(MethodInfo method);

    private protected Drawing Drawing(MethodInfo method, int seen, Func<SKBitmap> draw, string suffix = "") =>
        new(atlas, (name ?? method.Name) + suffix, seen, method.DeclaringType!, draw);

    private protected static SKBitmap Pull(MethodInfo method, Print print, float wobble = 1.3f, float specks = 1)
    {
        method.CreateDelegate<Action<Print>>()(print);
        return print.Pull(wobble, specks);
    }
}
