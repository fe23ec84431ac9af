using Movra.Logic;
using Movra.Logic.Camp;
using Movra.Logic.Cards;

namespace Movra.Game;

// The steps of the camp.

/// <summary>The place for wood is open while it is explained.</summary>
public class TutorialShowCampActionTooltipGCS : CampActionGCS, ITutorialCGS
{
    public override CampPlaceType SelectedCampPlaceType => CampPlaceType.ChopWood;
    public override int SelectedCampPlaceIndex => 0;
    public override bool IsDiceActive(Dice dice) => false;
    public override bool IsCampPlaceActive(CampPlaceType campPlaceType, int placeIndex) => false;
    public override bool IsCampSpecialActionActive => false;

    public override void OnAdventurerClicked(Adventurer adventurer) => Decline();
    public override void OnAbilityCardClicked(AbilityCard abilityCard) => Decline();
    public override void OnConfirmButtonClicked() { }
    public override void OnDiceClicked(Dice dice) { }
    public override void OnDiceBeginDrag(Dice dice) { }
    public override void OnCampAbilityClicked(Adventurer adventurer) { }
    public override void OnCampPlaceClicked(CampPlaceType campPlaceType, int placeIndex) { }
    public override bool OnDiceDroppedOnCampAbility(Dice dice, Adventurer adventurer) => false;
    public override bool OnDiceDroppedOnCampPlace(Dice dice, CampPlaceType campPlaceType, int placeIndex) => false;

    public void GoForward() => decideNextState();
}

/// <summary>One die goes to the adventurer's own place.</summary>
public class TutorialCampSpecialActionGCS : CampActionGCS, ITutorialCGS
{
    DiceId _diceId;

    public void Setup(DiceId diceId)
    {
        _diceId = diceId;
        EnterFirstDieSelectableComponentUI(gameModel.RestingAdventurers);
    }

    public override bool IsSpecialCampActionSelected => true;
    public override bool IsDiceActive(Dice dice) => dice.Id == _diceId;
    public override bool IsCampPlaceActive(CampPlaceType campPlaceType, int placeIndex) => false;

    public override void OnDiceBeginDrag(Dice dice)
    {
        if (dice.Id == _diceId)
            base.OnDiceBeginDrag(dice);
        else
            TriggerWarning(ActionStatus.TakeGlowingDie);
    }

    public override void OnAdventurerClicked(Adventurer adventurer) => Decline();
    public override void OnAbilityCardClicked(AbilityCard abilityCard) => Decline();
    public override void OnCampPlaceClicked(CampPlaceType campPlaceType, int placeIndex) => Decline();
    public override void OnConfirmButtonClicked() => Decline();

    public override bool OnDiceDroppedOnCampPlace(Dice dice, CampPlaceType campPlaceType, int placeIndex)
    {
        TriggerWarning(ActionStatus.InvalidCampPlaceId);
        return false;
    }

    public override bool OnDiceDroppedOnCampAbility(Dice dice, Adventurer adventurer) =>
        dice.Id == _diceId && base.OnDiceDroppedOnCampAbility(dice, adventurer);

    public void GoForward()
    {
        performAction(new CampAdventurerSpecialActionPAD(Player, _diceId.AdventurerId, _diceId));
        decideNextState();
    }
}
