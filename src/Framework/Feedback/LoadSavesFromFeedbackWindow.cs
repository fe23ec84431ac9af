/*
 * Wires two buttons: one fetches the game for a typed number and opens it once it is stored, the
 * other opens the file that is there already. Both end in Load, which Fetch subscribes to the
 * shared downloader and which unsubscribes itself.
 */
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Opens the game that belongs to a feedback's number, or the one that was fetched last.</summary>
public sealed class LoadSavesFromFeedbackWindow : Component
{
    public InputField loadSaveInputField { get; set; } = null!;
    public Button loadSaveButton { get; set; } = null!;
    public Button loadLastSaveButton { get; set; } = null!;

    protected override void OnStarted()
    {
        loadSaveButton.Clicked.Add(Fetch);
        loadLastSaveButton.Clicked.Add(Load);
    }

    protected override void OnDestroyed()
    {
        // Asking first keeps a closing window from creating a downloader just to unsubscribe from
        // it.
        if (FeedbackSaveDownloader.IsInstanceActive)
            FeedbackSaveDownloader.Instance.OnFeedbackSaveDownloaded -= Load;
    }

    void Fetch()
    {
        var downloader = FeedbackSaveDownloader.Instance;
        // Removing before adding leaves one subscription after two presses; with two, one download
        // would load the game twice.
        downloader.OnFeedbackSaveDownloaded -= Load;
        downloader.OnFeedbackSaveDownloaded += Load;
        downloader.DownloadFeedbackSave(loadSaveInputField.Text.Trim());
    }

    void Load()
    {
        if (FeedbackSaveDownloader.IsInstanceActive)
            FeedbackSaveDownloader.Instance.OnFeedbackSaveDownloaded -= Load;
        if (FeedbackSaveDownloader.FeedbackSaveExists())
            SceneLoader_core.Instance.LoadSavedGame(FeedbackSaveDownloader.GetFeedbackSaveSlotId(), provider: null);
    }
}
