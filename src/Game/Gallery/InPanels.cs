using System.Numerics;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Solid dice in a panel: the canvas lies before a camera, and they are children of its pieces.</summary>
static class InPanels
{
    const float DieSize = 150;

    static readonly Vector4 Firelight = new(-3, -4, 4, 12);

    public static void Build(SceneObject stage)
    {
        new SceneObject("Camera").Add<Camera>();
        Material.Common["fire"] = Firelight;
        var canvas = Ui.Screen("Before the camera");
        canvas.Get<Canvas>()!.Kind = CanvasKind.Camera;
        var panel = Ui.Row(canvas, "Dice", spacing: 24, new Padding(40)).OnPlate("Panel").Fitted();
        panel.Rect.Place(0.5f, 0.5f, 90, 0, 100, 100);
        AddDie(panel, DieShape.SixSided, AdventurerColours.Of(2));
        AddDie(panel, DieShape.EightSided, AdventurerColours.Of(5));
        AddFreeDie(panel);
        panel.Add<CanvasGroupWith3D>();
        Ui.Slider(stage, 0, 1, 1, alpha => panel.Get<CanvasGroup>()!.Alpha = alpha).Rect.Place(0.5f, 0, 0, 120, 460, 40);
    }

    /// <summary>Belongs to the panel, but not to its picture: it hears how much of the panel is to be seen.</summary>
    static void AddFreeDie(SceneObject panel)
    {
        var die = AddDie(panel, DieShape.SixSided, AdventurerColours.Of(3), isInPicture: false);
        die.Layer = Visual.Foremost;
        die.Add<MeshRendererWithCanvasGroupSupport>();
        die.Add<MeshOutline>();
        die.Add<Outline3DWithCanvasGroupSupport>(it => (it.OutlineWidth, it.OutlineColor) = (0.05f, Colours.Amber));
        new SceneObject("Lantern", die.Parent).Add<Light>(it => (it.Range, it.Colour) = (3, Colours.FromHex(0x8FE0C0)))
            .Owner.Add<DisableLightOnCanvasGropuFade>();
    }

    static SceneObject AddDie(SceneObject panel, DieShape shape, Vector4 colour, bool isInPicture = true)
    {
        var place = Ui.Plate(panel, "Frame").Owner.Sized(140, 140);
        if (isInPicture)
            place.Add<Showcase>();
        var die = DiceTable.BuildVisual(shape, colour, place);
        die.Transform.LocalScale = new Vector3(DieSize);
        die.Get<MeshRenderer>()!.Straightness = 1;
        Tween.Value(0, 360, 8, angle => die.Transform.LocalEuler = new Vector3(25, angle, 0), die).Ease(Eases.Linear).Loop();
        return die;
    }
}
