/*
 * Builds the candidate moves of the watch phase. For each adventurer who is neither resting nor
 * dead, InWatch pairs dice and tamed creatures with the creatures in reach, then adds the
 * abilities of equipped cards. Backstabs serves a separate decision, the choice of face-down
 * cards, and is called straight from Candidates.
 */
namespace Movra.Logic.Players;

public static partial class LegalMoves
{
    static IEnumerable<PerformedActionData_core> InWatch(GameModel game, int player)
    {
        foreach (var adventurer in game.Adventurers)
        {
            if (adventurer.IsResting || adventurer.IsDead)
                continue;
            foreach (var target in Reachable(game, adventurer))
            {
                foreach (var dice in adventurer.ActiveDices.DistinctBy(dice => dice.Value))
                    yield return new DirectAttackPAD(player, dice.Id, target.Id);
                foreach (var tamed in adventurer.TamedCreatures)
                    yield return new TamedCreatureAttackPAD(player, adventurer.Id, tamed.Id, target.Id);
            }
            // This stands outside the loop over targets, so abilities are listed once each, even
            // when no creature is in reach.
            foreach (var card in adventurer.EquippedAbilityCards)
            {
                if (card.IsExhausted || !card.CanTriggerAbility(game, out _))
                    continue;
                yield return new TriggerAbilityCardWithoutDicePAD(player, card.Id);
                // Such a card gets both moves, without a die and with one, so the player can weigh
                // exhausting it against spending a die. A card that already holds a die gets only
                // the first.
                if (card.RequireDiceOrExhaustionToTrigger && !card.HasDice)
                    foreach (var dice in adventurer.ActiveDices.DistinctBy(dice => dice.Value))
                        yield return new TriggerAbilityCardWithDicePAD(player, dice.Id, card.Id);
            }
        }
        // Added whatever came before, so there is a candidate even when nobody can attack.
        yield return new TakeAttackFromCreaturePAD(player);
    }

    static IEnumerable<CreatureCard> Reachable(GameModel game, Adventurer adventurer) =>
        game.CreatureLineHolder.Cards.OfType<CreatureCard>()
            .Where(creature => game.CanAdventurerDirectAttackCreature(adventurer, creature, out _));

    static IEnumerable<PerformedActionData_core> Backstabs(GameModel game, int player)
    {
        var hidden = game.CreatureLineHolder.Cards.Where(card => !card!.IsRevealed).Select(card => card!.Id).ToList();
        // Counts that exceed the hidden cards give nothing: with one card hidden, only the choice
        // of that card remains.
        return from count in Enumerable.Range(1, PerformBackstabAbilityPAD.SELECT_CARDS_COUNT)
               from cards in hidden.Choose(count)
               select new PerformBackstabAbilityPAD(player, cards);
    }
}
