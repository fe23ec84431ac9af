using System.Diagnostics;
using Movra.Platform;

namespace Movra.Tests;

/// <summary>A test that plays frames: starts from an empty engine and lets failures through.</summary>
public abstract class EngineTest : IDisposable
{
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    /// <summary>No test changes the settings of whoever runs it.</summary>
    static EngineTest() => DataFolder.Path = TemporaryFolders.Create();

    protected EngineTest()
    {
        Engine.Reset();
        Engine.KeepGoing = false;
    }

    public virtual void Dispose() => Engine.Reset();

    protected static void Frames(int count, float seconds = 0.02f)
    {
        for (var i = 0; i < count; i++)
            Engine.Step(seconds);
    }

    /// <summary>Plays on while other threads work for the game. However busy the machine is, they get the time they need.</summary>
    protected static void FramesUntil(Func<bool> done)
    {
        for (var clock = Stopwatch.StartNew(); !done() && clock.Elapsed < Patience; Thread.Sleep(1))
            Frames(1);
    }
}
