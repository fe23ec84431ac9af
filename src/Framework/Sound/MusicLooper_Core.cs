/*
 * Plays the clips of audioClips one after another through a single SoundSource. OnEnabled starts
 * the first piece; from then on OnUpdate polls the source each frame, starts the fade out near the
 * end of a piece, counts the silence after it and calls PlayNext once Pause has passed. The flags
 * fadingIn and fadingOut tell which fade is running, so that polling and volume changes don't
 * disturb it, and StopFade clears them before another fade begins.
 */
using System.Collections;
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Plays its music for ever, in a new order each time round, and fades from piece to piece.</summary>
public class MusicLooper_Core : Component
{
    /// <summary>
    /// What is left of the current round, as indices into audioClips; PlayNext takes from the front
    /// and draws a new round when it is empty.
    /// </summary>
    readonly List<int> soundtrackSet = [];
    bool fadingIn, fadingOut;
    /// <summary>
    /// -1 equals no index, so the first round is played as it was shuffled.
    /// </summary>
    int currentMusicIndex = -1;
    float _silentFor;
    Routine? fade;

    public List<SoundClip> audioClips = [];
    public SoundSource audioSource = null!;

    /// <summary>Seconds.</summary>
    public float fadeDuration = AnimationsConsts_core.MusicFadeDuration;

    /// <summary>Seconds of silence from piece to piece.</summary>
    public float Pause { get; set; }

    public void FadeIn(float duration)
    {
        if (fadingIn)
            return;
        StopFade();
        fadingIn = true;
        fade = Run(UntilFaded(proceedFadingIn(duration)));
    }

    public void FadeOut(float duration)
    {
        if (fadingOut)
            return;
        StopFade();
        fadingOut = true;
        fade = Run(UntilFaded(audioSource.FadeTo(0, duration)));
    }

    /// <summary>Holds at once, unless the music is just fading out.</summary>
    protected virtual void OnMusicOnPrefsChanged(float volume)
    {
        if (fadingOut)
            return;
        StopFade();
        audioSource.Volume = volume;
    }

    protected virtual IEnumerator proceedFadingIn(float duration)
    {
        audioSource.Volume = 0;
        yield return Fade(GlobalPrefs_core.Instance.MusicVolume, duration);
    }

    /// <summary>Grows slowly first, as ears would have it.</summary>
    protected Tween Fade(float volume, float duration) => audioSource.FadeTo(volume, duration).Ease(Eases.InQuad);

    protected override void OnCreated()
    {
        (audioSource.Volume, audioSource.Loops, audioSource.Muted) = (0, false, false);
        GlobalPrefs_core.Instance.OnMusicOnPrefsChanged += OnMusicOnPrefsChanged;
    }

    protected override void OnDestroyed() => GlobalPrefs_core.Instance.OnMusicOnPrefsChanged -= OnMusicOnPrefsChanged;

    protected override void OnEnabled() => PlayNext();

    protected override void OnUpdate()
    {
        if (audioClips.Count == 0)
            return;
        // The fade out starts as soon as the rest of the piece fits into fadeDuration: with 3
        // seconds, a piece of 120 starts fading at 117. With 0 it plays to its end at full volume.
        if (!audioSource.IsPlaying)
        {
            _silentFor += Time.RealDelta;
            if (!fadingOut && _silentFor >= Pause)
                PlayNext();
        }
        else if (fadeDuration > 0 && !fadingIn && !fadingOut && audioSource.Clip!.Length - audioSource.Position <= fadeDuration)
            FadeOut(fadeDuration);
    }

    protected override void OnQuit()
    {
        StopFade();
        audioSource.Stop();
    }

    /// <summary>
    /// Counts the pause as already over, so the next update that finds the source silent goes on.
    /// If a piece is still playing, the pause after it is skipped, as only PlayNext resets the
    /// count.
    /// </summary>
    protected void EndPause() => _silentFor = Pause;

    void PlayNext()
    {
        if (audioClips.Count == 0)
            return;
        _silentFor = 0;
        if (soundtrackSet.Count == 0)
            DrawPass();
        currentMusicIndex = soundtrackSet[0];
        soundtrackSet.RemoveAt(0);
        audioSource.Clip = audioClips[currentMusicIndex];
        audioSource.Play();
        // Needed although FadeIn stops fades too: with fadingIn still set, FadeIn would return
        // before it got there, and the new piece would start without its own fade.
        StopFade();
        FadeIn(fadeDuration);
    }

    /// <summary>All pieces in any order, but never the one that was just heard at the beginning.</summary>
    void DrawPass()
    {
        var order = Enumerable.Range(0, audioClips.Count).ToArray();
        Random.Shared.Shuffle(order);
        // After piece 2, the order 2, 0, 1 becomes 0, 2, 1. A single piece has nothing to swap
        // with and simply repeats.
        if (order.Length > 1 && order[0] == currentMusicIndex)
            (order[0], order[1]) = (order[1], order[0]);
        soundtrackSet.AddRange(order);
    }

    IEnumerator UntilFaded(object steps)
    {
        yield return steps;
        // Reached when a fade runs to its end; for one that is cut short, StopFade clears the
        // flags.
        fadingIn = fadingOut = false;
    }

    void StopFade()
    {
        fade?.Stop();
        Tweens.Kill(audioSource);
        fadingIn = fadingOut = false;
    }
}
