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
        var module = string.Concat(server.GetManifestResourceNames().Where(name => name.StartsWith("module/"))
            .Select(name => new StreamReader(server.GetManifestResourceStream(name)!).ReadToEnd()));
        // A busy machine takes its time for the longest texts.
        return new Engine(options => options.RegexTimeoutInterval(TimeSpan.FromMinutes(1))).Execute(module).Execute(surroundings);
    }
}
