using Movra.Logic;
using Movra.Platform;

namespace Movra.DeveloperTools;

/// <summary>Which lines of the log a developer wants to see on the console, as a data asset.</summary>
public sealed class DebugLoggerSettingsSO
{
    const string AssetPath = "Configuration Data/DebugLoggerSettings";

    public bool shouldUseLogTypeMask { get; init; }
    public DebugLogType logTypes { get; init; }
    public bool shouldLogTag { get; init; }
    public bool shouldColorLogs { get; init; }

    /// <summary>Without the asset, the console stays as it is.</summary>
    public static void Load()
    {
        if (Assets.Load<DebugLoggerSettingsSO>(AssetPath) is not { } settings)
            return;
        DebugLogger_core.LogTypeMask = (long)settings.logTypes;
        DebugLogger_core.ShouldLogType = settings.shouldLogTag;
        DebugLogger_core.ShouldColorLogs = settings.shouldColorLogs;
        DebugLogger_core.ShouldUseLogTypeMask = settings.shouldUseLogTypeMask;
    }
}
