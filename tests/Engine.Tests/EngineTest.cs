namespace Movra.Tests;

/// <summary>A test that plays frames: starts from an empty engine and lets failures through.</summary>
public abstract class EngineTest : IDisposable
{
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
}
