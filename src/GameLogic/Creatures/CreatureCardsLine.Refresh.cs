/*
 * Settles the line one step at a time. TryExecuteRefreshStep does the first thing that is due, in
 * a fixed order: defeat a dead creature, close holes, spring the trap, trigger the first position,
 * trigger a reveal power, reveal a card. A step can make another one due, so it is to be called
 * until it returns false. IsRefreshExpected asks the same questions and has to stay in step with
 * it.
 */
namespace Movra.Logic.Cards;

public partial class CreatureCardsLine
{
    /// <summary>Whether a refresh step has anything to do.</summary>
    public bool IsRefreshExpected => FindDefeated() >= 0 || _line.Contains(null) || IsTrapDue() || Is1stPositionPowerDue()
        || FindRevealPowerDue() != null || FindCardToReveal() != null;

    /// <summary>
    /// True means that a step was done, even when results stays empty, as after closing holes.
    /// </summary>
    public bool TryExecuteRefreshStep(out List<ResultActionData_core> results)
    {
        results = [];
        if (FindDefeated() is >= 0 and var defeated)
            Defeat(defeated, results);
        else if (_line.Contains(null))
            _line.RemoveAll(card => card == null);
        else if (IsTrapDue())
            SpringTrap();
        else if (Is1stPositionPowerDue())
            Trigger1stPositionPower(results);
        else if (FindRevealPowerDue() is { } arrived)
            TriggerRevealPower(arrived, results);
        else if (FindCardToReveal() is { } hidden)
            RevealCard(hidden, results);
        else
            return false;
        return true;
    }

    int FindDefeated()
    {
        for (var i = 0; i < _line.Count; i++)
            if (_line[i] is CreatureCard { IsDead: true })
                return i;
        return -1;
    }

    /// <summary>Leaves a hole, so that the neighbours are known until the line closes up.</summary>
    void Defeat(int position, List<ResultActionData_core> results)
    {
        var creature = (CreatureCard)_line[position]!;
        // The trigger is tried first, so it also runs for a creature with no defeated power to
        // report.
        if (creature.TryTriggerDefeatedPower(_gameModel) && creature.HasDefeatedPower)
            results.Add(new CreatureCardPowerTriggeredRAD(creature.Id, PowerTiming.Defeated));
        results.Add(new CreatureCardDefeatedRAD(creature.Id, creature.LastAttacker?.Id ?? AdventurerId.NoId, AbilityCardId.NoId));
        // Raised while the creature is still in its place: the manager's handler reads its
        // neighbours there and may add it again at the end of the line. Clearing by position
        // afterwards leaves that second entry alone.
        EventCardDefeated?.Invoke(creature, creature.LastAttacker);
        _line[position] = null;
        RemoveOngoingPowerOf(creature);
    }

    bool IsTrapDue() => _diceForTrap != null
        && _line is [CreatureCard { IsRevealed: true, TriggeredAllRevealedPower: false }, ..];

    void SpringTrap()
    {
        var trap = _diceForTrap!;
        // Disarmed before the attack, so nothing the attack sets off finds this trap still due.
        _diceForTrap = null;
        var owner = _gameModel.AdventurerManager.GetAdventurerById(trap.Id.AdventurerId)!;
        GameModelHelper.DirectAttackCreature(_gameModel, trap.Value, (CreatureCard)_line[0]!, owner);
    }

    /// <summary>
    /// A creature that stays in front triggers once. If another takes the front and triggers in
    /// between, the first one can trigger again on its return.
    /// </summary>
    bool Is1stPositionPowerDue() => _line is [CreatureCard { IsRevealed: true, IsAvailableThisTurn: true } first, ..]
        && first.Id != _lastTriggeredFrom1stPositionCardId;

    void Trigger1stPositionPower(List<ResultActionData_core> results)
    {
        var first = (CreatureCard)_line[0]!;
        // Stored even for a creature without such a power; otherwise this step would stay due for
        // as long as that creature is in front.
        _lastTriggeredFrom1stPositionCardId = first.Id;
        first.TryTrigger1stPositionPower(_gameModel);
        if (!first.Has1stPositionPower)
            return;
        results.Add(new CreatureCardPowerTriggeredRAD(first.Id, PowerTiming.FirstPosition) { WasBlocked = !first.IsPowerActive });
        if (HasPerk(PerkType.DecreaseFireIf1stPositionPowerIsTriggered))
            _gameModel.Firewood.ModifyFirewood(-1);
    }

    IAdversityCard? FindRevealPowerDue()
    {
        foreach (var card in _line)
            if (card is { IsRevealed: true, TriggeredAllRevealedPower: false })
                return card;
        return null;
    }

    void TriggerRevealPower(IAdversityCard card, List<ResultActionData_core> results)
    {
        var isBlocked = HasPerk(PerkType.BlockNextRevealCreaturePower);
        card.TryTriggerRevealPower(_gameModel);
        if (card is CreatureCard { HasRevealPower: true })
            results.Add(new CreatureCardPowerTriggeredRAD(card.Id, PowerTiming.Reveal) { WasBlocked = isBlocked });
    }

    /// <summary>Marks that point to no card left to reveal are dropped.</summary>
    IAdversityCard? FindCardToReveal()
    {
        // A range of 2 lights positions 0 and 1; cards behind need a mark or a dragging neighbour.
        var range = FireRange;
        for (var i = 0; i < _line.Count; i++)
            if (_line[i] is { IsRevealed: false } card && (i < range || IsDraggedIntoLight(i) || _cardsToReveal.Contains(card)))
                return card;
        // IsRefreshExpected gets here too, so merely asking can empty the marks.
        _cardsToReveal.Clear();
        return null;
    }

    bool IsDraggedIntoLight(int position) =>
        position > 0 && _line[position - 1] is CreatureCard { IsRevealed: true, DependsOnNextCreatureInLine: true };

    void RevealCard(IAdversityCard card, List<ResultActionData_core> results)
    {
        results.Add(new NewCreatureAppearedRAD(card.Id));
        card.Reveal(_gameModel);
        _cardsToReveal.Remove(card);
    }
}
