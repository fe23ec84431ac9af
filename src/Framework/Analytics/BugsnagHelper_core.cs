using Movra.Logic;
using Movra.Platform;

namespace Movra.Managers;

/// <summary>Sends the makers what goes wrong, if the player lets it and the settings name an address that takes it.</summary>
public static class BugsnagHelper_core
{
    /// <summary>How long the end of the program may wait for the last report.</summary>
    static readonly TimeSpan Farewell = TimeSpan.FromSeconds(0.5);

    static bool IsStarted => SentrySdk.IsEnabled;

    public static bool shouldBugsnagBeEnabled() => GlobalPrefs_core.Instance.SendDiagnosticData;

    public static void StartMonitoringIfAllowed()
    {
        if (!IsStarted && shouldBugsnagBeEnabled())
            StartMonitoring();
    }

    public static void OnAnalytiscAndDiagnosticPermissionsChanged() => StartMonitoringIfAllowed();

    /// <summary>Runs until the program ends; without the player's consent its reports are dropped.</summary>
    public static void StartMonitoring()
    {
        if (IsStarted || ServicesSettings.Current.CrashReportsAddress is not { Length: > 0 } address)
            return;
        SentrySdk.Init(client =>
        {
            client.Dsn = address;
            client.IsGlobalModeEnabled = true;
            client.AutoSessionTracking = false;
            client.SendDefaultPii = false;
            client.ShutdownTimeout = Farewell;
            client.SetBeforeSend(report => shouldBugsnagBeEnabled() ? WithoutSecrets(report) : null);
        });
        DevConsole.Logged -= ReportError;
        DevConsole.Logged += ReportError;
    }

    internal static void SetMetadata(string section, IReadOnlyDictionary<string, string> entries)
    {
        if (IsStarted)
            SentrySdk.ConfigureScope(scope => scope.Contexts[section] = entries);
    }

    internal static void LeaveBreadcrumb(string message)
    {
        if (IsStarted && shouldBugsnagBeEnabled())
            SentrySdk.AddBreadcrumb(Secrets.Hide(message));
    }

    internal static void Report(Exception error)
    {
        if (IsStarted)
            SentrySdk.CaptureException(error);
    }

    /// <summary>The game goes on after most errors, so the client would never see them.</summary>
    static void ReportError(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            SentrySdk.CaptureMessage(text, SentryLevel.Error);
    }

    static SentryEvent WithoutSecrets(SentryEvent report)
    {
        foreach (var error in report.SentryExceptions ?? [])
            error.Value = Secrets.Hide(error.Value ?? "");
        return report;
    }
}
