/*
 * Offers a button for each light mood but the first enum value, and a lantern whose flicker
 * follows a slider. Buttons and scripted steps alike only set the light service's current mood;
 * the steps then wait until the directional light has taken on that mood's colour.
 */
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
        // Find takes the first match and fails if there is none, so the board has to be built
        // before this line.
        var service = OnTheBoard.Find<EnviroLightService>();
        foreach (var mood in Enum.GetValues<EnviroLightSetupType>().Skip(1))
            OnTheBoard.AddButton(panel, mood.ToString(), () => service.CurrentLightSetup = mood);

        Steps.On(stage)
            .Do("begin the camp", () => service.CurrentLightSetup = EnviroLightSetupType.CampPhase)
            .Do("let the last night fall", () => service.CurrentLightSetup = EnviroLightSetupType.FinalRound)
            .Until("the moon is red", () => IsMoonOf(EnviroLightSetupType.FinalRound))
            .Do("return to the menu", () => service.CurrentLightSetup = EnviroLightSetupType.Menu)
            .Until("the sky has cleared", () => IsMoonOf(EnviroLightSetupType.Menu));

        var lantern = new SceneObject("Lantern").Add<Light>(light => (light.Range, light.Colour) = (3.5f, Colours.FromHex(0x8FE0C0)));
        lantern.Transform.Position = new Vector3(2.4f, 1.2f, -2.2f);
        var flicker = lantern.Owner.Add<BizzareLightNoise>(it => it._intensityModifer = 0.8f);
        var row = Ui.Row(panel, "Lantern");
        Ui.Text(row, "Lantern", 16).Owner.Sized(width: 64);
        Ui.Slider(row, 0, 2, lantern.Intensity, flicker.SetDefaultIntensity).Owner.Growing();

        // The colours must be equal, not just near, so a waiting step goes on only once the fade
        // has arrived at the colour stored for the mood.
        bool IsMoonOf(EnviroLightSetupType mood) => service.Moods[mood].Lights.DirectionalLight.Colour == service.DirectionalLight.Colour;
    }
}
