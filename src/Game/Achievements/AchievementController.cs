using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game;

/// <summary>Looks at everything that happens in a game for what the player has achieved, and counts what adds up over all games.</summary>
public sealed partial class AchievementController : Component
{
    const int LOWEST_FIREWOOD_LEVEL = 1;
    const int NUMBER_OF_WARRIOR_DIRECT_ATTACKS = 5;
    const int MAX_RUNES_ON_ALTAR = 3;
    const int TamedBeasts = 2;

    AchievementController_core? _achievementController;
    StatisticsController_core? _statisticsController;

    public void Initialize()
    {
        var manager = PlayerStatisticsAndAchievementsManager_core.Instance;
        _achievementController ??= manager?.AchievementsController;
        _statisticsController ??= manager?.StatisticsController;
    }

    /// <param name="allLastDoneTimelineElements">What the player did, and all that followed by itself.</param>
    public void CheckAchievements(GameModel gameModel, List<TimelineElement_core> allLastDoneTimelineElements)
    {
        if (_achievementController != null && _statisticsController != null)
            CheckAllTimelineAchievements(gameModel, allLastDoneTimelineElements);
    }

    void CheckAllTimelineAchievements(GameModel game, List<TimelineElement_core> done)
    {
        foreach (var element in done)
        {
            if (game.Adventurers.Any(adventurer => adventurer.Id == AdventurerId.BeastMasterId && adventurer.TamedCreatures.Count >= TamedBeasts))
                Unlock(Achievements.HAVE_TWO_TAMED_BEASTS_WITH_BEAST_MASTER);
            Check(game, element.PAD);
            foreach (var result in element.Results)
                Check(game, result);
        }
        if (game.GetFirstExpected() is GameOverEAD { IsVictory: true })
            CheckVictory(game);
    }

    void Check(GameModel game, PerformedActionData_core? action)
    {
        switch (action)
        {
            case SelectAbilityCardToHealPAD when game.Adventurers.All(adventurer => adventurer.ExhaustedAbilityCardsCount == 0):
                Unlock(Achievements.HAVE_ALL_ADVENTURERS_WITHOUT_WOUNDS);
                break;
            case DirectAttackPAD attack when IsOfWarrior(attack)
                && ThisRound(game).Count(done => done is DirectAttackPAD other && IsOfWarrior(other)) >= NUMBER_OF_WARRIOR_DIRECT_ATTACKS:
                Unlock(Achievements.PERFORM_5_DIRECT_ATTACKS_AS_WARRIOR);
                break;
            case RollAllDicesPAD when game.Adventurers.Any(adventurer => adventurer.Dices.All(dice => dice.Value == 1)):
                Unlock(Achievements.ROLL_1_ON_ALL_DICE_OF_ONE_ADVENTURER);
                break;
            case ActivateLocationPAD when game.LocationCardsManager.CurrentLocation is { } location:
                CheckLocation(location);
                break;
            case TriggerRunesPAD { SetDicesData.Count: MAX_RUNES_ON_ALTAR }:
                Unlock(Achievements.USE_ALL_RUNES_ON_THE_ALTAR_AT_ONCE);
                break;
            case SelectCreatureCardPAD choice when game.CreatureCardsManager.GetCardById(choice.AdversityCardId) is CreatureCard creature:
                CheckAbility(game.AbilityCardsManager.GetCardById(choice.SourceCardId), creature);
                break;
        }

        static bool IsOfWarrior(DirectAttackPAD attack) => attack.DiceId.AdventurerId == AdventurerId.WarriorId;
    }

    void Check(GameModel game, ResultActionData_core result)
    {
        switch (result)
        {
            case CreatureCardHealthChangedRAD hurt:
                Increase(Statistics.DAMAGE_DEALT, hurt.HealthDifference);
                break;
            case CreatureCardDefeatedRAD defeat:
                Increase(Statistics.ENEMIES_DEFEATED, 1);
                if (game.CreatureCardsManager.GetCardById(defeat.CardId) is CreatureCard creature)
                    CheckDefeat(creature, defeat.WhoDefeated);
                break;
            case FirewoodChangedRAD when game.Firewood.Level == 0:
                Unlock(Achievements.REACH_ZERO_FIREWOOD_LEVEL);
                break;
            case FirewoodChangedRAD when game.Firewood.Level == game.Firewood.MaxLevel:
                Unlock(Achievements.REACH_MAXIMUM_FIREWOOD_LEVEL);
                break;
        }
    }

