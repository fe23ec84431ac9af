using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

// The steps of the watch. Whatever else the player tries leaves everything as it is: what the next steps need is never spent.

/// <summary>A step in which the line comes to rest, at the player's own pace.</summary>
public class TutorialTriggerRefreshCreaturesLineGCS : GameplayControllerState, ITutorialCGS
{
    public void Setup(bool onlyWarrior)
    {
        if (onlyWarrior)
            SetVisibleAdventurer(gameModel.AdventurerManager.GetAdventurerById(AdventurerId.WarriorId)!);
    }

    protected override void onEnter()
    {
        base.onEnter();
        EndPhaseView.NeedToSelectSthBeforeConfirm = true;
    }

    public override void OnTutorialNextClicked()
    {
        performAction(new TriggerRefreshCreaturesLinePAD(Player));
        decideNextState();
    }

    public void GoForward() => MoveTutorialForward();
}

/// <summary>A watch in which one die has one purpose.</summary>
public abstract class TutorialDiceGCS : WatchActionGCS, ICreatureCardStateProvider
{
    protected DiceId _diceId;
    bool _isTalking;

    protected override void onEnter()
    {
        base.onEnter();
        _isTalking = true;
        LineView.CreatureCardStateProvider = this;
        RefreshViews();
    }

    protected override void onExit()
    {
        base.onExit();
        LineView.CreatureCardStateProvider = null;
    }

    /// <summary>The die's owner may appear only while the tutorial speaks; then the focus goes there.</summary>
    public override void OnUpdate()
    {
        base.OnUpdate();
        if (_isTalking == parent.IsDialogWithNextButtonActive)
            return;
        _isTalking = !_isTalking;
        if (!_isTalking)
            RefreshSelectableComponent();
    }

    public override bool IsDiceActive(Dice dice) => dice.Id == _diceId;
    public override bool IsTamedCreatureActive(CreatureCard creatureCard) => false;
    public override bool ShowExhaustOption(AbilityCard card) => false;

    public override void OnDiceBeginDrag(Dice dice)
    {
        if (dice.Id == _diceId)
            base.OnDiceBeginDrag(dice);
        else
            TriggerWarning(ActionStatus.TakeGlowingDie);
    }

    public override void OnAdventurerClicked(Adventurer adventurer) => Decline();
    public override void OnTamedCreatureClicked(CreatureCard creatureCard, Adventurer adventurer) => Decline();
    public override bool OnTamedCreatureDroppedOnCreatureCard(CreatureCard tamedCreature, CreatureCard creatureCard) => Return();
    public override void OnSummonCardAtLineClicked(SummonCard summonCard) => Decline();
    public override void OnAbilityCardToExhaustClicked(AbilityCard abilityCard) => Decline();
    public override void OnConfirmButtonClicked() => Decline();

    /// <summary>The focus may stand on another die.</summary>
    public override void OnSelectButtonClicked()
    {
        if (!IsDiceSelected && AdventurersView.GetDiceWithFocus() is { } dice && dice.Id != _diceId)
            TriggerWarning(ActionStatus.TakeGlowingDie);
        else
            base.OnSelectButtonClicked();
    }

    public virtual InteractiveElementStateType ShouldBeActive(IAdversityCard card) => InteractiveElementStateType.Default;
    public bool ShouldBeSelected(IAdversityCard card) => false;
    public bool ShouldBeLookedAt(IAdversityCard card) => false;

    /// <summary>Sends back what was put elsewhere.</summary>
    protected bool Return()
    {
        TriggerWarning(ActionStatus.InvalidCampPlaceId);
        return false;
    }
}

/// <summary>One die attacks one creature.</summary>
public class TutorialDirectAttackGCS : TutorialDiceGCS, ITutorialCGS
{
    DirectAttackPAD _directAttackPAD = null!;

    public void Setup(DirectAttackPAD directAttackPAD, bool onlyWarrior)
    {
        (_directAttackPAD, _diceId) = (directAttackPAD, directAttackPAD.DiceId);
        if (onlyWarrior)
            SetVisibleAdventurer(gameModel.AdventurerManager.GetAdventurerById(AdventurerId.WarriorId)!);
        RefreshViews();
    }

