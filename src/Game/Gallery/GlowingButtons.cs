using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Buttons that grow and glow under the pointer, with a look of their own for being off; a toggle and a field that take a tint.</summary>
static class GlowingButtons
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Glowing buttons", 780);
        var said = Ui.Text(window, "Rest on one, or press it.", align: TextAlign.Centre);
        var buttons = new List<ButtonWithCustomInteractability_core>();
        var row = Ui.Row(window, spacing: 44, padding: new Padding(0, 14));
        foreach (var type in Enum.GetValues<ButtonWithCustomInteractablilityType>())
        {
            var button = AddButton(row, type);
            button.Clicked.Bind(() => said.Text = button.CustomInteractable ? $"{type}, pressed." : $"{type} is off, but it heard you.");
            buttons.Add(button);
        }

        var name = Tinted(Ui.InputField<CustomInputField_core>(window, "", "Another name for the first one"));
        name.OnInputFieldSubmit += field => buttons[0].SetText(field.Text);
        name.OnInputFieldCanceled += _ => said.Text = $"It is still called {buttons[0].GetText()}.";
        var large = Tinted(Ui.CheckBox<ToggleWithCustomInteractability_core>(window, "Grow more",
            changed: isOn => buttons.ForEach(button => button.biggerSize = isOn ? 1.2f : 1.08f)));
        large.OnToggleClicked += toggle => said.Text = toggle.CustomInteractable ? "Rest on a button." : "That is off as well, and heard you.";

        Ui.Divider(window);
        Ui.CheckBox(window, "All on", isOn: true, isOn =>
        {
            buttons.ForEach(button => button.CustomInteractable = isOn);
            large.CustomInteractable = isOn;
        });
        var line = Ui.Row(window);
        var glow = Ui.CheckBox(line, "Hold the glow, or press the flame", isOn: false, isOn => buttons.ForEach(button => button.SetGlow(isOn)));
        var flame = Ui.Picture(line, "UI/FlameLit");
        flame.CatchesPointer = true;
        flame.Owner.Sized(24, 40).Add<ToggleStatusChangingField_core>(it => it.controlledToggle = glow);
    }

    /// <summary>Shows its states by the tint of everything on it.</summary>
    static T Tinted<T>(T control) where T : Selectable
    {
        control.TargetGraphic = control.Owner.Get<Image>();
        control.Transition = Transition.ColourTint;
        return control;
    }

    static ButtonWithCustomInteractability_core AddButton(SceneObject parent, ButtonWithCustomInteractablilityType type)
    {
        const float height = 56;
        var thing = Ui.Node(parent, $"{type}").Sized(height: height).Growing();
        var glow = Layer("FrameChosen", Colours.White, beyond: 6);
        var ground = Layer("ButtonPaper", Colours.White, beyond: 0);
        ground.CatchesPointer = true;
        var bright = Layer("ButtonFocus", Colours.White, beyond: 0);
        var veil = Layer("ButtonOff", Colours.White, beyond: 0);
        veil.Enabled = false;
        var words = Ui.Text(thing, $"{type}", new TextStyle { Size = 24, Bold = true, Alignment = TextAlign.Centre });
        words.Colour = Colours.Ink;
        foreach (var layer in (Image[])[glow, bright])
        {
            layer.Alpha = 0;
            layer.Owner.SetActive(false);
        }
        return thing.Add<ButtonWithCustomInteractability_core>(button =>
        {
            (button.glow, button.background, button.bright, button.overlay, button.text) = (glow, ground, bright, veil, words);
            (button.TargetGraphic, button.Transition, button.buttonType) = (ground, Transition.None, type);
            ground.Colour = type switch
            {
                ButtonWithCustomInteractablilityType.Green => button.greenColor,
                ButtonWithCustomInteractablilityType.Red => button.redColor,
                _ => button.normalColor,
            };
        });

        Image Layer(string plate, Vector4 colour, float beyond)
        {
            var layer = Ui.Plate(thing, plate);
            layer.Rect.Fill(-beyond, -beyond, -beyond, -beyond);
            (layer.Colour, layer.CatchesPointer) = (colour, false);
            return layer;
        }
    }
}
