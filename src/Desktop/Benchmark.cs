/*
 * Measures frame times, processor time and allocations for ten seconds, after four seconds of
 * warming up, and prints the result. Step has to be called once a frame: it moves the starting
 * marks along while warming, then collects frame times, and finally reports and returns false.
 */
using System.Diagnostics;

namespace Movra.Desktop;

/// <summary>Measures how quickly the game plays, once it has settled.</summary>
sealed class Benchmark
{
    const double Warming = 4, Measuring = 10;

    readonly Process _process = Process.GetCurrentProcess();
    readonly Stopwatch _clock = Stopwatch.StartNew();
    readonly List<double> _frames = new(100_000);
    double _firstPicture, _last;
    TimeSpan _workBefore;
    long _allocatedBefore;

    /// <summary>Called after each frame; false when everything has been measured.</summary>
    public bool Step()
    {
        var now = _clock.Elapsed.TotalSeconds;
        if (_firstPicture == 0)
            _firstPicture = (DateTime.Now - _process.StartTime).TotalSeconds;
        // Each warming frame overwrites the marks, so measuring starts from the last of them, the
        // same frame that _last points to.
        if (now < Warming)
            (_workBefore, _allocatedBefore) = (Work, GC.GetTotalAllocatedBytes());
        else
            _frames.Add(now - _last);
        _last = now;
        if (now < Warming + Measuring)
            return true;
        Report();
        return false;
    }

    TimeSpan Work
    {
        get
        {
            // Process may hold on to figures it has already read; Refresh drops them.
            _process.Refresh();
            return _process.TotalProcessorTime;
        }
    }

    void Report()
    {
        // There is at least one frame to divide by, as Step adds one before it reports. Both
        // totals are read before the sorting and printing, which would otherwise count as work of
        // the game.
        var work = (Work - _workBefore).TotalMilliseconds / _frames.Count;
        var allocated = (GC.GetTotalAllocatedBytes() - _allocatedBefore) / _frames.Count;
        _frames.Sort();
        // Needs the sorted list: of 1001 frames, a share of 0.5 picks index 500.
        double Frame(double share) => _frames[(int)((_frames.Count - 1) * share)] * 1000;
        Console.WriteLine(FormattableString.Invariant($"""
            {_frames.Count / _frames.Sum():F0} frames a second
            {Frame(0.5):F1} milliseconds for half of the frames
            {Frame(0.1):F1} for the quickest tenth, {Frame(0.99):F1} for all but one in a hundred
            {work:F1} milliseconds of work a frame on all processors together
            {allocated} bytes allocated a frame
            {_firstPicture:F2} seconds from the start to the first picture
            """));
    }
}
