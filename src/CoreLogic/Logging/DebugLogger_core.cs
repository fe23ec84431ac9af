/*
 * Sends log lines to the console, to histories in memory and, for errors, to the listeners of
 * ErrorLogged. Log applies the filters for type and developer before it writes to the console,
 * while warnings and errors depend on DebugModeOn alone. Remember fills the histories, which are
 * kept only while SavingLogsMode is on, and ReportError guards the listeners against errors that
 * they cause themselves. The switches are static and take effect from the next call.
 */
using Movra.Platform;

namespace Movra.Logic;

/// <summary>Everything the program tells its developers goes through here: to the console, and if wanted into a history.</summary>
public static class DebugLogger_core
{
    const int logsLimit = 30;
    /// <summary>
    /// Leaves out Invalid, Localization, Sound, AI, UI and Ranked. It has no effect until
    /// ShouldUseLogTypeMask is set.
    /// </summary>
    const long DefaultTypeMask = (long)(DebugLogType.Untyped | DebugLogType.View | DebugLogType.Controller
        | DebugLogType.Animation | DebugLogType.Model | DebugLogType.OnlineLogic);

    /// <summary>
    /// A type without an entry, such as Sound, is written uncoloured even when ShouldColorLogs is
    /// on.
    /// </summary>
    static readonly Dictionary<DebugLogType, string> logTypeColors = new()
    {
        [DebugLogType.Invalid] = "#acacac",
        [DebugLogType.Untyped] = "#acacac",
        [DebugLogType.View] = "red",
        [DebugLogType.Controller] = "orange",
        [DebugLogType.Animation] = "green",
        [DebugLogType.Model] = "blue",
        [DebugLogType.OnlineLogic] = "#a8aaff",
        [DebugLogType.AI] = "blue",
        [DebugLogType.UI] = "blue",
    };

    /// <summary>The common list, then one for each developer.</summary>
    static List<string>[]? logs;

    static bool isReportingError;

    /// <summary>Raised for every error with its text and the stack trace; crash reporting listens.</summary>
    public static event Action<string, string>? ErrorLogged;

    /// <summary>
    /// Silences the console only; histories and error reports go on without it.
    /// </summary>
    public static bool DebugModeOn { get; set; } = true;
    public static SaveLogsMode_core SavingLogsMode { get; set; } = SaveLogsMode_core.DISABLED;
    public static bool ShouldUseLogTypeMask { get; set; }
    public static long LogTypeMask { get; set; } = DefaultTypeMask;
    public static bool ShouldLogType { get; set; }
    public static bool ShouldColorLogs { get; set; }

    public static void Log(
        object log, DebugLogType debugLogType = DebugLogType.Untyped, TestingDeveloper testingDeveloper = TestingDeveloper.NoTests)
    {
        // Comes before the filters, so the history also holds lines that the console doesn't show.
        if (SavingLogsMode != SaveLogsMode_core.DISABLED)
            Remember(log.ToString(), testingDeveloper);
        // A log that joins several types is shown when at least one of them is in the mask.
        var isTypeHidden = ShouldUseLogTypeMask && (LogTypeMask & (long)debugLogType) == 0;
        // A line marked for a developer doesn't reach the console; it can be read through GetLogs.
        if (testingDeveloper != TestingDeveloper.NoTests || !DebugModeOn || isTypeHidden)
            return;
        var text = log.ToString() ?? "";
        if (ShouldLogType)
            text = $"[{debugLogType.ToString().ToUpperInvariant()}] {text}";
        // The colour goes on last, so that it also covers the type's tag.
        if (ShouldColorLogs && logTypeColors.TryGetValue(debugLogType, out var color))
            text = $"<color={color}>{text}</color>";
        DevConsole.Log(text);
    }

    public static void LogInfo(string log) => Log(log);

    public static void LogWarning(string log)
    {
        Remember(log, TestingDeveloper.NoTests);
        if (DebugModeOn)
            DevConsole.LogWarning(log);
    }

    public static void LogError(string logError, bool throwExceptionInEditor = false)
    {
        if (RoomTesterState_core.IsAutomaticTestModeOn)
            RoomTesterState_core.Instance?.AddMessage(logError);
        Remember(logError, TestingDeveloper.NoTests);
        // Runs before the console output and whatever DebugModeOn says, so listeners hear of
        // errors in a silent program too.
        ReportError(logError);
        if (DebugModeOn)
            DevConsole.LogError(logError);
    }

    /// <summary>These kinds of error are known and harmless: nothing is reported.</summary>
    public static void LogError(DebugLoggerErrorType status) { }

    /// <summary>The null checks hand over what they miss; this edition reports none of it.</summary>
    public static void LogNullCheck(
        object? obj, Type type, string callingFilePath, string callingMemberName, int? lineNumber = null)
    { }

    /// <inheritdoc cref="LogNullCheck"/>
    public static void LogSoftNullCheck(
        object? obj, Type type, string callingFilePath, string callingMemberName, int? lineNumber = null)
    { }

    public static string GetConsoleLogForDebugLoggerErrorType(DebugLoggerErrorType status) =>
        status == DebugLoggerErrorType.UnkownError ? "Wystąpił nieznany błąd." : "";

    /// <summary>The live history of a developer, or the common one.</summary>
    public static List<string> GetLogs(TestingDeveloper developer) => History[IsDeveloper(developer) ? (int)developer : 0];

    /// <summary>
    /// Built at first use with one list for each enum value: index 0 is the common list, and 1 to
    /// 18 belong to the developers.
    /// </summary>
    static List<string>[] History => logs ??= [.. Enum.GetValues<TestingDeveloper>().Select(_ => new List<string>())];

    static bool IsDeveloper(TestingDeveloper developer) => developer > TestingDeveloper.NoTests && (int)developer < History.Length;

    static void Remember(string? text, TestingDeveloper developer)
    {
        if (SavingLogsMode == SaveLogsMode_core.DISABLED)
            return;
        // The common list gets every remembered line, so a developer's line is kept twice.
        Append(History[0]);
        if (IsDeveloper(developer))
            Append(History[(int)developer]);

        void Append(List<string> history)
        {
            // The text goes through Secrets.Hide before it is stored, so GetLogs hands out only
            // what that returned.
            history.Add(Secrets.Hide(text ?? ""));
            // One removal for each added line holds a list at 30. A list that grew to 100 under
            // ALL stays at 100 after a switch to WITH_LIMIT.
            if (SavingLogsMode == SaveLogsMode_core.WITH_LIMIT && history.Count > logsLimit)
                history.RemoveAt(0);
        }
    }

    /// <summary>An error that reporting itself causes is logged, but not reported again.</summary>
    static void ReportError(string text)
    {
        if (ErrorLogged == null || isReportingError)
            return;
        isReportingError = true;
        try
        {
            ErrorLogged(text, Environment.StackTrace);
        }
        catch (Exception error)
        {
            // Goes straight to the console, not through LogError, so that a failing listener
            // doesn't start another round of logging.
            DevConsole.LogError($"An error could not be reported: {error.Message}");
        }
        finally
        {
            // Has to happen after a failure too, or no later error would be reported.
            isReportingError = false;
        }
    }
}
