using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Managers;

/// <summary>Tells how the program is used. Without the player's consent it says nothing, and without a listener nobody hears it.</summary>
public sealed class AnalyticsHelper_core
{
    public delegate void EventHandler(string name, IReadOnlyDictionary<string, object> parameters);

    public static AnalyticsHelper_core Instance { get; } = new();

    /// <summary>For a service that collects them.</summary>
    public event EventHandler? OnEvent;
    public event Action<string, string>? OnProperty;

    public void LogAppOpen() => LogEvent("EventAppOpen");

    public void UpdateCurrentPlatform()
    {
        if (IsAllowed)
            OnProperty?.Invoke("Used_Platfrom", PlatformVerifier.PlatformName);
    }

    public void UpdateColorblind()
    {
        if (IsAllowed)
            OnProperty?.Invoke("Colorblind", $"{GlobalPrefs_core.Instance.ColorblindModeOn}");
    }

    /// <param name="showParameters">Texts and numbers among them are told as well.</param>
    public void LogMainMenuWindowEnter(string windowName, IReadOnlyDictionary<string, object>? showParameters)
    {
        if (windowName.Length > 0)
            LogEvent(GetLegalAnalyticsName("Enter_", windowName), (showParameters ?? new Dictionary<string, object>())
                .Where(entry => entry.Value is string or int or long or float or double)
                .ToDictionary(entry => GetLegalAnalyticsName("", entry.Key), entry => entry.Value));
    }

    /// <summary>Events know letters, digits and underscores only.</summary>
    public static string GetLegalAnalyticsName(string? prefix, string? name) => prefix == null || name == null ? ""
        : prefix + string.Concat(name.Select(letter => letter is ' ' or '-' ? '_' : letter).Where(letter => letter == '_' || char.IsAsciiLetterOrDigit(letter)));

    public void LogLoadGame(GameModelBase_core? model)
    {
        if (model != null)
            LogEvent("Load_Game", new() { ["Online_Game"] = $"{model.GameNetworkMode}" });
    }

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
        foreach (var (key, value) in additionalData ?? new Dictionary<string, object>())
            if (!parameters.TryAdd(key, value))
                DebugLogger_core.LogError($"Key {key} already exists in parameters dictionary!");
        LogEvent("Start_Game", parameters);

        long Count(PlayerType type) => newGameData.GetPlayerTypeCount(type);
    }

    static bool IsAllowed => GlobalPrefs_core.Instance.SendDiagnosticData;

    void LogEvent(string name, Dictionary<string, object>? parameters = null)
    {
        if (IsAllowed)
            OnEvent?.Invoke(name, parameters ?? []);
    }
}
