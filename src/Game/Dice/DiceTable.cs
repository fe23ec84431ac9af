using System.Numerics;
using Movra.Logic;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>The piece of ground between the cards and the player on which the dice come to rest, with walls that nobody sees.</summary>
public static class DiceTable
{
    const float Left = -0.15f, Right = 4.95f, Near = -4.3f, Far = -0.95f;

    /// <summary>Dice are small things: they fall faster than the eye expects of a large one.</summary>
    const float Gravity = 20;

    /// <summary>The hand is below the picture, over a slope that leads every die onto the table.</summary>
    const float HandHeight = 1.3f, HandDistance = 1.4f, Slope = 35;
    const int PlacesInARow = 6;
    const float DistanceOfRows = 0.45f;

    /// <summary>A table with these dice, whose first throw is being prepared.</summary>
    public static DiceViewRoller BuildRoller(IReadOnlyList<Dice> dice)
    {
        var roller = BuildRoller(dice.Count);
        roller.Initialize(dice);
        return roller;
    }

    /// <summary>A table with room for so many dice, which come later.</summary>
    public static DiceViewRoller BuildRoller(int diceCount)
    {
        var roller = new SceneObject("Dice").Add<DiceViewRoller>(it =>
        {
            it.World = BuildWorld();
            it.Template = (shape, parent) => BuildDie(shape, it.World, parent);
        });
        AddRollingPositions(roller, diceCount);
        return roller;
    }

    static PhysicsWorld BuildWorld()
    {
        const float wall = 1, endless = 40;
        var world = new PhysicsWorld(Gravity);
        var middle = new Vector3((Left + Right) / 2, 0, (Near + Far) / 2);
        world.AddWall(middle - Vector3.UnitY * wall / 2, new Vector3(endless, wall, endless));
        world.AddWall(middle with { X = Left - wall / 2 }, new Vector3(wall, endless, endless));
        world.AddWall(middle with { X = Right + wall / 2 }, new Vector3(wall, endless, endless));
        world.AddWall(middle with { Z = Far + wall / 2 }, new Vector3(endless, endless, wall));
        var turn = Angles.FromEuler(Slope, 0, 0);
        var slope = middle with { Z = Near } - Vector3.Transform(Vector3.UnitY, turn) * wall / 2;
        world.AddWall(slope, new Vector3(endless, wall, endless / 4), turn, friction: 0);
        return world;
    }

    /// <summary>Two rows of dice side by side, thrown a little apart.</summary>
    static void AddRollingPositions(DiceViewRoller roller, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var across = (i % PlacesInARow + 0.5f) / PlacesInARow;
            var place = new SceneObject($"Rolling position {i + 1}", roller.Owner);
            place.Transform.Position = new Vector3(float.Lerp(Left, Right, 0.1f + 0.8f * across), HandHeight,
                Near - HandDistance - i / PlacesInARow * DistanceOfRows);
            place.Transform.LookAt(new Vector3(float.Lerp(Left, Right, across), HandHeight, Far));
            roller.RollingPositions.Add(place.Transform);
        }
    }

    static PhysicDice BuildDie(DieShape shape, PhysicsWorld world, SceneObject parent) => Builders.Build(() =>
    {
        var die = new SceneObject("Die", parent);
        var visual = BuildVisual(shape, Vector4.One, die);
        visual.Add<CastsShadow>(shadow => (shadow.Width, shadow.Bottom, shadow.Top, shadow.Longest) = (0.42f, -0.2f, 0.22f, 0.8f));
        return die.Add<PhysicDice>(it =>
        {
            (it.Shape, it.World) = (shape, world);
            it.Build(visual);
        });
    });

    /// <summary>A die to look at, without a body.</summary>
    internal static SceneObject BuildVisual(DieShape shape, Vector4 colour, SceneObject parent) =>
        BuildVisual(shape.Mesh, "Board/DiceMarks", colour, parent);

    /// <param name="marks">The picture with the numerals of all sides.</param>
    internal static SceneObject BuildVisual(int mesh, string marks, Vector4 colour, SceneObject parent)
    {
        var visual = NightCamp.Thing("Visual", mesh, colour, parent);
        var material = visual.Get<MeshRenderer>()!.Material;
        material.Pictures["marks"] = Sprites.Get(marks);
        material.Values["marked"] = Vector4.UnitX;
        return visual;
    }
}
