/*
 * Keeps the last version data that the server sent and answers questions about it without waiting.
 * The first request starts by itself; later ones come from CheckVersionWithServer, and both go
 * through SendRequestToServer of the base class, which settles the permission and then runs
 * WWWRequest. A readable answer replaces the data, after which the event tells listeners to look
 * again.
 */
using System.Collections;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Managers;

/// <summary>Asks the maker's server whether this version is still current and online play works: at the start, then at most every ten minutes.</summary>
public sealed class GameVersionManager : MovraServerConnectionManager_core
{
    public const string FirstStoreReleaseAppVersion = "1.0.0";

    const string path = "/assets/Common/VersionSupport/version.php";
    const long downloadInterval = 600_000;

    static GameVersionManager? instance;

    /// <summary>
    /// Until an answer comes both states are Unkown, which counts as online play being available.
    /// </summary>
    VersionData versionData = new();
    long lastDownloadTime;

    public delegate void OnGameVersionCheckedHandler();

    /// <summary>Raised when the server has answered.</summary>
    public event OnGameVersionCheckedHandler? OnVersionDataCheckedWithServer;

    /// <summary>
    /// Reading this makes the object when there is none; IsInstanceActive only looks.
    /// </summary>
    public static GameVersionManager Instance =>
        instance.Exists() ? instance : instance = new SceneObject("Multiplayer Version Manager").Add<GameVersionManager>();

    public static bool IsInstanceActive => instance.Exists();

    public static string ClientAppVersion => AppVersion.Text;

    /// <summary>
    /// A copy, so callers can't change the state kept here.
    /// </summary>
    public VersionData VersionData => versionData.GetCopy();
    public ClientVersionState GameClientVersionState => versionData.ClientVersionState;
    public OnlineMultiplayerState OnlineMultiplayerState => versionData.OnlineMultiplayerState;
    public bool IsOnlinePlayAvailable => versionData.IsOnlinePlayAvailable;
    public bool IsDataFromServer { get; private set; }

    public void CheckVersionWithServer()
    {
        // Only a readable answer moves lastDownloadTime, so after a failure the next call may ask
        // at once. With an answer at 1,000,000, a call at 1,599,999 does nothing and one at
        // 1,600,000 asks.
        if (GlobalConsts_core.NowTimeInMilliseconds - lastDownloadTime >= downloadInterval)
            Run(SendRequestToServer(backgroundCall: true));
    }

    protected override void OnCreated() => Register(ref instance);

    protected override void OnStarted() => Run(CheckAtStart());

    IEnumerator CheckAtStart()
    {
        DebugLogger_core.Log($"Game Version: {ClientAppVersion}\n.NET: {Environment.Version}");
        if (TestHelper_core.testType != TestType.PlayMode)
            yield return null;
        yield return SendRequestToServer(backgroundCall: true);
    }

    protected override IEnumerator WWWRequest()
    {
        var request = Post(AddressOf(path), new()
        {
            { PlatformPOSTParameterName, $"{GetPlatformParameterValue}" },
            { GamePOSTParameterName, GamePostParameterValue },
            { LanguagePOSTParameterName, LanguageManager.GetEnglishLanguageName(GlobalPrefs_core.Instance.Language) },
            { ClientVersionParameterName, ClientAppVersion },
        });
        yield return request;
        var answer = request.Result;
        if (answer.Error != null)
            DebugLogger_core.LogWarning($"WWW Version Data Download Error: {answer.Error}");
        else if (Read<VersionData>(answer.Text) is { } data)
        {
            // Unreadable text gives null and never gets here: the old data and time stay, and no
            // event is raised.
            lastDownloadTime = GlobalConsts_core.NowTimeInMilliseconds;
            (versionData, IsDataFromServer) = (data, true);
            // Raised last, so that handlers already read the new state.
            OnVersionDataCheckedWithServer?.Invoke();
        }
    }

    protected override void OnConnectionNotAllowed(OnlineFeaturePermissionState state) =>
        DebugLogger_core.LogError("Cannot check the version with the server.");
}
