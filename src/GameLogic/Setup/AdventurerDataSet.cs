/*
 * Holds a list of adventurers and finds one of them by id.
 */
namespace Movra.Logic.Cards;

public class AdventurerDataSet : DataAsset
{
    [Saved] List<AdventurerData> _set = [];

    /// <summary>A fresh copy of the list.</summary>
    public List<AdventurerData> Set => [.. _set];

    public static AdventurerDataSet CreateInstance(List<AdventurerData> set)
    {
        var created = new AdventurerDataSet();
        created.Init(set);
        return created;
    }

    /// <summary>
    /// Keeps the given list itself, not a copy.
    /// </summary>
    public void Init(List<AdventurerData> set) => _set = set;

    /// <summary>
    /// Null when nobody has the id; the first wins when several share it.
    /// </summary>
    public AdventurerData? GetAdventurerDataById(int id) => _set.Find(data => data.Id == id);
}
