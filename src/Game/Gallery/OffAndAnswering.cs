/*
 * Builds five kinds of control whose CustomInteractable flag is set together by one check box. The
 * flag does not stop the clicks: the handlers of the button and the toggle read it and choose what
 * to say. The slider and the input field report their values whatever the flag is. The scripted
 * steps click the button with the fire out and again with it lit, and wait for the two answers.
 */
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Controls that look off and still answer, so that a window can say why.</summary>
static class OffAndAnswering
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Off and answering", 780);
        var said = Ui.Text(window, "All of them take a click, whatever they look like.", align: TextAlign.Centre);

        var start = Ui.Button<CustomInteractabilityButton_core>(Ui.Row(window), "Set out", plates: PlateSet.Amber);
        // The flag is read at the click, not when the handler is bound, so the answer follows the
        // fire as it is then.
        start.Clicked.Bind(() => said.Text = start.CustomInteractable ? "And off they go." : "Nobody goes before the fire burns.");
        var rest = Ui.CheckBox<CustomInteractabilityToggle_core>(window, "Rest first");
        rest.OnToggleClicked += () => said.Text = rest.CustomInteractable ? "As you wish." : "There is no time to rest.";
        var wood = Ui.Slider<CustomInteractabilitySlider_core>(window, 0, 15, 7, value => said.Text = $"{value} logs.", wholeNumbers: true);
        AddVeil(wood.Owner);
        var name = Ui.InputField<CustomInteractabilityInputField_core>(window, "", "What is this place called?");
        name.InputFieldSubmitted += field => said.Text = $"{field.Text} it is.";
        var way = Ui.Dropdown<CustomInteractabilityDropdown_core>(window, ["Through the woods", "Along the river"]);
        way.Owner.Add<DefaultCustomInteractabilityGraphicsChanger_core>();

        Ui.Divider(window);
        // The check box below reaches only the controls in this array; one left out would not
        // follow the fire.
        ICustomInteractable[] all = [start, rest, wood, name, way];
        var fire = Ui.CheckBox(window, "The fire burns", isOn: true, burns =>
        {
            foreach (var control in all)
                control.CustomInteractable = burns;
        });

        Steps.On(stage)
            .Do("put the fire out", () => fire.IsOn = false)
            .Do("set out all the same", () => EventSystem.Click(start.Owner))
            .Until("it says why not", () => said.Text.StartsWith("Nobody", StringComparison.Ordinal))
            .Do("light the fire", () => fire.IsOn = true)
            .Do("set out", () => EventSystem.Click(start.Owner))
            .Until("they are off", () => said.Text == "And off they go.");
    }

    /// <summary>Lies over what is off; below it the control still shows that it is moved.</summary>
    static void AddVeil(SceneObject control)
    {
        var veil = Ui.Node(control, "Veil");
        // Keeps the control's own layout from placing the veil, which is to cover the whole
        // control instead.
        veil.Add<LayoutElement>(it => it.IgnoreLayout = true);
        veil.Rect.Fill();
        veil.Add<Image>(image => image.Colour = Colours.Ink.Fade(0.6f));
        // The veil lets the pointer through, or it would catch the drags meant for the slider
        // below. It starts clear and switched off, and the overlay component gets the group to
        // work with.
        var group = veil.Add<CanvasGroup>(it => (it.Alpha, it.BlocksPointer) = (0, false));
        veil.SetActive(false);
        control.Add<SimpleOverlayCustomInteractabilityGraphics_core>(it => it.overlay = group);
    }
}
