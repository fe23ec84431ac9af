namespace Movra.Runtime;

/// <summary>The sound device. Without one, <see cref="NoAudio"/> keeps quiet.</summary>
public interface IAudio
{
    /// <summary>Loads a sound file; 0 when it can't be played.</summary>
    int Load(string file);
    float LengthOf(int sound);

    /// <summary>Plays a sound once, over others of the same kind.</summary>
    void Play(int sound, float volume = 1, float pitch = 1);

    /// <summary>Opens a long file that is read while it plays; 0 when it can't be.</summary>
    int OpenMusic(string file);
    float MusicLength(int music);
    float MusicPosition(int music);
    void PlayMusic(int music, bool loop);
    void StopMusic(int music);
    void SetMusicVolume(int music, float volume);

    /// <summary>Feeds running music; called every frame.</summary>
    void Step();
}

public sealed class NoAudio : IAudio
{
    public int Load(string file) => 0;
    public float LengthOf(int sound) => 0;
    public void Play(int sound, float volume, float pitch) { }
    public int OpenMusic(string file) => 0;
    public float MusicLength(int music) => 0;
    public float MusicPosition(int music) => 0;
    public void PlayMusic(int music, bool loop) { }
    public void StopMusic(int music) { }
    public void SetMusicVolume(int music, float volume) { }
    public void Step() { }
}
