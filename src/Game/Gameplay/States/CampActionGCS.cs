using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>The resting adventurer's dice work at the camp, one after the other, or wake the runes together.</summary>
public partial class CampActionGCS : GameplayControllerState
{
    CampPlaceType _selectedCampPlaceType;
    int _selectedCampPlaceIndex = -1;
    WorldPositionType _lastWorldPositionType = WorldPositionType.Camp;
    CampView _campView = null!;
    Dice? _selectedDice;
    bool _isSpecialCampActionSelected;

    Adventurer Resting => gameModel.AdventurerManager.GetRestingAdventurer()!;
    bool IsAtRunes => _lastWorldPositionType == WorldPositionType.Runes;

    protected override void onEnter()
    {
        base.onEnter();
        _selectedRunes.Clear();
        _campView = viewControllersManager.CampView;
        RunesTrigger.EventRunesTriggered += OnTriggerRunes;
        _lastWorldPositionType = parent.CurrentWorldPosition;
        ApplyPosition();
        RefreshViews();
    }

    public override bool RefreshState()
    {
        _selectedRunes.Clear();
        ClearCampPlaceSelection();
        ApplyPosition();
        if (!base.RefreshState())
            return false;
        RefreshViews();
        return true;
    }

    protected override void onExit()
    {
        base.onExit();
        RunesTrigger.EventRunesTriggered -= OnTriggerRunes;
        RunesTrigger.Hide();
        _selectedRunes.Clear();
        ClearCampPlaceSelection();
        RefreshViews();
        EndPhaseView.NeedToSelectSthBeforeConfirm = false;
    }

    // ---- what the board shows

    public override CampPlaceType SelectedCampPlaceType => _selectedCampPlaceType;
    public override int SelectedCampPlaceIndex => _selectedCampPlaceIndex;
    public override bool IsSpecialCampActionSelected => _isSpecialCampActionSelected;

    public override bool IsDiceActive(Dice dice) => gameModel.RestingAdventurers.Any(resting => resting.IsDiceActive(dice.Id))
        && (!IsAtRunes && !IsSelectingRunes || FitsRunes(dice));

    public override bool IsCampPlaceActive(CampPlaceType campPlaceType, int placeIndex)
    {
        if (_selectedDice == null)
            return false;
        if (campPlaceType == CampPlaceType.Runes)
            return !gameModel.CampManager.WereRunesActivated
                && Runes.IsAddDiceLegal([new(_selectedDice, placeIndex)], Resting.ActiveDices) == ActionStatus_core.Ok;
        // Scouts fill their places in order, so only the next one lights up.
        return CanWorkAt(campPlaceType, placeIndex)
            && !(campPlaceType == CampPlaceType.ScoutAhead && placeIndex > 0 && CanWorkAt(campPlaceType, placeIndex - 1));
    }

    public override bool IsCampSpecialActionActive => _selectedDice != null && IsLegal(SpecialAction(_selectedDice));

    void RefreshViews()
    {
        RefreshRunes();
        SetMarkedDice(_selectedDice);
        _campView.RequestRefresh();
        EndPhaseView.NeedToSelectSthBeforeConfirm = true;
        RefreshSelectableComponent();
    }

    void RefreshSelectableComponent()
    {
        if (_selectedDice == null)
        {
            _campView.ExitSelectableComponentUI();
            EnterFirstDieSelectableComponentUI(gameModel.RestingAdventurers);
        }
        else if (IsAtRunes)
            _campView.EnterRunesSelectableComponentUI();
        else
            _campView.EnterSelectableComponentUI(IsCampPlaceActive);
    }

    void ApplyPosition()
    {
        SetAbilityVisibilityState(_lastWorldPositionType == WorldPositionType.Camp
            ? AbilityVisibilityStateType.ShowCampAbility
            : AbilityVisibilityStateType.Hide);
        if (IsAtRunes && !gameModel.CampManager.WereRunesActivated)
            RunesTrigger.Show();
        else
            RunesTrigger.Hide();
    }

    // ---- picking up a die

    public override void OnDiceClicked(Dice dice) => OnDiceBeginDrag(dice);

    /// <summary>Picking up the same die again puts it down.</summary>
    public override void OnDiceBeginDrag(Dice dice)
    {
        ClearCampPlaceSelection();
        if (IsSelectingRunes && !IsDiceActive(dice))
        {
            TriggerWarning(ActionStatus.DiceValuesAreNotEqual);
            return;
        }
        if (!MayWork(dice))
            return;
        _selectedDice = dice == _selectedDice ? null : dice;
        PlaySound("SOUND_CLICK");
        RefreshViews();
    }

    public override void OnDiceDroppedOnInvalidTarget() => PutDown();
    public override void OnClickAnywhere()
    {
        ClearCampPlaceSelection();
        RefreshViews();
    }

    public override void OnSetInactive() => PutDown();

    void PutDown()
    {
        _selectedDice = null;
        ClearCampPlaceSelection();
        RefreshViews();
    }

    // ---- the places of the camp

    public override void OnCampPlaceClicked(CampPlaceType campPlaceType, int placeIndex)
    {
        _isSpecialCampActionSelected = false;
        if (campPlaceType == CampPlaceType.Runes)
        {
            Select(campPlaceType, placeIndex, isSelected: _selectedCampPlaceType == campPlaceType && _selectedCampPlaceIndex == placeIndex);
            OnRunesClick(CampEnums.ToRuneType(placeIndex));
        }
        else
        {
            Select(campPlaceType, 0, isSelected: _selectedCampPlaceType == campPlaceType);
            TryWorkAt(campPlaceType, placeIndex);
        }
        RefreshViews();
    }

