using System.Reflection;

namespace Movra.Tests;

/// <summary>Lets a view tell what it tells when the player uses it.</summary>
static class ViewEvents
{
    const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <returns>What a drop is answered.</returns>
    public static bool Tell(this Component view, string what, params object[] about)
    {
        var told = view.GetType().GetField(what, Any) ?? throw new MissingFieldException(view.GetType().Name, what);
        return ((Delegate?)told.GetValue(view))?.DynamicInvoke(about) is true;
    }
}
