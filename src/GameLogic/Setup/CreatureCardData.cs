/*
 * Describes one creature card as authored data: its id, attack, health, power and tags.
 */
namespace Movra.Logic;

public class CreatureCardData : DataAsset
{
    [Saved] int _id;
    [Saved] int _baseAttack;
    [Saved] int _baseHealth;
    [Saved] CreaturePowerType _powerType;
    /// <summary>
    /// Tags hands out copies, so changing what it returns leaves the card as it is.
    /// </summary>
    [Saved] List<TagType> _tags = [];

    public int Id { get => _id; init => _id = value; }
    public int BaseAttack { get => _baseAttack; init => _baseAttack = value; }
    public int BaseHealth { get => _baseHealth; init => _baseHealth = value; }
    public CreaturePowerType PowerType { get => _powerType; init => _powerType = value; }

    /// <summary>A fresh copy of the list.</summary>
    public List<TagType> Tags { get => [.. _tags]; init => _tags = value; }
}
