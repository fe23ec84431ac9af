using System.Numerics;
using Movra.Game.View;
using Movra.Runtime;

namespace Movra.Game.Gallery;

/// <summary>Every side of all kinds of dice, lit from the left.</summary>
static class DiceFaces
{
    public static void Build(SceneObject stage)
    {
        var world = new SceneObject("World");
        var camera = new SceneObject("Camera", world).Add<Camera>();
        camera.Transform.Position = new Vector3(-0.75f, 6.2f, -4.9f);
        camera.Transform.LookAt(new Vector3(-0.75f, 0, -0.3f));
        Material.Common["fire"] = new Vector4(-4, 1.5f, -1.2f, 6);
        for (var value = 1; value <= 8; value++)
            Show(world, DieShape.EightSided, value, new Vector3(value * 0.7f - 3.2f, 0, -0.5f));
        for (var value = 1; value <= 6; value++)
            Show(world, DieShape.SixSided, value, new Vector3(value * 0.7f - 3.2f, 0, 0.5f));
        for (var health = 1; health <= 10; health++)
            TamedDie.Build(world, health).Transform.Position = new Vector3(health * 0.66f - 3.55f, 0, -1.4f);
    }

    static void Show(SceneObject world, DieShape shape, int value, Vector3 place)
    {
        var die = DiceTable.BuildVisual(shape, AdventurerColours.Of(value % 6), world);
        die.Transform.Position = place;
        die.Transform.Rotation = shape.TurnUp(value);
    }
}
