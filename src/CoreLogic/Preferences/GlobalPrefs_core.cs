/*
 * Holds the player's settings as entries of SaveDataHandler_core, behind one shared instance. A
 * getter supplies the default for a missing entry; a setter writes first and then raises its
 * event, if it has one, so that handlers already read the new value. Most flags are written
 * through saveBoolIfChanged, which leaves the store alone when the value stays the same.
 * AnimationTimeScale is the setting that is also cached in memory, so its entry must not be
 * written past the property.
 */
using Movra.Managers;

namespace Movra.Logic;

public enum SecretTestingLevel { NoTest = 0, ShallowAccess = 1, RestrictedAccess = 2, FullAccess = 3 }

/// <summary>The player's settings and the framework's small lasting facts. Every read goes to the store.</summary>
public sealed partial class GlobalPrefs_core
{
    static GlobalPrefs_core? instance;

    /// <summary>
    /// Below 0 means not read yet; the next read of AnimationTimeScale then takes the value from
    /// the store.
    /// </summary>
    float animationTimeScaleCache = -1;

    public delegate void OnCustomFloatPrefsChangedHandler(float value);
    public delegate void OnCustomBoolPrefsChangedHandler(bool value);

    /// <summary>
    /// Despite the name, handlers get the volume itself, not whether the music is on.
    /// </summary>
    public event OnCustomFloatPrefsChangedHandler? OnMusicOnPrefsChanged;
    public event OnCustomFloatPrefsChangedHandler? OnSoundFxOnPrefsChanged;

    /// <summary>The display follows: 60 frames a second, or 30 with every second refresh of the screen.</summary>
    public event OnCustomBoolPrefsChangedHandler? OnForce60FPSPrefsChanged;
    public event OnCustomBoolPrefsChangedHandler? OnBoardAnimationsPrefsChanged;
    public event OnCustomBoolPrefsChangedHandler? OnColorblindModePrefsChanged;
    public event Action? OnLanguagePrefsChanged;

    /// <summary>
    /// Created at the first use and kept, so that subscribers and setters meet on the same object.
    /// </summary>
    public static GlobalPrefs_core Instance => instance ??= new();

    /// <summary>Never stored.</summary>
    public SecretTestingLevel SecretTestingLevel { get; set; } = SecretTestingLevel.NoTest;

    public void EnableSecretTesting(SecretTestingLevel level) => SecretTestingLevel = level;

    /// <summary>Forgets all that is kept here, also what the player has achieved. Whatever follows a setting hears of the first value.</summary>
    public void DeleteAll()
    {
        // The store has to be emptied before the events, since the getters below must find no
        // entries and give the defaults, such as 0.5 for both volumes.
        SaveDataHandler_core.DeleteAll();
        // Without this, AnimationTimeScale would go on returning the scale from before the
        // deletion.
        animationTimeScaleCache = -1;
        OnMusicOnPrefsChanged?.Invoke(MusicVolume);
        OnSoundFxOnPrefsChanged?.Invoke(SoundFxVolume);
        OnForce60FPSPrefsChanged?.Invoke(Force60FPS);
        OnColorblindModePrefsChanged?.Invoke(ColorblindModeOn);
        OnBoardAnimationsPrefsChanged?.Invoke(BoardAnimationsEnabled);
        SystemLanguage.UseUnlessChosen();
    }

    public float MusicVolume
    {
        get => getFloat("Music", 0.5f);
        set
        {
            saveFloat("Music", value);
            // Raised at each assignment, also of the same volume, unlike the event of Force60FPS.
            OnMusicOnPrefsChanged?.Invoke(value);
        }
    }

    public float SoundFxVolume
    {
        get => getFloat("SoundFX", 0.5f);
        set
        {
            saveFloat("SoundFX", value);
            OnSoundFxOnPrefsChanged?.Invoke(value);
        }
    }

