/*
 * Plays tweens at set points of one time line. Insert takes a tween out of the shared list, so
 * that the sequence steps it through Apply instead. Turn plays out a round and rewinds the entries
 * for the next.
 */
namespace Movra.Runtime;

/// <summary>Several tweens on one time line. It can loop from its beginning, but not back and forth.</summary>
public sealed class TweenSequence(object? target = null) : Tween(0, null, target)
{
    readonly List<(float At, Tween Tween)> _entries = [];
    float _length, _played;

    protected override float Duration => _length;

    /// <summary>Plays a tween after everything so far.</summary>
    public TweenSequence Append(Tween tween) => Insert(_length, tween);

    public TweenSequence Insert(float at, Tween tween)
    {
        Tweens.Release(tween);
        _entries.Add((at, tween));
        _length = Math.Max(_length, at + tween.FullDuration);
        return this;
    }

    public TweenSequence Pause(float seconds)
    {
        _length += seconds;
        return this;
    }

    public TweenSequence Call(Action action) => Append(Play(0, _ => { }).OnComplete(action));

    internal override void KillFor(object target)
    {
        base.KillFor(target);
        foreach (var (_, tween) in _entries)
            tween.KillFor(target);
    }

    internal override void Rewind()
    {
        base.Rewind();
        RewindEntries();
    }

    protected override void Apply(float share, float seconds)
    {
        // An entry gets only the time since its start or since the last call, whichever is later:
        // with At 2, _played 1.5 and seconds 2.5 it steps by 0.5.
        for (var i = 0; i < _entries.Count; i++)
            if (seconds >= _entries[i].At - Rounding)
                _entries[i].Tween.Step(seconds - Math.Max(_entries[i].At, _played));
        _played = seconds;
    }

    protected override void Turn()
    {
        // Without this last stretch, entries near the end would be rewound before they complete.
        Apply(1, _length);
        RewindEntries();
    }

    void RewindEntries()
    {
        _played = 0;
        foreach (var (_, tween) in _entries)
            tween.Rewind();
    }
}
