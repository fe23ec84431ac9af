using System.Collections;
using Movra.Logic;
using Movra.Platform;
using Movra.Runtime;
using Newtonsoft.Json;

namespace Movra.Managers;

/// <summary>Knows the maker's other games: those that the server named last, else those that this game ships with.</summary>
public sealed class CrosspromotionManager_core : MovraServerConnectionManager_core
{
    const string path = "/assets/Common/Crosspromo/promo.php";
    const string promotionInfoListJSONFileName = "promotionInfoList.json";
    const string portraitBannerTypeName = "Portrait";
    const string ownListPath = "Configuration Data/OtherGames";

    /// <summary>Games whose list has upright pictures.</summary>
    static readonly IEnumerable<string> UprightGames = PlatformVerifier.OtherGames.Take(3);

    static CrosspromotionManager_core? instance;

    public delegate void OnCrosspromotionInfoDownloadedHandler(PromotionInfoList list);

    public event OnCrosspromotionInfoDownloadedHandler? OnCrosspromotionInfoDownloaded;

    public static CrosspromotionManager_core Instance =>
        instance.Exists() ? instance : instance = new SceneObject("Crosspromotion Manager").Add<CrosspromotionManager_core>();

    public static bool IsInstanceActive => instance.Exists();

    /// <summary>Of the list that was handed out last.</summary>
    public CrossPromotionDataSource DataSource { get; private set; }

    static string CacheFile => SaveDataHandler_core.GetPathForFile(promotionInfoListJSONFileName);

    public PromotionInfoList GetCurrentPromotionInfo(out CrossPromotionDataSource source, bool forceDefault = false)
    {
        var downloaded = forceDefault ? null : ReadList(SaveDataHandler_core.LoadStringFromFile(CacheFile));
        DataSource = source = downloaded == null ? CrossPromotionDataSource.LOCAL : CrossPromotionDataSource.REMOTE;
        return downloaded ?? GetDefaultList();
    }

    protected override void OnCreated() => Register(ref instance);

    protected override void OnStarted() => Run(Download());

    IEnumerator Download()
    {
        if (TestHelper_core.testType != TestType.PlayMode)
            yield return null;
        yield return SendRequestToServer(backgroundCall: true);
    }

    protected override IEnumerator WWWRequest()
    {
        var form = new WebForm
        {
            { PlatformPOSTParameterName, $"{GetPlatformParameterValue}" },
            { LanguagePOSTParameterName, LanguageManager.GetEnglishLanguageName(GlobalPrefs_core.Instance.Language) },
            { GamePOSTParameterName, GamePostParameterValue },
        };
        if (UprightGames.Contains(GamePostParameterValue))
            form.Add(BannerTypePOSTParameterName, portraitBannerTypeName);
        var request = Post(AddressOf(path), form);
        yield return request;
        var answer = request.Result;
        if (answer.Error != null)
            DebugLogger_core.LogWarning($"WWW Promo JSON Download Error: {answer.Error}");
        else if (ReadList(answer.Text) is { } list)
        {
            SaveDataHandler_core.SaveStringToFile(JsonConvert.SerializeObject(list), CacheFile);
            OnCrosspromotionInfoDownloaded?.Invoke(list);
        }
    }

    protected override void OnConnectionNotAllowed(OnlineFeaturePermissionState state) => DebugLogger_core.LogWarning(
        "Crosspormocja: Nie wysłano żądania do serwera. - Brak połączenia z inetrnetem lub Platforma nie pozwala.");

    static PromotionInfoList? ReadList(string json)
    {
        var list = Read<PromotionInfoList>(json);
        list?.PromotionsList.RemoveAll(game => game == null);
        return list;
    }

    static PromotionInfoList GetDefaultList()
    {
        var list = ReadList(Assets.Text(ownListPath) ?? "") ?? new();
        foreach (var game in list.PromotionsList)
            game.PromoURL = PlatformVerifier.GetStoreURL(game.PromoURL);
        return list;
    }
}
