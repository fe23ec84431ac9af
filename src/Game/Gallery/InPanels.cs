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
    }

    static void AddDie(SceneObject panel, DieShape shape, Vector4 colour)
    {
        var place = Ui.Plate(panel, "Frame").Owner.Sized(140, 140);
        place.Add<Showcase>();
        var die = DiceTable.BuildVisual(shape, colour, place);
        die.Transform.LocalScale = new Vector3(DieSize);
        die.Get<MeshRenderer>()!.Straightness = 1;
        Tween.Value(0, 360, 8, angle => die.Transform.LocalEuler = new Vector3(25, angle, 0), die).Ease(Eases.Linear).Loop();
    }
}
