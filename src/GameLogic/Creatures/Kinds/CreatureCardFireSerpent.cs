namespace Movra.Logic.Cards;

/// <summary>Lives on the fire: as high as it burns, so much health it has.</summary>
public class CreatureCardFireSerpent(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder, IFirewood firewood)
    : CreatureCard(id, data, creatureLineHolder)
{
    [Saved] readonly IFirewood _firewood = firewood;

    public override int BaseHealth => IsPowerActive ? Math.Max(_firewood.Level, 1) : 0;
}
