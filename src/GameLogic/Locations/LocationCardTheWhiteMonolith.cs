/*
 * Queues one swap request for the turn owner as soon as one adventurer can swap. The return keeps
 * a second able adventurer from adding another request.
 */
namespace Movra.Logic.Cards;

/// <summary>Exhausted ability cards may be swapped for others.</summary>
public class LocationCardTheWhiteMonolith(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override void TriggerActivatePower(IGameModel gameModel)
    {
        foreach (var adventurer in gameModel.Adventurers)
            if (adventurer.CanSwapExhaustedAbilityCard())
            {
                gameModel.Timeline.AddEAD(new SwapExhaustedAbilityCardsEAD(gameModel.TurnOwnerPlayerId));
                return;
            }
    }
}
