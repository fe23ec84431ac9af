using Movra.ControllersAndViews.AnimationSequence;
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>The player marks dice of the watch and rolls them again.</summary>
public class BolsterGCS : GameplayControllerState
{
    const int WorstValue = 1;

    readonly List<Dice> _selectedDicesToReroll = [];
    DiceViewRoller _diceViewRoller = null!;
    AnimationSequence_core? _animation;

    /// <summary>The dice are in the air, or fly back to their owners.</summary>
    public bool IsRolling { get; private set; }

    protected override void onEnter()
    {
        base.onEnter();
        SetVisibleAdventurers(gameModel.NotRestingAdventurers);
        SetSelectedAdventurer(null);
        SetAbilityVisibilityState(AbilityVisibilityStateType.Hide);
        _diceViewRoller = viewControllersManager.DiceViewRoller;
        _selectedDicesToReroll.AddRange(DicesToUse.Where(dice => dice.Value == WorstValue));
        RefreshMarks();
        OnSetActive();
    }

    public override void OnSetActive() => EnterFirstDieSelectableComponentUI(gameModel.NotRestingAdventurers);

    protected override void onExit()
    {
        base.onExit();
        _diceViewRoller.Initialize(gameModel.AdventurerManager.GetAllDices());
    }

    /// <summary>Dice that lie on the runes have had their use: rolling them again would change nothing.</summary>
    IEnumerable<Dice> DicesToUse => gameModel.NotRestingAdventurers.SelectMany(adventurer => adventurer.ActiveDices);

    public override bool IsDiceActive(Dice dice) => !IsRolling && DicesToUse.Contains(dice);

    /// <summary>While the dice roll, a new choice would spoil their throw. A die that isn't shown could never be taken out again.</summary>
    public override void OnDiceClicked(Dice dice)
    {
        if (!IsDiceActive(dice))
            return;
        PlaySound("SOUND_CLICK");
        if (!_selectedDicesToReroll.Remove(dice))
            _selectedDicesToReroll.Add(dice);
        RefreshMarks();
    }

    public override void OnSelectButtonClicked()
    {
        if (AdventurersView.GetDiceWithFocus() is { } dice)
            OnDiceClicked(dice);
    }

    public override void OnConfirmButtonClicked()
    {
        if (IsRolling)
            SkipRoll();
        else if (_selectedDicesToReroll.Count > 0)
            PerformBolsterPAD();
        else
            AskPlayer(ScriptLocalization.Popups.LKey_Bolster_NoDices_Warning_Popup_Title,
                ScriptLocalization.Popups.LKey_Bolster_NoDices_Warning_Popup_Message, isHarmful: false, OnPopupClose);
    }

    void OnPopupClose(bool confirmed)
    {
        if (confirmed)
            PerformBolsterPAD();
    }

    void PerformBolsterPAD()
    {
        if (performAction(new BolsterPAD(Player, new(_selectedDicesToReroll.ConvertAll(dice => dice.Id)))) != ActionStatus_core.Ok)
            return;
        if (_selectedDicesToReroll.Count == 0)
        {
            decideNextState();
            return;
        }
        IsRolling = true;
        _animation = new AnimationSequence_core(parent.AnimationsController.GetRollDicesAnimation(_selectedDicesToReroll));
        _animation.AddAfterPreviousASEOnFinished(new EmptyASE_core(), AnimationConsts.BolsterEndDelay);
        _animation.OnAnimationSequenceFinished += _ => decideNextState();
        _animation.Play();
        SetMarkedDices([]);
        PlaySound("SOUND_DICE_ROLL_SINGLE");
    }

    void SkipRoll()
    {
        _animation!.Kill();
        _diceViewRoller.StopRoll();
        AdventurersView.RefreshImmediately();
        foreach (var dice in gameModel.AdventurerManager.GetAllDices())
            AdventurersView.GetDiceView(dice.Id)?.Show(withSoftLightning: false);
        decideNextState();
    }

    void RefreshMarks()
    {
        SetMarkedDices(_selectedDicesToReroll);
        _diceViewRoller.Initialize([.. _selectedDicesToReroll]);
    }
}
