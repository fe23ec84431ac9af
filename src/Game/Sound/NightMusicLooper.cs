using System.Collections;
using Movra.Logic;
using Movra.Managers;

namespace Movra.Game.View;

/// <summary>Music for a part of the night. Through the rest of it the music goes on unheard.</summary>
public abstract class NightMusicLooper : MusicLooper_Core
{
    /// <summary>Seconds in which only the camp is heard, so that the next tune is welcome.</summary>
    const float FireAndNight = 30;

    /// <summary>1 while the music is heard, else 0.</summary>
    float expectedMultiper;

    protected NightMusicLooper() => Pause = FireAndNight;

    public void OnGameStateChanged(GameModel model)
    {
        // The end has music of its own.
        var multiplier = IsHeardIn(model.CurrentPhase) && model.GetFirstExpected() is not GameOverEAD ? 1 : 0;
        if (expectedMultiper == multiplier)
            return;
        expectedMultiper = multiplier;
        if (multiplier > 0)
        {
            EndPause();
            FadeIn(fadeDuration);
        }
        else
            FadeOut(fadeDuration);
    }

    protected abstract bool IsHeardIn(GamePhaseType phase);

    protected override void OnMusicOnPrefsChanged(float volume) => base.OnMusicOnPrefsChanged(expectedMultiper * volume);

    protected override IEnumerator proceedFadingIn(float duration)
    {
        var volume = expectedMultiper * GlobalPrefs_core.Instance.MusicVolume;
        if (audioSource.Volume != volume)
            yield return Fade(volume, duration);
    }
}
