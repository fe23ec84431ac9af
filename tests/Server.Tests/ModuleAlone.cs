using Jint;
using Movra.Server;

namespace Movra.Tests;

/// <summary>The module without a server, for what the local one can't show.</summary>
static class ModuleAlone
{
    /// <param name="surroundings">What a server would bring with it.</param>
    public static Engine Load(string surroundings)
    {
        var server = typeof(LocalServer).Assembly;
        return new Engine().Execute(string.Concat(server.GetManifestResourceNames().Where(name => name.StartsWith("module/"))
            .Select(name => new StreamReader(server.GetManifestResourceStream(name)!).ReadToEnd()))).Execute(surroundings);
    }
}
