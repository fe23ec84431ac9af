using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Game;
using Movra.Game.Players;
using Movra.Logic;
using Movra.Logic.Players;

namespace Movra.Tests;

/// <summary>From the title to a game, to its end and back, with one device alone.</summary>
public class FromTitleToEndTests : TableTest
{
    const int LongestWait = 600, MostSteps = 40;
    const float ShortFrame = 0.02f;

    readonly FakeInput _device = new();

    public FromTitleToEndTests()
    {
        Devices.Graphics = new NoGraphics(1280, 720);
        Devices.Input = _device;
        EnviroSceneLoader.Begin();
        Frames(20, FrameLength);
    }

    [Theory]
    [InlineData("mouse")]
    [InlineData("keyboard")]
    [InlineData("gamepad")]
    public void A_game_is_begun_played_and_left(string device)
    {
        Choose<MainMenuController>(device, "New game");
        Choose<LocalGameSettingsWindow>(device, "Confirm");
        Choose<LocalGameSelectAdventurersWindow>(device, "Confirm");
        Choose<LocalGameSummary>(device, "Start game");
        Frames(20, FrameLength);
        Assert.Single(Scenes.FindAll<GameplayController>());

        // One that is always the same, in which a creature comes back that fell long ago.
        Open(seed: 12, DifficultyLevel.Easy);
        IHand hand = device == "mouse" ? new MouseHand(Views, _device) : new FocusHand(Views, _device, isGamepad: device == "gamepad");
        var player = new BoardPlayer(Table, new SensiblePlayer(), hand);
        for (var (done, waited) = (0, 0); !player.IsOver; done = Game.Timeline.DoneActions.Count)
        {
            if (player.IsAsked)
                player.Act();
            Frames(1, FrameLength);
            waited = Game.Timeline.DoneActions.Count == done ? waited + 1 : 0;
            Assert.True(waited < LongestWait, $"Nothing happens any more in round {Game.RoundNumber}: {Game.GetFirstExpected()}");
        }
        Frames(50, FrameLength);
        Press(device, "Main menu");
        Frames(20, FrameLength);
        Assert.Single(Scenes.FindAll<MainMenuController>());
        Assert.Empty(Scenes.FindAll<GameplayController>());
        Assert.Empty(Errors);
    }

    void Choose<T>(string device, string name) where T : MainMenuWindowTemplate
    {
        Assert.IsType<T>(Assert.Single(Scenes.FindAll<MainMenuWindowTemplate>()));
        Press(device, name);
        Frames(10, FrameLength);
    }

    /// <summary>Goes to a button and presses it, twice as if in a hurry.</summary>
    void Press(string device, string name)
    {
        var button = Scenes.FindAll<Button>().First(button => button.Owner.GetInChildren<Label>()?.Text == name);
        var place = button.Transform.ToScreen();
        if (device == "mouse")
            _device.PointerPosition = place;
        else
            LeadFocusTo(device, button, place);
        Frames(1, FrameLength);
        for (var i = 0; i < 2; i++)
            switch (device)
            {
                case "mouse": Tap(MouseButton.Left); break;
                case "keyboard": Tap(Key.Enter); break;
                case "gamepad": Tap(new GamepadState(0, "pad", default, default, 0, 0, 1u << (int)GamepadButton.South)); break;
            }
    }

    void LeadFocusTo(string device, Button button, Vector2 place)
    {
        for (var steps = 0; steps < MostSteps; steps++)
        {
            var focus = RewiredMovraInputManager.Instance.CurrentSelectedComponent;
            if (focus?.Owner == button.Owner)
                return;
            var way = focus == null ? default : place - focus.Transform.ToScreen();
            var isAside = MathF.Abs(way.X) > MathF.Abs(way.Y);
            if (device == "keyboard")
                Tap(isAside ? way.X > 0 ? Key.Right : Key.Left : way.Y > 0 ? Key.Up : Key.Down);
            else
                Tap(new GamepadState(0, "pad", isAside ? new(MathF.Sign(way.X), 0) : new(0, way.Y > 0 ? 1 : -1), default, 0, 0, 0));
        }
        Assert.Fail($"The focus doesn't reach {button}");
    }

    void Tap(MouseButton button)
    {
        _device.Buttons.Add(button);
        Frames(1, ShortFrame);
        _device.Buttons.Clear();
        Frames(1, ShortFrame);
    }

    void Tap(Key key)
    {
        _device.Keys.Add(key);
        Frames(1, ShortFrame);
        _device.Keys.Clear();
        Frames(1, ShortFrame);
    }

    void Tap(GamepadState pad)
    {
        _device.Gamepads.Clear();
        _device.Gamepads.Add(pad);
        Frames(1, ShortFrame);
        _device.Gamepads[0] = new GamepadState(0, "pad", default, default, 0, 0, 0);
        Frames(1, ShortFrame);
    }
}
