/*
 * Builds a small repeatable game with a ranger and a warrior and no creature data, so that a test
 * decides which cards lie where. Cards are made first, which places them nowhere, and then put
 * into the line, graveyard or deck. Refresh drives the line step by step until it rests and
 * gathers what the steps report. Hit only deals damage; the fall itself comes with a later refresh
 * step.
 */
namespace Movra.Tests;

/// <summary>A game not yet begun, where a test lays out the cards by hand. Firewood 7 lights two of them.</summary>
sealed class CardTable
{
    /// <summary>
    /// The order matters to the tests, which take the ranger as Adventurers[0] and the warrior as
    /// Adventurers[1].
    /// </summary>
    static readonly List<AdventurerData> Party =
    [
        new() { Id = AdventurerId.RangerId.Index, Range = 2, MaxDiceValue = 6,
            SpecialActionType = CampAdventurerSpecialActionType.ElvenScout,
            AbilityCardTypes = [AbilityCardType.Ranger_01_ElfSenses, AbilityCardType.Ranger_02_LongShot] },
        new() { Id = AdventurerId.WarriorId.Index, Range = 1, MaxDiceValue = 6,
            SpecialActionType = CampAdventurerSpecialActionType.WoodAxe,
            AbilityCardTypes = [AbilityCardType.Warrior_01_Wound, AbilityCardType.Warrior_03_ThrowAxe] },
    ];

    /// <summary>
    /// Generated ids start above 200, the id that tests give to their summon cards, so the two
    /// cannot clash.
    /// </summary>
    int _nextId = 300;

    public CardTable(int firewood = 7, params List<LocationCardData> locations)
    {
        var setup = GameSetupData.CreateInstance(seed: 1, shuffleLocations: false, shuffleCreatures: false, shuffleAdventures: false,
            summonCardsCount: 0, firewood, isTutorial: false);
        Game = new GameModel(new NewGameData(DataCollection.CreateInstance(new CreatureCardDataSet(),
            LocationCardDataSet.CreateInstance(locations),
            AdventurerDataSet.CreateInstance(Party), setup, new DiceResultPresetData())));
        // Gives the dice their values now, since tests read them without rolling. The fixed seed
        // keeps those values the same from run to run.
        Game.AdventurerManager.RollAllDices();
    }

    public GameModel Game { get; }
    public List<ResultActionData_core> Results { get; } = [];
    public CreatureCardsManager Creatures => (CreatureCardsManager)Game.CreatureCardsManager;
    public CreatureCardsLine Line => (CreatureCardsLine)Game.CreatureLineHolder;
    public ICardsPile Graveyard => Game.Graveyard;
    public ICardsPile Deck => Creatures.GetCardsPile(PileType.Remaining)!;
    public ExpectedActionData_core? Expected => Game.Timeline.GetFirstExpected();

    public CreatureCard Card(CreaturePowerType power = CreaturePowerType.Empty, int health = 5, params TagType[] tags) =>
        Card(_nextId++, power, health, tags);

    public CreatureCard Card(int id, CreaturePowerType power, int health, params TagType[] tags) => CreatureCardFactory.Create(
        new AdversityCardId(id), new CreatureCardData { Id = id, PowerType = power, BaseHealth = health, BaseAttack = 1, Tags = [.. tags] },
        Game.Firewood, Line, Creatures);

    /// <summary>Lays the cards out, face down, behind those that already stand in the line.</summary>
    public void LineUp(params IAdversityCard[] cards)
    {
        foreach (var card in cards)
            Line.Add(card);
    }

    /// <summary>
    /// The last card given becomes the newest grave, which is the one that grave-reading powers
    /// look at.
    /// </summary>
    public void Bury(params IAdversityCard[] cards)
    {
        foreach (var card in cards)
            Graveyard.AddCreatureCard(card);
    }

    /// <summary>
    /// The first card given is the first to be drawn when the deck was empty.
    /// </summary>
    public void PutInDeck(params IAdversityCard[] cards)
    {
        foreach (var card in cards)
            Deck.AddCreatureCard(card);
    }

    /// <summary>Lets the line do all that is due.</summary>
    public void Refresh()
    {
        // The limit of 100 turns an endless chain of steps into a failed test instead of a hang.
        // Results pile up over several calls and are not cleared here.
        for (var steps = 0; Line.IsRefreshExpected; steps++)
        {
            Assert.True(steps < 100, "The line never comes to rest.");
            Assert.True(Line.TryExecuteRefreshStep(out var results));
            Results.AddRange(results);
        }
    }

    /// <summary>
    /// The ranger gets the blame unless a test names another attacker.
    /// </summary>
    public void Hit(CreatureCard creature, int damage, AdventurerId? attacker = null) => Creatures.MakeDamageToCreatureCardAtLine(
        creature.Id, damage, isDirectAttack: true, Game.AdventurerManager.GetAdventurerById(attacker ?? AdventurerId.RangerId)!);
}
