namespace Movra.Logic;

/// <summary>What a creature is. <see cref="All"/> stands for every creature where a rule asks for a tag.</summary>
public enum TagType
{
    NoType, Durodadodi, Undead, Forest, Goblin, Dragon, Fairy, EarthElemental, ShadowElemental, FireElemental, FireDemon, Human, Golem,
    Giant, All,
}
