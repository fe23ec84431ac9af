using System.Numerics;
using Movra.Managers;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>A source of particles with its most telling settings.</summary>
static class Sparks
{
    public static void Build(SceneObject stage)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 1.5f, -6);
        var source = new SceneObject("Sparks").Add<ParticleSource>(it =>
        {
            it.Material = new Material(Shaders.Get("spark")) { Cull = Cull.None };
            (it.Rate, it.Size, it.Lifetime, it.Most) = (30, 0.08f, 3, 400);
            it.Area = new Vector3(0.4f, 0.1f, 0.1f);
            it.Scatter = new Vector3(0.4f, 0.4f, 0.2f);
            it.Colours = [Colours.Light, Colours.Amber, Colours.Blood];
        });

        var panel = Ui.Column(stage, "Settings", spacing: 6, new Padding(20)).OnPlate("Panel").Fitted(horizontal: Fit.Unconstrained);
        panel.Rect.Place(1, 1, -16, -16, 280, 0);
        Add("Rate", 100, source.Rate, value => source.Rate = value);
        Add("Size", 0.3f, source.Size, value => source.Size = value);
        Add("Sway", 8, source.Sway, value => source.Sway = value);
        Ui.Button(panel, "Burst", () => source.Burst(100));
        var frame = BuildFrame();
        var (mask, clip) = (frame.Add<RectMask>(), frame.Add<ParticleMask_core>(it => it.material = source.Material));
        frame.SetActive(false);
        Ui.CheckBox(panel, "Only in the frame", false, isOn =>
        {
            frame.SetActive(isOn);
            if (isOn)
                clip.SetupMask(mask, scrollView: null);
            else
                source.Material.Values.Remove("_UseClipRect");
        });

        void Add(string name, float max, float value, Action<float> changed)
        {
            var row = Ui.Row(panel, name);
            Ui.Text(row, name).Owner.Sized(width: 60);
            Ui.Slider(row, 0, max, value, changed).Owner.Growing();
        }
    }

    /// <summary>Stands where the sparks fly.</summary>
    static SceneObject BuildFrame()
    {
        var frame = new SceneObject("Frame", flat: true);
        frame.Rect.SetSize(new Vector2(240, 200));
        frame.Transform.LocalScale = new Vector3(0.01f);
        frame.Transform.Position = new Vector3(0, 1.3f, 0);
        frame.Add<Canvas>(canvas => canvas.Kind = CanvasKind.World);
        Ui.Plate(frame, "Frame");
        return frame;
    }
}
