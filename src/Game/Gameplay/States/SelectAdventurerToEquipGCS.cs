/*
 * Shows the adventurers who aren't resting, starts with nobody selected and turns the chosen one
 * into the answer to the request.
 */
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>Who besides the resting adventurer changes an ability card.</summary>
public class SelectAdventurerToEquipGCS : AdventurerChoice
{
    protected override void onEnter()
    {
        base.onEnter();
        SetVisibleAdventurers(gameModel.NotRestingAdventurers);
        SetSelectedAdventurer(null);
        SetAbilityVisibilityState(AbilityVisibilityStateType.ShowAbilityCardDetails);
        RefreshConfirmButton();
        OnSetActive();
    }

    public override void OnSetActive() => EnterFirstAbilityDetailsSelectableComponentUI(gameModel.NotRestingAdventurers);

    public override bool ShowUnequippedCards => true;

    /// <summary>
    /// Built only while the rules still ask for it; null tells that this adventurer answers nothing
    /// now.
    /// </summary>
    protected override PerformedActionData_core? Answer(Adventurer adventurer) =>
        Expected<SelectAdventurerToEquipEAD>() == null ? null : new SelectAdventurerToEquipPAD(Player, adventurer.Id);
}
