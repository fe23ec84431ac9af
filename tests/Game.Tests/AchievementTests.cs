/*
 * Plays simulated games and compares what the achievement code recorded with what the timeline
 * proves. Play performs legal moves and passes the latest timeline elements to the checker after
 * each; Justified and Sum work out the same facts again from the whole list. Start stands for a
 * program launch: it resets the engine, reloads the preferences and builds a new checker.
 * _unlocked keeps its entries through that, so an unlock repeated after a restart shows up as a
 * duplicate.
 */
using Movra.Game;
using Movra.Logic;
using Movra.Logic.ObjectCore;
using Movra.Logic.Players;
using Movra.Managers;
using Movra.Platform;
using static Movra.Game.AchievementController;

namespace Movra.Tests;

/// <summary>Plays many games without a table, and looks whether what they earned is what happened in them.</summary>
public sealed class AchievementTests : EngineTest
{
    readonly PlayerFiles _files = new(withContent: true);
    readonly List<string> _unlocked = [];
    AchievementController _checker = null!;

    public AchievementTests() => Start();

    /// <summary>
    /// Looked up at each use, because Start sets the program up anew and a stored controller could
    /// belong to the run before.
    /// </summary>
    static StatisticsController_core Counted => PlayerStatisticsAndAchievementsManager_core.Instance!.StatisticsController;
    static AchievementController_core Records => PlayerStatisticsAndAchievementsManager_core.Instance!.AchievementsController;

    public override void Dispose()
    {
        base.Dispose();
        _files.Dispose();
    }

    /// <summary>One achievement is out of reach, one has a game of its own, and some need more than one game.</summary>
    static readonly string[] NotInOneGame =
    [
        Achievements.FINISH_THE_TUTORIAL, Achievements.DEFEAT_100_MONSTERS, Achievements.DEFEAT_500_MONSTERS, Achievements.DEAL_1000_DAMAGE,
        Achievements.DEAL_5000_DAMAGE, Achievements.VISIT_ALL_LOCATIONS_IN_GAMES, Achievements.PUT_6_CREATURES_AT_BOTTOM_OF_DECK_USING_SCOUT,
    ];

    /// <summary>
    /// Seeds pair four difficulty levels (seed % 4) with two kinds of player (every third is
    /// casual); as 3 and 4 share no divisor, each level meets both. Seed 7 plays level Easy + 3
    /// with the sensible player.
    /// </summary>
    [Fact]
    public void Games_earn_what_happened_in_them()
    {
        var earned = new HashSet<string>();
        for (var seed = 0; seed < 400; seed++)
        {
            // Statistics and unlocks live in the preferences, so wiping them lets each game be
            // judged alone.
            Preferences.DeleteAll();
            _unlocked.Clear();
            var game = new Simulation(GameData.Regular, DifficultyLevel.Easy + seed % 4).Create(seed);
            // Actions that creation has already put on the timeline don't go through Play to the
            // checker, so they are counted here and cut off below.
            var before = game.Timeline.DoneActions.Count;
            Play(game, seed % 3 == 0 ? new CasualPlayer(seed) : new SensiblePlayer());

            var done = game.Timeline.DoneActions.ToList()[before..];
            Assert.Equal(_unlocked.Distinct(), _unlocked);
            foreach (var (achievement, isJustified) in Justified(game, done))
                Assert.True(isJustified == _unlocked.Contains(achievement), $"{achievement} in game {seed}");
            // A statistic that was never raised reads -1, hence Max before it is compared with a
            // sum that may be 0.
            Assert.Equal(Sum<CreatureCardDefeatedRAD>(done, _ => 1), Math.Max(0, Counted.GetIntStatValue(Statistics.ENEMIES_DEFEATED)));
            // Only positive differences count as damage: 3, -2 and 1 give 4, not 2.
            Assert.Equal(Sum<CreatureCardHealthChangedRAD>(done, hurt => Math.Max(0, hurt.HealthDifference)),
                Math.Max(0, Counted.GetIntStatValue(Statistics.DAMAGE_DEALT)));
            Assert.Equal(done.Count(element => element.PAD is ActivateLocationPAD), Counted.GetIntStatValue(Statistics.UNIQUE_LOCATIONS_COUNT));
            earned.UnionWith(_unlocked);
        }
        var all = PlayerStatisticsAndAchievementsManager_core.Instance!.AchievementsList.Select(achievement => achievement.achievementKeyName);
        // The sets must match both ways: an achievement that no game earned must be listed, and a
        // listed one must not have been earned.
        Assert.Equal(NotInOneGame.Order(), all.Except(earned).Order());
    }