    public bool Force60FPS
    {
        get => getBool("force60fps", true);
        set
        {
            // The last argument repeats the getter's default. On an empty store, setting true
            // therefore neither writes nor raises the event, while setting false does both.
            if (saveBoolIfChanged("force60fps", value, true))
                OnForce60FPSPrefsChanged?.Invoke(value);
        }
    }

    public bool ColorblindModeOn
    {
        get => getBool("ColorblindMode", false);
        set
        {
            if (saveBoolIfChanged("ColorblindMode", value, false))
                OnColorblindModePrefsChanged?.Invoke(value);
        }
    }

    public float AnimationTimeScale
    {
        // A scale of 0 or more is read from the store once. A negative one isn't taken as cached,
        // so each read fetches it again.
        get => animationTimeScaleCache >= 0 ? animationTimeScaleCache : animationTimeScaleCache = getFloat("AnimationTimeScale", 1);
        // The assignment inside the call fills the cache and passes the same value on to the
        // store.
        set => saveFloat("AnimationTimeScale", animationTimeScaleCache = value);
    }

    public bool BoardAnimationsEnabled
    {
        get => getBool("BoardAnimationsEnabledPrefsKey", true);
        set
        {
            // The result isn't used: the event comes at each assignment, even when nothing was
            // written.
            saveBoolIfChanged("BoardAnimationsEnabledPrefsKey", value, true);
            OnBoardAnimationsPrefsChanged?.Invoke(value);
        }
    }

    /// <summary>The one setting that every text follows. A language that isn't offered changes nothing.</summary>
    public Language Language
    {
        // Reads as English when nothing is stored; IsAnyLanguageSet tells that apart from a choice
        // of English.
        get => (Language)getInt("languageNumber", (int)Language.English);
        set
        {
            if (!LanguageManager.IsLanguageSupported(value))
                return;
            saveInt("languageNumber", (int)value);
            Localization.language = LanguageManager.GetEnglishLanguageName(value);
            SaveDataHandler_core.SavePlayerPrefs(); // both names of the language together
            // Comes last, so that handlers which reload their texts find the number and the name
            // of the new language in place.
            OnLanguagePrefsChanged?.Invoke();
        }
    }

    /// <summary>
    /// Asks with NoLanguage as the default instead of English, so that a missing entry isn't taken
    /// for a chosen language.
    /// </summary>
    public bool IsAnyLanguageSet => LanguageManager.IsLanguageSupported((Language)getInt("languageNumber", (int)Language.NoLanguage));

    public bool IsAsianLanguageExeptKoreanSet =>
        Language is Language.Japanese or Language.ChineseSimplified or Language.ChineseTraditional;

    public float UIScaleModifer
    {
        get => getFloat("UiScaleModifer", 1);
        set => saveFloat("UiScaleModifer", value);
    }

    /// <summary>
    /// A stored 1 and a missing entry both read as 1 in UIScaleModifer; only the key tells them
    /// apart.
    /// </summary>
    public bool IsUIScaleModiferSet => hasKey("UiScaleModifer");

    /// <summary>How many times as large as at the start texts are where there is room for it.</summary>
    public float TextSize
    {
        get => getFloat("TextSize", 1);
        set => saveFloat("TextSize", value);
    }

    public bool Enable3DView
    {
        get => getBool("Enable3DView", true);
        // No event tells of this change, nor of the flags below; whoever uses them has to read
        // them again.
        set => saveBoolIfChanged("Enable3DView", value, true);
    }

    public bool LastGameWasOnline
    {
        get => getBool("LastGameWasOnline", false);
        set => saveBoolIfChanged("LastGameWasOnline", value, false);
    }

    public bool SkipOppnentsAnimations
    {
        get => getBool("SkipAIAnimations", false);
        set => saveBoolIfChanged("SkipAIAnimations", value, false);
    }

    public bool MapBorderScrolling
    {
        get => GetMapBorderScrolling(true);
        set => saveBoolIfChanged("MapBorderScrolling", value, true);
    }

