namespace Movra.Logic.Cards;

/// <summary>Grows in the dark: the lower the fire, the more health it has.</summary>
public class CreatureCardShade(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder, IFirewood firewood)
    : CreatureCard(id, data, creatureLineHolder)
{
    [Saved] readonly IFirewood _firewood = firewood;

    public override int BaseHealth => IsPowerActive ? Math.Max(_firewood.MaxLevel - _firewood.Level + 1, 0) : 0;
}
