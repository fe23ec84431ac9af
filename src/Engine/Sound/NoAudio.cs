namespace Movra.Runtime;

/// <summary>Stands in where there is no sound device.</summary>
public sealed class NoAudio : IAudio
{
    public float Volume { set { } }
    public int Load(string file) => 0;
    public void Play(int sound, float volume, float pitch) { }
    public int OpenStream(string file) => 0;
    public void CloseStream(int stream) { }
    public float PositionOf(int stream) => 0;
    public bool IsPlaying(int stream) => false;
    public void Start(int stream, bool loop) { }
    public void SetVolume(int stream, float volume) { }
    public void Step() { }
}
