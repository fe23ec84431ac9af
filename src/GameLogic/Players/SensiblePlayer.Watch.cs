namespace Movra.Logic.Players;

public partial class SensiblePlayer
{
    // Worth in pips. The steps between the kinds keep them in order whatever the pips say.
    const double OnlyForCards = -1000;
    const double TakingTheAttack = -2000;
    const double Senseless = -3000;

    const double SparedPart = 0.75; // of what a kill usually costs: this counts for it, so that cheap kills come first
    const double BetterChance = 1.5; // for an ability, as long as a card still lies face down

    /// <summary>Only attacks that lead to a kill are good, for a creature that lives is well again tomorrow.</summary>
    static double WorthOfAttack(GameModel game, DirectAttackPAD attack)
    {
        var creature = FindCreature(game, attack.AdversityCardId)!;
        var dice = Find(game, attack.DiceId);
        var cost = Lower(KillPrice.WithDice(game, creature, creature.CurrentHealth, dice.Id, dice.Value), WithCurse(game, creature, dice));
        return cost == null
            ? Senseless
            : SparedPart * KillPrice.Of(game, creature, creature.CurrentHealth, DiceId.NoId) - cost.Value
                + AbilityWorth.Relief(game, creature, isDefeat: true) + TieBreaker * dice.Value;
    }

    /// <summary>A scratch is enough for the Curse, which then asks for any other die of its owner.</summary>
    static int? WithCurse(GameModel game, CreatureCard creature, Dice scratch)
    {
        if (creature.WasAttackedDirectly || scratch.Value >= creature.CurrentHealth
            || game.AbilityCardsManager.GetCardByType(AbilityCardType.Wizard_01_Curse) is not { IsExhausted: false, HasDice: false } curse
            || curse.GetOwner(game) is not { IsOnWatch: true, IsDead: false } owner || !owner.EquippedAbilityCards.Contains(curse)
            || game.CreatureLineHolder.IsShieldedForAbilityCard(creature))
            return null;
        int? cost = null;
        foreach (var dice in owner.ActiveDices)
            if (dice != scratch)
                cost = Lower(cost, scratch.Value + dice.Value);
        return cost;
    }

    static int? Lower(int? one, int? other) => one == null || other < one ? other : one;

    static double WorthOfTamedAttack(GameModel game, TamedCreatureAttackPAD attack)
    {
        var tamed = FindCreature(game, attack.TamedCardId)!;
        var creature = FindCreature(game, attack.AdversityCardId)!;
        if (tamed.BaseHealth < creature.CurrentHealth)
            return Senseless;
        return AbilityWorth.Removal(game, creature, isDefeat: true) - (game.IsLastRound ? 0 : tamed.BaseHealth);
    }

    /// <summary>A die on a card plays no part with its value, so the lowest is the best. A better chance may still lie face down.</summary>
    static double WorthOfAbility(GameModel game, TriggerAbilityCardWithDicePAD trigger)
    {
        var worth = AbilityWorth.Now(game, Find(game, trigger.AbilityCardId), trigger.DiceId)
            - Find(game, trigger.DiceId).Value
            - (game.CreatureLineHolder.TryGetFirstUnrevealedCard(out _) ? BetterChance : 0);
        return worth > 0 ? worth : Senseless;
    }

    /// <summary>Cards are given up only when the dice can't help any more.</summary>
    static double WorthOfAbility(GameModel game, TriggerAbilityCardWithoutDicePAD trigger)
    {
        var card = Find(game, trigger.AbilityCardId);
        if (card.RequireDiceOrExhaustionToTrigger)
        {
            var isLastCard = game.NotRestingAdventurers.Sum(adventurer => adventurer.NotExhaustedAbilityCardsCount) == 1;
            var saved = isLastCard ? 0 : AbilityWorth.CardsSaved(game, card) - 1 - Slightly * Pips.OfCard(card.Type);
            return saved > 0 ? OnlyForCards + saved : Senseless;
        }
        var worth = AbilityWorth.Now(game, card, DiceId.NoId);
        if (worth <= 0)
            return Senseless;
        // Whom the ward turns away comes back in the last night.
        return card.Type == AbilityCardType.Cleric_05_ProtectiveWard && !game.IsLastRound ? OnlyForCards + worth : worth;
    }

    static double WorthOfTarget(GameModel game, SelectCreatureCardPAD choice)
    {
        game.CreatureLineHolder.TryGetCardAtLine(choice.AdversityCardId, out var card);
        if (card is CreatureCard { IsRevealed: true } creature)
            return AbilityWorth.OnTarget(game, Find(game, choice.SourceCardId), creature, DiceId.NoId);
        game.CreatureLineHolder.TryGetCardPositionIndex(card!, out var position);
        return Pips.Unseen - Slightly * position;
    }

    /// <summary>A tamed creature should be strong, one that comes back into the line weak.</summary>
    static double WorthFromGraveyard(GameModel game, SelectCreatureCardFromGraveyardPAD choice)
    {
        var isTamed = Find(game, choice.SourceCardId).Type == AbilityCardType.BeastMaster_04_Hunt;
        return isTamed ? Burden(game, choice.AdversityCardId) : -Burden(game, choice.AdversityCardId);
    }
}
