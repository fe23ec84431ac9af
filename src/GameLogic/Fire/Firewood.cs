/*
 * Holds the level of the camp fire and derives from it how many positions the party sees.
 * ModifyFirewood is the way in that reports a change: it picks Increase or Decrease, which clamp
 * the level, and then raises the change event. Level and perk changes end in RefreshRange, so the
 * saved range matches both and is read without being worked out again.
 */
namespace Movra.Logic;

/// <summary>The camp fire. The higher it burns, the further into the creature line the party sees.</summary>
public class Firewood : IFirewood, IPerksHolder
{
    public const int MAX_LEVEL = 15;
    public const int DEFAULT_LEVEL = 7;
    public const int CHOP_WOOD_INCREASE_VALUE = 2;
    public const int AFTER_EXHAUST_ABILITY_INCREASE_VALUE = 2;

    /// <summary>The levels from which the fire reaches one position further.</summary>
    public static readonly IReadOnlyList<int> RangeThreshold = [1, 7, 12];

    public event FirewoodDroppedToZeroAction? EventFirewoodDroppedToZero;
    public event FirewoodChanged? EventFirewoodChanged;
    public event PerkModifiedAction? EventPerkModifiedAction;

    [Saved] int _level;
    [Saved] int _maxLevel;
    [Saved] int _range;
    [Saved] int _rangeModifiers;
    [Saved] List<PerkType> _perks = [];

    public Firewood(int level)
    {
        _level = level;
        _maxLevel = MAX_LEVEL;
        RefreshRange();
    }

    public int Level => _level;
    public int MaxLevel => _maxLevel;
    public int Range => _range;

    /// <summary>What the perks, and the rule that a fire always reaches one position, add to the range of the level.</summary>
    public int RangeModifiers => _rangeModifiers;

    public IReadOnlyList<PerkType> Perks => _perks;

    /// <summary>
    /// Counts the thresholds the level has reached, which needs them in ascending order. Level 0
    /// gives 0, level 6 gives 1, level 7 gives 2 and level 12 or more gives 3.
    /// </summary>
    public static int CalculateBasicRange(int level)
    {
        var range = 0;
        while (range < RangeThreshold.Count && level >= RangeThreshold[range])
            range++;
        return range;
    }

    /// <summary>
    /// The event follows even when clamping leaves the level as it was, so a listener may get two
    /// equal values. Increase and Decrease called directly don't raise it.
    /// </summary>
    public void ModifyFirewood(int value)
    {
        var before = _level;
        if (value > 0)
            Increase(value);
        else
            Decrease(-value);
        EventFirewoodChanged?.Invoke(before, _level);
    }

    public void ChopWood() => ModifyFirewood(CHOP_WOOD_INCREASE_VALUE + (HasPerk(PerkType.ChopWoodBoost) ? 1 : 0));

    public void IncreaseAfterExhaustAbility() =>
        ModifyFirewood(AFTER_EXHAUST_ABILITY_INCREASE_VALUE + (HasPerk(PerkType.IncreaseAfterExhaustAbilityBoost) ? 1 : 0));

    public void EndRoundUpkeep() => RemovePerk(PerkType.IncreaseFireRangeUntilEndOfRound);

    public void Increase(int amount)
    {
        _level = Math.Min(_level + amount, _maxLevel);
        RefreshRange();
    }

    public void Decrease(int amount)
    {
        var wasBurning = _level > 0;
        _level = Math.Max(_level - amount, 0);
        // Raised on the step from burning to 0 and not again while the fire stays out. The range
        // is refreshed after it, so a handler still reads the old one.
        if (wasBurning && _level == 0)
            EventFirewoodDroppedToZero?.Invoke();
        RefreshRange();
    }

    public void AddPerk(PerkType perk)
    {
        if (HasPerk(perk))
            return;
        _perks.Add(perk);
        RefreshRange();
        EventPerkModifiedAction?.Invoke(perk);
    }

    /// <summary>
    /// Listeners are told even when the perk wasn't held, unlike AddPerk, which is silent on a
    /// repeat.
    /// </summary>
    public void RemovePerk(PerkType perk)
    {
        _perks.Remove(perk);
        RefreshRange();
        EventPerkModifiedAction?.Invoke(perk);
    }

    public bool HasPerk(PerkType perk) => _perks.Contains(perk);

    void RefreshRange()
    {
        var basic = CalculateBasicRange(_level);
        var range = basic;
        if (range >= 2 && HasPerk(PerkType.DecreaseFireRange))
            range--;
        if (HasPerk(PerkType.IncreaseFireRangeUntilEndOfRound))
            range++;
        // At level 0 the basic range is 0, so the range becomes 1 and the modifiers 1.
        _range = Math.Max(1, range);
        _rangeModifiers = _range - basic;
    }
}
