using Movra.Logic;

namespace Movra.Game.View;

public sealed class PerkVisualDataSet
{
    public IReadOnlyList<PerkVisualData> Set { get; } =
        [.. Enum.GetValues<PerkType>().Where(type => type != PerkType.NoType).Select(type => new PerkVisualData(type))];

    /// <summary>The first one when there is none of the type.</summary>
    public PerkVisualData GetPerkVisualData(PerkType type) => Set.FirstOrDefault(data => data.Type == type) ?? Set[0];
}
