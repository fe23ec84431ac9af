using System.Diagnostics;
using System.Text;
using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Managers;

// What the makers need to understand a player's report: the settings, and what the program said lately.
public sealed partial class AnalyticsHelper_core
{
    const int FeedbackLogBufferSize = 40;
    const int FeedbackErrorLogBufferSize = 200;

    /// <summary>An error while an error is taken down isn't taken down.</summary>
    [ThreadStatic] static bool isHandlingLog;

    readonly Lock buffersLock = new();
    readonly List<string> FeedbackLogBuffer = [];
    readonly List<string> FeedbackErrorLogBuffer = [];
    readonly Dictionary<string, string> AnalitycsKeys = [];

    /// <summary>The settings, one a line, in the order in which they were first told.</summary>
    public string GetInfoForFeedback()
    {
        var text = new StringBuilder("Keys: ").AppendLine();
        foreach (var (key, value) in AnalitycsKeys)
            text.AppendLine($"{key}: {value}");
        return text.ToString();
    }

    /// <summary>The errors, then what else was said; the newest first.</summary>
    public string GetLogsForFeedback()
    {
        var text = new StringBuilder("Errors: ").AppendLine();
        lock (buffersLock)
        {
            AppendNewestFirst(FeedbackErrorLogBuffer);
            text.AppendLine().AppendLine("Other Logs: ");
            AppendNewestFirst(FeedbackLogBuffer);
        }
        return text.ToString();

        void AppendNewestFirst(List<string> lines)
        {
            for (var i = lines.Count - 1; i >= 0; i--)
                text.AppendLine(lines[i]);
        }
    }

    /// <summary>Tells what every report carries about the program's state; a new value replaces the old one.</summary>
    public void SetCrashlyticsKeys(IReadOnlyDictionary<string, string> keys)
    {
        foreach (var (key, value) in keys)
            AnalitycsKeys[key] = Secrets.Hide(value);
    }

    /// <summary>To be called when settings have changed.</summary>
    public void RefreshSettingsKeys()
    {
        var keys = SettingsKeys();
        SetCrashlyticsKeys(keys);
        BugsnagHelper_core.SetMetadata("Prefs", keys);
    }

    /// <summary>Takes down a line of the log, on the thread that wrote it.</summary>
    public void HandleLog(string message, string stackTrace, LogLevel type)
    {
        if (isHandlingLog)
            return;
        isHandlingLog = true;
        try
        {
            if (type == LogLevel.Error)
            {
                LogGameplayErrorMessage(message, stackTrace);
                Keep($"{Clock.UtcNow.ToLocalTime()} {message}", FeedbackErrorLogBuffer, FeedbackErrorLogBufferSize);
            }
            else
                Keep($"{Clock.UtcNow.ToLocalTime()} {(type == LogLevel.Info ? "Log" : type)}: {message}", FeedbackLogBuffer, FeedbackLogBufferSize);
        }
        finally
        {
            isHandlingLog = false;
        }

        void Keep(string line, List<string> buffer, int size)
        {
            lock (buffersLock)
            {
                buffer.Add($"{line}{Environment.NewLine}Stacktrace: {stackTrace}");
                if (buffer.Count > size)
                    buffer.RemoveAt(0);
            }
        }
    }

    static Dictionary<string, string> SettingsKeys()
    {
        var (prefs, display, window) = (GlobalPrefs_core.Instance, Devices.Display, Devices.Graphics.Size);
        var screen = display.Resolutions[^1];
        return new()
        {
            ["Language"] = $"{prefs.Language}",
            ["Beta"] = $"{prefs.BetaModeEnabled}",
            ["Colorblind Mode"] = $"{prefs.ColorblindModeOn}",
            ["Map Border Scrolling"] = $"{prefs.MapBorderScrolling}",
            ["Push Notifications Allowed"] = $"{prefs.PushNotificationsAllowed}",
            ["Skip Opponents Animations"] = $"{prefs.SkipOppnentsAnimations}",
            ["Force 60FPS"] = $"{prefs.Force60FPS}",
            ["Enable 3D"] = $"{prefs.Enable3DView}",
            ["Screen Resolution"] = $"{window.Width}:{window.Height}",
            ["Screen True Resolution"] = $"{screen.Width}:{screen.Height}",
            ["Screen DPI"] = $"{display.DotsPerInch}",
            ["Windowed Mode"] = $"{display.Mode}",
            ["UI Scaling"] = $"{prefs.UIScaleModifer}",
            ["Device Model"] = display.Model,
        };
    }

    void ListenToLog()
    {
        DevConsole.Logged += (type, text) => HandleLog(text, new StackTrace().ToString(), type);
        // Otherwise the logger writes its errors to the console.
        DebugLogger_core.ErrorLogged += (text, stackTrace) =>
        {
            if (!DebugLogger_core.DebugModeOn)
                HandleLog(Secrets.Hide(text), stackTrace, LogLevel.Error);
        };
        TaskScheduler.UnobservedTaskException += (_, failure) =>
            DevConsole.LogError($"A background task failed: {failure.Exception.InnerException}");
        AppDomain.CurrentDomain.UnhandledException += (_, failure) => DevConsole.LogError($"A thread failed: {failure.ExceptionObject}");
    }
}
