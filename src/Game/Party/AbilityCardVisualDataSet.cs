using Movra.Logic.Cards;

namespace Movra.Game.View;

public sealed class AbilityCardVisualDataSet
{
    readonly List<AbilityCardVisualData> _set =
        [.. Enum.GetValues<AbilityCardType>().Where(type => type != AbilityCardType.NoType).Select(type => new AbilityCardVisualData(type))];

    /// <summary>That of the first card when there is none of the type.</summary>
    public AbilityCardVisualData GetAbilityCardVisualData(AbilityCardType type) => _set.Find(data => data.AbilityCardType == type) ?? _set[0];
}
