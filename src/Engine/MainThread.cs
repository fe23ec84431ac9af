using System.Collections.Concurrent;

namespace Movra.Runtime;

/// <summary>Has code after an "await" go on between frames, where it may touch the scenes.</summary>
public sealed class MainThread : SynchronizationContext
{
    static readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> Waiting = new();

    /// <summary>Makes the thread that calls it the one that plays the frames.</summary>
    public static void Enter() => SetSynchronizationContext(new MainThread());

    public override void Post(SendOrPostCallback call, object? state) => Waiting.Enqueue((call, state));
    public override SynchronizationContext CreateCopy() => this;

    internal static void Step()
    {
        for (var due = Waiting.Count; due > 0 && Waiting.TryDequeue(out var next); due--)
            Engine.Guard(next, static due => due.Call(due.State));
    }
}