    public override InteractiveElementStateType IsAbilityCardActive(AbilityCard card) => InteractiveElementStateType.Default;
    public override void OnAbilityCardClicked(AbilityCard abilityCard) => Decline();
    public override bool OnDiceDroppedOnAbilityCard(Dice dice, AbilityCard abilityCard) => Return();

    public override bool OnDiceDroppedOnCreatureCard(Dice dice, CreatureCard creatureCard) =>
        dice.Id == _diceId && creatureCard.Id == _directAttackPAD.AdversityCardId
            ? base.OnDiceDroppedOnCreatureCard(dice, creatureCard) : Return();

    public override void OnCreatureCardAtLineClicked(CreatureCard creatureCard)
    {
        if (IsDiceSelected && creatureCard.Id == _directAttackPAD.AdversityCardId)
            base.OnCreatureCardAtLineClicked(creatureCard);
        else
            Decline();
    }

    public override InteractiveElementStateType ShouldBeActive(IAdversityCard card) =>
        !IsDiceSelected ? InteractiveElementStateType.Default
        : card.Id == _directAttackPAD.AdversityCardId ? InteractiveElementStateType.Active
        : InteractiveElementStateType.Inactive;

    public void GoForward()
    {
        performAction(_directAttackPAD);
        AfterPerformAction();
    }
}

/// <summary>One die goes to one ability card.</summary>
public class TutorialTriggerAbilityCardGCS : TutorialDiceGCS, ITutorialCGS
{
    TriggerAbilityCardWithDicePAD _triggerAbilityCardWithDicePAD = null!;
    AbilityCard? _abilityCard;

    /// <summary>Once the die lies on the card, nothing more is said about it.</summary>
    public override AbilityCard? SelectedAbilityCard => _abilityCard is { Dice: null } ? _abilityCard : base.SelectedAbilityCard;

    public void Setup(TriggerAbilityCardWithDicePAD triggerAbilityCardWithDicePAD, bool selectAbilityCard)
    {
        (_triggerAbilityCardWithDicePAD, _diceId) = (triggerAbilityCardWithDicePAD, triggerAbilityCardWithDicePAD.DiceId);
        var card = gameModel.AbilityCardsManager.GetCardById(triggerAbilityCardWithDicePAD.AbilityCardId)!;
        SetSelectedAdventurer(card.GetOwner(gameModel));
        if (selectAbilityCard)
            _abilityCard = card;
        RefreshViews();
    }

    public override InteractiveElementStateType IsAbilityCardActive(AbilityCard card) =>
        !IsDiceSelected ? InteractiveElementStateType.Default
        : IsScripted(card) ? InteractiveElementStateType.Active
        : InteractiveElementStateType.Inactive;

    protected override void RefreshSelectableComponent()
    {
        if (IsDiceSelected)
            AdventurersView.EnterFirstAbilitySelectableComponentUI(gameModel.AdventurerManager.GetAdventurerById(_diceId.AdventurerId)!);
        else
            base.RefreshSelectableComponent();
    }

    public override void OnCreatureCardAtLineClicked(CreatureCard creatureCard) => Decline();
    public override bool OnDiceDroppedOnCreatureCard(Dice dice, CreatureCard creatureCard) => Return();

    public override void OnAbilityCardClicked(AbilityCard abilityCard)
    {
        if (IsScripted(abilityCard))
            base.OnAbilityCardClicked(abilityCard);
        else
            Decline();
    }

    public override bool OnDiceDroppedOnAbilityCard(Dice dice, AbilityCard abilityCard) =>
        dice.Id == _diceId && IsScripted(abilityCard) ? base.OnDiceDroppedOnAbilityCard(dice, abilityCard) : Return();

    public void GoForward()
    {
        performAction(_triggerAbilityCardWithDicePAD);
        AfterPerformAction();
    }

    bool IsScripted(AbilityCard card) => card.Id == _triggerAbilityCardWithDicePAD.AbilityCardId;
}

/// <summary>The player fights as they like, but only with dice.</summary>
public class TutorialWatchActionGCS : WatchActionGCS, ITutorialCGS
{
    public override void OnAbilityCardClicked(AbilityCard abilityCard) => Decline();
    public override void OnConfirmButtonClicked() { }

    public void GoForward()
    {
        if (DummyPADHelper.GeneratePossibleMoves(gameModel).FirstOrDefault() is not { } move)
            return;
        performAction(move);
        AfterPerformAction();
    }
}
