using Movra.Logic;

namespace Movra.Game;

/// <summary>A new night begins: the player looks at its location.</summary>
public class ActivateLocationGCS : GameplayControllerState
{
    protected override void onEnter()
    {
        base.onEnter();
        SetAbilityVisibilityState(AbilityVisibilityStateType.Hide);
        SetSelectedAdventurer(null);
        SetVisibleAdventurers([]);
        PlaySound("SOUND_REVEAL_LOCATION");
    }

    /// <summary>There is nothing else to choose.</summary>
    public override void OnSelectButtonClicked() => OnConfirmButtonClicked();

    public override void OnConfirmButtonClicked()
    {
        performActionWithConfirmSound(new ActivateLocationPAD());
        decideNextState();
    }
}
