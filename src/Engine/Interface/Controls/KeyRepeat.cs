namespace Movra.Runtime;

/// <summary>Reads keys as they are written with: one that is held comes again and again.</summary>
sealed class KeyRepeat
{
    const double FirstPause = 0.4, NextPause = 0.035;

    /// <summary>Letters come last: who writes fast may press Enter in the same frame, and the letter itself comes as text.</summary>
    static readonly Key[] Keys = [.. Enum.GetValues<Key>().Where(key => key is not (Key.None or >= Key.LeftShift and <= Key.RightAlt))
        .OrderBy(key => key is < Key.Enter or > Key.Down)];

    Key _held;
    double _nextAt;

    /// <summary>The key to act on in this frame.</summary>
    public Key Next()
    {
        foreach (var key in Keys)
            if (Input.WentDown(key))
            {
                (_held, _nextAt) = (key, Time.RealNow + FirstPause);
                return key;
            }
        if (!Input.IsDown(_held) || Time.RealNow < _nextAt)
            return Key.None;
        _nextAt = Time.RealNow + NextPause;
        return _held;
    }

    public void Forget() => _held = Key.None;
}
