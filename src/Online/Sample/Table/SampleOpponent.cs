using Movra.Logic.ObjectCore;

namespace Movra.Online.Sample;

/// <summary>Plays for the computer, and for players who have left.</summary>
public sealed class SampleOpponent
{
    readonly Random _random = new();

    /// <summary>Dares more when others have more embers.</summary>
    public PerformedActionData_core Choose(SampleGameModel game, int playerId)
    {
        if (game.GetExpected(playerId) is ThrowDiceEAD)
            return new ThrowDicePAD(playerId);
        var isBehind = game.PlaceOf(game.Hand(playerId)) > 1;
        return new ChooseWoodPAD(playerId, _random.Next(isBehind ? 4 : 5) switch { 0 => Wood.Twig, 1 or 4 => Wood.Branch, _ => Wood.Log });
    }
}