    [Fact]
    public void Nothing_is_earned_twice_after_a_restart_in_a_game_that_goes_on()
    {
        var game = new Simulation(GameData.Regular, DifficultyLevel.Easy).Create(5);
        Play(game, new SensiblePlayer(), mostMoves: 150);
        var (defeated, first) = (Counted.GetIntStatValue(Statistics.ENEMIES_DEFEATED), _unlocked[0]);
        var date = Records.GetAchievementUnlockDate(first);
        var saves = SaveControllerInstaller.CreateSaveManager();
        saves.MakeSave(game);

        Start();
        game = saves.LoadSave<GameModel>()!;
        game.InitializeAfterLoadFromSave();
        Assert.Equal(defeated, Counted.GetIntStatValue(Statistics.ENEMIES_DEFEATED));
        Play(game, new SensiblePlayer());
        // The same seed from the start offers the same chances again, so anything that can be
        // earned twice would appear twice in _unlocked.
        Play(new Simulation(GameData.Regular, DifficultyLevel.Easy).Create(5), new SensiblePlayer());
        Assert.Equal(_unlocked.Distinct(), _unlocked);
        Assert.Contains(Achievements.DEFEAT_25_ENEMIES, _unlocked);
        Assert.Equal(date, Records.GetAchievementUnlockDate(first));
        Assert.Equal(9, Counted.GetIntStatValue(Statistics.UNIQUE_LOCATIONS_COUNT));
    }

    [Fact]
    public void Whoever_finishes_the_tutorial_has_not_won_a_game()
    {
        var game = new GameModel(new NewGameData(GameData.Tutorial));
        game.StartGame();
        // A tutorial can be lost, so fresh ones are played with new seeds until one is won.
        for (var seed = 0; game.GetFirstExpected() is not GameOverEAD { IsVictory: true }; seed++)
        {
            game = new GameModel(new NewGameData(GameData.Tutorial));
            game.StartGame();
            Play(game, new CasualPlayer(seed));
        }
        Assert.Contains(Achievements.FINISH_THE_TUTORIAL, _unlocked);
        Assert.DoesNotContain(Achievements.WIN_ANY_REGULAR_GAME, _unlocked);
    }

    [Fact]
    public void Statistics_only_grow_and_an_edited_one_begins_anew()
    {
        const string key = Statistics.DAMAGE_DEALT;
        Assert.Equal(-1, Counted.GetIntStatValue(key));
        Assert.False(Counted.IncreaseStatValue(key, 0, ValueBaseType_core.Int));
        Assert.False(Counted.IncreaseStatValue(key, -3, ValueBaseType_core.Int));
        Assert.True(Counted.IncreaseStatValue(key, 97, ValueBaseType_core.Int));
        // The fraction is dropped: 97 + 2 = 99, one short of the achievement at 100. Rounding up
        // to 3 would unlock it.
        Counted.IncreaseStatValue(key, 2.7, ValueBaseType_core.Int);
        Assert.Equal((99, 0), (Counted.GetIntStatValue(key), _unlocked.Count));
        // A value written past the controller is not accepted: it reads -1, and the next increase
        // starts from 0 and gives 5, not 5004.
        Preferences.SetInt(key, 4999);
        Assert.Equal(-1, Counted.GetIntStatValue(key));
        Counted.IncreaseStatValue(key, 5, ValueBaseType_core.Int);
        Assert.Equal((5, 0), (Counted.GetIntStatValue(key), _unlocked.Count));
        Counted.IncreaseStatValue(key, 95, ValueBaseType_core.Int);
        Assert.Equal([Achievements.DEAL_100_DAMAGE], _unlocked);
    }

