using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>How the creatures of some kinds look and what their cards say.</summary>
public sealed class CreatureCardVisualData(params IReadOnlyList<CreatureCardData> modelData)
{
    CreatureCardData First => modelData[0];

    public IEnumerable<int> ModelDataIds => modelData.Select(data => data.Id);
    public TagType CreatureTag => First.Tags[0];
    public string Name => LocalizationHelper.GetCreatureCardTranslation($"LKey_{First.Name}");
    public IReadOnlyList<CreaturePowerData> Powers => CreaturePowers.Of(First);
    public Sprite Image => Sprites.Get(Face.Picture);
    internal CardFace.Creature Face => CardFace.Creature.Of(First);
}

/// <summary>The looks of all creatures.</summary>
public sealed class CreatureCardVisualDataSet
{
    readonly List<CreatureCardVisualData> _set;
    readonly Dictionary<int, CreatureCardVisualData> _byModelId = [];

    public CreatureCardVisualDataSet(IEnumerable<CreatureCardData> creatures)
    {
        _set = [.. creatures.Select(creature => new CreatureCardVisualData(creature))];
        foreach (var data in _set)
            foreach (var id in data.ModelDataIds)
                _byModelId.TryAdd(id, data);
    }

    public CreatureCardVisualDataSet()
        : this(GameData.Regular.CreatureCardDataSet.Regular.Concat(GameData.Regular.CreatureCardDataSet.GetListCopyOfDurodadodi)) { }

    public Sprite SummonCardImage => Sprites.Get(CardFace.Creature.Summons.Picture);

    /// <summary>An unknown creature looks like the first one.</summary>
    public CreatureCardVisualData GetCreatureCardVisualData(AdversityCardId id) => _byModelId.GetValueOrDefault(id.Index, _set[0]);
}
