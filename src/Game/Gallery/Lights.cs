using System.Numerics;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>What light does to the board: moods that fade into each other, a lantern, and the fire and the moon in other colours.</summary>
static class Lights
{
    const float FadeTime = 2;

    static readonly Ambience BloodyNight = new(
        Colours.FromHex(0xE06A5A), Colours.FromHex(0xD05A60), Colours.FromHex(0x803040), Colours.FromHex(0x0C0004), 0.8f);

    public static void Build(SceneObject stage)
    {
        var panel = OnTheBoard.Build(stage, BoardView.Watch, BoardView.Camp);
        OnTheBoard.AddButton(panel, "Clear night", () => Fade(stage, Ambience.ClearNight));
        OnTheBoard.AddButton(panel, "Bloody night", () => Fade(stage, BloodyNight));
        Lighting.Ambience = BloodyNight;

        var lantern = new SceneObject("Lantern").Add<Light>(light => (light.Range, light.Colour) = (3.5f, Colours.FromHex(0x8FE0C0)));
        lantern.Transform.Position = new Vector3(2.4f, 1.2f, -2.2f);
        Add("Lantern", lantern);
        foreach (var light in Scenes.FindAll<Light>(inactive: true).Where(light => light != lantern))
            Add(light.Kind.ToString(), light);

        void Add(string name, Light light)
        {
            var row = Ui.Row(panel, name);
            Ui.Text(row, name, 16).Owner.Sized(width: 64);
            Ui.Slider(row, 0, 2, light.Intensity, value => light.Intensity = value).Owner.Growing();
        }
    }

    static void Fade(SceneObject stage, Ambience to)
    {
        var from = Lighting.Ambience;
        Tween.Play(FadeTime, share => Lighting.Ambience = Ambience.Lerp(from, to, share), stage);
    }
}
