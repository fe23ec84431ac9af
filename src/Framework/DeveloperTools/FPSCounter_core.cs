using Movra.Runtime;

namespace Movra.DeveloperTools;

/// <summary>Shows the mean of the last half second's frames, of 60 at least. The first number takes a moment.</summary>
public sealed class FPSCounter_core : Component
{
    const int Fewest = 60, First = 300;

    readonly Queue<int> fpsQ = [];
    int queueMaxSize = First;

    public Label? text { get; set; }
    public float fps { get; private set; }

    protected override void OnUpdate()
    {
        fpsQ.Enqueue((int)(1 / Math.Max(Time.RealDelta, 1e-6f)));
        while (fpsQ.Count > queueMaxSize)
            fpsQ.Dequeue();
        calucalteQueueMaxNewSize();
    }

    public void calucalteQueueMaxNewSize()
    {
        if (fpsQ.Count != queueMaxSize)
            return;
        fps = (float)fpsQ.Average();
        queueMaxSize = Math.Max(Fewest, (int)(fps * 0.5f));
        text?.Text = $"FPS: {MathF.Floor(fps + 0.5f)}";
    }
}
