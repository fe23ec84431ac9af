/*
 * Shows three sliders with their values written beside them, all made by the local function Row,
 * whose type parameter chooses the component that joins slider and number.
 */
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.Gallery;

static class Sliders
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Sliders", 780);
        Row<PercentageSlider>("Music", 1, 0.7f);
        // Row returns the slider, so a single row can still be limited to whole numbers or closed
        // to input.
        Row<ValueSlider>("Firewood", 15, 7).WholeNumbers = true;
        Row<PercentageSlider>("Broken", 1, 0.4f).Interactable = false;

        Slider Row<T>(string name, float max, float value) where T : ValueSlider, new()
        {
            var row = Ui.Row(window, name, spacing: 20);
            Ui.Heading(row, name).Owner.Sized(width: 130);
            var slider = Ui.Slider(row, 0, max, value);
            // Takes the width that heading and number leave, so the sliders line up.
            slider.Owner.Growing();
            var number = Ui.Text(row, "", size: 26);
            number.Owner.Sized(width: 80);
            slider.Owner.Add<T>(it => (it._slider, it._text) = (slider, number));
            return slider;
        }
    }
}
