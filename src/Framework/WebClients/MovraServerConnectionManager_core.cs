using System.Collections;
using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;
using Newtonsoft.Json;

namespace Movra.Managers;

/// <summary>A small client of the maker's web server, with one request at a time.</summary>
public abstract class MovraServerConnectionManager_core : Component
{
    protected const string GamePOSTParameterName = "game", PlatformPOSTParameterName = "platform", LanguagePOSTParameterName = "language",
        ClientVersionParameterName = "clientVersion", BannerTypePOSTParameterName = "bannerType";

    const string dataPath = "Configuration Data/MovraServerConnectionManagerData";

    static readonly JsonSerializerSettings Lenient = new() { NullValueHandling = NullValueHandling.Ignore };

    static Data? movraServerConnectionManagerData;

    CancellationTokenSource _end = new();

    /// <summary>What the server knows the game by.</summary>
    public sealed record Data(string GameName = "");

    public static string GamePostParameterValue
    {
        get
        {
            if (movraServerConnectionManagerData == null)
                loadMovraServerConnectionManagerData();
            return movraServerConnectionManagerData?.GameName ?? "";
        }
    }

    /// <summary>The store's number.</summary>
    public static int GetPlatformParameterValue => (int)PlatformVerifier.CurrentPlatformType;

    public bool InConnection { get; private set; }

    public static void loadMovraServerConnectionManagerData()
    {
        const string error = "Błąd podczas wczytywania danych gry dla MovraServerConnectionManager.";
        if (Assets.Text(dataPath) is not { } text)
            DebugLogger_core.LogError($"{error} Może zabrakło pliku {dataPath}?");
        else if (Read<Data>(text) is { } data)
            movraServerConnectionManagerData = data;
        else
            DebugLogger_core.LogError($"{error} Nieprawidłowy format pliku.");
    }

    /// <summary>A routine. While another request of this client is on its way it only waits for that one.</summary>
    public IEnumerator SendRequestToServer(bool backgroundCall)
    {
        if (InConnection)
        {
            yield return Wait.While(() => InConnection);
            yield break;
        }
        InConnection = true;
        var platform = PlatformHelper_core.Instance.CurrentPlatform;
        yield return platform.VerifyOnlineFeaturePermissionIfNeeded(OnlineFeatureType.Basic, backgroundCall);
        var state = platform.GetPermissionStateForOnlineFeature(OnlineFeatureType.Basic);
        if (state == OnlineFeaturePermissionState.Allowed)
            yield return Run(WWWRequest()); // also over when it fails
        InConnection = false;
        if (state != OnlineFeaturePermissionState.Allowed)
            OnConnectionNotAllowed(state);
    }

    protected abstract IEnumerator WWWRequest();

    protected abstract void OnConnectionNotAllowed(OnlineFeaturePermissionState state);

    protected Task<WebAnswer> Get(string address) => WebRequests.Get(address, _end.Token);

    protected Task<WebAnswer> Post(string address, WebForm form) => WebRequests.Post(address, form, _end.Token);

    /// <param name="path">On the maker's server.</param>
    protected static string AddressOf(string path) => ServicesSettings.Current.Address.TrimEnd('/') + path;

    /// <summary>An answer as an object; null when it is none of this kind. What it leaves out keeps its value.</summary>
    protected static T? Read<T>(string json) where T : class
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(json, Lenient);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Makes this client the only one of its kind, for as long as the program runs. False when there is one already.</summary>
    protected bool Register<T>(ref T? instance) where T : MovraServerConnectionManager_core
    {
        if (instance.Exists() && instance != this)
        {
            Owner.Destroy();
            return false;
        }
        instance = (T)this;
        Owner.Persist();
        return true;
    }

    /// <summary>A client that is switched off in the middle of a request is free for the next.</summary>
    protected override void OnDisabled()
    {
        InConnection = false;
        _end.Cancel();
        _end = new();
    }

    protected override void OnQuit() => _end.Cancel();
}
