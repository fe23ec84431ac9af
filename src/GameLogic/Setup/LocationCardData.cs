/*
 * Describes one location card, with its id, its effect on the fire, its creatures, power and
 * position, as authored data.
 */
namespace Movra.Logic.Cards;

public class LocationCardData : DataAsset
{
    /// <summary>
    /// GameDataCheck accepts 0 to 30, as visited locations are remembered as bits.
    /// </summary>
    [Saved] int _id;
    [Saved] int _firewoodModifier;
    [Saved] int _creatureCount;
    [Saved] LocationPowerType _powerType;
    /// <summary>
    /// GameDataCheck refuses Invalid and wants at least one Final location among the cards.
    /// </summary>
    [Saved] LocationPositionType _positionType;

    public int Id { get => _id; init => _id = value; }

    /// <summary>How the fire changes on arrival.</summary>
    public int FirewoodModifier { get => _firewoodModifier; init => _firewoodModifier = value; }

    /// <summary>How many creatures come to the watch.</summary>
    public int CreatureCount { get => _creatureCount; init => _creatureCount = value; }

    public LocationPowerType PowerType { get => _powerType; init => _powerType = value; }
    public LocationPositionType PositionType { get => _positionType; init => _positionType = value; }
}
