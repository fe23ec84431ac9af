/*
 * Walks through three gallery scenes step by step with mouse, keys and gamepad, and reads the
 * outcome from labels, the focus and the camera. Each test opens its scene by name and finds the
 * controls by type or object name. Steps build on each other, since focus, key bindings and shown
 * texts carry over from one to the next.
 */
using Movra.ControllersAndViews;
using Movra.Game.Gallery;

namespace Movra.Tests;

/// <summary>Plays with some scenes of the gallery as a person would.</summary>
public class GalleryStepsTests : FocusTest
{
    [Fact]
    public void Controls_that_look_off_still_answer()
    {
        Open("Off and answering");
        var (start, rest) = (Find<CustomInteractabilityButton_core>(), Find<CustomInteractabilityToggle_core>());
        Click(start);
        Assert.True(IsRead("And off they go."));
        Click(Scenes.FindAll<Toggle>().Last());
        // The last toggle makes the start button look off, but a click must still bring an answer,
        // now another one.
        Assert.False(start.CustomInteractable);
        Click(start);
        Assert.True(IsRead("Nobody goes before the fire burns."));
        Click(rest);
        Assert.True(IsRead("There is no time to rest."));
        // The click was answered but must not have switched the toggle.
        Assert.False(rest.IsOn);

        // A gamepad only hears that it is off.
        TakeGamepad();
        start.Owner.Get<SelectableComponent>()!.Enter(NavigationDirection.UP, true);
        Push(GamepadButton.South);
        // Still the toggle's answer from above: pressing the start button with the gamepad didn't
        // bring its own text about the fire.
        Assert.True(IsRead("There is no time to rest."));
    }

    [Fact]
    public void An_action_can_have_another_key()
    {
        Open("Keys");
        Click(Button("Confirm"));
        Push(Key.M);
        // The new key takes the place of Enter, the first of the three; the other two stay.
        Assert.True(IsRead("M, KeypadEnter, Space"));
        Button("Next").Owner.Get<SelectableComponent>()!.Enter(NavigationDirection.UP, true);
        // M now confirms, so it presses the focused button, which asks for a key. The next M is
        // the answer to that question.
        Push(Key.M);
        Assert.True(IsRead("Press the key for Next."));
        Push(Key.M);
        Click(Button("The usual keys"));
        Assert.True(IsRead("Enter, KeypadEnter, Space"));
    }

    [Fact]
    public void A_gamepad_chooses_a_place_on_the_board_and_returns()
    {
        Open("Flat board");
        TakeGamepad();
        Button("Gamepad's cursor").Owner.Get<SelectableComponent>()!.Enter(NavigationDirection.UP, true);
        Push(GamepadButton.South);
        Assert.Equal("Board", Focused!.Owner.Name);
        // Moves the cursor up from where it starts, so that South chooses another place and the
        // camera travels there.
        for (var i = 0; i < 12; i++)
            Hold(new System.Numerics.Vector2(0, 1));
        var before = Camera.Main!.Transform.Position;
        Push(GamepadButton.South);
        Frames(60);
        Assert.NotEqual(before, Camera.Main.Transform.Position);
        Push(GamepadButton.East);
        // East gives the focus back to the button from which the board was entered.
        Assert.Equal("Gamepad's cursor", Focused.Owner.Name);
    }

    static void Open(string name)
    {
        Assert.True(GalleryScenes.Open(name));
        Frames(3);
    }

    /// <summary>
    /// Fails unless the scene holds exactly one, so a second control of the type needs another way
    /// to find it.
    /// </summary>
    static T Find<T>() where T : class => Assert.Single(Scenes.FindAll<T>());
    static Button Button(string name) => Scenes.FindAll<Button>().Single(button => button.Owner.Name == name);
    static bool IsRead(string text) => Scenes.FindAll<Label>().Exists(label => label.Text == text);
}
