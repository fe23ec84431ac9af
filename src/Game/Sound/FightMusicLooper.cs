using System.Collections;
using Movra.Logic;
using Movra.Managers;

namespace Movra.Game.View;

/// <summary>The music of the watch. Through the rest of the night it goes on unheard.</summary>
public sealed class FightMusicLooper : MusicLooper_Core
{
    /// <summary>1 during the watch, else 0.</summary>
    float expectedMultiper;

    public void OnGameStateChanged(GameModel model)
    {
        var multiplier = model.CurrentPhase == GamePhaseType.Watch ? 1 : 0;
        if (expectedMultiper == multiplier)
            return;
        expectedMultiper = multiplier;
        if (multiplier > 0)
            FadeIn(fadeDuration);
        else
            FadeOut(fadeDuration);
    }

    protected override void OnMusicOnPrefsChanged(float volume) => base.OnMusicOnPrefsChanged(expectedMultiper * volume);

    protected override IEnumerator proceedFadingIn(float duration)
    {
        var volume = expectedMultiper * GlobalPrefs_core.Instance.MusicVolume;
        if (audioSource.Volume != volume)
            yield return Fade(volume, duration);
    }
}
