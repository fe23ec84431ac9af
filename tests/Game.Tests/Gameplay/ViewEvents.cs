using System.Reflection;

namespace Movra.Tests;

/// <summary>Lets a view tell what it tells when the player uses it.</summary>
static class ViewEvents
{
    const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <returns>What a drop is answered.</returns>
    public static bool Tell(this Component view, string what, params object[] about)
    {
        FieldInfo? told = null;
        for (var type = view.GetType(); told == null; type = type.BaseType)
            told = (type ?? throw new MissingFieldException(view.GetType().Name, what)).GetField(what, Any);
        return ((Delegate?)told.GetValue(view))?.DynamicInvoke(about) is true;
    }
}
