using static Movra.Logic.Cards.AbilityCardType;

namespace Movra.Logic.Players;

/// <summary>What ability cards are worth, in pips of the dice they save.</summary>
static class AbilityWorth
{
    /// <summary>A card on which nothing can be found out.</summary>
    public const double Unseen = 5;

    public const double OfExhausting = 5;

    /// <summary>For choosing what to equip, heal and give up.</summary>
    public static double InGeneral(AbilityCardType card) => card switch
    {
        Warrior_05_Cleave or Cleric_05_ProtectiveWard or Wizard_02_Shockbolt or BeastMaster_01_TameBeast => 6,
        Warrior_03_ThrowAxe or Cleric_03_Banish or Wizard_04_ChaosBlast or BeastMaster_05_Tracking or Ranger_02_LongShot => 5,
        Ranger_05_Sharpshooter or Rogue_03_Backstab or Rogue_01_PoisonBlade or Cleric_02_CleanseUndead or BeastMaster_04_Hunt => 4,
        Warrior_01_Wound or Warrior_04_Berserker or Wizard_01_Curse or Wizard_03_Polymorph or BeastMaster_02_SetSnares => 4,
        Rogue_02_ThrowingDaggers or Cleric_01_Rebuke or BeastMaster_03_AnimalSentry => 3,
        _ => 2,
    };

    /// <summary>0 when the card does nothing good now.</summary>
    public static double Now(GameModel game, AbilityCard card)
    {
        var line = game.CreatureLineHolder;
        return card.Type switch
        {
            Ranger_02_LongShot or Rogue_03_Backstab => Unseen,
            Ranger_05_Sharpshooter => 3,
            Warrior_01_Wound => Best(Targets(game, card)) / 2,
            Warrior_02_GiantsBane => Revealed(line).Select(Health).Where(health => health >= 10).Sum() / 2,
            Warrior_03_ThrowAxe => Math.Min(8, ((CreatureCard)line.Cards[1]!).CurrentHealth),
            Cleric_01_Rebuke => Best(Targets(game, card).Where(creature => creature.HasTag(TagType.Undead))),
            Cleric_02_CleanseUndead => Targets(game, card).Sum(Health),
            Cleric_05_ProtectiveWard => ((CreatureCard)line.Cards[0]!).CurrentHealth - 3,
            Wizard_03_Polymorph => Best(Targets(game, card)) - WeakestOf(game.Graveyard),
            Wizard_04_ChaosBlast => Revealed(line).Sum(Health) - Unseen,
            BeastMaster_01_TameBeast or BeastMaster_05_Tracking => Best(Targets(game, card)) + 3,
            BeastMaster_02_SetSnares => Best(Targets(game, card)) * 0.6,
            BeastMaster_03_AnimalSentry => Unseen - 1,
            BeastMaster_04_Hunt => Unseen - 1,
            Rogue_01_PoisonBlade => 4 * line.RevealedCardsCount,
            Warrior_04_Berserker or Cleric_03_Banish or Wizard_01_Curse or Wizard_02_Shockbolt => Best(Targets(game, card)),
            Rogue_04_SmokeBomb => Best(Targets(game, card).Where(creature => creature is CreatureCardShade or CreatureCardFireSerpent)),
            _ => 0,
        };
    }

    static double Best(IEnumerable<CreatureCard> creatures) => creatures.Select(Health).DefaultIfEmpty().Max();

    static double Health(CreatureCard creature) => creature.CurrentHealth;

    static IEnumerable<CreatureCard> Targets(GameModel game, AbilityCard card) =>
        Revealed(game.CreatureLineHolder).Where(creature => card.CanBeTarget(creature, game, out _));

    static IEnumerable<CreatureCard> Revealed(ICreatureLineHolder line) =>
        line.Cards.OfType<CreatureCard>().Where(creature => creature.IsRevealed);

    static double WeakestOf(ICardsPile graveyard) => graveyard.Cards.OfType<CreatureCard>().Min(Health);
}
