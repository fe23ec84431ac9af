/*
 * Carries the values of one location and applies its effects to the game. Activate changes the
 * fire, runs the subclass's own power and hands out the health modifier and perks that the virtual
 * properties name; Deactivate takes the lasting ones back in reverse order. A subclass therefore
 * overrides a property for a lasting effect, or the two trigger methods for anything else.
 */
namespace Movra.Logic.Cards;

/// <summary>Where the party spends a round. Its kind, a subclass, says what holds there.</summary>
public class LocationCard(LocationCardId id, LocationCardData data)
{
    public readonly LocationCardId Id = id;
    [Saved] readonly int _firewoodModifier = data.FirewoodModifier;
    [Saved] readonly int _creatureCount = data.CreatureCount;
    [Saved] readonly LocationPowerType _power = data.PowerType;
    [Saved] readonly LocationPositionType _positionType = data.PositionType;

    public int FirewoodModifier => _firewoodModifier;
    public int CreatureCount => _creatureCount;
    public LocationPowerType Power => _power;
    public LocationPositionType PositionType => _positionType;
    public bool IsRespite => _positionType == LocationPositionType.Respite;

    public virtual CreatureCardsHealthModifier? CreatureCardsHealthModifier => null;
    public virtual PerkType CreatureLinePerk => PerkType.NoType;
    public virtual PerkType FirewoodPerk => PerkType.NoType;
    public virtual PerkType GamePerk => PerkType.NoType;

    public virtual void TriggerActivatePower(IGameModel gameModel) { }
    public virtual void TriggerDeactivatePower(IGameModel gameModel) { }

    /// <summary>
    /// The firewood modifier comes before the power, so a power that reads the level sees the
    /// changed one: level 7 with a modifier of 2 stands at 9 when Barren Plains halves it. The
    /// first round skips the modifier.
    /// </summary>
    public void Activate(IGameModel gameModel)
    {
        if (!gameModel.IsFirstRound && _firewoodModifier != 0)
            gameModel.Firewood.ModifyFirewood(_firewoodModifier);
        TriggerActivatePower(gameModel);
        if (CreatureCardsHealthModifier is { } modifier)
            gameModel.CreatureLineHolder.AddModifier(modifier);
        AddPerk(gameModel.CreatureLineHolder, CreatureLinePerk);
        AddPerk(gameModel.Firewood, FirewoodPerk);
        AddPerk(gameModel, GamePerk);
    }

    /// <summary>
    /// The firewood modifier is not undone, as it is a one-time change and not a lasting effect.
    /// </summary>
    public void Deactivate(GameModel gameModel)
    {
        RemovePerk(gameModel, GamePerk);
        RemovePerk(gameModel.Firewood, FirewoodPerk);
        RemovePerk(gameModel.CreatureLineHolder, CreatureLinePerk);
        if (CreatureCardsHealthModifier is { } modifier)
            gameModel.CreatureLineHolder.RemoveModifier(modifier.Id);
        TriggerDeactivatePower(gameModel);
    }

    static void AddPerk(IPerksHolder holder, PerkType perk)
    {
        if (perk != PerkType.NoType)
            holder.AddPerk(perk);
    }

    static void RemovePerk(IPerksHolder holder, PerkType perk)
    {
        if (perk != PerkType.NoType)
            holder.RemovePerk(perk);
    }
}
