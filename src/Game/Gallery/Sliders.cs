using Movra.Runtime;

namespace Movra.Game.Gallery;

static class Sliders
{
    public static void Build(SceneObject stage)
    {
        var window = Ui.Window(stage, "Sliders", 780);
        Row("Music", 0, 1, 0.7f, wholeNumbers: false, value => $"{value:P0}");
        Row("Firewood", 0, 15, 7, wholeNumbers: true, value => $"{value}");
        Row("Broken", 0, 1, 0.4f, wholeNumbers: false, value => $"{value:P0}").Interactable = false;

        Slider Row(string name, float min, float max, float value, bool wholeNumbers, Func<float, string> format)
        {
            var row = Ui.Row(window, name, spacing: 20);
            Ui.Heading(row, name).Owner.Sized(width: 130);
            var slider = Ui.Slider(row, min, max, value, wholeNumbers: wholeNumbers);
            slider.Owner.Growing();
            var number = Ui.Text(row, format(value), size: 26);
            number.Owner.Sized(width: 80);
            slider.ValueChanged.Bind(now => number.Text = format(now));
            return slider;
        }
    }
}