    [Fact]
    public void Achievements_are_named_pictured_and_can_be_taken_back()
    {
        Assert.All(PlayerStatisticsAndAchievementsManager_core.Instance!.AchievementsList, achievement =>
        {
            Assert.DoesNotContain("LKey", achievement.GetLocalizedTitle() + achievement.GetLocalizedDescription());
            Assert.NotEqual(achievement.GetLockedSprite(), achievement.GetUnlockedSprite());
        });
        Assert.Equal(GameData.Regular.LocationCardDataSet.Set.Count,
            Records.GetAchievementByKeyName(Achievements.VISIT_ALL_LOCATIONS_IN_GAMES)!.upperStatTreshold);

        // Ids start at 1, so id 7 has the key A_07 and the list index 6.
        Records.UnlockAchievementWithID(7);
        Assert.Equal(AchievementStatusType.Unlocked, Records.GetRefreshedAchievementList()[6].achievementStatus);
        // A stored value holds only for its own key: copied to A_08, even with a date, it unlocks
        // nothing.
        Preferences.SetString("A_08", Preferences.GetString("A_07"));
        Preferences.SetString("A_08_DATE", "1");
        Assert.False(Records.IsAchievementUnlockedInData("A_08"));
        Records.SetAchievement("A_07", unlocked: false, unlockDate: 5);
        Assert.Equal(AchievementStatusType.Locked, Records.GetRefreshedAchievementList()[6].achievementStatus);
    }

    /// <summary>What can be told from the whole game when it is over.</summary>
    static Dictionary<string, bool> Justified(GameModel game, List<TimelineElement_core> done)
    {
        var isVictory = game.GetFirstExpected() is GameOverEAD { IsVictory: true };
        // The first list takes what happens before any StartRoundPAD; that action opens the next
        // list and is its first entry, so rounds[^1] is the last round.
        var rounds = new List<List<PerformedActionData_core?>> { new() };
        foreach (var element in done)
        {
            if (element.PAD is StartRoundPAD)
                rounds.Add([]);
            rounds[^1].Add(element.PAD);
        }
        // Achievements missing here aren't checked game by game. Five direct attacks must fall in
        // a single round: 3 in one and 2 in the next aren't enough, while the horde rule looks at
        // the last round alone. OfType and the type patterns pass over elements without an action.
        return new()
        {
            [Achievements.WIN_ANY_REGULAR_GAME] = isVictory,
            [Achievements.WIN_ON_NORMAL_DIFFICULTY] = isVictory && game.SummonCardsCount == 2,
            [Achievements.WIN_GAME_AT_HARD_DIFFICULTY] = isVictory && game.SummonCardsCount == 3,
            [Achievements.WIN_GAME_WITH_LOWEST_FIREWOOD_LEVEL] = isVictory && game.StartFirewoodLevel == 1,
            [Achievements.WIN_WITHOUT_SENDING_CREATURES_TO_HORDE] = isVictory && !rounds[^1].Exists(action => action is TakeAttackFromCreaturePAD),
            [Achievements.DEFEAT_25_ENEMIES] = Sum<CreatureCardDefeatedRAD>(done, _ => 1) >= 25,
            [Achievements.PERFORM_5_DIRECT_ATTACKS_AS_WARRIOR] = rounds.Exists(round => round.OfType<DirectAttackPAD>()
                .Count(attack => attack.DiceId.AdventurerId == AdventurerId.WarriorId) >= 5),
            [Achievements.USE_ALL_RUNES_ON_THE_ALTAR_AT_ONCE] = done.Exists(element => element.PAD is TriggerRunesPAD { SetDicesData.Count: 3 }),
        };
    }

    static int Sum<T>(List<TimelineElement_core> done, Func<T, int> value) =>
        done.SelectMany(element => element.Results).OfType<T>().Sum(value);

    /// <summary>The program begins, perhaps not for the first time.</summary>
    void Start()
    {
        Engine.Reset();
        // Saving first keeps what was written so far; Reload then reads it back as a new launch
        // would.
        Preferences.Save();
        Preferences.Reload();
        _checker = new SceneObject("Checker").Add<AchievementController>();
        _checker.Initialize();
        PlayerStatisticsAndAchievementsManager_core.Instance!.OnAchievementUnlockedEvent += it => _unlocked.Add(it.achievementKeyName);
    }

    void Play(GameModel game, IPlayer player, int mostMoves = int.MaxValue)
    {
        // The budget is tested before it is lowered, so 150 allows exactly 150 moves and 0 none. A
        // null or empty list of moves ends the loop as well.
        while (mostMoves-- > 0 && LegalMoves.Find(game) is { Count: > 0 } moves)
        {
            Assert.Equal(ActionStatus_core.Ok, game.PerformAction(player.Choose(game, moves)));
            _checker.CheckAchievements(game, game.AllLastDoneTimelineElements);
        }
    }
}
