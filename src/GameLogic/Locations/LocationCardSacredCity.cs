/*
 * Queues the request to seal a Durodadodi for the turn owner, but only if the graveyard holds one,
 * so there is something to choose.
 */
namespace Movra.Logic.Cards;

/// <summary>A buried Durodadodi may be sealed away.</summary>
public class LocationCardSacredCity(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override void TriggerActivatePower(IGameModel gameModel)
    {
        if (gameModel.Graveyard.FindCreatureCardsWithTag(TagType.Durodadodi).Count > 0)
            gameModel.Timeline.AddEAD(new SelectDurodadodiToSealEAD(gameModel.TurnOwnerPlayerId));
    }
}
