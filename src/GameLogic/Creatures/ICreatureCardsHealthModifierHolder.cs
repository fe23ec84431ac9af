/*
 * Keeps health modifiers, which are added whole but removed by id.
 */
namespace Movra.Logic.Cards;

public interface ICreatureCardsHealthModifierHolder
{
    void AddModifier(CreatureCardsHealthModifier modifier);
    void RemoveModifier(string id);
    IReadOnlyList<CreatureCardsHealthModifier> HealthModifiers { get; }
}
