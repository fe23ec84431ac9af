/*
 * Works out the order of players from the actions that the model expects. PlaceExpected numbers
 * those who have one; Find then goes once round the table and numbers the rest. Both count on in
 * _places and _next, which aren't reset, so an instance serves for one call of Find.
 */
using Movra.Logic.ObjectCore;

namespace Movra.Online.Nakama.V1.Gameplay;

/// <summary>Reads from what a game expects in which order its players will move.</summary>
sealed class MoveOrder(GameModel_core model, bool humansOnly)
{
    /// <summary>
    /// The player count means no place yet. _next rises only after somebody was placed, so it stays
    /// below the count while anyone has none.
    /// </summary>
    readonly int[] _places = [.. Enumerable.Repeat(model.Players.Count, model.Players.Count)];
    int _next;

    int Nowhere => _places.Length;

    public List<PlayerOrder_core> Find()
    {
        var first = PlaceExpected();
        // Example: four humans, no parallel turn, actions expected of 2 and then 0. They get the
        // places 0 and 1, and the round starts at 2: 3 gets place 2 and 1 gets place 3.
        for (var i = 0; i < _places.Length; i++)
        {
            var player = (first + i) % _places.Length;
            if (_places[player] == Nowhere && Counts(player))
                _places[player] = _next++;
        }
        return [.. _places.Select((place, player) => new PlayerOrder_core { PlayerID = player, Order = place })
            .Where(player => player.Order < Nowhere).OrderBy(player => player.Order)];
    }

    /// <summary>Players who choose at the same time share a place.</summary>
    /// <returns>Who comes first among those of whom nothing is expected yet.</returns>
    int PlaceExpected()
    {
        var first = model.TurnOwnerPlayerId;
        var isParallel = model.Timeline.CurrentTurnType == TurnType_core.Parallel;
        var isShared = false;
        foreach (var element in model.Timeline.ExpectedActions)
        {
            if (element.EAD is not { } expected)
                continue;
            if (expected is ChangeCurrentTurnTypeEAD_core change)
                isParallel = change.TurnTypeToChangeTo == TurnType_core.Parallel;
            var player = expected.OwnerPlayerId;
            if (player < 0 || player >= _places.Length || !Counts(player))
                continue;
            if (!isParallel && isShared)
            {
                _next++;
                isShared = false;
            }
            if (_places[player] <= _next)
                continue;
            if (!isParallel && _next == 0)
                first = player;
            _places[player] = isParallel ? _next : _next++;
            isShared |= isParallel;
        }
        if (isShared)
            _next++;
        return first < 0 || first >= _places.Length ? 0 : first;
    }

    bool Counts(int player) => !humansOnly || model.GetPlayerType(player) == PlayerType.Human;
}
