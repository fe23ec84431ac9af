using System.Numerics;

namespace Movra.Tests;

public class InputMappingTests : InterfaceTest
{
    static readonly ControllerMap Keys = new(ControllerKind.Keyboard, "Default",
        [new("Confirm", Key: Key.Enter), new("LeftStickHorizontal", -1, Key.Left), new("LeftStickHorizontal", 1, Key.Right)]);

    static readonly ControllerMap Pad = new(ControllerKind.Joystick, "Default",
        [new("Confirm", Button: GamepadButton.South), new("LeftStickHorizontal", Axis: GamepadAxis.LeftX)]);

    readonly InputPlayer _player = new(Keys, Pad);

    [Fact]
    public void An_action_is_one_thing_whatever_drives_it()
    {
        Frames(1);
        Player.Keys.Add(Key.Enter);
        Frames(1);
        Assert.True(_player.WentDown("Confirm") && _player.Uses(ControllerKind.Keyboard) && !_player.Uses(ControllerKind.Joystick));
        Player.Gamepads.Add(new GamepadState(0, "pad", new Vector2(-0.7f, 0), default, 0, 0, 1));
        Player.Keys.Clear();
        Frames(1);
        Assert.True(_player.IsDown("Confirm") && !_player.WentDown("Confirm") && !_player.WentUp("Confirm"));
        Assert.Equal(-0.7f, _player.Axis("LeftStickHorizontal"));
        Player.Gamepads.Clear();
        Frames(1);
        Assert.True(_player.WentUp("Confirm"));
        Assert.False(_player.IsDown("Nothing"));
    }

    [Fact]
    public void Gamepads_come_and_go()
    {
        var lines = new List<string>();
        Controllers.Connected += id => lines.Add($"+{id}");
        Controllers.Disconnected += id => lines.Add($"-{id}");
        Player.Gamepads.Add(new GamepadState(2, "pad", default, default, 0, 0, 0));
        Frames(2);
        Assert.Equal([ControllerKind.Keyboard, ControllerKind.Mouse, ControllerKind.Joystick], _player.Controllers.Select(it => it.Kind));
        Player.Gamepads.Clear();
        Frames(2);
        Assert.Equal(["+2", "-2"], lines);
    }

    [Fact]
    public void A_map_is_kept_as_text_and_replaces_the_one_of_its_kind()
    {
        var changed = Keys with { Bindings = [new("Confirm", Key: Key.F)] };
        var read = ControllerMap.FromJson(changed.ToJson())!;
        Assert.Equal(changed.Bindings, read.Bindings);
        _player.SetMap(read);
        Player.Keys.Add(Key.F);
        Frames(1);
        Assert.True(_player.IsDown("Confirm"));
        _player.LoadDefaultMaps(ControllerKind.Keyboard);
        Assert.False(_player.IsDown("Confirm"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{")]
    [InlineData("null")]
    [InlineData("{\"Kind\":\"Keyboard\"}")]
    [InlineData("{\"Kind\":\"Keyboard\",\"Category\":\"x\",\"Bindings\":[{\"Key\":\"Nothing\"}]}")]
    public void A_damaged_map_is_none(string text) => Assert.Null(ControllerMap.FromJson(text));
}
