using Movra.Logic;

namespace Movra.Game.View;

public sealed class AdventurersVisualDataSet
{
    readonly List<AdventurerVisualData> _set = [.. GameData.Regular.AdventurerDataSet.Set.Select(data => new AdventurerVisualData(data))];

    /// <summary>That of the first adventurer when there is none for the id.</summary>
    public AdventurerVisualData GetAdventurerVisualData(AdventurerId id) => GetAdventurerVisualDataByModelId(id.Index);

    public AdventurerVisualData GetAdventurerVisualDataByModelId(int id) => _set.Find(data => data.ModelDataId == id) ?? _set[0];
}
