/*
 * Each state tells the table what to show at one moment of the game and sends the player's choice
 * back to the controller. The controller picks the state from what the model expects of the local
 * player, and refreshes it when the game is shown again. States keep no data of their own, so
 * entering one again simply asks anew.
 */
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>A moment at the table.</summary>
abstract class SampleState : GameplayControllerState_core<SampleGameModel, SampleTable>
{
    protected SampleGameplayController controller => (SampleGameplayController)parentBase;
    protected SampleTable table => viewControllersManager;

    /// <summary>
    /// Entering again rebuilds words and buttons from the present state of the game.
    /// </summary>
    public override bool RefreshState()
    {
        onEnter();
        return true;
    }
}

sealed class ChoosingWood : SampleState
{
    protected override void onEnter() => table.AskForWood(wood => controller.PerformAction(new ChooseWoodPAD(controller.LocalPlayerId, wood)));

    /// <summary>The others choose at the same time, and nothing moves away under the player's hand.</summary>
    public override bool RefreshState() => true;
}

sealed class ThrowingDice : SampleState
{
    protected override void onEnter() => table.AskForThrow(() => controller.PerformAction(new ThrowDicePAD(controller.LocalPlayerId)));
}

/// <summary>Somebody else has something to do.</summary>
sealed class LookingOn : SampleState
{
    protected override void onEnter()
    {
        // A throw comes first, as the woods are settled by then. Otherwise the offer to choose
        // again lasts until the controller has sent the move and refreshes this state.
        if (gameModel.GetFirstExpected() is ThrowDiceEAD { OwnerPlayerId: var player })
            table.Say(Texts.Kindling.Throws(table.NameOf(gameModel.Hand(player))));
        else if (controller.CanChooseAgain)
            table.OfferToChooseAgain(controller.ChooseAgain);
        else
            table.Say(Texts.Kindling.OthersChoose);
    }
}

sealed class GameFinished : SampleState
{
    protected override void onEnter() => table.ShowEnd(gameModel, controller.Honours, controller.Leave);
}
