/*
 * Checks controls whose CustomInteractable is false: they look different, yet clicks and keys
 * still reach their listeners. A test places a control on the screen, drives it with pointer, keys
 * and frames, then compares colours, sounds, scale or collected events. Press and Release take no
 * target, so MoveTo has to put the pointer in place first. Effects that need time are read only
 * after Frames, while those expected at once are read without it. The last tests follow text
 * fields from opening to submit or cancel.
 */
using Movra.ControllersAndViews;
using Movra.Managers;

namespace Movra.Tests;

/// <summary>Controls that look off and still take clicks.</summary>
public class InteractabilityTests : FocusTest
{
    [Fact]
    public void A_button_changes_its_sound_at_the_end_of_the_frame()
    {
        var (button, sound) = Builders.Build(() =>
        {
            var it = Ui.Button<CustomInteractabilityButton_core>(Screen, "Go");
            return (it, it.Owner.Add<PlaySoundOnClick>(click => click.SoundId = 3));
        });
        var changes = new List<bool>();
        button.OnCustomInteractabilityChanged += changes.Add;
        button.InactiveSoundId = 7;
        (button.CustomInteractable, button.CustomInteractable) = (false, false);
        Assert.Equal(3, sound.SoundId);
        Frames(1);
        Assert.Equal(7, sound.SoundId);
        Assert.Equal([false], changes);

        button.CustomInteractable = true;
        // The object is hidden before the frame ends, so the return to sound 3 must not depend on
        // the button staying active.
        button.Owner.SetActive(false);
        Frames(1);
        Assert.Equal(3, sound.SoundId);
    }

    [Fact]
    public void Tinted_controls_keep_the_colour_of_being_off()
    {
        var button = Builders.Build(() =>
        {
            var box = Box("button", 0, 0, 100, 40);
            box.Add<DefaultCustomInteractabilityGraphicsChanger_core>();
            return box.Add<CustomInteractabilityButton_core>();
        });
        button.CustomInteractable = false;
        var off = button.ColourBlock.Disabled;
        Assert.Equal(off, TintOf(button));
        MoveTo(button);
        // Ten frames give a hover tint time to show, if the pointer could still cause one.
        Frames(10);
        Assert.Equal(off, TintOf(button));
        button.CustomInteractable = true;
        // The pointer still rests on the button, so turning it on leads straight to the
        // highlighted colour.
        Assert.Equal(button.ColourBlock.Highlighted, TintOf(button));
    }

