using static Movra.Logic.Cards.AbilityCardType;

namespace Movra.Logic.Players;

/// <summary>What using an ability card now saves the party, in pips.</summary>
static class AbilityWorth
{
    // Worth in pips.
    const double Sight = 9; // seeing the next creature when the fire shows only one
    const double WayPast = 3; // getting past a creature that nobody can bring down
    const double Tamed = 0.4; // a tamed creature, for each pip of its health
    const double Hunted = 0.9; // the same when it is chosen from the graveyard
    const double SecondAttack = 3; // a die that may attack again
    const double DoubledAttacks = 4.5; // for each creature with enough health for them
    const double HarmfulPower = 3; // one that makes all other creatures or the fire worse
    const double ShieldingPower = 2;
    const double Return = 20; // of a creature that was defeated in vain

    // What is usual.
    const double TamedHealth = 5;
    const int UnseenAttack = 2;
    const double PoisonedPart = 0.7; // of the health in sight: so much of it poison can spare the dice
    const double LeastGain = 2; // of a die, before it is worth throwing daggers
    const double CardsLostToHorde = 1.5; // when a creature comes again in the last night

    /// <param name="paid">The die that would be put on the card; none when the card itself is given up.</param>
    public static double Now(GameModel game, AbilityCard card, DiceId paid)
    {
        var line = game.CreatureLineHolder;
        var shown = line.Cards.Count(creature => creature!.IsRevealed);
        var sight = shown < 2 && line.CardsCount > 2 ? Sight : 0;
        return card.Type switch
        {
            Ranger_02_LongShot or Rogue_03_Backstab => Pips.Unseen,
            BeastMaster_03_AnimalSentry => Pips.Unseen - TamedHealth * Tamed,
            Ranger_01_ElfSenses or Cleric_04_BlindingLight or Wizard_05_Illuminate => sight,
            Ranger_03_FarSight => shown > 1 && IsWayBarred(game) ? WayPast : 0,
            Ranger_05_Sharpshooter => SecondAttack,
            Warrior_02_GiantsBane => DoubledAttacks
                * Revealed(game).Count(creature => creature.CurrentHealth >= AbilityCardWarrior02.ActivationThreshold),
            Warrior_03_ThrowAxe => OnTarget(game, card, (CreatureCard)line.Cards[1]!, paid),
            Cleric_02_CleanseUndead => card.PossibleTargets(game).Sum(creature => OnTarget(game, card, creature, paid)),
            Cleric_05_ProtectiveWard => OnTarget(game, card, (CreatureCard)line.Cards[0]!, paid),
            Wizard_04_ChaosBlast => BestPair(game, card, creature => OnTarget(game, card, creature, paid)) - Pips.Unseen,
            BeastMaster_04_Hunt => Hunted * game.Graveyard.FindCreatureCardsWithTag(TagType.Forest).Max(creature => creature.BaseHealth),
            Rogue_01_PoisonBlade => Math.Min(
                PoisonedPart * Revealed(game).Sum(creature => creature.CurrentHealth), 2 * KillPrice.PoisonDamage(line)),
            Rogue_02_ThrowingDaggers => GainOfLowestDice(card.GetOwner(game), paid) - LeastGain,
            _ => card.PossibleTargets(game).Select(creature => OnTarget(game, card, creature, paid)).DefaultIfEmpty().Max(),
        };
    }

    public static double OnTarget(GameModel game, AbilityCard card, CreatureCard creature, DiceId paid) => card.Type switch
    {
        Ranger_04_Slumber => creature.Dices.Sum(dice => dice.Value) + (IsWayBarred(game) && IsFirst(game, creature) ? WayPast : 0),
        Wizard_03_Polymorph => Removal(game, creature, isDefeat: false) - game.Graveyard.Cards.OfType<CreatureCard>().Min(Burden),
        BeastMaster_01_TameBeast or BeastMaster_05_Tracking => Removal(game, creature, isDefeat: false) + Tamed * creature.BaseHealth,
        // It comes back tomorrow, but in the place of an unknown one.
        BeastMaster_02_SetSnares when !game.IsLastRound => Removal(game, creature, isDefeat: false) + Pips.Unseen - Burden(creature),
        BeastMaster_02_SetSnares or Cleric_03_Banish or Cleric_05_ProtectiveWard => Removal(game, creature, isDefeat: false),
        _ when HealthAfter(card, creature) is > 0 and var health => Price(game, creature) - KillPrice.Of(game, creature, health, paid),
        _ => Removal(game, creature, isDefeat: true),
    };

    /// <summary>
    /// How many ability cards the party keeps when it gives up this one to be rid of creatures that the dice can't bring down.
    /// </summary>
    public static double CardsSaved(GameModel game, AbilityCard card) => card.Type switch
    {
        Ranger_02_LongShot or Rogue_03_Backstab or BeastMaster_03_AnimalSentry => CardsLostTo(game, UnseenAttack),
        Ranger_01_ElfSenses or Ranger_03_FarSight or Ranger_04_Slumber or Warrior_02_GiantsBane or Cleric_04_BlindingLight
            or Wizard_03_Polymorph or BeastMaster_04_Hunt or Rogue_02_ThrowingDaggers => 0,
        Wizard_04_ChaosBlast => BestPair(game, card, creature => CardsLostTo(game, creature.Attack)) - CardsLostTo(game, UnseenAttack),
        Cleric_02_CleanseUndead => card.PossibleTargets(game).Sum(creature => CardsLostTo(game, creature.Attack)),
        _ => (card.Type == Rogue_01_PoisonBlade ? Revealed(game) : card.PossibleTargets(game))
            .Where(creature => card.Type != Warrior_03_ThrowAxe || creature == game.CreatureLineHolder.Cards[1])
            .Where(creature => CanBeFinished(game, card, creature))
            .Select(creature => CardsLostTo(game, creature.Attack)).DefaultIfEmpty().Max(),
    };

