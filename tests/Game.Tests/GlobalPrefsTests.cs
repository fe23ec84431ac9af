using Movra.Logic;
using Movra.Platform;

namespace Movra.Tests;

public sealed class GlobalPrefsTests : IDisposable
{
    readonly PlayerFiles _files = new(withContent: true);
    readonly GlobalPrefs _prefs = GlobalPrefs.Instance;

    public void Dispose() => _files.Dispose();

    [Fact]
    public void A_new_player_has_the_defaults()
    {
        Assert.Equal((0.5f, true, 1f), (_prefs.AmbientVolume, _prefs.CameraShakeOn, _prefs.UIScalingNormalized));
        Assert.Equal((0f, 0f, 0f), (_prefs.Saturation, _prefs.Brightness, _prefs.Contrast));
    }

    [Fact]
    public void The_picture_hears_each_value_even_the_same_one_again()
    {
        var heard = new List<(string, float)>();
        void Saturate(float value) => heard.Add(("saturation", value));
        void Brighten(float value) => heard.Add(("brightness", value));
        void Contrast(float value) => heard.Add(("contrast", value));
        _prefs.OnSaturationPrefsChanged += Saturate;
        _prefs.OnBrightnessPrefsChanged += Brighten;
        _prefs.OnContrastPrefsChanged += Contrast;
        _prefs.Saturation = -0.5f;
        _prefs.Brightness = _prefs.Brightness = 0.25f;
        _prefs.Contrast = 1;
        _prefs.OnSaturationPrefsChanged -= Saturate;
        _prefs.OnBrightnessPrefsChanged -= Brighten;
        _prefs.OnContrastPrefsChanged -= Contrast;
        Assert.Equal([("saturation", -0.5f), ("brightness", 0.25f), ("brightness", 0.25f), ("contrast", 1)], heard);
    }

    [Fact]
    public void Settings_last_and_an_unchanged_switch_writes_nothing()
    {
        _prefs.CameraShakeOn = true;
        Assert.False(Preferences.HasKey("CameraShake"));

        _prefs.CameraShakeOn = false;
        _prefs.AmbientVolume = 0.75f;
        Preferences.Save();
        Preferences.Reload();
        Assert.Equal((false, 0.75f), (_prefs.CameraShakeOn, _prefs.AmbientVolume));
    }
}
