/*
 * Holds one answer of the server, read from JSON by GameVersionManager, and turns its online state
 * into a yes or no and into keys for messages. The static methods work on any state passed in, so
 * a caller can read the state once and use it for the decision and both texts.
 */
namespace Movra.Managers;

public enum ClientVersionState { Unkown = 0, LatestVersion = 1, OldVersion = 2, UnpublishedVersion = 3, UpdateRequired = 4 }

/// <summary>
/// The order matters: IsOnlinePlayAvailableForState compares the numbers, so a state that blocks
/// play must stay at 2 or above.
/// </summary>
public enum OnlineMultiplayerState { Unkown = 0, Available = 1, UpdateInProgress = 2, Breakdown = 3, UpdateRequired = 4 }

/// <summary>What the server says of this version, and whether online play works.</summary>
public sealed class VersionData
{
    public VersionData() { }

    public VersionData(VersionData? source)
    {
        // Without a source the defaults below stay.
        if (source == null)
            return;
        // Copied one by one: a new property has to be added here too, or GetCopy would lose it.
        CurrentVersion = source.CurrentVersion;
        ClientVersion = source.ClientVersion;
        LastCompatibleVersion = source.LastCompatibleVersion;
        ClientVersionState = source.ClientVersionState;
        OnlineMultiplayerState = source.OnlineMultiplayerState;
        UpdateDescription = source.UpdateDescription;
    }

    /// <summary>
    /// The defaults also stand for whatever an answer leaves out or sends as null.
    /// </summary>
    public string CurrentVersion { get; set; } = "0.0.0";
    public string ClientVersion { get; set; } = "0.0.0";
    public string LastCompatibleVersion { get; set; } = "0.0.0";
    public ClientVersionState ClientVersionState { get; set; }
    public OnlineMultiplayerState OnlineMultiplayerState { get; set; }
    public string UpdateDescription { get; set; } = "";

    public bool IsOnlinePlayAvailable => IsOnlinePlayAvailableForState(OnlineMultiplayerState);

    public VersionData GetCopy() => new(this);

    /// <summary>Also while nobody knows.</summary>
    public static bool IsOnlinePlayAvailableForState(OnlineMultiplayerState state) => state < OnlineMultiplayerState.UpdateInProgress;

    /// <summary>
    /// UpdateInProgress and Breakdown share this title; only the main text tells them apart. States
    /// that don't block play give an empty key.
    /// </summary>
    public static string GetOnlineMultiplayerMessageTitleLocalizationKeyForState(OnlineMultiplayerState state) => state switch
    {
        OnlineMultiplayerState.UpdateInProgress or OnlineMultiplayerState.Breakdown => "LKey_Core_MaintenanceBreak",
        OnlineMultiplayerState.UpdateRequired => "LKey_Core_UpdateRequired",
        _ => "",
    };

    public static string GetOnlineMultiplayerMessageMainBodyLocalizationKeyForState(OnlineMultiplayerState state) => state switch
    {
        OnlineMultiplayerState.UpdateInProgress => "LKey_Core_UpdatingTheGameDesc",
        OnlineMultiplayerState.Breakdown => "LKey_Core_OnlineIssueDesc",
        OnlineMultiplayerState.UpdateRequired => "LKey_Core_UpdateRequiredDesc",
        _ => "",
    };

    /// <summary>
    /// Meant for states that block play, as the others pass on an empty key.
    /// </summary>
    public static string GetOnlineMultiplayerMessageTitleForState(OnlineMultiplayerState state) =>
        LanguageManager.GetLocalized(GetOnlineMultiplayerMessageTitleLocalizationKeyForState(state));

    public static string GetOnlineMultiplayerMessageMainBodyForState(OnlineMultiplayerState state) =>
        LanguageManager.GetLocalized(GetOnlineMultiplayerMessageMainBodyLocalizationKeyForState(state));
}
