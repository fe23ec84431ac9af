using System.Diagnostics.CodeAnalysis;

namespace Movra.Runtime;

/// <summary>A destroyed object counts as missing: test references with <c>Exists()</c>, never with null alone.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? thing) => thing is { Destroyed: false };
    public static bool Exists([NotNullWhen(true)] this Component? thing) => thing is { Destroyed: false };
}
