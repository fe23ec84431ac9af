/*
 * Loops a night track and scales it, together with the fire's loudness, by the player's ambient
 * volume. Build hands over the source and the fire, OnStarted applies the stored volume before
 * playback begins, and a subscription held from creation to destruction passes on later changes.
 */
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The fire and the night, as loud as the player wants to hear them.</summary>
sealed class CampSounds : Component
{
    const float LoudnessOfNight = 0.7f;

    SoundSource _night = null!;

    public Campfire Fire { get; set; } = null!;

    public static void Build(SceneObject parent, Campfire fire)
    {
        var sounds = new SceneObject("Sounds", parent);
        var night = sounds.Add<SoundSource>(it => (it.Clip, it.Loops) = (Sounds.Get("music/loop-night"), true));
        sounds.Add<CampSounds>(it => (it._night, it.Fire) = (night, fire));
    }

    protected override void OnCreated() => GlobalPrefs.Instance.OnAmbientPrefsChanged += SetVolume;
    protected override void OnDestroyed() => GlobalPrefs.Instance.OnAmbientPrefsChanged -= SetVolume;

    protected override void OnStarted()
    {
        SetVolume(GlobalPrefs.Instance.AmbientVolume);
        _night.Play();
    }

    /// <summary>
    /// At a volume of 0.5 the night plays at 0.35, the fire at 0.5.
    /// </summary>
    void SetVolume(float volume) => (_night.Volume, Fire.Loudness) = (LoudnessOfNight * volume, volume);
}
