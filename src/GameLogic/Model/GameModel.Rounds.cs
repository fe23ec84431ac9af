/*
 * Drives a game as a chain of actions, in which performing one queues those that follow. Starting
 * a round lays out its steps up to EndRoundEAD, and ending it queues either the next round or the
 * victory. Queue puts new actions in front of those already expected, so when a method calls it
 * twice, the later call is answered first. Camp and watch are loops: their trigger action queues
 * the virtual phase action and then itself again, until its condition fails and the action that
 * ends the phase comes up. _currentPhase is switched along the way, and the offers made during a
 * watch depend on it.
 */
namespace Movra.Logic;

// The course of a game: nine rounds of location, roll, rest, camp and watch.
public partial class GameModel
{
    internal ActionStatus_core performAction_StartGamePAD(StartGamePAD action)
    {
        _currentPhase = GamePhaseType.BeginningSetup;
        return Queue(new SetupMapDeckEAD(), new StartRoundEAD());
    }

    internal ActionStatus_core undoPerformAction_StartGamePAD(StartGamePAD action)
    {
        _currentPhase = GamePhaseType.NotInitialized;
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_SetupMapDeckPAD(SetupMapDeckPAD action) =>
        _locationCardsManager.IsCorrectlyInitialized(_isTutorial);

    internal ActionStatus_core performAction_SetupMapDeckPAD(SetupMapDeckPAD action)
    {
        _locationCardsManager.SetupDecks(Randomizer, _shuffleLocations);
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core performAction_StartRoundPAD(StartRoundPAD action)
    {
        // Must be raised before the tutorial test below, which expects the first round to be
        // number 1.
        _roundNumber++;
        _currentPhase = GamePhaseType.Preparation;
        // The first tutorial round does its roll and its location activation right here instead of
        // queueing them. The roll has to come before SendRogueToRest, which marks the rogue's dice
        // as used.
        var isTutorialStart = _isTutorial && _roundNumber == 1;
        if (isTutorialStart)
            _adventurerManager.RollAllDices();
        _locationCardsManager.DrawNewLocation();
        if (isTutorialStart)
        {
            _locationCardsManager.CurrentLocation!.Activate(this);
            SendRogueToRest();
        }
        RefreshWhoIsDead();

        // The list is built in playing order and queued in one call, which keeps that order. A
        // normal round gets location, roll, rest, camp start and end, watch start and end, round
        // end. The last round leaves out rest and camp, and the first tutorial round holds only
        // the watch and the round end.
        List<ExpectedActionData_core> round = [];
        if (!isTutorialStart)
            round.AddRange([new ActivateLocationEAD(), new RollAllDicesEAD()]);
        if (!isTutorialStart && !IsLastRound)
            round.AddRange([new SelectAdventurerToRestEAD(PlayerId), new StartCampPhaseEAD(), new EndCampPhaseEAD(PlayerId)]);
        round.AddRange([new StartWatchPhaseEAD(), new EndWatchPhaseEAD(PlayerId), new EndRoundEAD()]);
        return Queue(round);
    }

    internal ActionStatus_core performAction_ActivateLocationPAD(ActivateLocationPAD action)
    {
        _locationCardsManager.CurrentLocation!.Activate(this);
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core performAction_RollAllDicesPAD(RollAllDicesPAD action)
    {
        _adventurerManager.RollAllDices();
        // Both perks are used up by being asked for. If both are held, the upgrade is queued
        // second and so lands in front: the player upgrades the lowest dice first, and only then
        // picks the adventurer who loses one.
        if (UsePerk(PerkType.StealDiceAfterRoll))
            Queue(new SelectAdventurerToStealDiceEAD(PlayerId));
        if (UsePerk(PerkType.UpgradeLowestDice))
            Queue(new UpgradeLowestDiceEAD(PlayerId));
        return ActionStatus_core.Ok;
    }

    /// <summary>
    /// An empty selection passes, because the loop has nothing to refuse; the player may decline
    /// the upgrade.
    /// </summary>
    internal ActionStatus_core isActionLegal_UpgradeLowestDicePAD(UpgradeLowestDicePAD action)
    {
        for (var i = 0; i < action.DiceIds.Count; i++)
        {
            var id = action.DiceIds[i];
            // FindIndex gives the first die of the same adventurer, so an index below i means that
            // this one is a repeat. With two dice of one adventurer at 0 and 1, the search at i =
            // 1 returns 0 and the action is refused.
            if (action.DiceIds.FindIndex(other => other.AdventurerId == id.AdventurerId) < i)
                return ActionStatus.OnlyOneDicePerAdventurer;
            // Compares values, not ids: if an adventurer's lowest value is 2 and two dice show it,
            // either may be chosen.
            if (Owner(id).GetDiceById(id).Value != Owner(id).GetMinDiceValue(out _))
                return ActionStatus.CanUpgradeOnlyLowestDice;
        }
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core performAction_UpgradeLowestDicePAD(UpgradeLowestDicePAD action)
    {
        foreach (var id in action.DiceIds)
            _adventurerManager.GetDiceById(id).UpgradeValue();
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_SelectAdventurerToStealDicePAD(SelectAdventurerToStealDicePAD action) =>
        OkIf(Adventurer(action.AdventurerId).HasAnyActiveDice, ActionStatus.DiceAlreadyUsed);

    internal ActionStatus_core performAction_SelectAdventurerToStealDicePAD(SelectAdventurerToStealDicePAD action)
    {
        var robbed = Adventurer(action.AdventurerId);
        // The legality check has made sure of an active die, which the null-forgiving access to
        // the lowest one relies on. The flag keeps this loss apart from a die spent on a direct
        // attack.
        robbed.PullOutFromActive(robbed.GetLowestValueDice()!.Id, wasUsedForDirectAttack: false);
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core isActionLegal_SelectAdventurerToRestPAD(SelectAdventurerToRestPAD action) =>
        OkIf(Adventurer(action.AdventurerId).HowManyTimesRested < MaxAdventurerRestCount, ActionStatus.RestCountReached);

    internal ActionStatus_core performAction_SelectAdventurerToRestPAD(SelectAdventurerToRestPAD action)
    {
        Adventurer(action.AdventurerId).SendToRest();
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core performAction_StartCampPhasePAD(StartCampPhasePAD action)
    {
        var allowedHeals = HasPerk(PerkType.HealExtraAbilityAtStartOfCampPhase) ? 2 : 1;
        // Never asks for more cards than the resting adventurer has exhausted: with the perk and
        // one exhausted card it is 1, and with none the request is left out. An adventurer must
        // have been sent to rest by now, which the order of the round provides.
        var heals = Math.Min(allowedHeals, _adventurerManager.GetRestingAdventurer()!.ExhaustedAbilityCardsCount);
        // Queued before the heal request so that the request ends up in front of it and is
        // answered before the camp opens.
        Queue(new TriggerCampPhaseEAD(PlayerId));
        if (heals > 0)
            Queue(new SelectAbilityCardToHealEAD(PlayerId, AdventuresStatusType.Resting, heals));
        _campManager.Upkeep();
        return ActionStatus_core.Ok;
    }

    /// <summary>The camp stays open while the resting adventurer has dice to use.</summary>
    internal ActionStatus_core performAction_TriggerCampPhasePAD(TriggerCampPhasePAD action)
    {
        _currentPhase = GamePhaseType.Camp;
        // With no active dice left nothing is queued, and the EndCampPhaseEAD laid down at the
        // start of the round is next.
        if (_adventurerManager.GetRestingAdventurer()!.HasAnyActiveDice)
            Queue(new VirtualCampPhaseEAD(PlayerId), new TriggerCampPhaseEAD(PlayerId));
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core performAction_EndCampPhasePAD(EndCampPhasePAD action)
    {
        _currentPhase = GamePhaseType.NoSpecificPhase;
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core performAction_StartWatchPhasePAD(StartWatchPhasePAD action)
    {
        _currentPhase = GamePhaseType.Watch;
        Queue(new TriggerWatchPhaseEAD(PlayerId));
        _creatureCardsManager.CreateNewLine(IsLastRound);
        _canPlayerMakeWatchActions = true;
        RefreshWhoIsDead();
        return ActionStatus_core.Ok;
    }

    /// <summary>The watch stays open while a creature stands in the line.</summary>
    internal ActionStatus_core performAction_TriggerWatchPhasePAD(TriggerWatchPhasePAD action)
    {
        // Each pass through the loop starts without an active ability card, so the one used in the
        // previous step does not carry over.
        _abilityCardsManager.ActiveCard = null;
        if (CreatureLineHolder.CardsCount > 0)
            Queue(new VirtualWatchPhaseEAD(PlayerId), new TriggerWatchPhaseEAD(PlayerId));
        _creatureCardsManager.NextActionUpkeep();
        return ActionStatus_core.Ok;
    }

    /// <summary>One step at a time, so that each has its own place in the history.</summary>
    internal ActionStatus_core performAction_TriggerRefreshCreaturesLinePAD(TriggerRefreshCreaturesLinePAD action)
    {
        _abilityCardsManager.ActiveCard = null;
        if (CreatureLineHolder.IsRefreshExpected)
        {
            // The follow-up is queued before the step is executed, so actions that the step puts
            // in front are answered before the next refresh. The pass that finds no refresh
            // expected queues nothing and ends the chain.
            Queue(new TriggerRefreshCreaturesLineEAD(action.OwnerPlayerId));
            CreatureLineHolder.TryExecuteRefreshStep(out var results);
            foreach (var result in results)
                Record(result);
        }
        else if (CreatureLineHolder.CardsCount == 0)
            DropAttackOfEmptyLine();
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core performAction_EndWatchPhasePAD(EndWatchPhasePAD action)
    {
        _currentPhase = GamePhaseType.NoSpecificPhase;
        // Counts the exhausted cards of the whole party, up to two: 3 exhausted give 2, 1 gives 1,
        // and 0 makes no request even when the line holds the perk.
        var heals = Math.Min(2, _adventurerManager.ExhaustedAbilityCardsCount());
        if (CreatureLineHolder.HasPerk(PerkType.HealExtra2AbilitiesAtEndOfWatchPhase) && heals > 0)
            Queue(new SelectAbilityCardToHealEAD(PlayerId, AdventuresStatusType.All, heals));
        _campManager.RemoveAllDices();
        _canPlayerMakeWatchActions = false;
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core performAction_EndRoundPAD(EndRoundPAD action)
    {
        Queue([IsLastRound ? new GameOverEAD(PlayerId, isVictory: true) : new StartRoundEAD()]);
        EndRoundUpkeep();
        // Has to happen before the next round starts, because StartRoundPAD draws a new location
        // and CurrentLocation would then no longer be the one to deactivate.
        _locationCardsManager.CurrentLocation!.Deactivate(this);
        return ActionStatus_core.Ok;
    }

    internal ActionStatus_core performAction_GameOverPAD(GameOverPAD action)
    {
        _isOver = true;
        return ActionStatus_core.Ok;
    }

    public void EndRoundUpkeep()
    {
        _adventurerManager.EndRoundUpkeep();
        _creatureCardsManager.EndRoundUpkeep();
        _firewood.EndRoundUpkeep();
    }

    /// <summary>The tutorial begins in the middle of a watch.</summary>
    void SendRogueToRest()
    {
        // Rest and camp are skipped in the first tutorial round, so the rogue is put here into the
        // state of someone who has rested and spent all dice.
        var rogue = Adventurer(AdventurerId.RogueId);
        rogue.SendToRest();
        rogue.MarkAllDicesAsUsed();
    }

    /// <summary>A creature that leaves can take the health of the next one with it, and nobody is left for the attack to come.</summary>
    void DropAttackOfEmptyLine()
    {
        // Looks only at the very next expected element. If that is something else, or nothing is
        // expected, the timeline stays as it is.
        if (GetFirstExpectedTimelineElement() is { EAD: TakeAttackFromCreatureEAD } attack)
            Timeline.removeFromExpected(attack.Id);
    }

    void RefreshWhoIsDead()
    {
        foreach (var adventurer in Adventurers)
            adventurer.RefreshIsDead();
    }

    bool UsePerk(PerkType perk)
    {
        // Read before the removal, which would otherwise hide the answer. The removal is called
        // even when the perk is not held.
        var isHeld = HasPerk(perk);
        RemovePerk(perk);
        return isHeld;
    }
}
