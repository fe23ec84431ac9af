/*
 * Switches the requirements of the places off while the location is active; deactivation must
 * follow, or they stay off in later rounds.
 */
namespace Movra.Logic.Cards;

/// <summary>Any die serves at any camp place.</summary>
public class LocationCardElvenGrove(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override void TriggerActivatePower(IGameModel gameModel) =>
        gameModel.PlaceValidationStateProvider.SetPlacesRequirementsActive(false);

    public override void TriggerDeactivatePower(IGameModel gameModel) =>
        gameModel.PlaceValidationStateProvider.SetPlacesRequirementsActive(true);
}
