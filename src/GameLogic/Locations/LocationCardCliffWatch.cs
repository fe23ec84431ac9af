/*
 * Gives a range perk to the adventurers in the game when the location becomes active and takes it
 * back when it ends, so both loops must name the same perk.
 */
namespace Movra.Logic.Cards;

/// <summary>From up here every adventurer reaches further.</summary>
public class LocationCardCliffWatch(LocationCardId id, LocationCardData data) : LocationCard(id, data)
{
    public override void TriggerActivatePower(IGameModel gameModel)
    {
        foreach (var adventurer in gameModel.Adventurers)
            adventurer.AddPerk(PerkType.IncreaseRange);
    }

    public override void TriggerDeactivatePower(IGameModel gameModel)
    {
        foreach (var adventurer in gameModel.Adventurers)
            adventurer.RemovePerk(PerkType.IncreaseRange);
    }
}
