namespace Movra.Logic;

/// <summary>Whatever can carry lasting effects: the game, an adventurer, the fire, a creature, the creature line.</summary>
public interface IPerksHolder
{
    void AddPerk(PerkType perk);
    void RemovePerk(PerkType perk);
    bool HasPerk(PerkType perk);
    IReadOnlyList<PerkType> Perks { get; }

    void AddPerkIfNotPresent(PerkType perk)
    {
        if (!HasPerk(perk))
            AddPerk(perk);
    }
}
