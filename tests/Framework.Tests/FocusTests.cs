using Movra.ControllersAndViews;

namespace Movra.Tests;

public class FocusTests : FocusTest
{
    readonly SelectableComponentUI _left, _middle, _right;
    readonly List<string> _clicks = [];

    public FocusTests()
    {
        (_left, _middle, _right) = (Node("left", 0, 0), Node("middle", 200, 0), Node("right", 400, 0));
        Link(_left, _middle);
        Link(_middle, _right);
        foreach (var node in (SelectableComponentUI[])[_left, _middle, _right])
            node.Owner.Get<Button>()!.Clicked.Add(() => _clicks.Add(node.Owner.Name));
        _left.Enter(NavigationDirection.RIGHT, true);
    }

    [Fact]
    public void Arrow_keys_and_letters_move_the_focus_and_enter_presses_what_has_it()
    {
        Push(Key.Right);
        Assert.Same(_middle, Focused);
        Assert.True(_middle.Owner.Get<Button>()!.HasFocus && !_left.Owner.Get<Button>()!.HasFocus);
        Push(Key.D);
        Push(Key.Enter);
        Push(Key.A);
        Push(Key.Space);
        Assert.Equal(["right", "middle"], _clicks);
    }

    [Fact]
    public void A_gamepad_does_the_same()
    {
        TakeGamepad();
        PushStick(1, 0);
        Push(GamepadButton.South);
        Assert.Equal(["middle"], _clicks);
        Assert.False(Player.ShowsPointer);
        MoveTo(50, 20);
        Frames(1);
        Assert.True(Player.ShowsPointer);
        Assert.True(_left.Owner.Get<Button>()!.HasFocus && !_middle.Owner.Get<Button>()!.HasFocus);
    }

    static void Link(SelectableComponent left, SelectableComponent right)
    {
        left.SetSelectableInDirection(NavigationDirection.RIGHT, right);
        right.SetSelectableInDirection(NavigationDirection.LEFT, left);
    }
}
