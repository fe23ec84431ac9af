/*
 * Turns the end of a round into changed statistics and unlocked honours. Both checkers ask
 * SampleGameModel.HasJustEndedRound and answer with an empty list at other times. LastGain still
 * holds the finished round's embers then, because BeginRound clears only the wood.
 */
using Movra.AchievementsAndStatistics;
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Online.Sample;

// A round counts when all throws are made: then nobody has chosen for the next one yet, or the game is over.

sealed class RoundStatistics : StatsChecker_core
{
    protected override List<IStatChange_core> getStatsChanges(GameModelBase_core model, TimelineElement_core element, int localPlayerId)
    {
        var game = (SampleGameModel)model;
        if (!game.HasJustEndedRound(element))
            return [];
        var changes = new List<IStatChange_core>();
        foreach (var hand in game.Hands)
        {
            // The number goes up as soon as a round begins, so 1 with no wood chosen means the
            // game has just started, not that round 1 is over.
            if (game.CurrentRoundNumber == 1 && !game.IsOver)
                changes.Add(new StatChange_core((int)Statistic.GamesBegun, hand.Id, 1));
            if (hand.LastGain > 0)
                changes.Add(new StatChange_core((int)Statistic.Embers, hand.Id, hand.LastGain));
            if (game.IsOver && game.PlaceOf(hand) == 1)
                changes.Add(new StatChange_core((int)Statistic.GamesWon, hand.Id, 1));
        }
        return changes;
    }
}

sealed class RoundHonours : AchievementChecker_core
{
    /// <summary>
    /// Three dice without a pair show 15 at most. The bonus counts too: 6, 5 and 2 from the only
    /// one with a Log make 13 + 2.
    /// </summary>
    const int Blaze = 6 + 5 + 4;

    protected override List<IAchievementUnlocked_core> getUnlockedAchievements(
        GameModelBase_core model, TimelineElement_core element, int localPlayerId) =>
        model is SampleGameModel game && game.HasJustEndedRound(element)
            ? [.. game.Hands.Where(hand => hand.LastGain >= Blaze).Select(hand => new AchievementUnlocked_core((int)Honour.Blaze, hand.Id))]
            : [];
}
