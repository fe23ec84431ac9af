using Movra.Platform;
using Movra.Runtime;
using Raylib_cs;

namespace Movra.Desktop;

/// <summary>Plays sounds through the system's sound device. Effects of one kind may overlap.</summary>
sealed class RaylibAudio : IAudio
{
    const int VoicesOfASound = 4;

    readonly List<Raylib_cs.Sound[]> _sounds = [[]];
    readonly List<Music> _music = [default];
    readonly List<int> _nextVoice = [0];

    /// <summary>Opens the device; without one the game stays silent.</summary>
    public static IAudio Open()
    {
        Raylib.InitAudioDevice();
        if (Raylib.IsAudioDeviceReady())
            return new RaylibAudio();
        DevConsole.LogWarning("There is no sound device: the game plays in silence.");
        return new NoAudio();
    }

    public int Load(string file)
    {
        var sound = Raylib.LoadSound(file);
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

    public float LengthOf(int sound) => sound == 0 ? 0 : _sounds[sound][0].FrameCount / (float)_sounds[sound][0].Stream.SampleRate;

    public void Play(int sound, float volume, float pitch)
    {
        if (sound == 0)
            return;
        var voice = _sounds[sound][_nextVoice[sound]++ % VoicesOfASound];
        Raylib.SetSoundVolume(voice, volume);
        Raylib.SetSoundPitch(voice, pitch);
        Raylib.PlaySound(voice);
    }

    public int OpenMusic(string file)
    {
        var music = Raylib.LoadMusicStream(file);
        if (music.FrameCount == 0)
            return 0;
        _music.Add(music);
        return _music.Count - 1;
    }

    public float MusicLength(int music) => music == 0 ? 0 : Raylib.GetMusicTimeLength(_music[music]);
    public float MusicPosition(int music) => music == 0 ? 0 : Raylib.GetMusicTimePlayed(_music[music]);

    public void PlayMusic(int music, bool loop)
    {
        if (music == 0)
            return;
        _music[music] = _music[music] with { Looping = loop };
        Raylib.PlayMusicStream(_music[music]);
    }

    public void StopMusic(int music)
    {
        if (music != 0)
            Raylib.StopMusicStream(_music[music]);
    }

    public void SetMusicVolume(int music, float volume)
    {
        if (music != 0)
            Raylib.SetMusicVolume(_music[music], volume);
    }

    public void Step()
    {
        for (var i = 1; i < _music.Count; i++)
            if (Raylib.IsMusicStreamPlaying(_music[i]))
                Raylib.UpdateMusicStream(_music[i]);
    }
}
