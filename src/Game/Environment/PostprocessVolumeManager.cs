using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Colours the whole picture as the player has set it.</summary>
public sealed class PostprocessVolumeManager : Component
{
    /// <summary>Stops of light for one step of brightness.</summary>
    const float ExposureOfBrightness = 0.1f;

    protected override void OnCreated()
    {
        GlobalPrefs.Instance.OnSaturationPrefsChanged += SetSaturation;
        GlobalPrefs.Instance.OnBrightnessPrefsChanged += SetBrightness;
        GlobalPrefs.Instance.OnContrastPrefsChanged += SetContrast;
    }

    protected override void OnStarted()
    {
        SetSaturation(GlobalPrefs.Instance.Saturation);
        SetBrightness(GlobalPrefs.Instance.Brightness);
        SetContrast(GlobalPrefs.Instance.Contrast);
    }

    protected override void OnDestroyed()
    {
        GlobalPrefs.Instance.OnSaturationPrefsChanged -= SetSaturation;
        GlobalPrefs.Instance.OnBrightnessPrefsChanged -= SetBrightness;
        GlobalPrefs.Instance.OnContrastPrefsChanged -= SetContrast;
    }

    static void SetSaturation(float value) => ColourPass.Saturation = value;
    static void SetBrightness(float value) => ColourPass.Exposure = value * ExposureOfBrightness;
    static void SetContrast(float value) => ColourPass.Contrast = value;
}
