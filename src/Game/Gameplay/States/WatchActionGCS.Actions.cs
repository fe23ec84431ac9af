using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

// What the player does in the watch.
public partial class WatchActionGCS
{
    // ---- picking up

    public override void OnDiceClicked(Dice dice) => OnDiceBeginDrag(dice);
    public override void OnDiceBeginDrag(Dice dice) => MarkDiceAsSelected(dice);

    /// <summary>Picking up the same die again puts it down.</summary>
    protected void MarkDiceAsSelected(Dice dice)
    {
        lockAdventureSelection = true;
        var owner = gameModel.AdventurerManager.GetAdventurerById(dice.Id.AdventurerId)!;
        if (owner.IsDead)
        {
            TriggerWarning(ActionStatus.AdventurerIsOutOfTheFight);
            RefreshAdventurers();
            return;
        }
        _selectedAbilityCard = null;
        _selectedDice = dice == _selectedDice ? null : dice;
        _selectedTamedCreature = null;
        SetSelectedAdventurer(owner);
        PlaySound("SOUND_CLICK");
        RefreshViews();
    }

    public override void OnTamedCreatureClicked(CreatureCard creatureCard, Adventurer adventurer)
    {
        lockAdventureSelection = true;
        (_selectedAdventurer, _selectedAbilityCard, _selectedDice) = (adventurer, null, null);
        _selectedTamedCreature = creatureCard == _selectedTamedCreature ? null : creatureCard;
        SetSelectedAdventurer(adventurer);
        PlaySound("SOUND_CLICK");
        RefreshViews();
    }

    public override void OnAdventurerClicked(Adventurer adventurer)
    {
        if (lockAdventureSelection)
            return;
        (_selectedDice, _selectedAbilityCard) = (null, null);
        SetSelectedAdventurer(adventurer);
        PlaySound("SOUND_CLICK");
        if (adventurer.IsDead)
            TriggerWarning(ActionStatus.AdventurerIsOutOfTheFight);
        RefreshViews();
    }

    public override void OnDiceDroppedOnInvalidTarget() => PutDown();
    public override void OnSetInactive() => PutDown();

    /// <summary>What had the focus elsewhere is out of sight when the player comes back.</summary>
    public override void OnCameraMoved(WorldPositionType worldPositionType)
    {
        if (worldPositionType == WorldPositionType.Watch)
            RefreshSelectableComponent();
    }

    public override void OnBackButtonClicked()
    {
        (_selectedDice, _selectedTamedCreature) = (null, null);
        RefreshViews();
    }

    void PutDown()
    {
        ClearSelection();
        RefreshViews();
    }

    // ---- attacking

    public override void OnCreatureCardAtLineClicked(CreatureCard creatureCard)
    {
        if (_selectedDice != null)
            Attack(_selectedDice, creatureCard);
        else if (_selectedTamedCreature != null)
            Attack(_selectedTamedCreature, creatureCard);
        else
            TriggerWarning(ActionStatus.NoDiceSelected);
        AfterPerformAction();
    }

    /// <summary>A hidden summons must not answer differently from other hidden cards.</summary>
    public override void OnSummonCardAtLineClicked(SummonCard summonCard)
    {
        TriggerWarning(IsAnyAttackerSelected ? ActionStatus.CantAttackUnrevealedCreatureCard : ActionStatus.NoDiceSelected);
        AfterPerformAction();
    }

    /// <returns>Whether the die is used up. One that is spent only in part glides back to its owner.</returns>
    public override bool OnDiceDroppedOnCreatureCard(Dice dice, CreatureCard creatureCard)
    {
        var value = dice.Value;
        var status = Attack(dice, creatureCard);
        AfterPerformAction();
        return status == ActionStatus_core.Ok && dice.Value == value;
    }

    public override bool OnTamedCreatureDroppedOnCreatureCard(CreatureCard tamedCreature, CreatureCard creatureCard)
    {
        var status = Attack(tamedCreature, creatureCard);
        AfterPerformAction();
        return status == ActionStatus_core.Ok;
    }

    ActionStatus_core Attack(Dice dice, CreatureCard target) => performAction(new DirectAttackPAD(Player, dice.Id, target.Id));

    ActionStatus_core Attack(CreatureCard tamed, CreatureCard target) =>
        performAction(new TamedCreatureAttackPAD(Player, AdventurerId.BeastMasterId, tamed.Id, target.Id));

    /// <summary>Only a chosen tamed creature stays chosen.</summary>
    protected void AfterPerformAction()
    {
        _isBeforePerformAction = false;
        (_selectedDice, _selectedAbilityCard) = (null, null);
        RefreshViews();
        decideNextState();
    }

    // ---- abilities

    public override void OnAbilityCardClicked(AbilityCard abilityCard)
    {
        if (TriggerAbility(_selectedDice, abilityCard))
            return;
        _selectedDice = null;
        _selectedAbilityCard = abilityCard == _selectedAbilityCard ? null : abilityCard;
        PlaySound("SOUND_CLICK");
        RefreshViews();
    }

