namespace Movra.Game.View;

/// <summary>How everything in the game looks and what it is called.</summary>
public sealed class VisualDataCollection
{
    public AdventurersVisualDataSet adventurersVisualDataSet = new();
    public AbilityCardVisualDataSet abilityCardVisualDataSet = new();
    public CreatureCardVisualDataSet creatureCardVisualDataSet = new();
    public LocationsCardsVisualDataSet locationsCardsVisualDataSet = new();
    public PerkVisualDataSet perkVisualDataSet = new();
}
