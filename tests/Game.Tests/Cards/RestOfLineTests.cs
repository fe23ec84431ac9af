using Movra.Game.View;
using Movra.Logic;
using Movra.Logic.Players;

namespace Movra.Tests;

public class RestOfLineTests : TableTest
{
    [Fact]
    public void The_end_of_a_long_line_can_be_reached()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        var player = new SensiblePlayer();
        var game = new GameModel(new NewGameData(new Simulation(GameData.Regular, DifficultyLevel.Normal).DataOf(3)));
        game.StartGame();
        while (game.GetFirstExpected() is not VirtualWatchPhaseEAD || game.CreatureLineHolder.CardsCount < 9)
            game.PerformAction(player.Choose(game, LegalMoves.Find(game)));
        Open(game);
        Settle();
        Frames(20, FrameLength);
        var beyond = Scenes.FindAll<RestOfLineView>()[0].Owner.Find("Beyond")!;
        var clicks = 0;
        for (; beyond.ActiveInHierarchy && clicks < 20; clicks++)
        {
            beyond.Get<Button>()!.Clicked.Raise();
            Frames(2, FrameLength);
        }
        Assert.InRange(clicks, 1, 10);
    }

    [Fact]
    public void No_button_lies_on_the_creature_that_strikes()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        var game = TestGame.Start([], creaturesInLine: 12).ToWatch(TestGame.Rogue);
        game.Do(new TakeAttackFromCreaturePAD(TestGame.Player));
        Open(game);
        Settle();
        Frames(20, FrameLength);
        var beyond = Scenes.FindAll<RestOfLineView>()[0].Owner.Find("Beyond")!;
        Assert.False(beyond.ActiveInHierarchy);
        Master.IsShowWorldModeOn = true;
        Frames(20, FrameLength);
        Assert.True(beyond.ActiveInHierarchy);
    }
}
