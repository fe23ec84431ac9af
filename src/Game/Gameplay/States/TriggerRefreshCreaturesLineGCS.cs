using Movra.Logic;

namespace Movra.Game;

/// <summary>The creature line comes to rest step by step, at a pace that the eye can follow. The player only watches.</summary>
public class TriggerRefreshCreaturesLineGCS : GameplayControllerState
{
    protected override void onEnter()
    {
        base.onEnter();
        RefreshCreatureLineController.EventShouldRefreshCreatureLine += OnShouldRefreshCreatureLine;
        RefreshCreatureLineController.Activate(gameModel.CreatureLineHolder);
        var hasWatchJustBegun = gameModel.AllLastDoneTimelineElements.Any(done => done.PAD is StartWatchPhasePAD);
        RefreshCreatureLineController.ExecuteNextStep(useLongDelay: hasWatchJustBegun);
        RefreshViews();
    }

    public override bool RefreshState()
    {
        RefreshViews();
        RefreshCreatureLineController.ExecuteNextStep(useLongDelay: false);
        return true;
    }

    protected override void onExit()
    {
        base.onExit();
        RefreshCreatureLineController.EventShouldRefreshCreatureLine -= OnShouldRefreshCreatureLine;
        RefreshViews();
        RefreshCreatureLineController.Deactivate();
    }

    public override void OnAdventurerClicked(Adventurer adventurer) => SetSelectedAdventurer(adventurer);

    void OnShouldRefreshCreatureLine()
    {
        performAction(new TriggerRefreshCreaturesLinePAD(Player));
        decideNextState();
    }

    void RefreshViews()
    {
        RefreshWatchPhase();
        EndPhaseView.NeedToSelectSthBeforeConfirm = gameModel.CanPlayerMakeWatchActions;
    }
}
