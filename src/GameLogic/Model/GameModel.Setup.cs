/*
 * Builds a game model from new-game data, starts it, copies it and makes a loaded one playable
 * again. The constructor copies the settings, seeds the randomizer, then creates and links the
 * managers and the single human player. StartGame sets the action chain going, except in the
 * tutorial. A model that was read back from a save or made by GetCopy does not pass through this
 * setup and needs InitializeAfterLoadFromSave before play.
 */
using Movra.Saves.ObjectGraph;

namespace Movra.Logic;

// From new-game data to the first choice of the player; and how a game goes on after a save.
public partial class GameModel
{
    public GameModel(NewGameData newGameData) : base(newGameData)
    {
        var setup = newGameData.DataCollection.GameSetupData;
        _isTutorial = setup.IsTutorial;
        _shuffleLocations = setup.ShuffleLocations;
        _summonCardsCount = setup.SummonCardsCount;
        _startFirewoodLevel = setup.FirewoodLevel;
        // The seed has to be in place before InitManagers passes the randomizer on. InvalidValue
        // means that no seed was asked for, and the randomizer is left as it is.
        if (setup.Seed != LogicConsts_core.InvalidValue)
            Randomizer.SetSeed(setup.Seed);

        _firewood = new Firewood(_startFirewoodLevel);
        SubscribeToFirewood();
        InitManagers(newGameData.DataCollection, setup);
        InitPlayers();
    }

    /// <summary>The whole game, as from a save: before it is played it needs <see cref="InitializeAfterLoadFromSave"/>.</summary>
    public override GameModelBase_core GetCopy()
    {
        var copy = ObjectGraphFormat.Read<GameModel>(ObjectGraphFormat.Write(this));
        // Carried over by hand, as the copy should report the same version as its source.
        copy.gameAppVersion = gameAppVersion;
        return copy;
    }

    /// <summary>Deals the first round and stops where the player has to act.</summary>
    public override void StartGame()
    {
        base.StartGame();
        if (IsTutorialMode())
            return;
        // The expected action goes in first, so that the StartGamePAD performed next has something
        // to answer.
        Timeline.AddEAD(new StartGameEAD());
        PerformAction(new StartGamePAD());
    }

    public override void InitializeAfterLoadFromSave()
    {
        base.InitializeAfterLoadFromSave();
        // Hooks the handlers to the firewood that came with the save. Call this once, and only on
        // a loaded model: on one built by the constructor the handlers would be attached twice and
        // each change recorded twice.
        SubscribeToFirewood();
        _creatureCardsManager.InitializeAfterLoadFromSave();
    }

    protected override void initTimeline() => Timeline = new(alwaysAddCopyOfEad: false);

    protected override void initRandomizer()
    {
        var randomizer = new Randomizer();
        randomizer.InjectGameModel(this);
        Randomizer = randomizer;
    }

    protected override void initActionSystems()
    {
        base.initActionSystems();
        ActionSystemsHelper.InitActionSystems(actionSystems, this);
    }

    protected override void InitPlayers()
    {
        Players = new(new List<Player_core> { new Player(0, PlayerType.Human, "") });
        TurnOwnerPlayerId = 0;
    }

    void InitManagers(DataCollection data, GameSetupData setup)
    {
        // All managers are created before any is initialized, because they receive references to
        // one another: the creature manager, for instance, is handed the location manager ahead of
        // that one's own initialization.
        _creatureCardsManager = new();
        _adventurerManager = new();
        _abilityCardsManager = new();
        _locationCardsManager = new();
        _campManager = new();

        _creatureCardsManager.Initialize(data.CreatureCardDataSet, this, _summonCardsCount, setup.ShuffleCreatures, Randomizer,
            _locationCardsManager, setup.CardsStartOnGraveyard, setup.CardsStartOnHorde);
        // Only the tutorial has prescribed dice results; null leaves the adventurer manager with
        // the randomizer alone.
        var presetDice = _isTutorial ? new DiceResultProvider(data.TutorialDiceResultPresetData, this) : null;
        _adventurerManager.Initialize(data.AdventurerDataSet, _campManager, Randomizer, presetDice);
        _abilityCardsManager.Initialize(Adventurers, data.AdventurerDataSet, this, setup.ShuffleAdventures, Randomizer);
        _locationCardsManager.Initialize(data.LocationCardDataSet, this);
        _campManager.Initialize(this);
    }

    void SubscribeToFirewood()
    {
        _firewood.EventFirewoodDroppedToZero += OnFirewoodDroppedToZero;
        _firewood.EventFirewoodChanged += OnFirewoodChanged;
    }

    void OnFirewoodDroppedToZero() => Timeline.AddEAD(
        new SelectAbilityCardToExhaustEAD(TurnOwnerPlayerId, 1, ExhaustAbilitySourceType.Firewood, AdversityCardId.NoId));

    void OnFirewoodChanged(int valueBefore, int valueAfter) => Record(new FirewoodChangedRAD(valueBefore, valueAfter));
}
