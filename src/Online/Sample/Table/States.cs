using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Online.Sample;

/// <summary>A moment at the table.</summary>
abstract class SampleState : GameplayControllerState_core<SampleGameModel, SampleTable>
{
    protected SampleGameplayController controller => (SampleGameplayController)parentBase;
    protected SampleTable table => viewControllersManager;

    public override bool RefreshState()
    {
        onEnter();
        return true;
    }
}

sealed class ChoosingWood : SampleState
{
    protected override void onEnter() => table.AskForWood(wood => controller.PerformAction(new ChooseWoodPAD(controller.LocalPlayerId, wood)));
}

sealed class ThrowingDice : SampleState
{
    protected override void onEnter() => table.AskForThrow(() => controller.PerformAction(new ThrowDicePAD(controller.LocalPlayerId)));
}

/// <summary>Somebody else has something to do.</summary>
sealed class LookingOn : SampleState
{
    protected override void onEnter() => table.Say(gameModel.GetFirstExpected() is ThrowDiceEAD { OwnerPlayerId: var player }
        ? Texts.Kindling.Throws(table.NameOf(gameModel.Hand(player)))
        : Texts.Kindling.OthersChoose);
}

sealed class GameFinished : SampleState
{
    protected override void onEnter() => table.ShowEnd(gameModel, controller.Honours, controller.Leave);
}