    void CheckLocation(LocationCard location)
    {
        const int bits = 32;
        if (location.IsRespite)
            Unlock(Achievements.VISIT_RESPITE_LOCATION);
        if (location.Id == LocationCardId.NoId)
            return;
        var visited = Math.Max(0, _statisticsController!.GetIntStatValue(Statistics.LOCATION_MASK));
        var visitedNow = visited | 1 << location.Id.Index % bits;
        if (visitedNow == visited)
            return;
        Increase(Statistics.UNIQUE_LOCATIONS_COUNT, 1);
        _statisticsController.SetStatValue(Statistics.LOCATION_MASK, visitedNow, ValueBaseType_core.Int);
    }

    void CheckAbility(AbilityCard? ability, CreatureCard creature)
    {
        if (ability is AbilityCardRanger02 && creature.IsDurodadodi)
            Unlock(Achievements.DEFEAT_DURODADODI_WITH_LONG_SHOT);
        if (ability is AbilityCardRogue04 && creature.IsDead)
            Unlock(Achievements.DEFEAT_CREATURE_WITH_SMOKE_BOMB);
        if (ability is AbilityCardWizard03 && creature.IsDurodadodi)
            Unlock(Achievements.POLYMORPH_DURODADODI);
    }

    void CheckDefeat(CreatureCard creature, AdventurerId whoDefeated)
    {
        if (creature is { IsDurodadodi: true, WasTargetedByAbility: false, WasAttackedDirectly: true })
            Unlock(Achievements.DEFEAT_DURODADODI_WITH_DIRECT_ATTACKS_ONLY);
        if (creature.LastAttacker is { SpecialActionType: CampAdventurerSpecialActionType.SetTrap, IsResting: true })
            Unlock(Achievements.KILL_ENEMY_WITH_FIRST_POSITION_USING_TRAP);
        if (whoDefeated == AdventurerId.ClericId && creature.HasTag(TagType.Undead))
            Increase(Statistics.UNDEAD_DEFEATED_AS_CLERIC, 1);
    }

    void CheckVictory(GameModel game)
    {
        var exhausted = game.Adventurers.Where(adventurer => adventurer.NotExhaustedAbilityCardsCount == 0).ToList();
        if (exhausted.Count == 1)
            Unlock(Achievements.SURVIVE_WATCH_WITH_ONE_NOT_EXHAUSTED_ADVENTURER);
        foreach (var adventurer in exhausted)
            Unlock(Achievements.WinWithExhausted[adventurer.Id]);
        if (game.IsLastRound && ThisRound(game) is { Count: > 0 } round && !round.Exists(done => done is TakeAttackFromCreaturePAD))
            Unlock(Achievements.WIN_WITHOUT_SENDING_CREATURES_TO_HORDE);
        if (game.StartFirewoodLevel == LOWEST_FIREWOOD_LEVEL)
            Unlock(Achievements.WIN_GAME_WITH_LOWEST_FIREWOOD_LEVEL);
        if (game.IsTutorial)
        {
            Unlock(Achievements.FINISH_THE_TUTORIAL);
            return;
        }
        Unlock(Achievements.WIN_ANY_REGULAR_GAME);
        if (game.GetDifficultyLevel() == DifficultyLevel.Normal)
            Unlock(Achievements.WIN_ON_NORMAL_DIFFICULTY);
        if (game.GetDifficultyLevel() == DifficultyLevel.Hard)
            Unlock(Achievements.WIN_GAME_AT_HARD_DIFFICULTY);
    }

    /// <summary>All that was done since the round began, the newest first; nothing when none has.</summary>
    static List<PerformedActionData_core?> ThisRound(GameModel game)
    {
        var done = game.Timeline.GetAllDoneActionsUntilTIncludingT<StartRoundPAD>(LogicConsts_core.InvalidId);
        return done is [.., { PAD: StartRoundPAD }] ? done.ConvertAll(element => element.PAD) : [];
    }

    /// <summary>Most checks go on being true, so only the first time is worth a word.</summary>
    void Unlock(string achievement)
    {
        if (!_achievementController!.IsAchievementUnlockedInData(achievement))
            _achievementController.UnlockAchievementWithKeyName(achievement);
    }

    void Increase(string statistic, int by) => _statisticsController!.IncreaseStatValue(statistic, by, ValueBaseType_core.Int);
}
