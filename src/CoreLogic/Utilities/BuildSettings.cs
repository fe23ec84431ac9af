using System.Reflection;

namespace Movra.Logic;

/// <summary>Texts that the project file builds into the program, so that a release can have its own.</summary>
static class BuildSettings
{
    public static string Get(string name) => typeof(BuildSettings).Assembly
        .GetCustomAttributes<AssemblyMetadataAttribute>().First(setting => setting.Key == name).Value!;
}
