using Movra.Logic;

namespace Movra.Game;

/// <summary>Every die at the camp is used; the night's watch can begin.</summary>
public class EndCampPhaseGCS : GameplayControllerState
{
    public override void OnConfirmButtonClicked()
    {
        performAction(new EndCampPhasePAD(Player));
        decideNextState();
    }
}
