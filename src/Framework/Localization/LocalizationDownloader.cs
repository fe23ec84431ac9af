/*
 * Keeps a downloaded copy of the localization file among the saved data and offers it to
 * Localization through ILocalizationUpdates. When enabled, the registered instance starts a
 * request if one is due; WWWRequest checks the answer, saves it and calls Localization.Refresh.
 * GetLocalizationFileBytes hands out the saved text. The time of the last request lives in
 * GlobalPrefs_core, not in this component.
 */
using System.Collections;
using System.Text;
using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Fetches newer texts from the maker's server, at most every half an hour.</summary>
public sealed class LocalizationDownloader : MovraServerConnectionManager_core, ILocalizationUpdates
{
    const string localizationFileUrlPath = "Configuration Data/LocalizationURL";
    const string fileName = "Localization.csv";
    const long downloadInterval = 1_800_000;

    static LocalizationDownloader? instance;

    string? localizationFileUrl;

    /// <summary>
    /// Made on first use, and again if the former one was destroyed.
    /// </summary>
    public static LocalizationDownloader Instance =>
        instance.Exists() ? instance : instance = new SceneObject("LocalizationDownloader").Add<LocalizationDownloader>();

    public static string DownloadedLocalizationFilePath => SaveDataHandler_core.GetPathForFile(fileName);

    public bool Downloading => InConnection;

    /// <summary>A download was started and its file hasn't been taken yet.</summary>
    public bool NewLocalizationFileDownloaded { get; private set; }

    public int DownloadedVersion =>
        Localization.GetLocalizationVersion(SaveDataHandler_core.LoadStringFromFile(DownloadedLocalizationFilePath));

    public void DownloadLocalizationFile()
    {
        var now = GlobalConsts_core.NowTimeInMilliseconds;
        // In milliseconds: after a request at 5,000,000 the next is due from 6,800,000 on.
        var isDue = now - GlobalPrefs_core.Instance.LastLocalizationDownloadTime >= downloadInterval;
        if (Downloading || !isDue || GetLocalizationFileUrl().Length == 0)
            return;
        // Before the request, so that a failed one also waits for the next time.
        GlobalPrefs_core.Instance.LastLocalizationDownloadTime = now;
        Run(SendRequestToServer(backgroundCall: true));
        NewLocalizationFileDownloaded = true;
        AnalyticsHelper_core.Instance.UpdateProperties();
    }

    public byte[]? GetLocalizationFileBytes()
    {
        var text = SaveDataHandler_core.LoadStringFromFile(DownloadedLocalizationFilePath);
        // The file counts as taken even when it turns out empty and null is returned.
        NewLocalizationFileDownloaded = false;
        return text.Length > 0 ? Encoding.UTF8.GetBytes(text) : null;
    }

    /// <summary>Empty when this edition has no such server.</summary>
    public string GetLocalizationFileUrl()
    {
        // A missing asset stays null, so each call looks for it and logs again; a blank one is
        // kept as an empty address and stays quiet.
        localizationFileUrl ??= Assets.Text(localizationFileUrlPath)?.Trim();
        if (localizationFileUrl == null)
            DebugLogger_core.LogError("Brak pliku z url do pobierania pliku lokalizacyjnego");
        return localizationFileUrl ?? "";
    }

    protected override void OnCreated()
    {
        if (Register(ref instance))
            Localization.Updates = this;
    }

    protected override void OnEnabled()
    {
        // OnCreated has to come first, since it passes instance to Register; a component that
        // isn't the instance downloads nothing.
        if (instance == this)
            DownloadLocalizationFile();
    }

    protected override void OnDestroyed()
    {
        // Another component may have taken the place, and its registration must stay.
        if (Localization.Updates == this)
            Localization.Updates = null;
    }

    protected override IEnumerator WWWRequest()
    {
        var request = Get(GetLocalizationFileUrl());
        yield return request;
        var (answer, text) = (request.Result, request.Result.Text);
        // Only an answer that is free of errors and whole replaces the saved file; otherwise the
        // earlier one stays.
        if (answer.Error != null)
            DebugLogger_core.LogWarning($"WWW Localization Download Error: {answer.Error}");
        else if (!Localization.IsWholeFile(text))
            DebugLogger_core.LogWarning("WWW Localization Download Error: the answer is no whole localization file");
        else
        {
            SaveDataHandler_core.SaveStringToFile(text, DownloadedLocalizationFilePath);
            DebugLogger_core.Log("Plik lokalizacyjny zapisany");
            // After saving, because whoever asks for the bytes now reads them from the file.
            Localization.Refresh();
        }
    }

    protected override void OnConnectionNotAllowed(OnlineFeaturePermissionState state) => DebugLogger_core.LogWarning(
        "Localization Downloader: Nie wysłano żądania do serwera. - Brak połączenia z inetrnetem lub Platforma nie pozwala.");
}
