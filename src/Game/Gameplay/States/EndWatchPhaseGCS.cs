using Movra.Logic;

namespace Movra.Game;

/// <summary>Nobody is left in the line.</summary>
public class EndWatchPhaseGCS : GameplayControllerState
{
    protected override void onEnter()
    {
        base.onEnter();
        PlaySound("SOUND_FIGHT_WON");
    }

    public override void OnConfirmButtonClicked()
    {
        performActionWithConfirmSound(new EndWatchPhasePAD(Player));
        decideNextState();
    }
}
