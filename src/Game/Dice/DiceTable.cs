using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The piece of ground before the cards on which the dice roll, with walls that nobody sees.</summary>
public static class DiceTable
{
    const float Left = -0.3f, Right = 4.6f, Near = -4.6f, Far = -1.5f;
    const float WallHeight = 8, WallDepth = 1;
    const int PlacesInARow = 4;

    static readonly Vector3 Middle = new((Left + Right) / 2, 0, (Near + Far) / 2);

    public static PhysicsWorld BuildWorld()
    {
        var world = new PhysicsWorld();
        var (width, depth) = (Right - Left, Far - Near);
        world.AddWall(Middle - Vector3.UnitY * WallDepth / 2, new Vector3(width * 3, WallDepth, depth * 3));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            world.AddWall(Middle + new Vector3(side * (width + WallDepth) / 2, WallHeight / 2, 0), new Vector3(WallDepth, WallHeight, depth * 3));
            world.AddWall(Middle + new Vector3(0, WallHeight / 2, side * (depth + WallDepth) / 2), new Vector3(width * 3, WallHeight, WallDepth));
        }
        return world;
    }

    /// <summary>The dice start above the near edge and fly towards the cards.</summary>
    public static void AddRollingPositions(DiceViewRoller roller, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var place = new SceneObject($"Rolling position {i + 1}", roller.Owner);
            place.Transform.Position = new Vector3(Left + 0.7f + i % PlacesInARow * 1.1f, 0.9f + i / PlacesInARow * 0.7f, Near + 0.5f);
            place.Transform.LookAt(Middle + new Vector3((i % PlacesInARow - 1.5f) * 0.5f, 0, 1));
            roller.RollingPositions.Add(place.Transform);
        }
    }

    public static PhysicDice BuildDie(DieShape shape, PhysicsWorld world, SceneObject parent) => Builders.Build(() =>
    {
        var die = new SceneObject("Die", parent);
        var visual = BuildVisual(shape, Vector4.One, die);
        visual.Add<CastsShadow>(shadow => (shadow.Width, shadow.Bottom, shadow.Top) = (0.44f, -0.2f, 0.22f));
        return die.Add<PhysicDice>(it =>
        {
            (it.Shape, it.World) = (shape, world);
            it.Build(visual);
        });
    });

    /// <summary>A die to look at, without a body.</summary>
    internal static SceneObject BuildVisual(DieShape shape, Vector4 colour, SceneObject parent)
    {
        var visual = NightCamp.Thing("Visual", shape.Mesh, colour, DieOutline, parent);
        var material = visual.Get<MeshRenderer>()!.Material;
        material.Pictures["marks"] = Sprites.Get("Board/DiceMarks");
        material.Values["marked"] = Vector4.UnitX;
        return visual;
    }
}
