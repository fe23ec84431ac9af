using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using StateSetter = Movra.Game.IGameplayControllerStateSetter<Movra.Logic.GameModel, Movra.Game.ViewControllerManager>;

namespace Movra.Game.Tutorial;

// The course of the tutorial. It knows where it is by the night and by the dice that are left.
public sealed partial class TutorialManager
{
    /// <returns>Whether it entered a state of its own.</returns>
    public bool SetTutorialGCS(ExpectedActionData_core? ead, StateSetter stateSetter)
    {
        CurrentDialogSet = null;
        if (!_gameModel.IsTutorial)
            return false;
        _justShownGraveyardDialog = _justShownRunesDialog = false;
        var dices = _gameModel.AdventurerManager.ActiveDiceCount();
        return (ead, _gameModel.RoundNumber) switch
        {
            (TriggerRefreshCreaturesLineEAD, var round) => DecideRefresh(round, stateSetter),
            (VirtualWatchPhaseEAD, 1) => DecideFirstWatch(dices, stateSetter),
            (VirtualWatchPhaseEAD, 2) when dices == 9 && Once(ref _shownEndDialog) => Say(TutorialDialogSetId.R2_End),
            (VirtualWatchPhaseEAD, 2) when dices == 0 && Once(ref _shownHordeDialog) => Say(TutorialDialogSetId.Extra_Horde),
            (EndWatchPhaseEAD, 1) when dices == 0 => Say(TutorialDialogSetId.EndRound1),
            (EndWatchPhaseEAD, 2) when Once(ref _shownHordeDialog) => Say(TutorialDialogSetId.Extra_Horde),
            (RollAllDicesEAD, 2) => Say(TutorialDialogSetId.R2_RollDices),
            (SelectAdventurerToRestEAD, 2) => Enter<TutorialSelectAdventurerGCS>(
                stateSetter, state => state.Setup(Find(AdventurerId.WarriorId)), TutorialDialogSetId.R2_SelectAdventurer),
            (VirtualCampPhaseEAD, 2) => DecideCamp(dices, stateSetter),
            (ActivateLocationEAD, 3) => Say(TutorialDialogSetId.Extra_Final),
            _ => false,
        };
    }

    bool DecideRefresh(int round, StateSetter stateSetter)
    {
        if (Once(ref _shownAnyDialog))
            return Enter<TutorialTriggerRefreshCreaturesLineGCS>(
                stateSetter, state => state.Setup(onlyWarrior: true), TutorialDialogSetId.Intro);
        if (round == 2 && _gameModel.CreatureLineHolder.IsSummonRevealedAtLine && Once(ref _shownSummonDialog))
            return Enter<TutorialTriggerRefreshCreaturesLineGCS>(stateSetter, null, TutorialDialogSetId.Extra_Summon);
        if (round == 1 && _gameModel.Graveyard.CardsCount > 0 && Once(ref _shownGraveyardDialog))
        {
            Enter<TutorialTriggerRefreshCreaturesLineGCS>(stateSetter, null, TutorialDialogSetId.Graveyard);
            return _justShownGraveyardDialog = true;
        }
        return false;
    }

