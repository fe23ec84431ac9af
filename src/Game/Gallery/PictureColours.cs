using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The clearing with other colours, as players may set them for their screens.</summary>
static class PictureColours
{
    public static void Build(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Watch);
        Add("Saturation", 100, value => ColourPass.Saturation = value);
        Add("Brightness", 1, value => ColourPass.Exposure = value);
        Add("Contrast", 100, value => ColourPass.Contrast = value);
        stage.Add<Neutral>();

        void Add(string sign, float most, Action<float> changed)
        {
            var row = Ui.Row(panel, sign);
            Ui.Sign(row, sign, Colours.Amber, 26);
            Ui.Slider(row, -most, most, 0, changed).Owner.Growing();
        }
    }

    /// <summary>Gives the other scenes their own colours back.</summary>
    sealed class Neutral : Component
    {
        protected override void OnDestroyed() => (ColourPass.Saturation, ColourPass.Exposure, ColourPass.Contrast) = (0, 0, 0);
    }
}
