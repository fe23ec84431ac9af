/*
 * Lets the player mark a die and gives it up on confirmation. Theft builds the action from the die
 * and the current request, and it serves both to light the dice and to perform the theft. Each
 * change of the mark ends in RefreshViews, which updates the mark, the confirm button and the
 * focus.
 */
using Movra.Logic;

namespace Movra.Game;

/// <summary>A creature steals a die, and the player chooses which.</summary>
public class SelectDiceToStealGCS : GameplayControllerState
{
    Dice? selectedDice;

    protected override void onEnter()
    {
        base.onEnter();
        RefreshViews();
        PlaySound("SOUND_NEGATIVE_EFFECT");
    }

    /// <summary>The next thief may want another die.</summary>
    public override bool RefreshState()
    {
        selectedDice = null;
        RefreshViews();
        return true;
    }

    public override void OnSetActive() => RefreshViews();
    /// <summary>
    /// Asks the rules about the very action that confirming would send, so the lit dice are those
    /// they would accept now.
    /// </summary>
    public override bool IsDiceActive(Dice dice) => Theft(dice) is { } theft && IsLegal(theft);

    public override void OnAdventurerClicked(Adventurer adventurer)
    {
        SetSelectedAdventurer(adventurer);
        PlaySound("SOUND_CLICK");
        RefreshViews();
    }

    public override void OnDiceClicked(Dice dice)
    {
        PlaySound("SOUND_CLICK");
        // A second click on the same die takes the mark away; a click on another one moves it.
        selectedDice = dice == selectedDice ? null : dice;
        RefreshViews();
    }

    public override void OnConfirmButtonClicked()
    {
        if (selectedDice == null)
        {
            TriggerWarning(ActionStatus.NoDiceSelected);
            return;
        }
        if (Theft(selectedDice) is { } theft)
            performAction(theft);
        decideNextState();
    }

    /// <summary>Picks the die and confirms in one press.</summary>
    public override void OnSelectButtonClicked()
    {
        if (AdventurersView.GetDiceWithFocus() is not { } dice)
            return;
        // Assigned rather than toggled, so pressing on the die already marked confirms it instead
        // of clearing it.
        selectedDice = dice;
        OnConfirmButtonClicked();
    }

    SelectDiceToStealPAD? Theft(Dice dice) =>
        Expected<SelectDiceToStealEAD>() is { } ead ? new(Player, dice.Id, ead.SourceCardId) : null;

    void RefreshViews()
    {
        SetMarkedDice(selectedDice);
        RefreshWatchPhase();
        // A marked die isn't enough: one that the rules would refuse still leaves the button
        // waiting for a choice.
        EndPhaseView.NeedToSelectSthBeforeConfirm = selectedDice == null || !IsDiceActive(selectedDice);
        EnterFirstDieSelectableComponentUI(gameModel.NotRestingAdventurers);
    }
}