    bool DecideFirstWatch(int dices, StateSetter stateSetter)
    {
        const AbilityCardType berserker = AbilityCardType.Warrior_04_Berserker, cleanse = AbilityCardType.Cleric_02_CleanseUndead;
        switch (dices)
        {
            case 9:
                return Attack(AdventurerId.WarriorId, 0, AdversityCardId.Bear2Id, TutorialDialogSetId.DirectAttack01, onlyWarrior: true);
            case 8:
                return Attack(AdventurerId.RangerId, 0, AdversityCardId.BanditId, TutorialDialogSetId.DirectAttack02);
            case 7 when Once(ref _shownSelectBerserkerAbilityDialog):
                return Enter<TutorialSelectAbilityGCS>(
                    stateSetter, state => state.Setup(Find(berserker).Id), TutorialDialogSetId.SelectAbility_Berserker);
            case 7 when Once(ref _shownDeselectAbilityDialog):
                return Enter<TutorialDeselectAbilityGCS>(
                    stateSetter, state => state.Setup(Find(berserker).Id), TutorialDialogSetId.DeselectAbility);
            case 7:
                return Attack(AdventurerId.WarriorId, 1, AdversityCardId.GoblinId, TutorialDialogSetId.DirectAttack03_Goblin);
            case 6:
                return Trigger(berserker, selectAbilityCard: false, TutorialDialogSetId.TriggerAbility_Berserker);
            case 5 when Once(ref _shownSelectClericDialog):
                return Enter<TutorialClickAdventurerGCS>(
                    stateSetter, state => state.Setup(Find(AdventurerId.ClericId)), TutorialDialogSetId.SelectCleric);
            case 5 when Once(ref _shownSelectCleanUndeadAbilityDialog):
                return Enter<TutorialSelectAbilityGCS>(
                    stateSetter, state => state.Setup(Find(cleanse).Id), TutorialDialogSetId.SelectAbility_CleanUndead);
            case 5:
                return Trigger(cleanse, selectAbilityCard: true, TutorialDialogSetId.TriggerAbility_CleanUndead);
            case 3:
                return Enter<TutorialWatchActionGCS>(stateSetter, null, TutorialDialogSetId.AttackVampire);
            default:
                return false;
        }

        bool Attack(AdventurerId adventurer, int dice, AdversityCardId target, TutorialDialogSetId dialog, bool onlyWarrior = false) =>
            Enter<TutorialDirectAttackGCS>(stateSetter,
                state => state.Setup(new(Player, new DiceId(adventurer, dice), target), onlyWarrior), dialog);

        bool Trigger(AbilityCardType type, bool selectAbilityCard, TutorialDialogSetId dialog)
        {
            var card = Find(type).Id;
            return Enter<TutorialTriggerAbilityCardGCS>(stateSetter,
                state => state.Setup(new(Player, new DiceId(card.AdventurerId, 2), card), selectAbilityCard), dialog);
        }
    }

    bool DecideCamp(int dices, StateSetter stateSetter)
    {
        if (dices == 12 && Once(ref _shownCampIntroDialog))
            return Enter<CampActionGCS>(stateSetter, null, TutorialDialogSetId.R2_CampIntro);
        if (dices == 12 && Once(ref _shownCampActionTooltipDialog))
            return Enter<TutorialShowCampActionTooltipGCS>(stateSetter, null, TutorialDialogSetId.R2_CampChopWood);
        if (dices == 12)
            return Enter<TutorialCampSpecialActionGCS>(
                stateSetter, state => state.Setup(new DiceId(AdventurerId.WarriorId, 2)), TutorialDialogSetId.R2_CampSpecialAbility);
        return dices == 11 && Once(ref _shownR2_CampFreeActionsDialog) && Say(TutorialDialogSetId.R2_CampFreeActions);
    }

    int Player => _gameModel.TurnOwnerPlayerId;
    Adventurer Find(AdventurerId id) => _gameModel.AdventurerManager.GetAdventurerById(id)!;
    AbilityCard Find(AbilityCardType type) => _gameModel.AbilityCardsManager.GetCardByType(type)!;

    /// <summary>Speaks over the usual state.</summary>
    bool Say(TutorialDialogSetId dialog)
    {
        CurrentDialogSet = TutorialDialogSet.GetSetForId(dialog);
        return false;
    }

    /// <summary>The state is entered first and told its part then.</summary>
    bool Enter<T>(StateSetter stateSetter, Action<T>? setUp, TutorialDialogSetId dialog) where T : GameplayControllerState, new()
    {
        stateSetter.SetNewState<T>();
        setUp?.Invoke(stateSetter.CurrentState<T>()!);
        CurrentDialogSet = TutorialDialogSet.GetSetForId(dialog);
        return true;
    }

    static bool Once(ref bool wasShown) => !wasShown && (wasShown = true);
}
