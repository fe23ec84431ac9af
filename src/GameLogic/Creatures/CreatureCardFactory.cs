/*
 * Turns a card's data into the card object whose class carries the power named by data.PowerType.
 * The manager's CreateCards calls Create once per data entry while the decks are being built, and
 * stores the returned card itself. The cards are given their id, their data and the creature line;
 * a few also get the firewood, the graveyard pile or the whole manager, because their classes take
 * these as well. A new power needs its own case here, or it ends in the default branch.
 */
namespace Movra.Logic.Cards;

public static class CreatureCardFactory
{
    public static CreatureCard Create(AdversityCardId id, CreatureCardData data, IFirewood firewood, ICreatureLineHolder creatureLineHolder,
        ICreatureCardsManager creatureCardsManager)
    {
        var line = creatureLineHolder;
        // Looked up when a case calls it, so the other powers don't touch the manager's piles. The
        // manager's graveyard is one pile object made with the manager, so a card can take it
        // before any creature has been buried.
        ICardsPile Graveyard() => creatureCardsManager.GetCardsPile(PileType.Graveyard)!;

        switch (data.PowerType)
        {
            case CreaturePowerType.Empty: return new CreatureCard(id, data, line);
            case CreaturePowerType.Treant: return new CreatureCardTreant(id, data, line);
            case CreaturePowerType.Fae: return new CreatureCardFae(id, data, line);
            case CreaturePowerType.Wyvern: return new CreatureCardWyvern(id, data, line);
            case CreaturePowerType.EmberDrake: return new CreatureCardEmberDrake(id, data, line);
            case CreaturePowerType.Goblins: return new CreatureCardGoblins(id, data, line);
            case CreaturePowerType.Shade: return new CreatureCardShade(id, data, line, firewood);
            case CreaturePowerType.FireSerpent: return new CreatureCardFireSerpent(id, data, line, firewood);
            case CreaturePowerType.FellBeast: return new CreatureCardFellBeast(id, data, line);
            case CreaturePowerType.Bandit: return new CreatureCardBandit(id, data, line);
            case CreaturePowerType.Vampire: return new CreatureCardVampire(id, data, line);
            case CreaturePowerType.MetalGolem: return new CreatureCardMetalGolem(id, data, line);
            case CreaturePowerType.ForestGiant: return new CreatureCardForestGiant(id, data, line);
            case CreaturePowerType.ZombieHorde: return new CreatureCardZombieHorde(id, data, line, Graveyard());
            case CreaturePowerType.GraveShifter: return new CreatureCardGraveShifter(id, data, line, Graveyard());
            case CreaturePowerType.Skeletons: return new CreatureCardSkeletons(id, data, line);
            case CreaturePowerType.Acolyte: return new CreatureCardAcolyte(id, data, line, creatureCardsManager);
            case CreaturePowerType.WraithLord: return new CreatureCardWraithLord(id, data, line);
            case CreaturePowerType.Lich: return new CreatureCardLich(id, data, line);
            case CreaturePowerType.GoblinChief: return new CreatureCardGoblinChief(id, data, line);
            case CreaturePowerType.WyvernRider: return new CreatureCardWyvernRider(id, data, line);
            case CreaturePowerType.Necromancer: return new CreatureCardNecromancer(id, data, line);
            case CreaturePowerType.Hydra: return new CreatureCardHydra(id, data, line);
            case CreaturePowerType.Warlord: return new CreatureCardWarlord(id, data, line);
            case CreaturePowerType.Werewolf: return new CreatureCardWerewolf(id, data, line);
            case CreaturePowerType.Pyromancer: return new CreatureCardPyromancer(id, data, line);
            // An unknown type is logged and still gives a plain card, the same as Empty, so the
            // deck keeps its number of cards and the game goes on without the power.
            default:
                DebugLogger_core.LogError($"{nameof(CreatureCardFactory)} Unknown power type: [{data.PowerType}]");
                return new CreatureCard(id, data, line);
        }
    }
}
