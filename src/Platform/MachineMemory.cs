namespace Movra.Platform;

/// <summary>Notices when the machine runs out of memory.</summary>
public static class MachineMemory
{
    const string State = "/proc/meminfo";

    /// <summary>Shares of the whole. Between them nothing is new, so that a machine on the edge isn't told of again and again.</summary>
    const double Little = 0.05, Enough = 0.1;

    static readonly TimeSpan Interval = TimeSpan.FromSeconds(10);

    static Timer? _watch;
    static bool _isLow;

    /// <summary>Raised once each time that little is left, on another thread.</summary>
    public static event Action? RanLow;

    /// <summary>Looks every few seconds from now on, if the machine tells.</summary>
    public static void Watch()
    {
        if (File.Exists(State))
            _watch ??= new Timer(_ => Notice(ReadFreeShare()), null, Interval, Interval);
    }

    /// <param name="free">The share of the memory that programs can still get.</param>
    public static void Notice(double free)
    {
        var wasLow = _isLow;
        _isLow = free < (wasLow ? Enough : Little);
        if (!_isLow || wasLow)
            return;
        DevConsole.LogWarning($"Only {free:P0} of the machine's memory is free.");
        RanLow?.Invoke();
    }

    static double ReadFreeShare()
    {
        try
        {
            var lines = File.ReadAllLines(State);
            return Read("MemAvailable:") / Read("MemTotal:");

            double Read(string name) =>
                double.Parse(Array.Find(lines, line => line.StartsWith(name))!.Split(' ', StringSplitOptions.RemoveEmptyEntries)[1]);
        }
        catch (IOException)
        {
            return 1; // nobody can tell
        }
    }
}
