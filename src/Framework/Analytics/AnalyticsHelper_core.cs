/*
 * Gathers events and properties about the game and its use and hands them to whoever subscribed to
 * OnEvent and OnProperty. The Log methods choose a name and, where needed, parameters, and end in
 * LogEvent, which checks consent and hides secrets; properties pass through SetAnalyticsProperty,
 * which checks consent too. Consent is read from the preferences at each call, so a change counts
 * from the next event on. Exceptions and breadcrumbs go straight to BugsnagHelper_core, which has
 * its own checks. The single instance subscribes to low memory and changed settings when it is
 * first asked for.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Platform;

namespace Movra.Managers;

/// <summary>Everything the program tells its makers about itself goes through here: events, properties, and what reports carry.</summary>
/// <remarks>
/// The player's setting for error reports decides about all of it. Events that tell how the game is used need the setting for
/// usage data as well. Without a listener nobody hears them.
/// </remarks>
public sealed partial class AnalyticsHelper_core
{
    static readonly Lazy<AnalyticsHelper_core> instance = new(() => new());

    /// <summary>
    /// Runs once, when Instance is first read; until then low memory and changed settings don't
    /// reach the handlers below. Nothing called from here may read Instance, because Lazy throws
    /// when its factory asks for its own value.
    /// </summary>
    AnalyticsHelper_core()
    {
        ListenToLog();
        MachineMemory.RanLow += LowMemoryLog;
        GlobalPrefs_core.Instance.OnColorblindModePrefsChanged += _ => UpdateColorblind();
        GlobalPrefs_core.Instance.OnLanguagePrefsChanged += UpdateCurrentLanguage;
        RefreshSettingsKeys();
    }

    public delegate void EventHandler(string name, IReadOnlyDictionary<string, object> parameters);

    /// <summary>For a service that collects them.</summary>
    public event EventHandler? OnEvent;
    public event Action<string, string>? OnProperty;

    public static AnalyticsHelper_core Instance => instance.Value;

    /// <summary>Whether the player lets the makers know of errors.</summary>
    public static bool CheckDependencies() => GlobalPrefs_core.Instance.SendDiagnosticData;

    /// <summary>To be called when the player has changed his mind about what may be sent.</summary>
    public void UpdateAnalytiscAndDiagnosticPermissions()
    {
        // Starts monitoring if it isn't running and is now allowed. Withdrawn consent stops
        // nothing here: the running client drops each report just before sending it.
        BugsnagHelper_core.OnAnalytiscAndDiagnosticPermissionsChanged();
        RefreshSettingsKeys();
    }

    /// <summary>
    /// Without consent for usage data the value is dropped, not kept for later, so a property set
    /// too early must be set again to be heard.
    /// </summary>
    public void SetAnalyticsProperty(string name, string value)
    {
        if (MayTellOfUse)
            OnProperty?.Invoke(name, value);
    }

    public void UpdateColorblind() => SetAnalyticsProperty("Colorblind", $"{GlobalPrefs_core.Instance.ColorblindModeOn}");

    public void UpdateCurrentPlatform() => SetAnalyticsProperty("Used_Platfrom", PlatformVerifier.PlatformName);

    public void UpdateCurrentLanguage() => SetAnalyticsProperty("Language_Platfrom", Localization.language);

    public void UpdateProperties()
    {
        UpdateColorblind();
        UpdateCurrentPlatform();
        UpdateCurrentLanguage();
    }

    /// <summary>A step on the way to an error that may follow.</summary>
    public void SetCrashlyticsLog(string message) => BugsnagHelper_core.LeaveBreadcrumb(message);

    /// <summary>
    /// Does nothing until monitoring has started. Consent is asked for only when the report is
    /// about to leave.
    /// </summary>
    public void ReportException(Exception error) => BugsnagHelper_core.Report(error);

    public void LogAppOpen() => LogEvent("EventAppOpen");

    public void LogLogin() => LogEvent("EventLogin");

    public void LogSignUp(string provider) => LogEvent("EventSignUp", new() { ["Authorization_Network"] = provider });

    public void LogTutorialBegin() => LogEvent("EventTutorialBegin");

    public void LogTutorialSkip() => LogEvent("EventTutorialSkip");

    public void LogTutorialStep(int step) => LogEvent("EventTutorialStep");

    public void LogTutorialComplete() => LogEvent("EventTutorialComplete");

    public void LogUnlockAchievement(string achievementId) =>
        LogEvent("EventUnlockAchievement", new() { ["ParameterAchievementId"] = achievementId });

    public void LogOpenCrosspromotionLink(string gameName) => LogEvent("Open_Crosspromotion_Link", new() { ["Game_Name"] = gameName });

    /// <summary>
    /// CrashProviders makes the consent for error reports enough, so the event goes out even if the
    /// player refuses usage data.
    /// </summary>
    public void LowMemoryLog() => LogEvent("Low_Memory", providers: AnalitycsProvider.CrashProviders);

    /// <param name="additionalData">Can't replace what the event says by itself.</param>
    public void LogStartGame(NewGameData_core? newGameData, IReadOnlyDictionary<string, object>? additionalData = null)
    {
        if (newGameData?.PlayersData is not { } players)
            return;
        var parameters = new Dictionary<string, object>
        {
            ["Online_Game"] = $"{newGameData.GameNetworkMode}",
            ["Players_Count"] = (long)players.Count,
            ["Humans_Count"] = Count(PlayerType.Human),
            ["AIEasy_Count"] = Count(PlayerType.AIEasy),
            ["AIMedium_Count"] = Count(PlayerType.AIMedium),
            ["AIHard_Count"] = Count(PlayerType.AIHard),
        };
        // TryAdd keeps the first value: an additional "Players_Count" is logged as an error and
        // the count taken from the game stays.
        foreach (var (key, value) in additionalData ?? new Dictionary<string, object>())
            if (!parameters.TryAdd(key, value))
                DebugLogger_core.LogError($"Key {key} already exists in parameters dictionary!");
        LogEvent("Start_Game", parameters);

        long Count(PlayerType type) => newGameData.GetPlayerTypeCount(type);
    }

    public void LogLoadGame(GameModelBase_core? model)
    {
        if (model != null)
            LogEvent("Load_Game", new() { ["Online_Game"] = $"{model.GameNetworkMode}" });
    }

    /// <param name="showParameters">Texts and numbers among them are told as well.</param>
    public void LogMainMenuWindowEnter(string windowName, IReadOnlyDictionary<string, object>? showParameters)
    {
        if (windowName.Length == 0)
            return;
        var parameters = new Dictionary<string, object>();
        // A key is told under its legal name, so "player-count" becomes "player_count" and "!!!"
        // becomes empty and is left out. The check for secrets needs the key as it was given. If
        // two keys end up with the same name, the later value wins.
        foreach (var (key, value) in showParameters ?? new Dictionary<string, object>())
            if (GetLegalAnalyticsName("", key) is { Length: > 0 } name && !Secrets.IsNameOfOne(key) && value is string or int or long or float or double)
                parameters[name] = value;
        // "Pop-up 2!" is told as "Enter_Pop_up_2".
        LogEvent(GetLegalAnalyticsName("Enter_", windowName), parameters);
    }

    public void LogGameplayErrorMessage(string error, string? stackTrace)
    {
        if (error.Length == 0)
            return;
        // The text "Bad move\r\nat turn 3" gives "Bad move" as ErrorShort and stays whole as
        // ErrorType.
        var parameters = new Dictionary<string, object> { ["ErrorShort"] = error.Split('\r', '\n')[0], ["ErrorType"] = error };
        if (stackTrace != null)
            parameters["StackTrace"] = stackTrace;
        LogEvent("GameplayErrorMessage", parameters, AnalitycsProvider.CrashProviders);
    }

    public void LogEvent(
        string name, Dictionary<string, object>? parameters = null, AnalitycsProvider providers = AnalitycsProvider.AllProviders)
    {
        // Only the exact value CrashProviders marks an event about errors. Any other choice counts
        // as usage data and needs both consents.
        var isAboutUse = providers != AnalitycsProvider.CrashProviders;
        if (isAboutUse ? !MayTellOfUse : !CheckDependencies())
            return;
        // The names of usage events become the trail that a later error report carries; events
        // about errors leave no such step.
        if (isAboutUse)
            BugsnagHelper_core.LeaveBreadcrumb(name);
        // Listeners get a new dictionary, so hiding secrets leaves the caller's own unchanged, and
        // an event without parameters brings an empty one instead of null. Only values that are
        // strings themselves are searched for secrets; others pass as they are.
        OnEvent?.Invoke(name, (parameters ?? []).ToDictionary(
            entry => entry.Key, entry => entry.Value is string text ? Secrets.Hide(text) : entry.Value));
    }

    /// <summary>Events know letters, digits and underscores only.</summary>
    public static string GetLegalAnalyticsName(string? prefix, string? name) => prefix == null || name == null ? ""
        : prefix + string.Concat(name.Select(letter => letter is ' ' or '-' ? '_' : letter).Where(letter => letter == '_' || char.IsAsciiLetterOrDigit(letter)));

    static bool MayTellOfUse => CheckDependencies() && GlobalPrefs_core.Instance.SendAnalyticsData;
}
