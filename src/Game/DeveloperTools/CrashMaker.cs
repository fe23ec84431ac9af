using System.Collections;
using Movra.Runtime;

namespace Movra.Game.DebugTools;

/// <summary>Breaks off after a while, to see whether errors are reported.</summary>
public sealed class CrashMaker : Component
{
    const float Delay = 10;

    protected override void OnStarted() => Routines.Run(Crash());

    static IEnumerator Crash()
    {
        yield return Wait.Seconds(Delay);
        throw new InvalidOperationException("Test crash");
    }
}