    /// <returns>Whether the die has been used, or lies on a rune.</returns>
    public override bool OnDiceDroppedOnCampPlace(Dice dice, CampPlaceType campPlaceType, int placeIndex)
    {
        if (!MayWork(dice))
            return false;
        _selectedDice = dice;
        ClearCampPlaceSelection();
        OnCampPlaceClicked(campPlaceType, placeIndex);
        return _selectedRunes.ContainsValue(dice) || gameModel.AdventurerManager.GetAdventurerById(dice.Id.AdventurerId)?.IsDiceActive(dice.Id) == false;
    }

    void TryWorkAt(CampPlaceType campPlaceType, int placeIndex)
    {
        if (_selectedDice == null || IsSelectingRunes)
        {
            PlaySound("SOUND_CLICK"); // the place is only looked at
            return;
        }
        if (performAction(Work(_selectedDice, campPlaceType, placeIndex)) == ActionStatus_core.Ok)
            PlaySound("SOUND_CAMP_ACTION");
        _selectedDice = null;
        ClearCampPlaceSelection();
        _campView.RequestRefresh();
        decideNextState();
    }

    bool CanWorkAt(CampPlaceType campPlaceType, int placeIndex) =>
        !IsSelectingRunes && IsLegal(Work(_selectedDice!, campPlaceType, placeIndex));

    PerformedActionData_core Work(Dice dice, CampPlaceType campPlaceType, int placeIndex) =>
        gameModel.CampManager.GetCampPlace(campPlaceType)!.GetPAD(Player, [new(dice, placeIndex)])!;

    void Select(CampPlaceType campPlaceType, int placeIndex, bool isSelected) =>
        (_selectedCampPlaceType, _selectedCampPlaceIndex) = isSelected ? (CampPlaceType.Invalid, -1) : (campPlaceType, placeIndex);

    void ClearCampPlaceSelection()
    {
        Select(CampPlaceType.Invalid, -1, isSelected: true);
        _isSpecialCampActionSelected = false;
    }

    // ---- the special action

    public override void OnCampAbilityClicked(Adventurer adventurer)
    {
        var wasSelected = _isSpecialCampActionSelected;
        ClearCampPlaceSelection();
        if (_selectedDice != null)
        {
            ActivateCampAbility(_selectedDice);
            return;
        }
        _isSpecialCampActionSelected = !wasSelected;
        PlaySound("SOUND_CLICK");
        RefreshViews();
    }

    public override bool OnDiceDroppedOnCampAbility(Dice dice, Adventurer adventurer) => MayWork(dice) && ActivateCampAbility(dice);

    bool ActivateCampAbility(Dice dice)
    {
        var status = performAction(SpecialAction(dice));
        if (status == ActionStatus_core.Ok)
            PlaySound("SOUND_CAMP_SPECIAL_ACTION");
        _selectedDice = null;
        decideNextState();
        return status == ActionStatus_core.Ok;
    }

    CampAdventurerSpecialActionPAD SpecialAction(Dice dice) => new(Player, dice.Id.AdventurerId, dice.Id);

    /// <summary>The rules would take the dice of the watch as well, which then has to fight without them.</summary>
    bool MayWork(Dice dice)
    {
        if (BelongsToResting(dice))
            return true;
        Refuse(ActionStatus.CantChooseNotRestingAdventurer);
        return false;
    }

    bool BelongsToResting(Dice dice) => gameModel.RestingAdventurers.Any(adventurer => adventurer.Id == dice.Id.AdventurerId);

    // ---- buttons

    public override void OnConfirmButtonClicked()
    {
        if (IsAtRunes)
            SetNewPosition(WorldPositionType.Camp);
        else
            TriggerWarning(ActionStatus.CantEndCampPhaseUnusedDices);
    }

    /// <summary>Once the runes have been woken there is only the way back.</summary>
    public override void OnConfirmGamepadButtonClicked()
    {
        if (IsAtRunes && !gameModel.CampManager.WereRunesActivated)
            OnTriggerRunes();
        else
            OnConfirmButtonClicked();
    }

    public override void OnBackButtonClicked()
    {
        if (IsAtRunes)
        {
            SetNewPosition(WorldPositionType.Camp);
            return;
        }
        _selectedDice = null;
        RefreshViews();
    }

    public override void OnSelectButtonClicked()
    {
        if (_selectedDice == null)
        {
            if (AdventurersView.GetDiceWithFocus() is { } dice && BelongsToResting(dice))
                OnDiceBeginDrag(dice);
        }
        else if (AdventurersView.HasSpecialActionFocus)
            OnCampAbilityClicked(Resting);
        else if (_campView.GetCampPlaceWithFocus(out var slot) is var place && place != CampPlaceType.Invalid)
            OnCampPlaceClicked(place, slot);
    }

    public override void OnCameraMoved(WorldPositionType worldPositionType)
    {
        if (worldPositionType != WorldPositionType.Runes && IsSelectingRunes)
            ReturnAllDices();
        _selectedDice = null;
        _lastWorldPositionType = worldPositionType;
        ApplyPosition();
        RefreshViews();
    }
}
