/*
 * Gives the game the upgrade perk if at least one die is below its maximum; the first one found
 * settles it. Deactivation asks for the perk's removal whether or not it was given.
 */
namespace Movra.Logic.Cards;

/// <summary>After the roll each adventurer's lowest die may be raised.</summary>
public class LocationCardLostOutpost(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override void TriggerActivatePower(IGameModel gameModel)
    {
        foreach (var dice in gameModel.AdventurerManager.GetAllDices())
            if (dice.Value < dice.MaxValue)
            {
                gameModel.AddPerk(PerkType.UpgradeLowestDice);
                return;
            }
    }

    public override void TriggerDeactivatePower(IGameModel gameModel) => gameModel.RemovePerk(PerkType.UpgradeLowestDice);
}
