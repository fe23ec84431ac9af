/*
 * Holds the choices that shape the start of a game: the seed, what is shuffled, the summon cards,
 * the firewood and whether it is the tutorial. A new instance has the defaults of its fields, and
 * CreateInstance has Init overwrite seven of them. The two lists of starting cards are not among
 * the seven and stay as they are, which means empty in a new instance.
 */
namespace Movra.Logic;

/// <summary>How one game begins.</summary>
public class GameSetupData : DataAsset
{
    [Saved] int _seed = LogicConsts_core.InvalidValue;
    [Saved] bool _shuffleLocations = true;
    [Saved] bool _shuffleCreatures = true;
    [Saved] bool _shuffleAdventures = true;
    [Saved] int _summonCardsCount;
    [Saved] int _firewoodLevel = Firewood.DEFAULT_LEVEL;
    [Saved] List<CreatureCardData> _cardsStartOnGraveyard = [];
    [Saved] List<CreatureCardData> _cardsStartOnHorde = [];
    [Saved] bool _isTutorial;

    /// <summary>-1 takes a seed from the clock; any other value gives the same game again.</summary>
    public int Seed => _seed;

    public bool ShuffleLocations => _shuffleLocations;
    public bool ShuffleCreatures => _shuffleCreatures;
    public bool ShuffleAdventures => _shuffleAdventures;

    /// <summary>How many summon cards the creature deck holds, which makes the difficulty.</summary>
    public int SummonCardsCount => _summonCardsCount;

    public int FirewoodLevel => _firewoodLevel;
    /// <summary>
    /// These two give the lists themselves behind a read-only type, not copies as the card sets do.
    /// </summary>
    public IReadOnlyList<CreatureCardData> CardsStartOnGraveyard => _cardsStartOnGraveyard;
    public IReadOnlyList<CreatureCardData> CardsStartOnHorde => _cardsStartOnHorde;
    public bool IsTutorial => _isTutorial;

    /// <summary>
    /// For a game without a chosen seed: everything is shuffled, and InvalidValue is passed as the
    /// seed.
    /// </summary>
    public static GameSetupData CreateInstance(int summonCardsCount, int firewoodLevel, bool isTutorial) =>
        CreateInstance(LogicConsts_core.InvalidValue, shuffleLocations: true, shuffleCreatures: true, shuffleAdventures: true,
            summonCardsCount, firewoodLevel, isTutorial);

    /// <summary>
    /// For callers that settle the seed and the shuffling themselves, as Simulation does to get the
    /// same game again and TutorialData to keep its cards in order.
    /// </summary>
    public static GameSetupData CreateInstance(int seed, bool shuffleLocations, bool shuffleCreatures, bool shuffleAdventures,
        int summonCardsCount, int firewoodLevel, bool isTutorial)
    {
        var created = new GameSetupData();
        created.Init(seed, shuffleLocations, shuffleCreatures, shuffleAdventures, summonCardsCount, firewoodLevel, isTutorial);
        return created;
    }

    public void Init(int seed, bool shuffleLocations, bool shuffleCreatures, bool shuffleAdventures, int summonCardsCount,
        int firewoodLevel, bool isTutorial)
    {
        _seed = seed;
        _shuffleLocations = shuffleLocations;
        _shuffleCreatures = shuffleCreatures;
        _shuffleAdventures = shuffleAdventures;
        _summonCardsCount = summonCardsCount;
        _firewoodLevel = firewoodLevel;
        _isTutorial = isTutorial;
    }
}
