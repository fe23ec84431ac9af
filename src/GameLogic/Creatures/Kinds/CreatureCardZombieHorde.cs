namespace Movra.Logic.Cards;

/// <summary>Adds the health of the creature buried last to its own.</summary>
public class CreatureCardZombieHorde(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder,
    ICardsPile graveyard)
    : CreatureCard(id, data, creatureLineHolder)
{
    [Saved] readonly ICardsPile _graveyard = graveyard;

    protected override int CalculateHealth(int health)
    {
        if (IsPowerActive && _graveyard.TryGetLastCreatureOfPile(out var buried))
            health += buried.BaseHealth;
        return base.CalculateHealth(health);
    }
}
