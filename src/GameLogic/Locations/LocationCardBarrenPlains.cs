/*
 * Takes half the current level, with the loss rounded down: 7 loses 3 and keeps 4. Level 1 and the
 * first round lose nothing.
 */
namespace Movra.Logic.Cards;

/// <summary>Half the firewood is lost on the way.</summary>
public class LocationCardBarrenPlains(LocationCardId id, LocationCardData data, IFirewood firewood) : LocationCard(id, data)
{
    [Saved] readonly IFirewood _firewood = firewood;

    public override void TriggerActivatePower(IGameModel gameModel)
    {
        if (!gameModel.IsFirstRound && _firewood.Level >= 2)
            _firewood.ModifyFirewood(-(_firewood.Level / 2));
    }
}
