/*
 * Keeps creatures in three lists, the set, those always present and the Durodadodi, and hands them
 * out only as copies.
 */
namespace Movra.Logic;

public class CreatureCardDataSet : DataAsset
{
    [Saved] List<CreatureCardData> _set = [];
    [Saved] List<CreatureCardData> _alwaysPresent = [];
    [Saved] List<CreatureCardData> _durodadodi = [];

    /// <summary>
    /// Each read makes a new list, but the cards in it are the same objects.
    /// </summary>
    public List<CreatureCardData> GetListCopyOfSet => [.. _set];
    public List<CreatureCardData> GetListCopyOfAlwaysPresent => [.. _alwaysPresent];
    public List<CreatureCardData> GetListCopyOfDurodadodi => [.. _durodadodi];

    /// <summary>Every creature but the Durodadodi.</summary>
    public List<CreatureCardData> Regular => [.. _alwaysPresent, .. _set];

    /// <summary>
    /// Takes over the three lists without copying them.
    /// </summary>
    public static CreatureCardDataSet CreateInstance(List<CreatureCardData> set, List<CreatureCardData> alwaysPresent,
        List<CreatureCardData> durodadodi) => new() { _set = set, _alwaysPresent = alwaysPresent, _durodadodi = durodadodi };
}