    /// <summary>
    /// Lets the caller decide what a missing entry means, where the property takes it as true.
    /// </summary>
    public bool GetMapBorderScrolling(bool defaultValue) => getBool("MapBorderScrolling", defaultValue);

    public bool FollowOpponentsCameraMovement
    {
        get => getBool("FollowOpponentsCameraMovement", true);
        set => saveBoolIfChanged("FollowOpponentsCameraMovement", value, true);
    }

    public bool BetaModeEnabled
    {
        get => getBool("BetaMode", false);
        set => saveBoolIfChanged("BetaMode", value, false);
    }

    public bool SpoilerModeEnabled
    {
        get => getBool("SpoilerModePrefsKey", false);
        set => saveBoolIfChanged("SpoilerModePrefsKey", value, false);
    }

    public bool SkipTooltips
    {
        get => getBool("SkipTooltips", false);
        set => saveBoolIfChanged("SkipTooltips", value, false);
    }

    public bool VibrationModeOn
    {
        get => getBool("VibrationMode", false);
        set => saveBoolIfChanged("VibrationMode", value, false);
    }

    public string KeyboardMap
    {
        get => getString("keyboardMap", "");
        set => saveString("keyboardMap", value);
    }

    public bool PushNotificationsAllowed
    {
        get => getBool("PushNotifications", true);
        set => saveBool("PushNotifications", value);
    }

    public bool InformAboutNews
    {
        get => getBool("informUserAboutNews", false);
        set => saveBool("informUserAboutNews", value);
    }

    public bool PrivacyPolicy
    {
        get => getBool("agreeToPrivacyPolicy", false);
        set => saveBool("agreeToPrivacyPolicy", value);
    }

    public bool SendDiagnosticData
    {
        get => getBool("agreeToDiagnosticData", true);
        // Must write even when the value equals the default: IsAnalyticsAndDiagnosticSet looks for
        // the key, and saveBoolIfChanged wouldn't create it for a first answer of true.
        set => saveBool("agreeToDiagnosticData", value);
    }

    public bool SendAnalyticsData
    {
        get => getBool("agreeToAnalitycsData", false);
        set => saveBool("agreeToAnalitycsData", value);
    }

    /// <summary>
    /// True once both questions have been answered, whatever the answers were.
    /// </summary>
    public bool IsAnalyticsAndDiagnosticSet => hasKey("agreeToAnalitycsData") && hasKey("agreeToDiagnosticData");

    public bool WasPrivacyPolictyDisplayed => getInt("wasPrivacyPolicyDisplayed", 0) == 1;

    public void SetPrivacyPolicyAsDisplayed() => saveInt("wasPrivacyPolicyDisplayed", 1);

    public int NumberOfStartedGames => getInt("NumberOfStartedGames", 0);

    public void IncreaseStartedGamesCounter()
    {
        // A missing counter reads as 0, so the first game stores 1. SavePlayerPrefs follows at
        // once instead of waiting for a later save.
        saveInt("NumberOfStartedGames", NumberOfStartedGames + 1);
        SaveDataHandler_core.SavePlayerPrefs();
    }

    public long LastLocalizationDownloadTime
    {
        // Shares its entry with LastNewsDate, so writing one replaces the other. A date text such
        // as the default there is no number and reads as 0 here.
        get => getLong("LastNewsDate");
        set => saveString("LastNewsDate", $"{value}");
    }

    /// <summary>An older reading of the same entry.</summary>
    public string LastNewsDate
    {
        get => getString("LastNewsDate", "2017-09-04T14:03:51");
        set => saveString("LastNewsDate", value);
    }

    public long LastGlobalChatMessageTimestamp
    {
        get => getLong("LatGlobalChatMessageTimestamp");
        // Kept as decimal text, since the store is used here for int, float and string but not for
        // long.
        set => saveString("LatGlobalChatMessageTimestamp", $"{value}");
    }
}
