using Movra.Logic.ObjectCore;

namespace Movra.ControllersAndViews;

/// <summary>Gives a helper the game that is played.</summary>
public class GameplayHelperBase_core<T>(T gameModel)
{
    protected T gameModel = gameModel;
}

/// <summary>The one helper for a kind of game.</summary>
public abstract class GameplayHelper_core<T>(T gameModel) : GameplayHelperBase_core<T>(gameModel)
{
    protected const string mainAssemblyRefferencePath = "Configuration Data/AssemblyConfig";

    public static GameplayHelper_core<T>? Instance { get; protected set; }

    public static void CreateGameplayHelperInstance(GameplayHelper_core<T> gameplayHelper) => Instance = gameplayHelper;

    public bool IsDuringTutorial() => gameModel is GameModel_core model && model.IsTutorialMode();
}
