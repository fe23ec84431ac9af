using System.Reflection;
using Movra.Platform;

namespace Movra.Logic;

/// <summary>Finds the game's main module, in which the framework looks up the game's own classes by name.</summary>
public static class AssemblyManager_core
{
    const string MainAssemblyName = "MovraMainAssembly";

    /// <summary>Where the <see cref="ScriptableAssemblyNamesIgnoreList"/> is kept.</summary>
    public const string ignoredListPath = "Configuration Data/AssemblyNamesIgnoreList";

    public static Assembly GetMainAssembly()
    {
        try
        {
            return Assembly.Load(MainAssemblyName);
        }
        catch (FileNotFoundException)
        {
            var assembly = typeof(AssemblyManager_core).Assembly;
            DevConsole.LogWarning($"Assembly {MainAssemblyName} doesn't exist. Returning {assembly.GetName().Name}");
            return assembly;
        }
    }
}
