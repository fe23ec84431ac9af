namespace Movra.Runtime;

/// <summary>The sound device. Without one, <see cref="NoAudio"/> keeps quiet.</summary>
/// <remarks>Handles are 0 for what can't be played; using 0 is harmless.</remarks>
public interface IAudio
{
    /// <summary>Loads a short sound as a whole.</summary>
    int Load(string file);

    /// <summary>Plays a sound once, over others of the same kind.</summary>
    void Play(int sound, float volume = 1, float pitch = 1);

    /// <summary>Opens a file that is read while it plays.</summary>
    int OpenStream(string file);
    void CloseStream(int stream);
    float PositionOf(int stream);
    bool IsPlaying(int stream);
    void Start(int stream, bool loop);
    void SetVolume(int stream, float volume);

    /// <summary>Feeds what is playing; called every frame.</summary>
    void Step();
}
