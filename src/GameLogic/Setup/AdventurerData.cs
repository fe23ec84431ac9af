/*
 * Describes one adventurer as authored data, with an id, a range, the highest face of the dice and
 * the ability cards, which other code can set only in an object initializer.
 */
namespace Movra.Logic.Cards;

public class AdventurerData : DataAsset
{
    [Saved] int _id;
    [Saved] int _range;
    [Saved] int _maxDiceValue;
    [Saved] CampAdventurerSpecialActionType _specialActionType;
    [Saved] List<AbilityCardType> _abilityCardTypes = [];

    public int Id { get => _id; init => _id = value; }
    public int Range { get => _range; init => _range = value; }
    public int MaxDiceValue { get => _maxDiceValue; init => _maxDiceValue = value; }
    public CampAdventurerSpecialActionType SpecialActionType { get => _specialActionType; init => _specialActionType = value; }
    /// <summary>
    /// Copies the given list, so that changing it later doesn't reach the adventurer.
    /// </summary>
    public IReadOnlyList<AbilityCardType> AbilityCardTypes { get => _abilityCardTypes; init => _abilityCardTypes = [.. value]; }
}