    public override bool OnDiceDroppedOnAbilityCard(Dice dice, AbilityCard abilityCard) => TriggerAbility(dice, abilityCard);

    /// <summary>The rules would also take the cards of those who rest.</summary>
    public override void OnAbilityCardToExhaustClicked(AbilityCard abilityCard)
    {
        if (abilityCard.GetOwner(gameModel).IsResting)
        {
            Refuse(ActionStatus.CantChooseRestingAdventurer);
            return;
        }
        Use(abilityCard, new TriggerAbilityCardWithoutDicePAD(Player, abilityCard.Id));
        decideNextState();
    }

    protected bool TriggerAbility(Dice? dice, AbilityCard abilityCard)
    {
        if (dice == null)
            return false;
        var status = Use(abilityCard, new TriggerAbilityCardWithDicePAD(Player, dice.Id, abilityCard.Id));
        if (status == ActionStatus_core.Ok)
            PlaySound("SOUND_ABILITY_ACTIVATION");
        AfterPerformAction();
        return status == ActionStatus_core.Ok;
    }

    /// <summary>When the rules find no target for the ability, or no use for any ability, its card tells more.</summary>
    ActionStatus_core Use(AbilityCard abilityCard, PerformedActionData_core action)
    {
        var status = gameModel.IsActionLegal(action);
        if (status != ActionStatus_core.ActionNotExpected && status != ActionStatus.NoValidTargetForAbilityCard
            || abilityCard.CanBeUsed(gameModel, out var reason))
            return performAction(action);
        Refuse(reason);
        return reason;
    }

    // ---- the creatures strike

    public override void OnConfirmButtonClicked()
    {
        if (ShouldPlayerContinue)
            ShowActiveDicesPopup();
        else
            PerformTakeAttackFromCreature();
    }

    protected void ShowActiveDicesPopup() => AskPlayer(
        ScriptLocalization.Popups.LKey_Watch_Available_Dices_Warning_Popup_Title,
        ScriptLocalization.Popups.LKey_Watch_Available_Dices_Warning_Popup_Message, isHarmful: true, OnActiveDicesPopupClose);

    protected void OnActiveDicesPopupClose(bool confirmed)
    {
        if (confirmed)
            PerformTakeAttackFromCreature();
    }

    protected void PerformTakeAttackFromCreature()
    {
        performAction(new TakeAttackFromCreaturePAD(Player));
        decideNextState();
    }

    // ---- gamepad and keyboard

    /// <summary>To the cards that are shown, and from there to those of the next one on watch.</summary>
    public override void OnNextTab()
    {
        if (_selectedDice != null)
            return;
        ViewGamepadManager.AllowLineVsAbilitiesNavigation = false;
        var onWatch = gameModel.NotRestingAdventurers.ToList();
        var card = AdventurersView.GetAbilityCardWithFocus();
        var owner = card != AbilityCardId.NoId
            ? onWatch[(onWatch.FindIndex(it => it.Id == card.AdventurerId) + 1) % onWatch.Count]
            : onWatch.Find(it => it.Id == AdventurersView.GetDiceWithFocus()?.Id.AdventurerId)
                ?? onWatch.Find(it => it == AdventurersView.AbilitySlots.LastVisibleData.SelectedAdventurer) ?? onWatch[0];
        SetSelectedAdventurer(owner);
        AdventurersView.EnterFirstAbilitySelectableComponentUI(owner);
    }

    public override void OnPreviousTab()
    {
        if (_selectedDice != null)
            return;
        ViewGamepadManager.AllowLineVsAbilitiesNavigation = true;
        EnterFirstDieSelectableComponentUI(gameModel.NotRestingAdventurers);
    }

    public override void OnSelectButtonClicked()
    {
        var target = LineView.GetCreatureCardWithFocus();
        var ability = gameModel.AbilityCardsManager.GetCardById(AdventurersView.GetAbilityCardWithFocus());
        if (IsAnyAttackerSelected && target is CreatureCard)
            ClickAtLine(target);
        else if (_selectedDice != null && ability is { RequireDiceOrExhaustionToTrigger: true })
            OnAbilityCardClicked(ability);
        else if (AdventurersView.GetDiceWithFocus() is { } dice)
            MarkDiceAsSelected(dice);
        else if (AdventurersView.GetTamedCreatureWithFocus(out var owner) is { } tamed)
            OnTamedCreatureClicked(tamed, owner!);
        else if (ability != null)
            OnAbilityCardToExhaustClicked(ability);
        else
            ClickAtLine(target);
    }

    void ClickAtLine(IAdversityCard? card)
    {
        if (card is CreatureCard creature)
            OnCreatureCardAtLineClicked(creature);
        else if (card is SummonCard summonCard)
            OnSummonCardAtLineClicked(summonCard);
    }
}
