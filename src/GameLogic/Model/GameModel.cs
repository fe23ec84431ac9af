/*
 * Holds the saved state of one game and offers it to the rest of the program, mostly through
 * read-only properties and interfaces. Cards, adventurers, camp and fire each live in their own
 * manager, and this class passes calls on to them, so those properties fail while a manager is
 * still null. The tutorial flag, the summon card count and the round number decide the length and
 * difficulty of the game. The actions that change this state are methods of the same class and
 * write to these fields directly.
 */
namespace Movra.Logic;

/// <summary>
/// One game: the state of everything on the table, and the rules. Whatever happens is a performed action; the rule for an action is
/// the method named after it.
/// </summary>
public sealed partial class GameModel : GameModel_core, IGameModel, IGamePhaseProvider
{
    public const int ROUNDS_COUNT = 9;
    public const int TUTORIAL_ROUNDS_COUNT = 3;

    [Saved] GamePhaseType _currentPhase;
    /// <summary>
    /// Taking an attack sets this to false, which closes the player's part of the watch.
    /// </summary>
    [Saved] bool _canPlayerMakeWatchActions;
    [Saved] CreatureCardsManager _creatureCardsManager = null!;
    [Saved] AdventurerManager _adventurerManager = null!;
    [Saved] AbilityCardsManager _abilityCardsManager = null!;
    [Saved] LocationCardsManager _locationCardsManager = null!;
    [Saved] IFirewood _firewood = null!;
    [Saved] int _roundNumber;
    [Saved] bool _isOver;
    /// <summary>
    /// AddPerk lets a perk in only once, so a single RemovePerk is enough to end it.
    /// </summary>
    [Saved] readonly List<PerkType> _perks = [];
    [Saved] CampManager _campManager = null!;
    [Saved] readonly bool _isTutorial;
    [Saved] readonly int _summonCardsCount;
    [Saved] readonly int _startFirewoodLevel;
    [Saved] readonly bool _shuffleLocations;

    public GamePhaseType CurrentPhase => _currentPhase;
    public bool IsGameInitialized => _currentPhase != GamePhaseType.NotInitialized;
    public bool IsOver => _isOver;
    public bool IsTutorial => _isTutorial;

    /// <summary>Rounds started so far.</summary>
    public int RoundNumber => _roundNumber;

    public int RoundsCount => _isTutorial ? TUTORIAL_ROUNDS_COUNT : ROUNDS_COUNT;
    /// <summary>
    /// Also true at 0, before any round has started.
    /// </summary>
    public bool IsFirstRound => _roundNumber < 2;
    /// <summary>
    /// Reached at round 3 in the tutorial and at round 9 otherwise, and it stays true beyond that.
    /// </summary>
    public bool IsLastRound => _roundNumber >= RoundsCount;

    /// <summary>False from the first attack that the watch takes: then only the remaining creatures act.</summary>
    public bool CanPlayerMakeWatchActions => _canPlayerMakeWatchActions;

    /// <summary>How often an adventurer may rest in one game.</summary>
    public int MaxAdventurerRestCount => 2;

    public int SummonCardsCount => _summonCardsCount;
    public int StartFirewoodLevel => _startFirewoodLevel;
    public int TimeSeed => Randomizer.TimeSeed;

    public IFirewood Firewood => _firewood;
    public ICampManager CampManager => _campManager;
    public IPlaceValidationStateProvider PlaceValidationStateProvider => _campManager;
    public ILocationCardsManager LocationCardsManager => _locationCardsManager;
    public IAbilityCardsManager AbilityCardsManager => _abilityCardsManager;

    public IAdventurerManager AdventurerManager => _adventurerManager;
    public IReadOnlyList<Adventurer> Adventurers => _adventurerManager.Adventurers;
    /// <summary>
    /// Builds a new list on each call, so changing the list doesn't change who rests.
    /// </summary>
    public List<Adventurer> RestingAdventurers => Adventurers.Where(adventurer => adventurer.IsResting).ToList();
    public List<Adventurer> NotRestingAdventurers => _adventurerManager.GetAdventurersOnWatch();

    public ICreatureCardsManager CreatureCardsManager => _creatureCardsManager;
    /// <summary>
    /// The deck is the same object as CreatureCardsManager, seen through a narrower interface;
    /// PlaceValidationStateProvider and CampManager share one object in the same way.
    /// </summary>
    public ICreaturesDeck CreaturesDeck => _creatureCardsManager;
    public ICreatureLineHolder CreatureLineHolder => _creatureCardsManager.Line;
    public ICardsPile Graveyard => Pile(PileType.Graveyard);
    public ICardsPile Durodadodi => Pile(PileType.Durodadodi);
    public ICardsPile Horde => Pile(PileType.Horde);

    /// <summary>
    /// Adds the count to the enum value, so the four levels after Tutorial must stay in ascending
    /// order without gaps: 1 summon card gives the level right after Tutorial, 4 the fourth. Counts
    /// such as 0 or 5 give Invalid, but a tutorial game ignores the count.
    /// </summary>
    public DifficultyLevel GetDifficultyLevel() => _isTutorial
        ? DifficultyLevel.Tutorial
        : _summonCardsCount is >= 1 and <= 4 ? DifficultyLevel.Tutorial + _summonCardsCount : DifficultyLevel.Invalid;

    /// <summary>
    /// Hands out the live list, so a caller that loops over it must not add or remove perks
    /// meanwhile.
    /// </summary>
    public IReadOnlyList<PerkType> Perks => _perks;
    public bool HasPerk(PerkType perk) => _perks.Contains(perk);
    public void RemovePerk(PerkType perk) => _perks.Remove(perk);

    public void AddPerk(PerkType perk)
    {
        if (!HasPerk(perk))
            _perks.Add(perk);
    }

    ICardsPile Pile(PileType type) => _creatureCardsManager.GetCardsPile(type)!;
}
