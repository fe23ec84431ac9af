/*
 * Keeps one count per good type, where the type is the position in Goods. Single changes go
 * through SetGood, which checks the type, while whole sets of counts go through Combine, which
 * checks only that both lists are equally long. The bool results tell whether the change was made.
 */
using Movra.Platform;

namespace Movra.Logic.ObjectCore;

/// <summary>Counts goods by their type. What doesn't fit is refused and changes nothing.</summary>
public class GoodsStorehouse_core : Component_core
{
    public GoodsStorehouse_core(int goodTypesCount) => Goods = new(goodTypesCount);

    [Saved] public MovraList_core<int> Goods { get; private set; }

    /// <summary>
    /// The base copy is memberwise and would share the Goods list, so a change to the copy would
    /// also change this storehouse.
    /// </summary>
    public override Component_core GetCopy()
    {
        var copy = (GoodsStorehouse_core)base.GetCopy();
        copy.Goods = Goods.GetCopy();
        return copy;
    }

    public int this[int type] => GetGoodCount(type);

    public virtual int GetCapacityForGoodType(int type) => int.MaxValue;

    public bool isGoodIndexInRange(int type) => type >= 0 && type < Goods.Count;

    public int GetGoodCount(int type) => isGoodIndexInRange(type) ? Goods[type] : 0;

    public int GetTotalGoodsCount() => Goods.List.Sum();

    public int GetDifferentGoodsCount() => GetDifferentGoodsList().Count;

    public List<int> GetDifferentGoodsList() => [.. Enumerable.Range(0, Goods.Count).Where(type => Goods[type] > 0)];

    /// <summary>Every type as often as there are goods of it.</summary>
    public List<int> ToList() => [.. GetDifferentGoodsList().SelectMany(type => Enumerable.Repeat(type, Goods[type]))];

    /// <summary>
    /// The sum is made as long because int.MaxValue + 1 would wrap to a negative int and pass the
    /// capacity test. An unknown type counts as 0 here and is then refused by SetGood.
    /// </summary>
    public bool AddGood(int type, int amount) =>
        (long)GetGoodCount(type) + amount <= GetCapacityForGoodType(type) && SetGood(type, GetGoodCount(type) + amount);

    public bool RemoveGood(int type, int amount) =>
        (long)GetGoodCount(type) - amount >= 0 && SetGood(type, GetGoodCount(type) - amount);

    public bool SetGood(int type, int value)
    {
        if (!isGoodIndexInRange(type))
            return false;
        Goods.List[type] = value;
        return true;
    }

    public bool AddGoods(GoodsStorehouse_core other) => AddGoods(other.Goods.List);

    public bool AddGoods(List<int> counts) => Combine(counts, (own, other) => own + other);

    public bool RemoveGoods(GoodsStorehouse_core other) => RemoveGoods(other.Goods.List);

    public bool RemoveGoods(List<int> counts) => Combine(counts, (own, other) => own - other);

    public bool Contains(GoodsStorehouse_core other) => Contains(other.Goods.List);

    /// <summary>
    /// Zip stops at the shorter list, so the lengths are compared first. [2, 0, 1] contains [1, 0,
    /// 1] but not [0, 1, 0].
    /// </summary>
    public bool Contains(List<int> counts) => counts.Count == Goods.Count && Goods.List.Zip(counts).All(pair => pair.First >= pair.Second);

    bool Combine(List<int> counts, Func<int, int, int> combine)
    {
        if (counts.Count != Goods.Count)
            return false;
        for (var type = 0; type < counts.Count; type++)
            Goods.List[type] = combine(Goods[type], counts[type]);
        return true;
    }
}
