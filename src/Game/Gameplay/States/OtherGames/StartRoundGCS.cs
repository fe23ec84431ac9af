using Movra.Game.View;
using Movra.Logic;

namespace Movra.Game;

/// <summary>Lets the player begin a round by hand. The rules begin rounds by themselves, so no game comes here.</summary>
public class StartRoundGCS : GameplayControllerState
{
    RollDicesView rollDicesView = null!;

    protected override void onEnter()
    {
        base.onEnter();
        rollDicesView = viewControllersManager.RollDicesView;
        rollDicesView.Owner.SetActive(true);
        rollDicesView.EventClicked += OnStartRound;
        SetAbilityVisibilityState(AbilityVisibilityStateType.Hide);
        SetSelectedAdventurer(null);
    }

    protected override void onExit()
    {
        base.onExit();
        rollDicesView.EventClicked -= OnStartRound;
        rollDicesView.Owner.SetActive(false);
    }

    void OnStartRound()
    {
        performAction(new StartRoundPAD());
        decideNextState();
    }
}
