/*
 * Follows whole rounds: which steps a new game, the tutorial and the last round expect, and what
 * the roll, the rest and the start of the camp do in between. TestGame.Start sets up the table,
 * PlayTo advances until the named action is expected, and Do performs a move of the test's choice.
 * Tests then read the expected actions by name or ask IsActionLegal about a move.
 */
namespace Movra.Tests;

public class RoundTests
{
    [Fact]
    public void A_new_game_waits_at_its_first_location()
    {
        var game = TestGame.Start();

        Assert.Equal(["ActivateLocation", "RollAllDices", "SelectAdventurerToRest", "StartCampPhase", "EndCampPhase", "StartWatchPhase",
            "EndWatchPhase", "EndRound"], game.Expected());
        Assert.Equal((GamePhaseType.Preparation, 1, true), (game.CurrentPhase, game.RoundNumber, game.IsGameInitialized));
    }

    [Fact]
    public void The_tutorial_begins_in_the_middle_of_its_first_watch()
    {
        var game = TestGame.Start(isTutorial: true);

        Assert.Equal(GamePhaseType.Watch, game.CurrentPhase);
        // The roll, the choice of who rests and the camp are already behind the player here, so
        // only the steps of the watch remain.
        Assert.Equal(["TriggerRefreshCreaturesLine", "TriggerWatchPhase", "EndWatchPhase", "EndRound"], game.Expected());
        Assert.True(game.Get(TestGame.Rogue).IsResting);
        Assert.Equal(9, game.AdventurerManager.ActiveDiceCount());
    }

    [Fact]
    public void The_last_round_has_no_camp_and_ends_in_victory()
    {
        // Every creature falls to the weakest die.
        var weak = Enumerable.Range(1, 90).Select(id => TestGame.Creature(id, health: 1, attack: 0)).ToList();
        var game = TestGame.Start(weak, creaturesInLine: 2, summonCards: 0);
        // Each pass activates one location, so the loop ends with the ninth just activated. That
        // is why the list below begins with the roll. Compared with the first round, choosing who
        // rests and both camp steps are missing.
        while (game.RoundNumber < 9)
            game.PlayTo<ActivateLocationEAD>().Do(new ActivateLocationPAD());

        Assert.Equal(["RollAllDices", "StartWatchPhase", "EndWatchPhase", "EndRound"], game.Expected());
        Assert.True(game.PlayTo<GameOverEAD>().GetFirstExpected() is GameOverEAD { IsVictory: true });
    }

    [Fact]
    public void Nobody_rests_a_third_time()
    {
        // With no creatures in line or summoned, the rounds can be played through without fights
        // getting in the way of the rest count.
        var game = TestGame.Start(creaturesInLine: 0, summonCards: 0);
        for (var round = 1; round <= 2; round++)
            game.PlayTo<SelectAdventurerToRestEAD>().Do(new SelectAdventurerToRestPAD(TestGame.Player, TestGame.Warrior));
        game.PlayTo<ActivateLocationEAD>().PlayTo<SelectAdventurerToRestEAD>();

        Assert.Equal(ActionStatus.RestCountReached, game.IsActionLegal(new SelectAdventurerToRestPAD(TestGame.Player, TestGame.Warrior)));
        // The limit is counted for each adventurer, so the cleric may still rest in the third
        // round.
        Assert.Equal(ActionStatus_core.Ok, game.IsActionLegal(new SelectAdventurerToRestPAD(TestGame.Player, TestGame.Cleric)));
    }

    [Fact]
    public void After_the_roll_dice_are_raised_before_one_is_stolen()
    {
        var game = TestGame.Start().PlayTo<RollAllDicesEAD>();
        // The perks are added in the opposite order to the one expected, so the sequence can't
        // come from the order of adding. Raising first matters because a stolen die could
        // otherwise be a different one.
        game.AddPerk(PerkType.StealDiceAfterRoll);
        game.AddPerk(PerkType.UpgradeLowestDice);
        game.Do(new RollAllDicesPAD());

        Assert.Equal(["UpgradeLowestDice", "SelectAdventurerToStealDice"], game.Expected()[..2]);
        // The roll uses both perks up, so they don't act again in a later round.
        Assert.Empty(game.Perks);
    }

    [Fact]
    public void Only_the_lowest_die_of_each_adventurer_is_raised()
    {
        var game = TestGame.Start().PlayTo<RollAllDicesEAD>();
        game.AddPerk(PerkType.UpgradeLowestDice);
        game.Do(new RollAllDicesPAD());
        var dices = game.Get(TestGame.Warrior).Dices;
        // Set after the roll, which would otherwise replace the values. Two dice share the lowest
        // value 2, so either may be raised, but not both.
        foreach (var (dice, value) in dices.Zip([2, 5, 2]))
            dice.Show(value);

        Assert.Equal(ActionStatus.CanUpgradeOnlyLowestDice, Upgrade(dices[1]));
        Assert.Equal(ActionStatus.OnlyOneDicePerAdventurer, Upgrade(dices[0], dices[2]));
        // Choosing no die at all is allowed.
        Assert.Equal(ActionStatus_core.Ok, Upgrade());
        game.Do(new UpgradeLowestDicePAD(TestGame.Player, [dices[2].Id]));
        Assert.Equal([2, 5, 3], dices.Select(dice => dice.Value));

        ActionStatus_core Upgrade(params Dice[] chosen) =>
            game.IsActionLegal(new UpgradeLowestDicePAD(TestGame.Player, [.. chosen.Select(dice => dice.Id)]));
    }

    /// <summary>
    /// The camp heals one card, or two at the RemoteTavern, but never more than are exhausted.
    /// Three exhausted cards there give 2, a single one gives 1, and with none the question is left
    /// out, which shows up as null.
    /// </summary>
    [Theory]
    [InlineData(0, LocationPowerType.RemoteTavern, null)]
    [InlineData(1, LocationPowerType.RemoteTavern, 1)]
    [InlineData(3, LocationPowerType.RemoteTavern, 2)]
    [InlineData(3, LocationPowerType.Empty, 1)]
    public void The_camp_begins_with_healing_the_resting_adventurer(int exhausted, LocationPowerType location, int? heals)
    {
        var game = TestGame.Start(location: location).PlayTo<SelectAdventurerToRestEAD>();
        var cards = game.Get(TestGame.Warrior).EquippedAbilityCards;
        // Sets each card explicitly, so the number of exhausted cards doesn't depend on what
        // happened on the way here.
        for (var i = 0; i < cards.Count; i++)
            cards[i].IsExhausted = i < exhausted;
        game.Do(new SelectAdventurerToRestPAD(TestGame.Player, TestGame.Warrior));

        Assert.Equal(heals, (game.GetFirstExpected() as SelectAbilityCardToHealEAD)?.Count);
    }

    /// <summary>
    /// One to four summon cards span Easy to Insane, and counts outside that are Invalid. The
    /// tutorial flag wins over the count, so three cards give Tutorial.
    /// </summary>
    [Theory]
    [InlineData(0, false, DifficultyLevel.Invalid)]
    [InlineData(1, false, DifficultyLevel.Easy)]
    [InlineData(4, false, DifficultyLevel.Insane)]
    [InlineData(5, false, DifficultyLevel.Invalid)]
    [InlineData(3, true, DifficultyLevel.Tutorial)]
    public void Summon_cards_make_the_difficulty(int summonCards, bool isTutorial, DifficultyLevel difficulty) =>
        Assert.Equal(difficulty, TestGame.Start(summonCards: summonCards, isTutorial: isTutorial).GetDifficultyLevel());
}
