using System.Reflection;
using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.View;
using Movra.Logic;

namespace Movra.Tests;

/// <summary>Whatever fails, the player can go on.</summary>
public class GameFaultTests : TableTest
{
    /// <summary>Each row breaks something else: what the rules need, and what the table asks before it turns to the rules.</summary>
    [Theory]
    [InlineData("actionSystems")]
    [InlineData("_creatureCardsManager")]
    [InlineData("_adventurerManager")]
    public void A_game_that_breaks_off_goes_back_to_the_beginning_of_the_phase(string part)
    {
        Open();
        PlayTo<VirtualWatchPhaseEAD>();
        var (broken, round) = (Game, Game.RoundNumber);
        Engine.KeepGoing = true;
        FieldOf(typeof(GameModel), part).SetValue(broken, null);
        Views.ConfirmEndPhaseView.Tell("EventEndPhaseClicked");
        if (Errors.Count == 0) // it asks about the dice that are left
            PopUpWindow.GetFirstActivePopupInstance()!.OnConfirmButtonClicked();
        Frames(10, FrameLength);
        Engine.KeepGoing = false;

        Sit();
        Assert.NotSame(broken, Game);
        Assert.True(PopUpWindow.IsAnyPopupInstanceVisible());
        Assert.Equal((round, GamePhaseType.Watch), (Game.RoundNumber, Game.CurrentPhase));
        PlayTo<EndWatchPhaseEAD>();
    }

    /// <summary>Nothing may still listen for a game that is over: it would hear clicks, play sounds and hold memory.</summary>
    [Fact]
    public void A_table_is_gone_when_the_next_one_stands()
    {
        Open(seed: 1);
        var first = PlayAndForget();
        for (var seed = 2; seed < 4; seed++)
            Open(seed);
        Assert.Single(Scenes.FindAll<GameplayController>());
        Assert.Single(Scenes.FindAll<AdventurersView>());
        Settle();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.All(first, part => Assert.False(part.TryGetTarget(out var left), $"{left}"));
    }

    [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
    WeakReference<object>[] PlayAndForget()
    {
        PlayTo<VirtualWatchPhaseEAD>();
        var keyboard = new FakeInput();
        Devices.Input = keyboard;
        foreach (var key in (Key[])[Key.X, Key.Right])
        {
            keyboard.Keys.Add(key);
            Frames(1, FrameLength);
            keyboard.Keys.Clear();
            Frames(1, FrameLength);
        }
        PopUpWindowWithMessage_core.Instance.Show("Still there?");
        Settle();
        PopUpWindow.GetFirstActivePopupInstance()!.OnConfirmButtonClicked();
        Settle();
        return [new(Game), new(Views), new(Views.AdventurersView), new(Views.CreatureCardsLineView), new(Views.GameStatusView), new(Views.CampView)];
    }

    [Fact]
    public void A_game_that_can_t_begin_leads_to_the_menu()
    {
        var broken = TestGame.Start();
        FieldOf(typeof(GameModel), "_adventurerManager").SetValue(broken, null);
        Scenes.Register(SceneHelper.MainMenuSceneName, MenuScene.Build);
        Engine.KeepGoing = true;
        GameplayScene.Open(broken);
        Frames(20, FrameLength);
        Assert.Single(Scenes.FindAll<MainMenuController>());
        Assert.True(PopUpWindow.IsAnyPopupInstanceVisible());
    }

    [Fact]
    public void A_press_that_fails_once_costs_nothing()
    {
        Open(TestGame.Start([TestGame.Creature(201, health: 9)]).ToWatch(TestGame.Rogue));
        var (creature, dice) = (Game.CreatureLineHolder.Cards[0]!, Game.Get(TestGame.Warrior).Dices[0]);
        var hasFailed = false;
        Table.EventWarningTriggered += _ =>
        {
            if (!hasFailed)
            {
                hasFailed = true;
                throw new InvalidOperationException();
            }
        };
        Click(creature);
        Assert.Single(Errors);
        Drop(dice, creature);
        Settle();
        Assert.False(State.IsDiceActive(dice));
    }

    [Fact]
    public void A_full_disk_does_not_stop_the_game()
    {
        Open();
        File.Delete(Save);
        Directory.CreateDirectory(Save);
        PlayTo<VirtualWatchPhaseEAD>();
        Assert.NotEmpty(Errors);
        PopUpWindowWithMessage_core.Instance.OnConfirmButtonClicked();
        Frames(8, FrameLength);
        Engine.Close(); // asks before the game is lost, and doesn't call it saved
        Assert.Contains(ScriptLocalization.Popups.LKey_SavingFails_Message,
            PopUpWindowWithMessage_core.Instance.Owner.GetAllInChildren<Label>().Select(label => label.Text));
    }

    static FieldInfo FieldOf(Type type, string name) =>
        type.GetField(name, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public) ?? FieldOf(type.BaseType!, name);
}
