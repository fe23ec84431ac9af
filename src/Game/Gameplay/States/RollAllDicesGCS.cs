/*
 * Waits for a press from the view, the controller or a button, all of which end in TryRoll. That
 * performs the roll once, hides the prompt and plays the animation of the dice. The rules have
 * accepted the roll before the animation starts, but the next state is decided only when it ends.
 */
using Movra.ControllersAndViews.AnimationSequence.AnimationSequenceDefinitionV1;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>Any press rolls the dice of the whole party.</summary>
public class RollAllDicesGCS : GameplayControllerState
{
    RollDicesView rollDicesView = null!;
    DiceViewRoller diceViewRoller = null!;
    bool _rolled;

    protected override void onEnter()
    {
        base.onEnter();
        (rollDicesView, diceViewRoller) = (viewControllersManager.RollDicesView, viewControllersManager.DiceViewRoller);
        rollDicesView.Owner.SetActive(true);
        rollDicesView.EventClicked += TryRoll;
        // Should one press reach both subscriptions, _rolled lets only the first one through.
        parent.EventAnythingWasClicked += TryRoll;
        SetAbilityVisibilityState(AbilityVisibilityStateType.Hide);
        SetSelectedAdventurer(null);
    }

    protected override void onExit()
    {
        base.onExit();
        // Both subscriptions have to go, or a press in a later state would still try to roll.
        rollDicesView.EventClicked -= TryRoll;
        parent.EventAnythingWasClicked -= TryRoll;
        rollDicesView.Owner.SetActive(false);
        diceViewRoller.BakeRoll(immediately: false);
    }

    public override void OnLateUpdate()
    {
        base.OnLateUpdate();
        // The same condition makes TryRoll ignore a press, so the prompt invites only when a press
        // would count.
        rollDicesView.IsInviting = !parent.IsDialogWithNextButtonActive;
    }

    public override void OnConfirmButtonClicked() => TryRoll();
    public override void OnSelectButtonClicked() => TryRoll();

    /// <summary>Whatever was pressed, the dice roll.</summary>
    protected override void Decline() { }

    /// <summary>The action itself counts as a press, too, and while a dialog is read a press turns its page.</summary>
    void TryRoll()
    {
        if (_rolled || parent.IsDialogWithNextButtonActive)
            return;
        // Set before the action, because a press raised while it is performed would otherwise
        // enter here again. A refusal takes it back, so that the next press can try once more.
        _rolled = true;
        if (performAction(new RollAllDicesPAD()) != ActionStatus_core.Ok)
        {
            _rolled = false;
            return;
        }
        rollDicesView.Owner.SetActive(false);
        var roll = new AnimationSequence_core(
            parent.AnimationsController.GetRollDicesAnimation(gameModel.AdventurerManager.GetAllDices()));
        // Attached before Play, so that the end is heard even if the sequence finishes at once.
        roll.OnAnimationSequenceFinished += _ => decideNextState();
        roll.Play();
    }
}
