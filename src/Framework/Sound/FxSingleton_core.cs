using System.Collections;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Plays all short sounds, by name or by id. It lives from its first use until the program ends.</summary>
public sealed class FxSingleton_core : Component
{
    /// <summary>What the windows did last, while it has not been heard yet.</summary>
    enum WindowSound { NONE, SHOW, HIDE, REPLACE }

    const string Folder = "effects/";
    const float QuietestVolume = 0.01f;

    static FxSingleton_core? instance;

    readonly SoundClip?[] audioClips = [.. SoundType_core.GetAllAudioClipsNames().Select(Load)];

    /// <summary>The frame in which each sound began last.</summary>
    readonly Dictionary<SoundClip, int> begun = [];

    SoundSource audioSource = null!;
    WindowSound currentWindowSound;

    public delegate void OnSoundWithNameFinishedEventHandler(string soundName);
    public delegate void OnSoundWithIdFinishedEventHandler(int soundId);

    public static FxSingleton_core Instance => CreateFxSingletonIfNotExist();

    public static FxSingleton_core CreateFxSingletonIfNotExist() => instance.Exists() ? instance : instance = Create();

    /// <param name="onFinished">Called when the sound is over; never for a sound that there isn't.</param>
    public void PlayFx([ContentName("sound/effects/")] string soundName, OnSoundWithNameFinishedEventHandler? onFinished = null) =>
        Play(Find(soundName), onFinished == null ? null : () => onFinished(soundName));

    /// <inheritdoc cref="PlayFx(string, OnSoundWithNameFinishedEventHandler?)"/>
    public void PlayFx(int soundId, OnSoundWithIdFinishedEventHandler? onFinished = null) =>
        Play(audioClips.ElementAtOrDefault(soundId), onFinished == null ? null : () => onFinished(soundId));

    public float GetAudioClipLengthForSoundName(string soundName) => Find(soundName)?.Length ?? 0;

    /// <summary>However many windows open and close within two frames, one sound is heard: that of the last.</summary>
    public void PlayWindowOpenFx() => RequestWindowSound(WindowSound.SHOW);

    /// <inheritdoc cref="PlayWindowOpenFx"/>
    public void PlayWindowCloseFx() => RequestWindowSound(WindowSound.HIDE);

    protected override void OnCreated() => GlobalPrefs_core.Instance.OnSoundFxOnPrefsChanged += SetVolume;
    protected override void OnDestroyed() => GlobalPrefs_core.Instance.OnSoundFxOnPrefsChanged -= SetVolume;

    static FxSingleton_core Create()
    {
        var player = new SceneObject("SoundFx");
        player.Persist();
        var source = player.Add<SoundSource>();
        return player.Add<FxSingleton_core>(it =>
        {
            it.audioSource = source;
            it.SetVolume(GlobalPrefs_core.Instance.SoundFxVolume);
        });
    }

    static SoundClip? Load(string name)
    {
        var clip = Sounds.Get(Folder + name);
        if (clip == null)
            DebugLogger_core.LogWarning($"W folderze projektu zabrakło pliku dźwiękowego {Folder}{name}");
        return clip;
    }

    void SetVolume(float volume) => (audioSource.Volume, audioSource.Muted) = (volume, volume < QuietestVolume);

    /// <summary>Sounds without an id are found as well.</summary>
    static SoundClip? Find(string soundName) => Sounds.Get(Folder + soundName);

    void Play(SoundClip? clip, Action? onFinished)
    {
        if (clip == null)
            return;
        // Several may ask for it at once, such as those who refuse a press and those who tell why. That would only be louder.
        if (begun.GetValueOrDefault(clip, -1) != Time.Frame)
            audioSource.PlayOnce(clip);
        begun[clip] = Time.Frame;
        if (onFinished != null)
            Routines.After(clip.Length, onFinished, linkedTo: Owner);
    }

    void RequestWindowSound(WindowSound sound)
    {
        var isWaiting = currentWindowSound != WindowSound.NONE;
        currentWindowSound = sound;
        if (!isWaiting)
            Routines.Run(PlayWindowSound(), linkedTo: Owner);
    }

    IEnumerator PlayWindowSound()
    {
        yield return Wait.EndOfFrame;
        yield return null;
        yield return Wait.EndOfFrame;
        PlayFx(currentWindowSound switch
        {
            WindowSound.SHOW => SoundType_core.WindowShow,
            WindowSound.HIDE => SoundType_core.WindowHide,
            _ => SoundType_core.WindowReplace,
        });
        currentWindowSound = WindowSound.NONE;
    }
}
