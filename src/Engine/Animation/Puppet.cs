namespace Movra.Runtime;

/// <summary>A movement of a puppet: its length in seconds, and how the parts stand after some of them.</summary>
public sealed record PuppetMove(string Name, float Duration, Action<float> Pose);

/// <summary>What is played on a track of a puppet.</summary>
public sealed class PuppetTrack(PuppetMove move, bool loops, float delay)
{
    public PuppetMove Move { get; } = move;
    public bool Loops { get; } = loops;
    public float Delay { get; internal set; } = delay;

    /// <summary>Seconds of the movement; below 0 the speed plays it backwards.</summary>
    public float Time { get; set; }
    public float Speed { get; set; } = 1;
    public bool IsOver { get; internal set; }
}

/// <summary>A thing whose parts are moved by name. Movements on several tracks go on at once, those of higher tracks last.</summary>
public sealed class Puppet : Component
{
    readonly List<PuppetTrack?> _tracks = [];

    public event Action<PuppetTrack>? Completed;

    public List<PuppetMove> Moves { get; } = [];
    public Action? RestPose { get; set; }

    /// <summary>For all tracks together.</summary>
    public float Speed { get; set; } = 1;

    public PuppetMove? Find(string name) => Moves.Find(move => move.Name == name);
    public PuppetTrack? On(int track) => track >= 0 && track < _tracks.Count ? _tracks[track] : null;

    public PuppetTrack Play(int track, PuppetMove move, bool loops = false, float delay = 0)
    {
        while (_tracks.Count <= track)
            _tracks.Add(null);
        return _tracks[track] = new PuppetTrack(move, loops, delay);
    }

    public void Clear(int track)
    {
        if (On(track) != null)
            _tracks[track] = null;
    }

    protected internal override void OnUpdate()
    {
        for (var i = 0; i < _tracks.Count; i++)
            if (_tracks[i] is { IsOver: false } track)
                Step(track);
    }

    void Step(PuppetTrack track)
    {
        var seconds = Runtime.Time.Delta * Speed;
        if (track.Delay > 0)
        {
            track.Delay -= seconds;
            return;
        }
        track.Time += seconds * track.Speed;
        var isOver = track.Speed >= 0 ? track.Time >= track.Move.Duration : track.Time <= 0;
        if (isOver && track.Loops)
            track.Time -= MathF.CopySign(track.Move.Duration, track.Speed);
        track.Move.Pose(Math.Clamp(track.Time, 0, track.Move.Duration));
        if (!isOver)
            return;
        track.IsOver = !track.Loops;
        Completed?.Invoke(track);
    }
}
