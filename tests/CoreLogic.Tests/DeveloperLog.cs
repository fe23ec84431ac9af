/*
 * Gathers the lines DevConsole logs while an action runs, so that tests can compare them, and
 * turns off its output before the tests start.
 */
using System.Runtime.CompilerServices;
using Movra.Platform;

namespace Movra.Tests;

static class DeveloperLog
{
    [ModuleInitializer]
    internal static void KeepOutputQuiet() => DevConsole.Output = null;

    /// <summary>What the program tells its developers during the action, from this level on.</summary>
    public static List<string> During(Action action, LogLevel atLeast = LogLevel.Error)
    {
        var lines = new List<string>();
        void Collect(LogLevel level, string line)
        {
            if (level >= atLeast)
                lines.Add(line);
        }
        DevConsole.Logged += Collect;
        try
        {
            action();
        }
        finally
        {
            // Runs even when an assertion in the action throws, or the static event would keep
            // collecting.
            DevConsole.Logged -= Collect;
        }
        return lines;
    }
}
