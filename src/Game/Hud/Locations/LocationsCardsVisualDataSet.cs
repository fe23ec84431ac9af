using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game.View;

public sealed class LocationsCardsVisualDataSet
{
    readonly List<LocationCardVisualData> _set =
        [.. GameData.Regular.LocationCardDataSet.Set.Select(location => new LocationCardVisualData(location))];

    /// <summary>An unknown location looks like the first one.</summary>
    public LocationCardVisualData GetLocationVisualData(LocationCardId id) => _set.Find(data => data.ModelDataId == id.Index) ?? _set[0];
}
