using Movra.Platform;

namespace Movra.Logic.ObjectCore;

public enum PerformType_Core { Unknow = 0, Automatically = 1, Manually = 2 }

public enum GameModelSafetyLevel_core { Invalid = 0, Normal = 1, DisableLegalChecks = 2 }

/// <summary>
/// The base of a game: players, timeline, randomizer and the systems that know the rules. Performed actions are the only way in;
/// after each one the game waits for the next choice of a player.
/// </summary>
public abstract partial class GameModel_core : GameModelBase_core
{
    protected IActionSystems_core actionSystems = null!;
    List<TimelineElement_core>? lastDoneTimelineListElementCached;
    List<ExpectedActionData_core> cachedExpectedActionsList = [];
    ExpectedActionData_core? cachedExpectedActionsListSource;

    protected GameModel_core()
    {
        initTimeline();
        initRandomizer();
        createNewIActionSystemObject();
        initActionSystems();
    }

    protected GameModel_core(NewGameData_core newGameData) : base(newGameData)
    {
        GameData = newGameData.GetCopy();
        initTimeline();
        TutorialData = newGameData.TutorialData;
        createNewIActionSystemObject();
        initRandomizer();
        initActionSystems();
    }

    /// <summary>The copy has no systems: before it performs actions it needs <see cref="InitializeAfterLoadFromSave"/>.</summary>
    protected GameModel_core(GameModel_core objectToCopy) : base(objectToCopy)
    {
        Timeline = objectToCopy.Timeline?.GetCopy()!;
        Players = new(objectToCopy.Players);
        GameData = objectToCopy.GameData?.GetCopy();
        Randomizer = objectToCopy.Randomizer?.GetCopy()!;
        TurnOwnerPlayerId = objectToCopy.TurnOwnerPlayerId;
        CurrentRoundNumber = objectToCopy.CurrentRoundNumber;
    }

    [Saved] public int TurnOwnerPlayerId { get; protected set; }
    [Saved] public MovraList_core<Player_core> Players { get; protected set; } = new();
    [Saved] public Timeline_core Timeline { get; protected set; } = null!;
    [Saved] public Randomizer_core Randomizer { get; protected set; } = null!;
    [Saved] public TutorialData_core? TutorialData { get; private set; }
    [Saved] public virtual int CurrentRoundNumber { get; set; }

    /// <summary>What the game was created with.</summary>
    [Saved] public NewGameData_core? GameData { get; private set; }

    public GameModelSafetyLevel_core SafetyLevel { get; private set; } = GameModelSafetyLevel_core.Normal;

    protected abstract void InitPlayers();

    protected virtual void initTimeline() => Timeline = new(alwaysAddCopyOfEad: true);

    protected virtual void initRandomizer() => Randomizer = new();

    public virtual void StartGame() { }

    /// <summary>Rebuilds what saves and copies leave out.</summary>
    public virtual void InitializeAfterLoadFromSave()
    {
        SafetyLevel = GameModelSafetyLevel_core.Normal;
        lastDoneTimelineListElementCached = null;
        ClearExpectedActionsCache();
        createNewIActionSystemObject();
        initActionSystems();
    }

    public void SetSafetyLevel(GameModelSafetyLevel_core level) => SafetyLevel = level;

    protected virtual void createNewIActionSystemObject() => actionSystems = new DictionaryBasedActionSystems_core();

    /// <summary>Systems that update expected lists do so in the order of this registration.</summary>
    protected virtual void initActionSystems()
    {
        if (IsTutorialMode())
        {
            actionSystems.AddActionsSystems(
                new TutorialDummyEADSystem_core(this), new TutorialDummyPADSystem_core(typeof(TutorialDummyEAD_core), this));
            actionSystems.AddActionsSystems(
                new TutorialLoadChapterEADSystem_core(this),
                new TutorialLoadChapterPADSystem_core(typeof(TutorialLoadChapterEAD_core), this));
            actionSystems.AddActionsSystems(
                new TutorialClickVisualElementEADSystem_core(this),
                new TutorialClickVisualElementPADSystem_core(typeof(TutorialClickVisualElementEAD_core), this));
        }
        actionSystems.AddActionsSystems(
            new ChangeCurrentTurnTypeEADSystem_core(this),
            new ChangeCurrentTurnTypePADSystem_core(typeof(ChangeCurrentTurnTypeEAD_core), this));
        actionSystems.AddActionsSystems(
            new ChangePlayerTypeEADSystem_core(this), new ChangePlayerTypePADSystem_core(typeof(ChangePlayerTypeEAD_core), this));
        actionSystems.AddResultSystem(new ActionInsertedToTimelineRADSystem_core(this));
        actionSystems.AddResultSystem(new CurrentTurnTypeChangedRADSystem_core(this));
        actionSystems.AddResultSystem(new PlayerTypeChangedRADSystem_core(this));
        actionSystems.AddResultSystem(new CurrentRoundNumberChangedRADSystem_core(this));
    }

    public PlayerType GetPlayerType(int playerId)
    {
        foreach (var player in Players.List)
            if (player.Id == playerId)
                return player.PlayerType;
        return PlayerType.Invalid;
    }

    public bool IsGameSinglePlayer() => Players.CountWithPredicate(player => player.PlayerType == PlayerType.Human) == 1;

    protected virtual ActionStatus_core moveTurnOwnerPlayerIdToNextPlayerOnPlayersList()
    {
        var index = Players.List.FindIndex(player => player.Id == TurnOwnerPlayerId);
        if (index < 0)
            return ActionStatus_core.TurnOwnerPlayerDoNotExist;
        TurnOwnerPlayerId = Players[(index + 1) % Players.Count].Id;
        return ActionStatus_core.Ok;
    }

    public bool IsTutorialMode() => TutorialData?.TutorialMode == TutorialMode.Enabled;

    public bool WasGameSetupAsTutorial() => TutorialData != null;

    public void UpdateTutorialData(short arc, short chapter) =>
        TutorialData = new() { TutorialMode = TutorialMode.Enabled, Arc = arc, Chapter = chapter };

    public void FeedTimelineWithPreparedTimeline(List<ExpectedActionData_core> expectedActions)
    {
        if (!IsTutorialMode())
            return;
        Timeline.AddListOfEAD(expectedActions);
        ClearExpectedActionsCache();
    }

    public void AddStatOrAchievementComponentToPAD(PerformedActionData_core? performed, Component_core? component)
    {
        if (component is AchievementOrStatChanged_core)
            performed?.AddComponent(component);
    }

    public void AddStatOrAchievementComponentToPAD(PerformedActionData_core? performed, List<Component_core>? components)
    {
        if (components?.TrueForAll(component => component is null or AchievementOrStatChanged_core) == true)
            performed?.AddComponents(components);
    }

    /// <summary>Every value of the enumeration whose flag the given value holds.</summary>
    public static IEnumerable<T> GetFlags<T>(T flags) where T : struct, Enum =>
        Enum.GetValues<T>().Where(flag => Convert.ToInt64(flag) != 0 && flags.HasFlag(flag));
}
