namespace Movra.Logic;

/// <summary>A creature's defeat: how strong it was, who stood beside it, and who brought it down.</summary>
public readonly record struct DefeatedCreatureInfo(int DefeatedCreatureHealthAtMomentOfDeath, CreatureCard? PreviousAdjacentCreature,
    CreatureCard? NextAdjacentCreature, Adventurer? Adventurer)
{
    public readonly int DefeatedCreatureHealthAtMomentOfDeath = DefeatedCreatureHealthAtMomentOfDeath;
    public readonly CreatureCard? PreviousAdjacentCreature = PreviousAdjacentCreature;
    public readonly CreatureCard? NextAdjacentCreature = NextAdjacentCreature;
    public readonly Adventurer? Adventurer = Adventurer;
}
