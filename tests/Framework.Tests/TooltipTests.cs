/*
 * Checks when a tooltip appears, what it says, where it stands and when it goes. The constructor
 * builds the one tooltip and a button whose trigger feeds it; tests move the pointer, a finger or
 * the focus there and let frames pass. The tooltip goes from Waiting through a fade to FullVisible
 * and back to None, so the numbers of frames decide which state a test sees. The last two tests
 * are about the width of the text.
 */
using Movra.ControllersAndViews;
using Movra.Logic;
using Movra.Managers;

namespace Movra.Tests;

public class TooltipTests : FocusTest
{
    readonly SceneObject _button;
    readonly TextTooltip _tooltip;

    public TooltipTests()
    {
        _tooltip = Builders.Build(TextTooltip.Build);
        _button = Node("button", 1150, 300).Owner;
        TextTooltipTrigger.Build(_button, "It burns.", TooltipTriggerBase.Pivot.Right);
    }

    [Fact]
    public void It_comes_when_the_pointer_has_rested_and_goes_with_it()
    {
        MoveTo(_button.Get<Button>()!);
        // After 44 frames, or 0.88 seconds, it is still waiting; 22 more are enough for the rest
        // of the wait and the fade.
        Frames(44);
        Assert.Equal(TooltipBase.TooltipState.Waiting, _tooltip.State);
        Frames(2 + 20);
        Assert.Equal((TooltipBase.TooltipState.FullVisible, "It burns."), (_tooltip.State, _tooltip.label.Text));
        MoveTo(10, 10);
        Frames(10);
        Assert.Equal(0.45f, _tooltip.tooltipCanvasGroup.Alpha, 0.05f);
        MoveTo(_button.Get<Button>()!);
        // It was about half faded, so it returns from there; a new wait would take far longer than
        // 12 frames.
        Frames(12);
        Assert.Equal(TooltipBase.TooltipState.FullVisible, _tooltip.State);
    }

    /// <summary>
    /// The text changes once during the wait, after 20 frames, and once when the old text is
    /// already visible, after 70. In the second case no frame follows, so Renew must replace it at
    /// once.
    /// </summary>
    [Theory]
    [InlineData(20)]
    [InlineData(70)]
    public void It_says_what_holds_now_though_the_pointer_came_before(int framesBefore)
    {
        var trigger = _button.Get<TextTooltipTrigger>()!;
        MoveTo(_button.Get<Button>()!);
        Frames(framesBefore);
        trigger.OnShow = () => trigger.SetMessage("It has gone out.");
        trigger.Renew();
        Frames(70 - framesBefore);
        Assert.Equal((TooltipBase.TooltipState.FullVisible, "It has gone out."), (_tooltip.State, _tooltip.label.Text));
    }

    [Fact]
    public void A_finger_that_stays_on_a_control_has_it_explained_and_doesnt_press_it()
    {
        var presses = 0;
        _button.Get<Button>()!.Clicked.Add(() => presses++);
        Frames(1);
        Player.Touches.Add(new(0, _button.Transform.ToScreen()));
        Frames(70);
        Assert.Equal(TooltipBase.TooltipState.FullVisible, _tooltip.State);
        Player.Touches.Clear();
        Frames(25);
        // Holding the finger turned the touch into a request for help, so lifting it hides the
        // tooltip without a press.
        Assert.Equal((TooltipBase.TooltipState.None, 0), (_tooltip.State, presses));
    }

    [Fact]
    public void It_stays_in_the_window()
    {
        MoveTo(_button.Get<Button>()!);
        Frames(70);
        // The button stands near the right edge of a window 1280 wide, so the tooltip is held back
        // with a margin of 5.
        Assert.Equal(1280 - 5, _tooltip.Rect.ToScreen(1, 1).X, 0.5f);
    }

    [Fact]
    public void A_long_one_is_pushed_no_further_than_the_edge()
    {
        var top = Node("top", 500, 680).Owner;
        // Spaces after every three letters let the text wrap, so it grows tall enough to reach the
        // upper edge.
        TextTooltipTrigger.Build(top, new string('a', 80).Replace("aaaa", "aaa "));
        MoveTo(top.Get<Button>()!);
        Frames(70);
        Assert.Equal(720 - 5, _tooltip.Rect.ToScreen(1, 1).Y, 0.5f);
    }

    [Fact]
    public void It_goes_with_its_control()
    {
        MoveTo(_button.Get<Button>()!);
        Frames(70);
        _button.Destroy();
        Frames(22);
        Assert.Equal(TooltipBase.TooltipState.None, _tooltip.State);
    }

    [Fact]
    public void It_can_be_shown_for_no_control_after_the_last_one_went_away()
    {
        MoveTo(_button.Get<Button>()!);
        Frames(70);
        _button.SetActive(false);
        Frames(22);
        // With null for the control, the tooltip must not go on following the hidden button, which
        // would send it away again.
        _tooltip.Show("It is cold.", new(500, 500), new(0.5f), null);
        Frames(70);
        Assert.Equal(TooltipBase.TooltipState.FullVisible, _tooltip.State);
    }

    [Fact]
    public void It_comes_again_after_its_control_went_away_during_a_press()
    {
        MoveTo(_button.Get<Button>()!);
        Press();
        // The button disappears between press and release, so it may miss the release; a press
        // that was remembered would keep the tooltip from coming back.
        _button.SetActive(false);
        Release();
        MoveTo(10, 10);
        _button.SetActive(true);
        MoveTo(_button.Get<Button>()!);
        Frames(70);
        Assert.Equal(TooltipBase.TooltipState.FullVisible, _tooltip.State);
    }

    [Fact]
    public void A_click_sends_it_away()
    {
        Click(_button.Get<Button>()!);
        // The pointer still rests on the button for longer than the usual wait, yet the click
        // keeps the tooltip away.
        Frames(70);
        Assert.Equal(TooltipBase.TooltipState.None, _tooltip.State);
    }

    [Fact]
    public void With_a_gamepad_help_shows_that_of_the_focus_at_once()
    {
        TakeGamepad();
        _button.Get<SelectableComponent>()!.Enter(NavigationDirection.UP, true);
        Push(GamepadButton.Select);
        // There is time for the fade alone, so the wait that the pointer needs must be skipped.
        Frames(21);
        Assert.Equal(TooltipBase.TooltipState.FullVisible, _tooltip.State);
    }

    /// <summary>
    /// The step lies between 74 and 75 letters.
    /// </summary>
    [Theory]
    [InlineData(74, 150)]
    [InlineData(75, 240)]
    public void Long_texts_get_more_room(int letters, float width)
    {
        var slip = Ui.Text(Screen, new string('a', letters));
        slip.Owner.Add<ChangeTooltipWidth>(it => (it.tooltipRecttransform, it.text) = (slip.Rect, slip)).ChangeWidthIfNeeded();
        Frames(1);
        Assert.Equal(width, slip.Rect.Width);
    }

    [Fact]
    public void Japanese_texts_get_more_room_sooner_and_break_between_words()
    {
        GlobalPrefs_core.Instance.Language = Language.Japanese;
        // With its line break the text has 35 characters, far fewer than the 75 that widen a text
        // of Latin letters.
        const string text = "公開されているアンデッドをすべて倒す。\nこの能力の対象が今はありません";
        _tooltip.Show(text, default, default, null);
        Frames(2);
        Assert.Equal(300, _tooltip.Rect.Width);
        // The label keeps the text exactly as given, so nothing may be inserted into it to mark
        // where lines can break.
        Assert.Equal(text, _tooltip.label.Text);
    }
}
