namespace Movra.Logic.Cards;

/// <summary>Drags the creature behind it into the light and adds that creature's health to its own.</summary>
public class CreatureCardForestGiant(AdversityCardId id, CreatureCardData data, ICreatureLineHolder creatureLineHolder)
    : CreatureCard(id, data, creatureLineHolder)
{
    public override bool DependsOnNextCreatureInLine => IsPowerActive;

    protected override int CalculateHealth(int health)
    {
        if (IsPowerActive && Line.TryGetCardPositionIndex(this, out var position)
            && Line.TryGetCardNextToCard(position, out var next) && next.IsRevealed)
            health += next.BaseHealth;
        return base.CalculateHealth(health);
    }
}
