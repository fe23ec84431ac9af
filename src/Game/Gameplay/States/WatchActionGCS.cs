using Movra.Logic;
using Movra.Logic.Cards;

namespace Movra.Game;

/// <summary>
/// The watch: dice and tamed creatures attack the line, abilities are used with a die or by exhausting their card, and in the end the
/// creatures that are left strike.
/// </summary>
public partial class WatchActionGCS : GameplayControllerState
{
    Dice? _selectedDice;
    CreatureCard? _selectedTamedCreature;
    AbilityCard? _selectedAbilityCard;

    /// <summary>The master of the chosen tamed creature, whoever is looked at meanwhile.</summary>
    Adventurer? _selectedAdventurer;

    /// <summary>Until the first attempt; then nothing is offered before the game has gone on.</summary>
    bool _isBeforePerformAction;

    /// <summary>Who picks a die also clicks its adventurer in the same frame.</summary>
    bool lockAdventureSelection;

    protected override void onEnter()
    {
        base.onEnter();
        _isBeforePerformAction = true;
        if (!gameModel.CanPlayerMakeWatchActions)
        {
            PerformTakeAttackFromCreature();
            return;
        }
        RefreshViews();
    }

    public override bool RefreshState()
    {
        _isBeforePerformAction = true;
        RefreshViews();
        return true;
    }

    protected override void onExit()
    {
        base.onExit();
        ClearSelection();
        RefreshViews();
    }

    public override void OnLateUpdate()
    {
        base.OnLateUpdate();
        lockAdventureSelection = false;
    }

    // ---- what the board shows

    protected bool IsDiceSelected => _selectedDice != null;
    protected bool IsAnythingSelected => IsAnyAttackerSelected || ActiveCard != null;
    bool IsAnyAttackerSelected => _selectedDice != null || _selectedTamedCreature != null;
    protected bool ShouldPlayerContinue => gameModel.AdventurerManager.ActiveDiceCountForNotDeadAdventurers() > 0;
    bool HasTamedCreature => gameModel.NotRestingAdventurers.Any(owner => !owner.IsDead && owner.TamedCreatures.Count > 0);
    AbilityCard? ActiveCard => gameModel.AbilityCardsManager.ActiveCard;

    public override AbilityCard? SelectedAbilityCard => _selectedAbilityCard;

    public override bool IsDiceActive(Dice dice) => _isBeforePerformAction && CanFight(dice)
        && (_selectedAbilityCard != null ? _selectedAbilityCard.Id.AdventurerId == dice.Id.AdventurerId : ActiveCard == null);

    public override bool IsTamedCreatureActive(CreatureCard creatureCard) => _isBeforePerformAction && !IsAnythingSelected;

    public override InteractiveElementStateType IsAbilityCardActive(AbilityCard card) =>
        !_isBeforePerformAction || _selectedDice == null ? InteractiveElementStateType.Default
        : IsLegal(new TriggerAbilityCardWithDicePAD(Player, _selectedDice.Id, card.Id)) ? InteractiveElementStateType.Active
        : InteractiveElementStateType.Inactive;

    public override bool ShowExhaustOption(AbilityCard card) =>
        _isBeforePerformAction && card.GetOwner(gameModel).IsOnWatch && IsLegal(new TriggerAbilityCardWithoutDicePAD(Player, card.Id));

    protected void RefreshViews()
    {
        LineView.SelectedDice = _selectedDice;
        LineView.SelectedAdventurerWithTamedCreature = _selectedTamedCreature != null ? _selectedAdventurer : null;
        SetMarkedDice(_selectedDice);
        SetTamedCreatureMarked(_selectedTamedCreature);
        SetMarkedAbilityCard(_selectedAbilityCard);
        RefreshWatchPhase();
        EndPhaseView.NeedToSelectSthBeforeConfirm = gameModel.CanPlayerMakeWatchActions && ShouldPlayerContinue;
        RefreshSelectableComponent();
    }

    protected virtual void RefreshSelectableComponent()
    {
        ViewGamepadManager.AllowLineVsAbilitiesNavigation = true;
        if (IsAnyAttackerSelected || !ShouldPlayerContinue && !HasTamedCreature)
            LineView.EnterFirstSelectableComponentUI();
        else
            EnterFirstDieSelectableComponentUI(gameModel.NotRestingAdventurers);
    }

    void ClearSelection() => (_selectedDice, _selectedAbilityCard, _selectedTamedCreature) = (null, null, null);

    bool CanFight(Dice dice) =>
        gameModel.AdventurerManager.GetAdventurerById(dice.Id.AdventurerId) is { IsDead: false, IsOnWatch: true } owner
        && owner.IsDiceActive(dice.Id);
}
