/*
 * Collects the settings a game is created from in one table of keyed values, with typed properties
 * as views onto it. The parameterless constructor fills in defaults and then calls the check that
 * derived classes may override; the copying constructor carries over the entries known here and
 * calls the same check. One shared instance, made on first use and replaced on reset, is reachable
 * statically, while GetCopy makes separate objects.
 */
using Movra.Logic.ObjectCore;
using Movra.Platform;

namespace Movra.Logic;

/// <summary>What a game is created from: a table that derived classes extend with entries of their own.</summary>
public class NewGameData_core
{
    /// <summary>
    /// The keys stand in the saved table, so data written under one text isn't found again once
    /// that text changes.
    /// </summary>
    protected const string gameNetworkModeKey = "gameNetworkMode";
    protected const string gameNameKey = "gameName";
    protected const string gameAppVersionKey = "gameVersion";
    protected const string playersDataKey = "playersData";
    protected const string tutorialDataKey = "tutorialData";

    static NewGameData_core? instance;

    [Saved] protected Dictionary<string, object?> data = [];

    /// <summary>
    /// Runs virtual methods before a derived constructor's body, though after its field
    /// initializers, so overrides can rely only on the latter.
    /// </summary>
    public NewGameData_core() => setDefaultValues();

    /// <summary>
    /// A null source leaves the table empty, without defaults or check: GameNetworkMode then reads
    /// as its zero value and PlayersData as null. Entries that derived classes add must be copied
    /// by them.
    /// </summary>
    public NewGameData_core(NewGameData_core? objectToCopy)
    {
        if (objectToCopy == null)
            return;
        GameNetworkMode = objectToCopy.GameNetworkMode;
        PlayersData = objectToCopy.PlayersData.GetNotNullCopyOfListOfCustomObjects();
        GameName = objectToCopy.GameName;
        GameAppVersion = objectToCopy.GameAppVersion;
        if (objectToCopy.TutorialData is { } tutorialData)
            TutorialData = tutorialData.GetCopy();
        prevalidateData();
    }

    /// <summary>The data that the menus fill in; made with default values when there is none.</summary>
    public static NewGameData_core Instance => instance ??= new();

    public static bool IsIstanceActive => instance != null;

    public static void ResetInstance() => instance = new();

    public GameNetworkMode GameNetworkMode
    {
        get => get<GameNetworkMode>(gameNetworkModeKey);
        set => set(gameNetworkModeKey, value);
    }

    public string? GameName
    {
        get => get<string>(gameNameKey);
        set => set(gameNameKey, value);
    }

    public string? GameAppVersion
    {
        get => get<string>(gameAppVersionKey);
        set => set(gameAppVersionKey, value);
    }

    public List<NewPlayerData_core>? PlayersData
    {
        get => get<List<NewPlayerData_core>>(playersDataKey);
        set => set(playersDataKey, value);
    }

    public TutorialData_core? TutorialData
    {
        get => get<TutorialData_core>(tutorialDataKey);
        set => set(tutorialDataKey, value);
    }

    public void SetGameNetworkMode(GameNetworkMode gameNetworkMode) => GameNetworkMode = gameNetworkMode;

    public GameNetworkMode GetGameNetworkMode() => GameNetworkMode;

    /// <summary>
    /// A missing key gives the type's default, but a stored value of another type throws
    /// InvalidCastException.
    /// </summary>
    public T? get<T>(string key) => data.TryGetValue(key, out var value) ? (T?)value : default;

    public void set<T>(string key, T objectToSet) => data[key] = objectToSet;

    /// <summary>
    /// Hands out the live table, so changes to it show in the properties.
    /// </summary>
    public Dictionary<string, object?> GetData() => data;

    public int GetPlayerTypeCount(PlayerType playerType) => PlayersData?.Count(player => player.PlayerType == playerType) ?? 0;

    public virtual NewGameData_core GetCopy() => new(this);

    protected virtual void setDefaultValues()
    {
        GameNetworkMode = GameNetworkMode.Local;
        PlayersData = [];
        GameName = "";
        GameAppVersion = AppVersion.Text;
        prevalidateData();
    }

    /// <summary>Where derived classes check their data.</summary>
    protected virtual void prevalidateData() { }
}
