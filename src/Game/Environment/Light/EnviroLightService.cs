using System.Collections;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Lights the camp in one of its moods and fades from one to the next.</summary>
public sealed class EnviroLightService : Component, IEnviroLightService
{
    const float FADE_DURATION = 2;

    EnviroLightSetupType _lastLightSetup, _currentLightSetup;
    Routine? _fadeRoutine;

    public Light DirectionalLight { get; set; } = null!;
    public Light BonfireLight { get; set; } = null!;
    public LightNoise_core BonfireNoise { get; set; } = null!;

    public Dictionary<EnviroLightSetupType, EnviroMood> Moods { get; } = [];

    public EnviroLightSetupType CurrentLightSetup
    {
        get => _currentLightSetup;
        set
        {
            if (_currentLightSetup == value)
                return;
            _currentLightSetup = value;
            Refresh();
        }
    }

    protected override void OnStarted() => Apply(_currentLightSetup);

    void Refresh()
    {
        var previous = _lastLightSetup;
        if (previous == _currentLightSetup)
            return;
        _lastLightSetup = _currentLightSetup;
        _fadeRoutine?.Stop();
        if (previous == EnviroLightSetupType.NoType)
            Apply(_currentLightSetup);
        else
            _fadeRoutine = Routines.Run(Fade(MoodOf(previous), MoodOf(_currentLightSetup)), linkedTo: Owner);
    }

    /// <summary>Until somebody asks for a mood, the camp is lit as in the menu.</summary>
    EnviroMood MoodOf(EnviroLightSetupType setup) =>
        Moods[setup == EnviroLightSetupType.NoType ? EnviroLightSetupType.Menu : setup];

    void Apply(EnviroLightSetupType setup)
    {
        foreach (var (type, mood) in Moods)
        {
            mood.Tools.Owner.SetActive(type == setup);
            mood.Lights.SetLightIntensity(type == setup ? 1 : 0);
        }
        Shine(MoodOf(setup).Lights.DirectionalLight, MoodOf(setup).Lights.BonfireLight);
    }

    IEnumerator Fade(EnviroMood from, EnviroMood to)
    {
        // A fade that was broken off may have left other lights on.
        foreach (var mood in Moods.Values)
            mood.Lights.SetLightIntensity(0);
        for (var elapsed = 0f; elapsed < FADE_DURATION; elapsed += Time.Delta)
        {
            var share = elapsed / FADE_DURATION;
            EnviroLightningTools.SetLerp(from.Tools, to.Tools, share);
            from.Lights.SetLightIntensity(1 - share);
            to.Lights.SetLightIntensity(share);
            Shine(Glow.Lerp(from.Lights.DirectionalLight, to.Lights.DirectionalLight, share),
                Glow.Lerp(from.Lights.BonfireLight, to.Lights.BonfireLight, share));
            yield return null;
        }
        to.Tools.Refresh();
        Apply(_currentLightSetup);
    }

    void Shine(Glow moon, Glow fire)
    {
        (DirectionalLight.Colour, DirectionalLight.Intensity) = (moon.Colour, moon.Intensity);
        (BonfireLight.Colour, BonfireLight.Intensity) = (fire.Colour, fire.Intensity);
        BonfireNoise.SetDefaultIntensity(fire.Intensity);
        BonfireNoise.SetDefaultColor(fire.Colour);
    }
}