    /// <summary>What the party is spared when the creature is gone: the dice for it, its attack and its power.</summary>
    public static double Removal(GameModel game, CreatureCard creature, bool isDefeat) =>
        Price(game, creature) + Relief(game, creature, isDefeat);

    /// <summary>What is gained by its end, beside the dice.</summary>
    public static double Relief(GameModel game, CreatureCard creature, bool isDefeat)
    {
        var line = game.CreatureLineHolder;
        line.TryGetCardPositionIndex(creature, out var position);
        var behind = line.CardsCount - 1 - position;
        var relief = creature.Attack + (creature.IsPowerActive && position > 0 ? PowerAtFront(creature.Power) : 0);
        return relief + creature.Power switch
        {
            _ when !creature.IsPowerActive => 0,
            CreaturePowerType.Treant when isDefeat => 2 * Pips.Wood,
            CreaturePowerType.WraithLord when isDefeat => -Pips.Exhaustion,
            CreaturePowerType.Hydra when isDefeat && line.CardsCount > 1 => -Return,
            CreaturePowerType.Warlord or CreaturePowerType.Werewolf or CreaturePowerType.Pyromancer => HarmfulPower,
            CreaturePowerType.MetalGolem or CreaturePowerType.Lich when behind > 0 => ShieldingPower,
            _ => 0,
        };
    }

    /// <summary>A creature that comes into the line.</summary>
    public static double Burden(CreatureCard creature) => creature.BaseHealth + creature.Attack;

    /// <summary>What the creature would do as soon as it stood first.</summary>
    static double PowerAtFront(CreaturePowerType power) => power switch
    {
        CreaturePowerType.Fae => 1.5 * Pips.Wood,
        CreaturePowerType.Wyvern => 4.5 * Pips.Wood,
        CreaturePowerType.EmberDrake => 4.5 * Pips.Wood + 1.5 * Pips.Exhaustion,
        CreaturePowerType.Bandit => 3,
        CreaturePowerType.FellBeast => 6,
        _ => 0,
    };

    static double Price(GameModel game, CreatureCard creature) => KillPrice.Of(game, creature, creature.CurrentHealth, DiceId.NoId);

    /// <summary>The cards that it costs to let a creature attack now, and again from the horde in the last night.</summary>
    static double CardsLostTo(GameModel game, int attack) => attack + (game.IsLastRound ? 0 : CardsLostToHorde);

    static bool CanBeFinished(GameModel game, AbilityCard card, CreatureCard creature)
    {
        var health = card.Type == Rogue_01_PoisonBlade
            ? creature.CurrentHealth - KillPrice.PoisonDamage(game.CreatureLineHolder)
            : HealthAfter(card, creature);
        return health <= 0 && card.Type != Rogue_01_PoisonBlade || KillPrice.WithDice(game, creature, health, DiceId.NoId) != null;
    }

    static int HealthAfter(AbilityCard card, CreatureCard creature) => card.Type switch
    {
        Warrior_01_Wound => creature.Health / 2 - creature.Damage,
        Warrior_03_ThrowAxe => creature.CurrentHealth - AbilityCardWarrior03.DAMAGE_VALUE,
        Rogue_04_SmokeBomb when creature is not (CreatureCardShade or CreatureCardFireSerpent) => creature.BaseHealth - creature.Damage,
        Cleric_01_Rebuke when !creature.HasTag(TagType.Undead) => creature.CurrentHealth,
        _ => 0,
    };

    static double GainOfLowestDice(Adventurer owner, DiceId paid) => owner.ActiveDices.Where(dice => dice.Id != paid)
        .Select(dice => dice.MaxValue - dice.Value).DefaultIfEmpty().Max();

    static bool IsFirst(GameModel game, CreatureCard creature) => game.CreatureLineHolder.Cards[0] == creature;

    /// <summary>Whether the first creature stands there to stay, with others behind it.</summary>
    static bool IsWayBarred(GameModel game) => game.CreatureLineHolder.Cards is [CreatureCard { IsRevealed: true } first, _, ..]
        && KillPrice.WithDice(game, first, first.CurrentHealth, DiceId.NoId) == null;

    static double BestPair(GameModel game, AbilityCard card, Func<CreatureCard, double> worth)
    {
        var line = game.CreatureLineHolder.Cards;
        return Enumerable.Range(1, line.Count - 1)
            .Where(i => card.CanBeTarget(line[i - 1], game, out _) && card.CanBeTarget(line[i], game, out _))
            .Select(i => worth((CreatureCard)line[i - 1]!) + worth((CreatureCard)line[i]!)).DefaultIfEmpty().Max();
    }

    static IEnumerable<CreatureCard> Revealed(GameModel game) =>
        game.CreatureLineHolder.Cards.OfType<CreatureCard>().Where(creature => creature.IsRevealed);
}