    [Fact]
    public void A_glowing_button_that_is_off_hears_clicks_and_shows_no_press()
    {
        var (clicks, box) = (0, Box("button", 0, 0, 100, 40));
        var button = box.Add<ButtonWithCustomInteractability_core>(it => it.background = box.Get<Image>());
        button.Clicked.Add(() => clicks++);
        MoveTo(button);
        Press();
        Assert.Equal(button.normalClickedColor, button.background!.Colour);
        Release();
        Frames(20);
        Assert.Equal((1, 1.08f), (clicks, button.Transform.LocalScale.X));

        Press();
        // Hiding the button in mid-press must restore the normal colour at once. The Release that
        // follows finds it hidden and adds no click.
        box.SetActive(false);
        Assert.Equal(button.normalColor, button.background.Colour);
        Release();
        box.SetActive(true);
        MoveTo(button);
        button.CustomInteractable = false;
        Press();
        // While off, a press keeps the normal red, green and blue at alpha 0.6 and never shows
        // normalClickedColor.
        Assert.Equal(button.normalColor with { W = 0.6f }, button.background.Colour);
        Release();
        // Two clicks: the first full press and the one made while off. The interrupted press
        // counts for nothing.
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void A_glowing_button_that_goes_off_during_a_press_comes_back_as_it_was()
    {
        var box = Box("button", 0, 0, 100, 40);
        var button = box.Add<ButtonWithCustomInteractability_core>(it =>
            (it.background, it.glow) = (box.Get<Image>(), Box("glow", 0, 0, 100, 40, box).Get<Image>()));
        MoveTo(button);
        Press();
        button.CustomInteractable = false;
        // The release arrives while the button is off, so the pressed colour must not be left
        // behind when it is turned on again.
        Release();
        button.CustomInteractable = true;
        Assert.Equal(button.normalColor, button.background!.Colour);

        button.SetGlow(true);
        Press();
        Release();
        // Moves the pointer away and waits out any fade: a glow set by SetGlow has to outlast both
        // the press and the hover.
        MoveTo(600, 600);
        Frames(20);
        Assert.True(button.glow!.Alpha > 0);
    }

    [Fact]
    public void A_button_that_its_click_turns_off_is_only_a_little_darker()
    {
        var box = Box("button", 0, 0, 100, 40);
        var button = box.Add<ButtonWithCustomInteractability_core>(it => it.bright = Box("bright", 0, 0, 100, 40, box).Get<Image>());
        // This image covers the whole button and would otherwise take the pointer in its place.
        button.bright!.CatchesPointer = false;
        button.Clicked.Add(() => button.CustomInteractable = false);
        Click(button);
        Frames(20);
        Assert.Equal(0.2f, button.bright.Alpha);
    }

    [Fact]
    public void A_toggle_that_is_off_hears_clicks_and_keys_and_stays_as_it_is()
    {
        var heard = 0;
        var toggle = Builders.Build(() =>
        {
            var it = Ui.CheckBox<ToggleWithCustomInteractability_core>(Screen, "Rest");
            (it.TargetGraphic, it.Transition) = (it.Owner.Get<Image>(), Transition.ColourTint);
            return it;
        });
        toggle.OnToggleClicked += _ => heard++;
        toggle.CustomInteractable = false;
        Frames(10);
        Assert.Equal(toggle.ColourBlock.Disabled, toggle.Owner.GetInChildren<Label>()!.Tint);
        EventSystem.Click(toggle.Owner);
        EventSystem.Submit(toggle.Owner);
        // One click and one submit were heard, and neither flipped the value. Once the toggle is
        // on, the third input does both.
        Assert.Equal((2, false), (heard, toggle.IsOn));
        toggle.CustomInteractable = true;
        EventSystem.Submit(toggle.Owner);
        Assert.Equal((3, true), (heard, toggle.IsOn));
    }

    [Fact]
    public void A_field_tells_how_its_writing_ended()
    {
        var field = Ui.InputField<CustomInputField_core>(Screen);
        field.Rect.Place(0, 0, 0, 0, 200, 40);
        Frames(1);
        var told = new List<string>();
        field.OnInputFieldSubmit += it => told.Add($"submitted {it.Text}");
        field.OnInputFieldCanceled += it => told.Add($"cancelled {it.Text}");
        Click(field);
        Write("wood");
        Push(Key.Enter);
        Click(field);
        Write("fire");
        // Escape throws away "fire" before the event is raised, so the listener already reads the
        // restored "wood".
        Push(Key.Escape);
        Click(field);
        Push(Key.Escape);
        Click(field);
        MoveTo(600, 600);
        // Pressing outside the 200 by 40 field ends the writing without either event, hence three
        // entries for four openings.
        Press();
        Release();
        Assert.Equal(["submitted wood", "cancelled wood", "cancelled wood"], told);
    }

    [Fact]
    public void Enter_may_lead_on_to_another_field()
    {
        var (name, password) = (Ui.InputField<CustomInteractabilityInputField_core>(Screen), Ui.InputField(Screen));
        // The listener moves the focus while Enter is still being handled. The same key must not
        // end the second field as well, or "ash" would be lost.
        name.InputFieldSubmitted += _ => password.Activate();
        Frames(1);
        name.Activate();
        Frames(1);
        Push(Key.Enter);
        Write("ash");
        Assert.Equal("ash", password.Text);
    }

    static System.Numerics.Vector4 TintOf(Selectable control) => control.Owner.Get<Image>()!.Tint;
}
