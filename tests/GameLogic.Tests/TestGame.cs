#pragma warning disable IDE0005 // Game.Tests shares this file and needs them.
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>Games of the authored data, small changes to it, and a hand that plays on to where a test begins.</summary>
static class TestGame
{
    public const int Player = 0;

    public static readonly AdventurerId Cleric = AdventurerId.ClericId;
    public static readonly AdventurerId Ranger = AdventurerId.RangerId;
    public static readonly AdventurerId Rogue = AdventurerId.RogueId;
    public static readonly AdventurerId Warrior = AdventurerId.WarriorId;

    /// <summary>Everything as authored, with all six adventurers.</summary>
    public static DataCollection Data => GameData.Regular;

    public static CreatureCardData Creature(int id, int health, int attack = 1, CreaturePowerType power = CreaturePowerType.Empty,
        params List<TagType> tags) => new() { Id = id, BaseHealth = health, BaseAttack = attack, PowerType = power, Tags = tags };

    /// <summary>An unshuffled game of Warrior, Cleric, Ranger and Rogue with the given creatures on top of the deck.</summary>
    public static GameModel Start(List<CreatureCardData>? deck = null, int firewood = 7, int creaturesInLine = 4, int summonCards = 1,
        LocationPowerType location = LocationPowerType.Empty, int seed = 1, bool shuffle = false, bool isTutorial = false,
        List<AdventurerData>? party = null)
    {
        var rest = Enumerable.Range(250, 30).Select(id => Creature(id, health: 4)).ToList();
        var creatures = deck == null
            ? Data.CreatureCardDataSet
            : CreatureCardDataSet.CreateInstance([], [.. deck, .. rest], Data.CreatureCardDataSet.GetListCopyOfDurodadodi);
        var locations = Enumerable.Range(1, 12).Select(id => new LocationCardData
        {
            Id = id, CreatureCount = creaturesInLine, PowerType = location,
            PositionType = id == 12 ? LocationPositionType.Final : LocationPositionType.Regular,
        });
        party ??= [.. new[] { Warrior, Cleric, Ranger, Rogue }.Select(id => Data.AdventurerDataSet.GetAdventurerDataById(id.Index)!)];
        var setup = GameSetupData.CreateInstance(seed, shuffle, shuffle, shuffle, summonCards, firewood, isTutorial);
        var game = new GameModel(new NewGameData(DataCollection.CreateInstance(creatures,
            LocationCardDataSet.CreateInstance([.. locations]), AdventurerDataSet.CreateInstance(party), setup, new())));
        game.StartGame();
        return game;
    }

    /// <summary>Takes the first legal move until the wanted action is the next.</summary>
    public static GameModel PlayTo<T>(this GameModel game) where T : ExpectedActionData_core
    {
        while (game.GetFirstExpected() is not T)
            game.Do(LegalMoves.Find(game)[0]);
        return game;
    }

    public static void Do(this GameModel game, PerformedActionData_core move) =>
        Assert.Equal(ActionStatus_core.Ok, game.PerformAction(move));

    /// <summary>Lets the creature line come to rest.</summary>
    public static void Settle(this GameModel game)
    {
        while (game.GetFirstExpected() is TriggerRefreshCreaturesLineEAD)
            game.Do(new TriggerRefreshCreaturesLinePAD(Player));
    }

    /// <summary>The watch of the first round after a camp without dice, with a line at rest.</summary>
    public static GameModel ToWatch(this GameModel game, AdventurerId resting)
    {
        game.PlayTo<SelectAdventurerToRestEAD>().Get(resting).MarkAllDicesAsUsed();
        game.Do(new SelectAdventurerToRestPAD(Player, resting));
        return game.PlayTo<VirtualWatchPhaseEAD>();
    }

    public static MovraList_core<T> ListOf<T>(params T[] elements) => new(elements);

    public static Adventurer Get(this GameModel game, AdventurerId id) => game.AdventurerManager.GetAdventurerById(id)!;

    public static Dice Show(this Dice dice, int value)
    {
        dice.DecreaseValue(dice.Value - value);
        return dice;
    }

    public static List<string> Expected(this GameModel game) =>
        game.Timeline.ExpectedActions.Select(element => element.EAD!.GetType().Name[..^3]).ToList();
}
