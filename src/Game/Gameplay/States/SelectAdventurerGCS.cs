/*
 * Serves two requests with one state and tells them apart by the type of the first expected
 * action. That type decides how ability cards are shown, which dice light up and which action
 * Answer builds.
 */
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Logic.ObjectCore;

namespace Movra.Game;

/// <summary>Who rests tonight, or who loses a die to a thief.</summary>
public class SelectAdventurerGCS : AdventurerChoice
{
    protected override void onEnter()
    {
        base.onEnter();
        SetVisibleAdventurers(gameModel.Adventurers);
        RefreshState();
        OnSetActive();
    }

    public override void OnSetActive()
    {
        AdventurersView.RefreshImmediately();
        // If nobody can be chosen, the focus goes to the first of the party, so the party must not
        // be empty.
        var first = gameModel.Adventurers.FirstOrDefault(IsAdventurerActive) ?? gameModel.Adventurers[0];
        AdventurersView.GetAdventurerView(first.Id)?.SelectableComponentUI.Enter(NavigationDirection.INVALID, true);
    }

    public override bool RefreshState()
    {
        // Dropped before the confirm button is refreshed, so that a choice made for an earlier
        // request doesn't carry over to the next one.
        _selectedAdventurer = null;
        SetSelectedAdventurer(null);
        RefreshConfirmButton();
        SetAbilityVisibilityState(
            ShowUnequippedCards ? AbilityVisibilityStateType.ShowCampAbilityDetails : AbilityVisibilityStateType.Hide);
        return base.RefreshState();
    }

    public override bool ShowUnequippedCards => Expected<SelectAdventurerToRestEAD>() != null;

    /// <summary>Lights every die that the thief would take.</summary>
    public override bool IsDiceActive(Dice dice) => Expected<SelectAdventurerToStealDiceEAD>() != null
        && gameModel.AdventurerManager.GetAdventurerById(dice.Id.AdventurerId)?.GetLowestValueDice()?.Value == dice.Value;

    /// <summary>
    /// Null for any other request: there is no action to build from the adventurer then.
    /// </summary>
    protected override PerformedActionData_core? Answer(Adventurer adventurer) => gameModel.GetFirstExpected() switch
    {
        SelectAdventurerToRestEAD => new SelectAdventurerToRestPAD(Player, adventurer.Id),
        SelectAdventurerToStealDiceEAD => new SelectAdventurerToStealDicePAD(Player, adventurer.Id),
        _ => null,
    };
}
