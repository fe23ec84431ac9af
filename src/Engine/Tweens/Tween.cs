using System.Numerics;

namespace Movra.Runtime;

/// <summary>A change over time. It moves with the frames, so everything can be set up right after its creation.</summary>
public class Tween
{
    /// <summary>Sums of many frames are a little too small or too large.</summary>
    protected const float Rounding = 1e-5f;

    readonly float _duration;
    readonly Action<float>? _apply;
    Ease _ease = Eases.Default;
    Action? _onStart, _onUpdate, _onComplete;
    float _delay, _time;
    int _loops = 1, _round;
    bool _backAndForth, _started;

    protected Tween(float duration, Action<float>? apply, object? target)
    {
        _duration = Math.Max(0, duration);
        _apply = apply;
        Target = target;
        Tweens.Add(this);
    }

    public object? Target { get; private set; }
    public bool IsPlaying { get; private set; } = true;
    public bool IsPaused { get; set; }

    /// <summary>How fast it runs; sequences pass theirs on.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Whether it follows the real clock instead of game time.</summary>
    public bool Real { get; set; }

    protected virtual float Duration => _duration;
    internal float FullDuration => _delay + (_loops < 0 ? float.PositiveInfinity : Duration * _loops);

    /// <summary>Gives 0..1 (eased) over the time.</summary>
    public static Tween Play(float duration, Action<float> apply, object? target = null) => new(duration, apply, target);

    public static Tween Value(float from, float to, float duration, Action<float> set, object? target = null) =>
        Play(duration, t => set(from + (to - from) * t), target);

    /// <summary>Starts from the value that holds when the delay is over.</summary>
    public static Tween To(Func<float> get, Action<float> set, float to, float duration, object? target = null) =>
        FromHere(get, duration, (from, t) => set(from + (to - from) * t), target);

    public static Tween To(Func<Vector2> get, Action<Vector2> set, Vector2 to, float duration, object? target = null) =>
        FromHere(get, duration, (from, t) => set(from + (to - from) * t), target);

    public static Tween To(Func<Vector3> get, Action<Vector3> set, Vector3 to, float duration, object? target = null) =>
        FromHere(get, duration, (from, t) => set(from + (to - from) * t), target);

    public static Tween To(Func<Vector4> get, Action<Vector4> set, Vector4 to, float duration, object? target = null) =>
        FromHere(get, duration, (from, t) => set(from + (to - from) * t), target);

    public static Tween To(Func<Quaternion> get, Action<Quaternion> set, Quaternion to, float duration, object? target = null) =>
        FromHere(get, duration, (from, t) => set(Quaternion.Slerp(from, to, t)), target);

    public Tween Delay(float seconds) => With(() => _delay = seconds);
    public Tween Ease(Ease ease) => With(() => _ease = ease);
    public Tween OnStart(Action action) => With(() => _onStart += action);
    public Tween OnUpdate(Action action) => With(() => _onUpdate += action);
    public Tween OnComplete(Action action) => With(() => _onComplete += action);

    /// <summary>Repeats; -1 never ends.</summary>
    public Tween Loop(int times = -1, bool backAndForth = false) => With(() => (_loops, _backAndForth) = (times, backAndForth));

    /// <summary>Plays it from its beginning, delay included, also when it has ended.</summary>
    public void Restart()
    {
        Rewind();
        Tweens.Add(this);
    }

    /// <summary>Ends it where it is, without its completion.</summary>
    public void Kill() => IsPlaying = false;

    /// <summary>Jumps to the end and completes.</summary>
    public void Complete()
    {
        if (!IsPlaying)
            return;
        Begin();
        PlayRoundsUntil(_loops - 1);
        Apply(_backAndForth && _loops % 2 == 0 ? 0 : 1, Duration);
        if (IsPlaying)
            Finish();
    }

    internal virtual void KillFor(object target)
    {
        if (ReferenceEquals(Target, target))
            Kill();
    }

    internal void Step(float seconds)
    {
        if (!IsPlaying || IsPaused)
            return;
        // The target of a tween may be gone: then the change has no meaning left.
        if (Target is SceneObject { Destroyed: true } or Component { Destroyed: true } or Transform { Owner.Destroyed: true })
        {
            Kill();
            return;
        }
        _time += seconds * Speed;
        if (_time < _delay - Rounding)
            return;
        Begin();
        var played = Math.Max(0, _time - _delay);
        var done = _loops >= 0 && played >= Duration * _loops - Rounding;
        if (done)
        {
            Complete();
            return;
        }
        PlayRoundsUntil(Duration > 0 ? (int)(played / Duration) : 0);
        var within = Duration > 0 ? played - _round * Duration : 0;
        if (_backAndForth && _round % 2 == 1)
            within = Duration - within;
        Apply(Duration > 0 ? within / Duration : 1, within);
        _onUpdate?.Invoke();
    }

    internal virtual void Rewind() => (_time, _round, _started, IsPlaying, IsPaused) = (0, 0, false, true, false);

    protected virtual void Apply(float share, float seconds) => _apply?.Invoke(_ease(share));

    /// <summary>A round ends and the next begins.</summary>
    protected virtual void Turn() { }

    static Tween FromHere<T>(Func<T> get, float duration, Action<T, float> apply, object? target)
    {
        T from = default!;
        return Play(duration, t => apply(from, t), target).OnStart(() => from = get());
    }

    Tween With(Action change)
    {
        change();
        return this;
    }

    /// <summary>None is left out, however short they are.</summary>
    void PlayRoundsUntil(int round)
    {
        for (; _round < round; _round++)
            Turn();
    }

    void Begin()
    {
        if (_started)
            return;
        _started = true;
        _onStart?.Invoke();
    }

    void Finish()
    {
        _onUpdate?.Invoke();
        IsPlaying = false;
        _onComplete?.Invoke();
    }
}
