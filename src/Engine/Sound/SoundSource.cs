namespace Movra.Runtime;

/// <summary>Plays long sounds, one at a time: music, or the fire. Short ones may sound over them.</summary>
public sealed class SoundSource : Component
{
    int _stream;

    /// <summary>What is played next; what is heard already goes on until then.</summary>
    public SoundClip? Clip { get; set; }
    public bool Loops { get; set; }

    public float Volume
    {
        get;
        set
        {
            field = value;
            SetVolume();
        }
    } = 1;

    public bool Muted
    {
        get;
        set
        {
            field = value;
            SetVolume();
        }
    }

    public bool IsPlaying => Devices.Audio.IsPlaying(_stream);

    /// <summary>Seconds since the beginning of the sound.</summary>
    public float Position => Devices.Audio.PositionOf(_stream);

    public void Play()
    {
        Stop();
        if (Clip == null)
            return;
        _stream = Devices.Audio.OpenStream(Clip.File);
        SetVolume();
        Devices.Audio.Start(_stream, Loops);
    }

    /// <summary>Plays a short sound over everything else, as loud as the source is.</summary>
    public void PlayOnce(SoundClip clip) => Sounds.Play(clip, Muted ? 0 : Volume);

    public void Stop()
    {
        Devices.Audio.CloseStream(_stream);
        _stream = 0;
    }

    protected internal override void OnDisabled() => Stop();

    void SetVolume() => Devices.Audio.SetVolume(_stream, Muted ? 0 : Volume);
}
