/*
 * Turns a list of changes into one submission for the room's game, with the deltas of the game
 * apart from those of each actor, and refuses with Fail unless the local player is the master
 * client.
 */
using Movra.AchievementsAndStatistics;
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Statistics;

/// <summary>For the game of a room. One player sends them for all.</summary>
public sealed class OnlineGameStatsSender_core(ISystemsProvider_core online, IStatIdToServerKeyConverter_core keys) : IStatsSender_core
{
    public StatSendResult_core SendStats(List<IStatChange_core>? changes)
    {
        if (changes is not { Count: > 0 } || online is not { MatchStatsSystem: { } system, RoomSystem: { } room } || !room.IsLocalPlayerMasterClient())
            return StatSendResult_core.Fail;
        var data = new SubmitStatisticsOpData { gameStatistics = [], actorsStatistics = [] };
        foreach (var (player, stats) in SendersUtils_core.GetPlayersStats(changes, keys.GetServerKey))
            if (room.ActorsSystem is { } actors)
                data.actorsStatistics.TryAdd(actors.GetActorIdForInGameId(player), stats);
        // GetPlayersStats has left out what belongs to the game, so it is gathered here. Add skips
        // a change whose server key is empty.
        foreach (var change in changes.Where(change => Owner.IsGame(change.ownerId)))
            SendersUtils_core.Add(data.gameStatistics, keys.GetServerKey(change.statId), change.deltaValue);
        system.SubmitOnlineGameStatistics(data);
        // Tells only that the data was handed over.
        return StatSendResult_core.Success;
    }
}
