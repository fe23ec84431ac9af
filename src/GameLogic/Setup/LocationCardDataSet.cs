/*
 * Holds the location cards; CreateInstance keeps the given list itself, while Set returns copies.
 */
namespace Movra.Logic.Cards;

public class LocationCardDataSet : DataAsset
{
    [Saved] List<LocationCardData> _set = [];

    /// <summary>A fresh copy of the list.</summary>
    public List<LocationCardData> Set => [.. _set];

    public static LocationCardDataSet CreateInstance(List<LocationCardData> set) => new() { _set = set };
}
