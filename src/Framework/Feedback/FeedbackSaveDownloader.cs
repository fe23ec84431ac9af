/*
 * Asks the server for the game stored under a feedback number and writes it to the save file kept
 * for feedback. DownloadFeedbackSave stores the number and starts the base class's request
 * routine; WWWRequest builds the address from it, waits for the answer and raises the event once
 * the file is written. A failure only reaches the log, so listeners hear nothing of it.
 */
using System.Collections;
using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Fetches the game that a player has sent with his feedback, for those who look into it.</summary>
public sealed class FeedbackSaveDownloader : MovraServerConnectionManager_core
{
    const string path = "/feedback/ci/index.php/report/log";

    static FeedbackSaveDownloader? instance;

    public delegate void OnFeedbackSaveDownloadedHandler();

    /// <summary>Raised when the game lies in its file.</summary>
    public event OnFeedbackSaveDownloadedHandler? OnFeedbackSaveDownloaded;

    public static bool IsInstanceActive => instance.Exists();

    /// <summary>
    /// Makes the object on first use, or anew when the former one is gone. Ask IsInstanceActive
    /// where merely looking mustn't create one.
    /// </summary>
    public static FeedbackSaveDownloader Instance =>
        instance.Exists() ? instance : instance = new SceneObject("FeedbackSaveDownloader").Add<FeedbackSaveDownloader>();

    /// <summary>The number that the player was told.</summary>
    public string FeedbackId { get; private set; } = "";

    public static string GetFeedbackSaveFileName() => SavedGamesManager_core.feedbackSaveFileName;

    public static int GetFeedbackSaveSlotId() => SavedGamesManager_core.FeedbackSaveSlotId;

    public static bool FeedbackSaveExists() => File.Exists(SaveFile);

    public void DownloadFeedbackSave(string feedbackId)
    {
        // Has to be set before the routine starts, since WWWRequest takes the number from here.
        FeedbackId = feedbackId;
        Run(SendRequestToServer(backgroundCall: true));
    }

    protected override void OnCreated() => Register(ref instance);

    protected override IEnumerator WWWRequest()
    {
        // Escaping keeps what was typed within one segment of the address: "12/3" becomes
        // "12%2F3".
        var request = Get(AddressOf(
            $"{path}{ServicesSettings.Current.FeedbackAccessToken}/{Uri.EscapeDataString(GamePostParameterValue)}/{Uri.EscapeDataString(FeedbackId)}"));
        yield return request;
        // An error or a blank answer ends in the log without touching the file, so a game fetched
        // earlier stays there.
        var (answer, save) = (request.Result, request.Result.Text);
        if (answer.Error != null)
            DebugLogger_core.LogWarning($"FeedbackSaveDownloader: {answer.Error}");
        else if (string.IsNullOrWhiteSpace(save))
            DebugLogger_core.LogWarning("FeedbackSaveDownloader: Nie zapisano pobranych danych do pliku");
        else
        {
            // Must come before the event, because LoadSavesFromFeedbackWindow opens this file as
            // soon as it hears of it.
            SaveDataHandler_core.SaveStringToFile(save, SaveFile);
            if (DataFolder.Original != DataFolder.Path)
                SaveDataHandler_core.SaveStringToFile(save, Path.Combine(DataFolder.Original, GetFeedbackSaveFileName())); // for the next start
            DebugLogger_core.Log("FeedbackSaveDownloader: Pobrano i zapisano dane do pliku");
            OnFeedbackSaveDownloaded?.Invoke();
        }
    }

    protected override void OnConnectionNotAllowed(OnlineFeaturePermissionState state) => DebugLogger_core.LogWarning(
        "FeedbackSaveDownloader: Nie wysłano żądania do serwera. - Brak połączenia z internetem lub platforma nie pozwala.");

    static string SaveFile => SaveDataHandler_core.GetPathForFile(GetFeedbackSaveFileName());
}
