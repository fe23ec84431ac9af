namespace Movra.Logic;

/// <summary>Carries one game, or the data for one, from the menu to the table.</summary>
public static class GameModelCreator
{
    static GameModel? _cachedGameModel;
    static DataCollection? _dataCollection;

    public static bool IsDataCached => _cachedGameModel != null || _dataCollection != null;

    public static void CacheGameModel(GameModel gameModel) => (_cachedGameModel, _dataCollection) = (gameModel, null);

    public static void CacheDataCollection(DataCollection dataCollection) => (_cachedGameModel, _dataCollection) = (null, dataCollection);

    /// <summary>Makes the carried game the current one, starting it first when only its data was carried.</summary>
    public static void SetupModelFromCachedData()
    {
        var (gameModel, dataCollection) = (_cachedGameModel, _dataCollection);
        (_cachedGameModel, _dataCollection) = (null, null);

        if (gameModel != null)
            gameModel.SetThisInstanceAsCurrent();
        else if (dataCollection != null)
        {
            var created = new GameModel(new NewGameData(dataCollection));
            created.SetThisInstanceAsCurrent();
            created.StartGame();
        }
        else
            DebugLogger_core.LogError("No data cached to create game model");
    }
}
