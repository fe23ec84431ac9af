namespace Movra.Server;

public sealed record Score(string Owner, string Username, long Points, long SubPoints, string Metadata, int Writes, DateTimeOffset Created,
    DateTimeOffset Updated);

/// <summary>Rankings, best first. A cursor is simply the place where a page begins.</summary>
public sealed class Leaderboards
{
    readonly Dictionary<string, Dictionary<string, Score>> boards = [];

    public void Create(string id) => boards.TryAdd(id, []);

    public void Write(string id, string owner, string username, long points, long subPoints, string metadata)
    {
        var board = Board(id);
        var former = board.GetValueOrDefault(owner);
        var now = DateTimeOffset.UtcNow;
        board[owner] = new Score(owner, username, points, subPoints, metadata, (former?.Writes ?? 0) + 1, former?.Created ?? now, now);
    }

    public List<(int Rank, Score Score)> All(string id) =>
        Board(id).Values.OrderByDescending(score => score.Points).ThenByDescending(score => score.SubPoints).ThenBy(score => score.Updated)
            .Select((score, place) => (place + 1, score)).ToList();

    Dictionary<string, Score> Board(string id) =>
        boards.GetValueOrDefault(id) ?? throw new ApiError(ApiError.NotFound, "Leaderboard not found.");
}
