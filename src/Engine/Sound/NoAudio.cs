namespace Movra.Runtime;

/// <summary>Stands in where there is no sound device. Music takes its time, so that whoever waits for its end waits as long.</summary>
public sealed class NoAudio : IAudio
{
    sealed class Stream(string file)
    {
        public float Length { get; } = SoundClip.ReadLength(file);
        public double Start { get; set; } = double.NegativeInfinity;
        public bool Loops { get; set; }

        public float Position => (float)(Time.RealNow - Start);
        public bool IsPlaying => Start >= 0 && (Loops || Position < Length);
    }

    readonly Dictionary<int, Stream> _streams = [];
    int _lastStream;

    public int Load(string file) => 0;
    public void Play(int sound, float volume, float pitch) { }

    public int OpenStream(string file)
    {
        _streams[++_lastStream] = new Stream(file);
        return _lastStream;
    }

    public void CloseStream(int stream) => _streams.Remove(stream);
    public float PositionOf(int stream) => IsPlaying(stream) ? _streams[stream].Position % _streams[stream].Length : 0;
    public bool IsPlaying(int stream) => _streams.TryGetValue(stream, out var known) && known.IsPlaying;

    public void Start(int stream, bool loop)
    {
        if (_streams.TryGetValue(stream, out var known))
            (known.Start, known.Loops) = (Time.RealNow, loop);
    }

    public void SetVolume(int stream, float volume) { }
    public void Step() { }
}
