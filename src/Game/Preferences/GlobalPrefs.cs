using static Movra.Logic.GlobalPrefs_core;

namespace Movra.Logic;

/// <summary>The settings of picture and sound that this game adds to the framework's. Every read goes to the store.</summary>
public sealed class GlobalPrefs
{
    static GlobalPrefs? instance;

    public event OnCustomFloatPrefsChangedHandler? OnAmbientPrefsChanged;
    public event OnCustomFloatPrefsChangedHandler? OnSaturationPrefsChanged;
    public event OnCustomFloatPrefsChangedHandler? OnBrightnessPrefsChanged;
    public event OnCustomFloatPrefsChangedHandler? OnContrastPrefsChanged;

    public static GlobalPrefs Instance => instance ??= new();

    public float AmbientVolume
    {
        get => SaveDataHandler_core.GetFloat("AmbientVolume", 0.5f);
        set
        {
            SaveDataHandler_core.SetFloat("AmbientVolume", value);
            OnAmbientPrefsChanged?.Invoke(value);
        }
    }

    public bool CameraShakeOn
    {
        get => getBool("CameraShake", true);
        set
        {
            if (CameraShakeOn != value)
                saveBool("CameraShake", value);
        }
    }

    public float Saturation
    {
        get => SaveDataHandler_core.GetFloat("Saturation");
        set
        {
            SaveDataHandler_core.SetFloat("Saturation", value);
            OnSaturationPrefsChanged?.Invoke(value);
        }
    }

    public float UIScalingNormalized
    {
        get => SaveDataHandler_core.GetFloat("UIScalingNormalized", 1);
        set => SaveDataHandler_core.SetFloat("UIScalingNormalized", value);
    }

    public float Brightness
    {
        get => SaveDataHandler_core.GetFloat("Brightness");
        set
        {
            SaveDataHandler_core.SetFloat("Brightness", value);
            OnBrightnessPrefsChanged?.Invoke(value);
        }
    }

    public float Contrast
    {
        get => SaveDataHandler_core.GetFloat("Contrast");
        set
        {
            SaveDataHandler_core.SetFloat("Contrast", value);
            OnContrastPrefsChanged?.Invoke(value);
        }
    }

    public bool getBool(string key, bool defaultValue) => GlobalPrefs_core.Instance.getBool(key, defaultValue);

    public void saveBool(string key, bool value) => GlobalPrefs_core.Instance.saveBool(key, value);
}
