using Movra.Game;
using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Platform;

namespace Movra.Tests;

/// <summary>A game at the table, prepared by the test and played through what the views tell.</summary>
public abstract class TableTest : EngineTest
{
    const float FrameLength = 0.1f;
    const int LongestWait = 300;

    readonly string _files = Directory.CreateTempSubdirectory("emberline").FullName;

    protected TableTest() => DataFolder.Path = _files;

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(_files, recursive: true);
    }

    /// <summary>Why something was refused, in order.</summary>
    protected List<ActionStatus_core> Refusals { get; } = [];

    protected GameplayController Table { get; private set; } = null!;
    protected ViewControllerManager Views { get; private set; } = null!;
    protected GameModel Game => Table.GameModel!;
    protected GameplayControllerState State => Table.CurrentState<GameplayControllerState>()!;

    protected void Open(GameModel game)
    {
        GameplayScene.Register();
        GameModelCreator.CacheGameModel(game);
        SceneHelper.LoadEnviroScene();
        Scenes.LoadAdditive(SceneHelper.GameplaySceneName);
        Frames(2, FrameLength);
        Table = Scenes.FindAll<GameplayController>()[0];
        Views = Scenes.FindAll<ViewControllerManager>()[0];
        Table.EventTriedAction += (_, _, status) => Note(status);
        Table.EventWarningTriggered += Note;
    }

    /// <summary>Lets everything happen that happens by itself.</summary>
    protected void Settle()
    {
        for (var frame = 0; frame < LongestWait; frame++)
        {
            Frames(1, FrameLength);
            if (!Table.AnimationsController.IsAnimating && State is not TriggerRefreshCreaturesLineGCS)
                return;
        }
        Assert.Fail($"The table doesn't come to rest: {State}");
    }

    protected void Confirm()
    {
        Views.ConfirmEndPhaseView.Tell("EventEndPhaseClicked");
        Settle();
    }

    protected void Click(Dice dice) => Views.AdventurersView.Tell("EventDiceClicked", dice);
    protected void Click(Adventurer adventurer) => Views.AdventurersView.Tell("EventAdventurerClicked", adventurer);
    protected void Click(AbilityCard card) => Views.AdventurersView.Tell("EventAbilityCardClicked", card);
    protected void PickUp(Dice dice) => Views.AdventurersView.Tell("EventDiceBeginDrag", dice);

    protected void Click(IAdversityCard card) =>
        Views.CreatureCardsLineView.Tell(card is SummonCard ? "EventSummonCardClicked" : "EventCreatureCardClicked", card);

    protected bool Drop(Dice dice, IAdversityCard target)
    {
        PickUp(dice);
        return Views.CreatureCardsLineView.Tell("EventDiceDroppedOnCreatureCard", dice, target);
    }

    protected List<Dice> MarkedDices => [.. Table.VisibleElementsData.MarkedDices];
    protected List<AbilityCard> MarkedCards => [.. Table.VisibleElementsData.MarkedAbilityCards];

    void Note(ActionStatus_core status)
    {
        if (status != ActionStatus_core.Ok)
            Refusals.Add(status);
    }
}
