using Movra.Logic;

namespace Movra.AIHelper;

/// <summary>Collects the errors of the search for moves, each of them once. May be called from any thread.</summary>
public sealed class AIHelperLogSender_core
{
    // Always locked in this order.
    readonly List<string> catchedUnsentErrors = [];
    readonly List<string> catchedSentErrors = [];

    public void LogAIError(Exception error)
    {
        var text = $"AI ERROR \n MESSAGE: {error.Message}\n StackTrace: {error.StackTrace}\n ToString: {error}";
        DebugLogger_core.LogError(text);
        lock (catchedUnsentErrors)
            lock (catchedSentErrors)
                if (!catchedUnsentErrors.Contains(text) && !catchedSentErrors.Contains(text))
                    catchedUnsentErrors.Add(text);
    }

    public bool ShouldAutologBeSent()
    {
        lock (catchedUnsentErrors)
            lock (catchedSentErrors)
                return catchedUnsentErrors.Count > 0;
    }

    public void OnAutologSent()
    {
        lock (catchedUnsentErrors)
            lock (catchedSentErrors)
            {
                catchedSentErrors.AddRange(catchedUnsentErrors);
                catchedUnsentErrors.Clear();
            }
    }
}
