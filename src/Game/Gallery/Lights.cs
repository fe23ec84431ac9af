using System.Numerics;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>The moods of the camp, which fade into each other, and a lantern to carry about.</summary>
static class Lights
{
    public static void Build(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Watch, BoardView.Camp);
        var service = OnTheBoard.Find<EnviroLightService>();
        foreach (var mood in Enum.GetValues<EnviroLightSetupType>().Skip(1))
            OnTheBoard.AddButton(panel, mood.ToString(), () => service.CurrentLightSetup = mood);

        Steps.On(stage)
            .Do("clear the night", () => Fade(stage, Ambience.ClearNight))
            .Until("the sky is as usual", () => Lighting.Ambience == Ambience.ClearNight)
            .Do("let it turn bloody", () => Fade(stage, BloodyNight))
            .Until("the moon is red", () => Lighting.Ambience == BloodyNight);

        var lantern = new SceneObject("Lantern").Add<Light>(light => (light.Range, light.Colour) = (3.5f, Colours.FromHex(0x8FE0C0)));
        lantern.Transform.Position = new Vector3(2.4f, 1.2f, -2.2f);
        var row = Ui.Row(panel, "Lantern");
        Ui.Text(row, "Lantern", 16).Owner.Sized(width: 64);
        Ui.Slider(row, 0, 2, lantern.Intensity, value => lantern.Intensity = value).Owner.Growing();
    }
}
