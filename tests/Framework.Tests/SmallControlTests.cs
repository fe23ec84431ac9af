/*
 * Tests small controls one at a time, built in code on the Screen and driven through the pointer
 * and gamepad helpers inherited from FocusTest. A test wires a control's fields in the initializer
 * passed to Add, acts on it and reads the result from the visible element, such as a label, toggle
 * or input field.
 */
using Movra.ControllersAndViews;
using Movra.Logic;
using static Movra.Logic.LocalizationHelper_core;

namespace Movra.Tests;

public class SmallControlTests : FocusTest
{
    [Fact]
    public void A_language_without_a_name_is_not_on_offer()
    {
        var toggle = Ui.CheckBox(Screen, "");
        var (native, english) = (Ui.Text(Screen, ""), Ui.Text(Screen, ""));
        var choice = toggle.Owner.Add<LanguageToggle_core>(it => (it.toggle, it.languageNameLabel, it.englishNameLabel) = (toggle, native, english));
        choice.SetLanguage(Language.German);
        Assert.Equal(("Deutsch", "German"), (native.Text, english.Text));
        // The number 999 belongs to no language, so there is no name to show and the whole toggle
        // is switched off.
        choice.SetLanguage((Language)999);
        Assert.False(toggle.Owner.ActiveSelf);
    }

    [Fact]
    public void A_press_beside_a_toggle_flips_it()
    {
        var toggle = Ui.CheckBox(Screen, "far away");
        var field = Box("field", 600, 600, 50, 50).Add<ToggleStatusChangingField_core>(it => it.controlledToggle = toggle);
        Click(field);
        Assert.True(toggle.IsOn);
        // The first press has turned the toggle on. The second must leave it on, since the field
        // may not flip a toggle that the player could not use.
        toggle.Interactable = false;
        Click(field);
        Assert.True(toggle.IsOn);
    }

    /// <summary>
    /// Confirm keeps the words already there, and not even the upper case is applied to them.
    /// </summary>
    [Theory]
    [InlineData(ConfirmButtonTextType.SeeResults, "SEE RESULTS")]
    [InlineData(ConfirmButtonTextType.StartGame, "START GAME")]
    [InlineData(ConfirmButtonTextType.Confirm, "as it was")]
    public void A_confirm_button_says_what_it_confirms(ConfirmButtonTextType type, string text)
    {
        var words = Ui.Text(Screen, "as it was");
        words.Owner.Add<ConfirmButtonSetup>(it =>
            (it.confirmButtonText, it.stringFormatType) = (words, ConfirmButtonSetup.StringFormatType.Upper)).Setup(type);
        Assert.Equal(text, words.Text);
    }

    [Fact]
    public void A_long_text_runs_by_itself_until_somebody_scrolls()
    {
        var list = Ui.ScrollView(Screen);
        list.Rect.Place(0, 0, 0, 0, 200, 100);
        // The text is 500 high in a view of 100, so there are 400 to run through. Position 1 is
        // the top and 0 the bottom.
        Ui.Node(list.Content.Owner, "Text").Sized(100, 500);
        list.Owner.Add<ScrollRectAutoScroll_core>(it => (it.scrollRect, it.scrollSpeed) = (list, 0.5f));
        Frames(45);
        // After 45 frames nothing has moved, so the text waits before it starts; 30 more bring it
        // partly down.
        Assert.Equal(1, list.VerticalNormalizedPosition);
        Frames(30);
        Assert.InRange(list.VerticalNormalizedPosition, 0.6f, 0.9f);
        // The press lands outside the list and still stops it.
        MoveTo(900, 600);
        Press();
        var held = list.VerticalNormalizedPosition;
        Frames(60);
        Release();
        // The text also waits for a while after the release, so these 45 frames change nothing.
        // The 200 after them bring it to the bottom.
        Frames(45);
        Assert.Equal(held, list.VerticalNormalizedPosition);
        Frames(200);
        Assert.Equal(0, list.VerticalNormalizedPosition, 1e-3f);
    }

    [Fact]
    public void A_password_is_seen_only_while_the_player_asks_for_it()
    {
        TakeGamepad();
        var (field, sign) = (Ui.InputField(Screen, "embers", "", ContentType.Password), Ui.Picture(Screen, "UI/FlameLit"));
        field.Rect.Place(0, 0, 300, 300, 300, 40);
        field.Owner.Add<ShowPasswordOnGamepad>(it => (it.passwordInputField, it.gamepadIconInPassword) = (field, sign));
        var eye = ShowsPasswordOnEnter.Build(field);
        Assert.Equal(ContentType.Password, field.ContentType);
        // The pointer over the eye shows the password, and moving off hides it again.
        MoveTo(eye);
        Assert.Equal(ContentType.Standard, field.ContentType);
        MoveTo(5, 5);
        Assert.Equal(ContentType.Password, field.ContentType);

        Manager.ForceButtonDown(ActionType.SpecialAction02);
        Assert.Equal(ContentType.Standard, field.ContentType);
        // Another action than the one that showed the password is enough to hide it.
        Manager.ForceButtonDown(ActionType.NextTab);
        Assert.Equal(ContentType.Password, field.ContentType);
        // With the gamepad sign invisible the same action must do nothing, so the player cannot
        // show the password without the hint.
        sign.Alpha = 0;
        Manager.ForceButtonDown(ActionType.SpecialAction02);
        Assert.Equal(ContentType.Password, field.ContentType);

        sign.Alpha = 1;
        TakeGamepad();
        Hold(default, GamepadButton.North);
        Assert.Equal(ContentType.Standard, field.ContentType);
        // Moving the mouse takes over from the gamepad, and the password must not stay readable
        // after that.
        MoveTo(600, 600);
        Assert.Equal(ContentType.Password, field.ContentType);

        TakeGamepad();
        Hold(default, GamepadButton.North);
        // Unplugging the gamepad while the button is held brings no release, so the field has to
        // notice the loss itself within a frame.
        Player.Gamepads.Clear();
        Frames(1);
        Assert.Equal(ContentType.Password, field.ContentType);
    }
}
