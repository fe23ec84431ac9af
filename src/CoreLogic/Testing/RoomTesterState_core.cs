/*
 * Collects the findings of the room test in one static instance, which exists only after
 * CreateInstanceIfNeeded and is then kept; Reset empties it but doesn't remove it.
 */
using System.Text;

namespace Movra.Logic;

/// <summary>What the automatic test of online rooms found; it outlives the scenes that the test goes through.</summary>
public class RoomTesterState_core
{
    public bool ErrorOccured;
    public bool BackFromGameplay;
    public List<string> Messages = [];
    bool isAutomaticTestModeOn;

    public static RoomTesterState_core? Instance { get; private set; }

    public static bool IsInstanceActive => Instance != null;

    /// <summary>
    /// False also while there is no instance, so callers needn't check for one first.
    /// </summary>
    public static bool IsAutomaticTestModeOn => Instance is { isAutomaticTestModeOn: true };

    public static void CreateInstanceIfNeeded() => Instance ??= new();

    public void SetAutomaticTestMode(bool isOn) => isAutomaticTestModeOn = isOn;

    public void AddMessage(string? message)
    {
        if (!string.IsNullOrEmpty(message))
            Messages.Add(message);
    }

    /// <summary>
    /// Each message ends with a line break, the last one too: "a" and "b" give "a\nb\n", no
    /// messages an empty text.
    /// </summary>
    public string GetAllMessagesAsSingleString()
    {
        var text = new StringBuilder();
        foreach (var message in Messages)
            text.Append(message).Append('\n');
        return text.ToString();
    }

    public void Reset()
    {
        ErrorOccured = BackFromGameplay = isAutomaticTestModeOn = false;
        // A new list instead of Clear, so a list that somebody took earlier keeps its messages.
        Messages = [];
    }
}
