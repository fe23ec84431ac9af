/*
 * Holds the picture quality for the whole program in one lazily made instance. At first use it
 * loads the platform defaults from an asset, then takes the saved choice if it is a valid level,
 * else the default. SetQualitySetting and ResetQualitySetting change both the current level and
 * the preference, while assigning QualitySetting changes only the current level.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Movra.Platform;
using static Movra.Logic.PlatformVerifier;

namespace Movra.Logic;

/// <summary>How rich the picture is: the player's choice, or the platform's default as long as there is none.</summary>
public sealed partial class QualitySettings_core
{
    const string dictionaryFileName = "Configuration Data/QualitySettings";
    const string qualitySettingKey = "qs";
    const TestingDeveloper DeveloperOfSlowDevices = TestingDeveloper.Developer2;

    /// <summary>
    /// Shared with WriteDefaultSettings, so that the table is read with the options it was written
    /// with, enums by name.
    /// </summary>
    static readonly JsonSerializerOptions Json = new() { Converters = { new JsonStringEnumConverter() } };
    static QualitySettings_core? instance;

    readonly Dictionary<PlatformType, QualitySetting_core>? defaultSettings;

    QualitySettings_core()
    {
        // Must come first, because DefaultSetting reads this table.
        defaultSettings = LoadDefaults();
        var saved = (QualitySetting_core)Preferences.GetInt(qualitySettingKey);
        // A number outside the enum, such as 7, counts as no choice, just like INVALID.
        QualitySetting = Enum.IsDefined(saved) && saved != QualitySetting_core.INVALID ? saved : DefaultSetting;
    }

    public enum QualitySetting_core { INVALID = 0, LOW = 1, MEDIUM = 2, HIGH = 3 }

    public static QualitySettings_core Instance => instance ??= new();

    public QualitySetting_core QualitySetting { get; set; }

    public void SetQualitySetting(QualitySetting_core level)
    {
        if (level == QualitySetting_core.INVALID)
            return;
        QualitySetting = level;
        Preferences.SetInt(qualitySettingKey, (int)level);
    }

    public void ResetQualitySetting()
    {
        QualitySetting = DefaultSetting;
        // Stores INVALID and not the default's level, so the next start works out the default
        // afresh.
        Preferences.SetInt(qualitySettingKey, (int)QualitySetting_core.INVALID);
    }

    /// <summary>
    /// The slow-device developer comes first, then the platform's entry; HIGH applies when the
    /// table or the entry is missing.
    /// </summary>
    QualitySetting_core DefaultSetting => TestSettings_core.TestingDeveloper == DeveloperOfSlowDevices
        ? QualitySetting_core.LOW
        : defaultSettings?.GetValueOrDefault(CurrentPlatformType, QualitySetting_core.HIGH) ?? QualitySetting_core.HIGH;

    /// <summary>
    /// Malformed JSON is logged and gives null, so the game still starts with the fallback level.
    /// </summary>
    static Dictionary<PlatformType, QualitySetting_core>? LoadDefaults()
    {
        try
        {
            return Assets.Text(dictionaryFileName) is { } json
                ? JsonSerializer.Deserialize<Dictionary<PlatformType, QualitySetting_core>>(json, Json)
                : null;
        }
        catch (JsonException error)
        {
            DebugLogger_core.LogError($"{dictionaryFileName} can't be read: {error.Message}");
            return null;
        }
    }
}
