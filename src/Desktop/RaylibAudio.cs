using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Movra.Platform;
using Movra.Runtime;
using Raylib_cs;

namespace Movra.Desktop;

/// <summary>Plays sounds through the system's sound device. Effects of one kind may overlap.</summary>
sealed unsafe partial class RaylibAudio : IAudio
{
    const int VoicesOfASound = 4;

    /// <summary>Samples that are read ahead, so that a slow frame leaves no gap in the music.</summary>
    const int ReadAhead = 16384;

    readonly List<Raylib_cs.Sound[]> _sounds = [[]];
    readonly List<int> _nextVoice = [0];
    readonly Dictionary<int, Music> _streams = [];
    int _lastStream;

    /// <summary>Opens the device; without one the game stays silent.</summary>
    public static IAudio Open()
    {
        SilenceAlsa();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(GameWindow.LogLevel);
        if (!Raylib.IsAudioDeviceReady())
        {
            DevConsole.LogWarning("There is no sound device: the game plays in silence.");
            return new NoAudio();
        }
        Raylib.SetAudioStreamBufferSizeDefault(ReadAhead);
        return new RaylibAudio();
    }

    public int Load(string file)
    {
        var sound = RaylibFile.Open(file, Raylib.LoadSound);
        if (sound.FrameCount == 0)
            return 0;
        var voices = new Raylib_cs.Sound[VoicesOfASound];
        voices[0] = sound;
        for (var i = 1; i < VoicesOfASound; i++)
            voices[i] = Raylib.LoadSoundAlias(sound);
        _sounds.Add(voices);
        _nextVoice.Add(0);
        return _sounds.Count - 1;
    }

    public void Play(int sound, float volume, float pitch)
    {
        if (sound == 0)
            return;
        var voice = _sounds[sound][_nextVoice[sound]++ % VoicesOfASound];
        Raylib.SetSoundVolume(voice, volume);
        Raylib.SetSoundPitch(voice, pitch);
        Raylib.PlaySound(voice);
    }

    public int OpenStream(string file)
    {
        var stream = RaylibFile.Open(file, Raylib.LoadMusicStream);
        if (stream.FrameCount == 0)
            return 0;
        _streams[++_lastStream] = stream;
        return _lastStream;
    }

    public void CloseStream(int stream)
    {
        if (_streams.Remove(stream, out var music))
            Raylib.UnloadMusicStream(music);
    }

    public float PositionOf(int stream) => _streams.TryGetValue(stream, out var music) ? Raylib.GetMusicTimePlayed(music) : 0;

    public bool IsPlaying(int stream) => _streams.TryGetValue(stream, out var music) && Raylib.IsMusicStreamPlaying(music);

    public void Start(int stream, bool loop)
    {
        if (!_streams.TryGetValue(stream, out var music))
            return;
        _streams[stream] = music = music with { Looping = loop };
        Raylib.PlayMusicStream(music);
    }

    public void SetVolume(int stream, float volume)
    {
        if (_streams.TryGetValue(stream, out var music))
            Raylib.SetMusicVolume(music, volume);
    }

    public void Step()
    {
        foreach (var music in _streams.Values)
            Raylib.UpdateMusicStream(music);
    }

    /// <summary>The Linux sound library reports every device it tries and fails to open; one line of ours says enough.</summary>
    static void SilenceAlsa()
    {
        try
        {
            if (OperatingSystem.IsLinux())
                SetAlsaErrorHandler(&IgnoreError);
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
        {
        }
    }

    [LibraryImport("libasound.so.2", EntryPoint = "snd_lib_error_set_handler")]
    private static partial int SetAlsaErrorHandler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void IgnoreError(byte* file, int line, byte* function, int error, byte* format) { }
}
