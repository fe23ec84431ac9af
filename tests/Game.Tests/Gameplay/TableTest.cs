using Movra.Game;
using Movra.Game.Players;
using Movra.Logic;
using Movra.Logic.Cards;
using Movra.Logic.ObjectCore;
using Movra.Logic.Players;
using Movra.Platform;

namespace Movra.Tests;

/// <summary>A game at the table, prepared by the test and played through what the views tell.</summary>
public abstract class TableTest : EngineTest
{
    protected const float FrameLength = 0.1f;
    const int LongestWait = 300, MostMoves = 2000;

    readonly string _files = TemporaryFolders.Create();

    protected TableTest()
    {
        DataFolder.Path = _files;
        DevConsole.Logged += KeepErrors;
    }

    public override void Dispose()
    {
        base.Dispose();
        DevConsole.Logged -= KeepErrors;
        Preferences.Reload(); // nothing is left to be written
        Directory.Delete(_files, recursive: true);
    }

    /// <summary>Why something was refused, in order.</summary>
    protected List<ActionStatus_core> Refusals { get; } = [];

    protected List<string> Errors { get; } = [];
    protected string Save => Path.Combine(_files, "save_0");

    protected GameplayController Table { get; private set; } = null!;
    protected GameplayMasterController Master { get; private set; } = null!;
    protected ViewControllerManager Views { get; private set; } = null!;
    protected GameModel Game => Table.GameModel!;
    protected GameplayControllerState State => Table.CurrentState<GameplayControllerState>()!;

    protected void Open(int seed = 2, DifficultyLevel difficulty = DifficultyLevel.Normal)
    {
        var game = new GameModel(new NewGameData(new Simulation(GameData.Regular, difficulty).DataOf(seed)));
        game.StartGame();
        Open(game);
    }

    protected void Open(GameModel game)
    {
        GameplayScene.Open(game);
        Sit();
    }

    /// <summary>Finds the table that stands now.</summary>
    protected void Sit()
    {
        Frames(2, FrameLength);
        Table = Scenes.FindAll<GameplayController>()[0];
        Master = Scenes.FindAll<GameplayMasterController>()[0];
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

    protected BoardPlayer Player(IPlayer mind) => new(Table, mind, new TellingHand(Table, Views));

    /// <summary>Plays until the game asks for something.</summary>
    protected void PlayTo<T>() where T : ExpectedActionData_core
    {
        var player = Player(new SensiblePlayer());
        for (var move = 0; move < MostMoves && Game.GetFirstExpected() is not T; move++)
        {
            if (player.IsAsked)
                player.Act();
            Frames(1, FrameLength);
        }
        Assert.IsAssignableFrom<T>(Game.GetFirstExpected());
        Settle();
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

    protected bool IsStepButtonLit =>
        Views.ConfirmEndPhaseView.Owner.GetInChildren<Button>()!.Owner.Get<Image>()!.Sprite != Sprites.Get("UI/ButtonOutline");

    protected List<Dice> MarkedDices => [.. Table.VisibleElementsData.MarkedDices];
    protected List<AbilityCard> MarkedCards => [.. Table.VisibleElementsData.MarkedAbilityCards];

    void KeepErrors(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            Errors.Add(text);
    }

    void Note(ActionStatus_core status)
    {
        if (status != ActionStatus_core.Ok)
            Refusals.Add(status);
    }
}
