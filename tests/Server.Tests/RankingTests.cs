using Jint;

namespace Movra.Tests;

public sealed class RankingTests
{
    const string Surroundings = """
        var boards = {}, writes = 0, failure = 0;
        var nk = {
          storageRead: () => [], storageWrite() {}, usersGetId: ids => ids.map(userId => ({ userId, username: userId })),
          leaderboardCreate: id => boards[id] = boards[id] || {},
          leaderboardRecordsList: (id, owners) => ({ ownerRecords: owners.map(owner => boards[id][owner]).filter(Boolean) }),
          leaderboardRecordWrite(id, ownerId, username, score, subscore, metadata) {
            if (++writes === failure)
              throw "The database is away.";
            boards[id][ownerId] = { ownerId, score, rank: 1, metadata };
          }
        };
        var data = newRoom(newLabel("Ranked", 2, 0, ROOM_TYPE.RANKED), CREATED_BY.USER, "anna");
        var room = { nk, data, logger: { error() {} }, dispatcher: { broadcastMessage() {} } };
        ["anna", "ben"].forEach(name => addActor(room, newActor(name, PLAYER.HUMAN, null, name), {}));
        """;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    public void A_result_counts_once_though_the_database_goes_away_while_it_is_written(int failure)
    {
        var module = ModuleAlone.Load(Surroundings);
        module.Execute($"failure = {failure}; establishResult(room, RESULT_OF.GAME_ENDED, humans(room), [1, 2]);");
        Assert.Equal(0, module.Evaluate("data.results.length").AsNumber());
        module.Execute("settleResults(room);");
        Assert.Equal("1016 984 1 1", module.Evaluate("""
            var season = boards[openSeason(nk).seasonId], lifetime = boards[LIFETIME_BOARD];
            [season.anna.score, season.ben.score, season.anna.metadata.seasonPlayerStatistics.gamesPlayed,
              lifetime.anna.metadata.lifetimePlayerRankedStatistics.gamesPlayed].join(" ")
            """).AsString());
    }
}
