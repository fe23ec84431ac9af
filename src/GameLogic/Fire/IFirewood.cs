/*
 * Lets game rules change the camp fire by an amount or by a named step, and lets listeners follow
 * the level, its fall to zero and the perks, which arrive through the IPerksHolder part of the
 * contract.
 */
namespace Movra.Logic;

public delegate void FirewoodDroppedToZeroAction();
public delegate void FirewoodChanged(int valueBefore, int valueAfter);
public delegate void PerkModifiedAction(PerkType perk);

/// <summary>The camp fire. Its level decides how far the watch can see.</summary>
public interface IFirewood : IPerksHolder
{
    event FirewoodDroppedToZeroAction? EventFirewoodDroppedToZero;
    event FirewoodChanged? EventFirewoodChanged;
    event PerkModifiedAction? EventPerkModifiedAction;

    int Level { get; }
    int MaxLevel { get; }
    int Range { get; }
    int RangeModifiers { get; }

    void ModifyFirewood(int value);
    void IncreaseAfterExhaustAbility();
    void ChopWood();
    void EndRoundUpkeep();
}
