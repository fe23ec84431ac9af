using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>A light of its own colour away from the campfire, for the things that stand round it.</summary>
/// <param name="Reach">How far it lights the ground.</param>
/// <param name="OnGround">The colour of the lit ground.</param>
sealed record Lamp(Vector3 Place, float Reach, Vector4 Colour, Vector4 OnGround)
{
    public static readonly Vector4 PaleCold = Colours.FromHex(0xB9E4CF), DarkCold = Colours.FromHex(0x4F8F86);
    static readonly Vector4 PaleRed = Colours.FromHex(0xFF9A5C), DarkRed = Colours.FromHex(0xA8262C);

    /// <summary>Things see more of the light than the ground, so that they can be told from it.</summary>
    const float ReachOnThings = 2.4f;

    /// <summary>What is farther away lies in the dark, measured by the reach.</summary>
    const float Edge = 2.4f;

    public static Lamp Cold(Vector3 place, float reach) => new(place, reach, PaleCold, DarkCold);
    public static Lamp Red(Vector3 place, float reach) => new(place, reach, PaleRed, DarkRed);

    /// <summary>For what is carved and stands in this light.</summary>
    public Material ForCarvings() => new(Shaders.Get("carved"))
    {
        Values = { ["heat"] = Colour, ["fire"] = new Vector4(Place, Reach * ReachOnThings), ["flame"] = Vector4.One },
    };

    /// <summary>Cuts the light into the ground, in rings like those of the campfire.</summary>
    public SceneObject LightGround(SceneObject backdrop)
    {
        var (near, far) = (Place.Z - Reach * Edge, MathF.Min(Place.Z + Reach * Edge, NightCamp.EdgeOfLand));
        var ground = new SceneObject("Lamplight", backdrop);
        ground.Transform.Position = new Vector3(Place.X, 0, (near + far) / 2);
        ground.Add<MeshRenderer>(it =>
        {
            it.Mesh = MeshBuilder.Ground(2 * Reach * Edge, far - near).Build();
            it.Material = new Material(Shaders.Get("lamp"))
            {
                Blend = Blend.Alpha,
                DepthWrite = false,
                Values = { ["heat"] = Colour, ["earth"] = OnGround, ["fire"] = new Vector4(Place, Reach), ["flame"] = Vector4.One },
            };
            (it.Order, it.IsStill) = (-1, true);
        });
        return ground;
    }
}
