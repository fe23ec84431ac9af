using System.Reflection;
using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Logic;

namespace Movra.Tests;

/// <summary>Whatever fails, the player can go on.</summary>
public class GameFaultTests : TableTest
{
    [Fact]
    public void A_game_whose_rules_break_off_goes_back_to_the_beginning_of_the_phase()
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        var (broken, round) = (Game, Game.RoundNumber);
        typeof(GameModel).GetField("_creatureCardsManager", BindingFlags.Instance | BindingFlags.NonPublic)!.SetValue(broken, null);
        Table.PerformAction(new TakeAttackFromCreaturePAD(0), canSendMoveInfo: false);
        Frames(3, FrameLength);
        Sit();
        Assert.NotSame(broken, Game);
        Assert.True(PopUpWindow.IsAnyPopupInstanceVisible());
        Assert.Equal((round, GamePhaseType.Watch), (Game.RoundNumber, Game.CurrentPhase));
        PlayTo<EndWatchPhaseEAD>();
    }

    [Fact]
    public void A_full_disk_does_not_stop_the_game()
    {
        Open();
        File.Delete(Save);
        Directory.CreateDirectory(Save);
        PlayTo<VirtualWatchPhaseEAD>();
        Assert.NotEmpty(Errors);
    }
}
