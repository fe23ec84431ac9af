/*
 * Prepares the line for a watch and settles what becomes of defeated creatures. CreateNewLine
 * fills the line from graveyard, deck and, in the last round, the horde, then queues a refresh. A
 * creature is defeated in one of two ways: at once through DefeatCreatureCardAtLine, or by a
 * refresh step whose event reaches OnCardDefeated. Both describe the defeat while the neighbours
 * are known and end in Bury, which picks the creature's next place.
 */
namespace Movra.Logic.Cards;

public partial class CreatureCardsManager
{
    public void CreateNewLine(bool isLastRound)
    {
        _line.Clear();
        // The creature that returns goes in before the draws and so stands ahead of them.
        if (_graveyardCards.TryGetLastCreatureOfPile(out var buried) && buried.ReturnFromGraveyardAtBeginningOfWatchPhase)
            ReturnToLine(buried);
        for (var i = 0; i < _creatureToDrawCountProvider.CreaturesToDrawCount; i++)
            if (DrawCard() is { } card)
                AddCovered(card);
        if (_line.HasPerk(PerkType.RespawnStrongestCreature))
        {
            if (FindStrongestInGraveyard() is { } strongest)
                ReturnToLine(strongest);
            // The perk is spent even if the graveyard held no creature.
            _line.RemovePerk(PerkType.RespawnStrongestCreature);
        }
        if (isLastRound)
            SpawnHorde();
        QueueRefresh();
    }

    public void DefeatCreatureCardAtLine(AdversityCardId id, Adventurer? whoDefeated, AbilityCardId abilityCardId)
    {
        if (!TryGetCreatureCardAtLine(id, out var creature))
            return;
        // Taken before the removal, which would lose the neighbours and any health that the
        // creature's own modifier gives.
        var defeat = DescribeDefeat(creature, whoDefeated);
        _line.RemoveAdversityCard(creature);

        var timeline = _gameModel.Timeline;
        if (creature.TryTriggerDefeatedPower(_gameModel) && creature.HasDefeatedPower)
            timeline.AddRADToCurrentAction(new CreatureCardPowerTriggeredRAD(id, PowerTiming.Defeated));
        timeline.AddRADToCurrentAction(new CreatureCardDefeatedRAD(id, whoDefeated?.Id ?? AdventurerId.NoId, abilityCardId));

        creature.MakeDamage(creature.Health, isDirectAttack: false, whoDefeated);
        Bury(creature, defeat, isAlone: _line.CardsCount == 0);
        QueueRefresh();
    }

    /// <summary>
    /// The event comes while the creature still has its entry, so alone means a count of 1 here;
    /// DefeatCreatureCardAtLine has removed it already and tests for 0.
    /// </summary>
    void OnCardDefeated(CreatureCard creature, Adventurer? whoDefeated) =>
        Bury(creature, DescribeDefeat(creature, whoDefeated), isAlone: _line.CardsCount == 1);

    /// <summary>While the creature still stands at its place in the line, on which its health may depend.</summary>
    DefeatedCreatureInfo DescribeDefeat(CreatureCard creature, Adventurer? whoDefeated)
    {
        _line.TryGetCardPositionIndex(creature, out var position);
        _line.TryGetCardPrevToCard(position, out var previous);
        _line.TryGetCardNextToCard(position, out var next);
        return new(creature.Health, previous, next, whoDefeated);
    }

    /// <summary>Remembers the defeat and sends the creature where it belongs.</summary>
    void Bury(CreatureCard creature, DefeatedCreatureInfo defeat, bool isAlone)
    {
        // A later defeat in the same action overwrites this record. Below, the first matching
        // branch wins, so the perk for the undead goes before the one that removes creatures from
        // the game.
        _justDefeatedCreatureInfo = defeat;

        // A creature that has no health left even when healed would fall again and again.
        if (creature.GoToEndOfLineIfNotAlone && !isAlone && creature.Health > 0)
        {
            creature.Upkeep();
            creature.Reveal(_gameModel);
            _line.Add(creature);
        }
        else if (_line.HasPerk(PerkType.UndeadCreaturesGoesToCreaturesDeck) && creature.HasTag(TagType.Undead))
            _remainingCreatures.AddCreatureCard(creature);
        else if (defeat.Adventurer?.HasPerk(PerkType.RemoveDefeatedCreatures) == true)
            _removedFromGame.AddCreatureCard(creature);
        else
            _graveyardCards.AddCreatureCard(creature);

        // How it was brought down stays known until the end of the round.
        creature.Heal();
    }

    void OnCardAddedToGraveyard(IAdversityCard card, ICardsPile pile)
    {
        const PerkType perk = PerkType.DecreaseFireIfMoveCreatureToGraveyard;
        // The creature that brings the perk costs no fire itself. The test is needed because a
        // refresh step buries it before its perk leaves the line.
        if (card is CreatureCard creature && creature.OngoingPerk != perk && _line.HasPerk(perk))
            _gameModel.Firewood.ModifyFirewood(-1);
    }

    void ReturnToLine(CreatureCard creature)
    {
        _graveyardCards.RemoveCreatureCard(creature);
        AddCovered(creature);
    }

    void AddCovered(IAdversityCard card)
    {
        Renew(card);
        _line.Add(card);
    }

    CreatureCard? FindStrongestInGraveyard()
    {
        CreatureCard? strongest = null;
        // Compares base health, and the strict > keeps the earliest of equals: with 5, 8 and 8 the
        // first 8 returns.
        foreach (var card in _graveyardCards.Cards)
            if (card is CreatureCard creature && (strongest == null || creature.BaseHealth > strongest.BaseHealth))
                strongest = creature;
        return strongest;
    }

    void SpawnHorde()
    {
        // A copy, since the loop takes cards out of the pile it would otherwise be walking.
        List<IAdversityCard> horde = [.. _hordeCards.Cards];
        _gameModel.Timeline.AddRADToCurrentAction(new SpawnHordeRAD(horde));
        foreach (var card in horde)
        {
            _hordeCards.RemoveCreatureCard(card);
            AddCovered(card);
        }
    }
}
