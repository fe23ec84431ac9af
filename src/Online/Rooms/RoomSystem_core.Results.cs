/*
 * Answers questions about the game results kept in RoomState and tells the room which of them the
 * player has seen. A result has no id of its own here: its place in the array is its id, in the
 * queries as well as in the acknowledgment.
 */
using Movra.Online.Nakama.Messages;

namespace Movra.Online.Nakama.V1.Room;

// What games in this room did to the ranking, and which of it the player has seen.
public abstract partial class RoomSystem_core
{
    GameResult?[] results => RoomState?.gameResults ?? [];

    /// <summary>
    /// A missing acknowledgment counts as 0, thus as unseen.
    /// </summary>
    public bool HasAnyUnseenGameResults() => results.Any(isUnseen);

    /// <summary>
    /// Numbered before filtering, so ids stay places in the whole array: if only 1 and 3 are
    /// unseen, the copies get 1 and 3, not 0 and 1.
    /// </summary>
    public List<IGameResult_core> GetUnseenGameResults() =>
        [.. results.Index().Where(result => isUnseen(result.Item)).Select(result => result.Item!.GetCopy(result.Index))];

    public IGameResult_core? GetGameResultOfId(int gameResultId) => results.ElementAtOrDefault(gameResultId)?.GetCopy(gameResultId);

    /// <summary>
    /// Results without a positive creation time are left out; if none remains, the answer is an
    /// empty dictionary.
    /// </summary>
    public Dictionary<int, IPlayerLeaderboardScoringChange_core> GetLatestScoringChanges(GameResultCreationReason reason) =>
        results.Where(result => result?.creationReason == reason && result.creationTime > 0).MaxBy(result => result!.creationTime)
            ?.ByPlayer(gameplaySystem.GetActorInGameID) ?? [];

    public bool RequestSendAcknowledgmentForGameResult(int gameResultId)
    {
        if (results.ElementAtOrDefault(gameResultId) == null)
            return false;
        send(RoomOpCode.GAME_RESULT_ACKNOWLEDGMENT, new GameResultAcknowledgementOpData { gameResultId = gameResultId });
        return true;
    }

    /// <summary>The end of a game is seen on the board.</summary>
    bool isUnseen(GameResult? result) =>
        result?.creationReason is GameResultCreationReason.ActorKicked or GameResultCreationReason.ActorAbandonGame
        && (result.acknowledgements?.GetValueOrDefault(authorizationSystem.UserID) ?? 0) <= 0;
}
