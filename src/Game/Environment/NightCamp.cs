using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Builds the clearing at night, the place where everything happens.</summary>
public static class NightCamp
{
    public const string Scene = "EnviroScene";

    static readonly Vector3 FirePlace = new(-1.28f, 0, -3.1f);
    static readonly Vector4 Stone = Colour(0x76, 0x6C, 0x70);

    /// <summary>Trees behind and beside the clearing: picture, place and size.</summary>
    static readonly (string Picture, float X, float Z, float Size)[] Trees =
    [
        ("PineRight1", -9f, 7f, 1.1f), ("PineLeft1", -4.6f, 7.5f, 1f), ("PineLeft2", -1.8f, 8.2f, 1.15f), ("PineLeft1", 1.2f, 7.6f, 0.95f),
        ("PineLeft2", 4f, 8f, 1.1f), ("PineLeft1", 7f, 7.4f, 1f), ("PineLeft2", 9.6f, 6.6f, 1.15f), ("PineRight2", -6.6f, 5.2f, 0.95f),
        ("PineLeft2", -3f, 5.6f, 0.8f), ("PineLeft1", 2.8f, 5.8f, 0.72f), ("PineLeft1", 8.2f, 4.8f, 0.9f), ("PineRight1", -5.6f, 2.6f, 1f),
    ];

    public static void Build()
    {
        BuildCamera();
        BuildSky();
        var fire = BuildFire();
        BuildGround(fire);
        foreach (var (picture, x, z, size) in Trees)
            Stand($"Board/{picture}", 2.4f, 5.2f, new Vector3(x, -0.3f * size, z)).Transform.LocalScale = new Vector3(size);
    }

    static void BuildCamera()
    {
        var camera = new SceneObject("Camera");
        camera.Add<Camera>(it => it.FieldOfView = 38);
        camera.Add<CameraGuide>();

        var watch = new SceneObject("Watch view");
        watch.Transform.Position = new Vector3(0.72f, 5.9f, -10.4f);
        watch.Transform.LookAt(new Vector3(0.72f, 1.05f, -0.4f));
        watch.Add<Viewpoint>(it => (it.FieldOfView, it.Drift) = (38, 0.4f));
    }

    static void BuildSky()
    {
        var sky = Stand("Board/Sky", 46, 14.4f, new Vector3(0.72f, -1.5f, 18), order: -3);
        var material = sky.Get<MeshRenderer>()!.Material;
        (material.DepthWrite, material.Values["tint"]) = (false, Vector4.One);
    }

    static Campfire BuildFire()
    {
        var place = new SceneObject("Campfire");
        place.Transform.Position = FirePlace;

        var flame = Stand("Board/Flame1", 1.16f, 1.45f, new Vector3(0, 0.02f, 0), place, order: 2);
        flame.Transform.LocalEuler = new Vector3(8, 0, 0);
        flame.Get<MeshRenderer>()!.Material.Values["tint"] = Vector4.One;
        var logs = Stand("Board/Logs", 1.15f, 0.43f, new Vector3(0, -0.04f, -0.12f), place, order: 3);
        logs.Get<MeshRenderer>()!.Material.Values["tint"] = Vector4.One;

        const int stones = 11;
        for (var i = 0; i < stones; i++)
        {
            var around = i * MathF.Tau / stones + 0.2f;
            var stone = Thing("Stone", MeshBuilder.Ball().Build(), Stone, outline: 0.16f, place);
            stone.Transform.LocalPosition = new Vector3(MathF.Cos(around) * 0.76f, 0.04f, MathF.Sin(around) * 0.62f);
            stone.Transform.LocalEuler = new Vector3(0, i * 47, 0);
            stone.Transform.LocalScale = new Vector3(0.15f + 0.04f * (i % 3), 0.12f, 0.13f);
            stone.Add<CastsShadow>(it => (it.Width, it.Top) = (0.24f, 0.1f));
        }

        var sparks = new SceneObject("Sparks", place);
        sparks.Transform.LocalPosition = new Vector3(0, 0.6f, 0);
        var rising = sparks.Add<ParticleSource>(it =>
        {
            it.Material = new Material(Shaders.Get("spark")) { Cull = Cull.None };
            it.Order = 4;
            it.Size = 0.035f;
            it.Area = new Vector3(0.25f, 0.2f, 0.05f);
            it.Velocity = new Vector3(0.1f, 1.1f, 0);
            it.Scatter = new Vector3(0.35f, 0.4f, 0.2f);
            it.Colour = Colour(0xFF, 0xC6, 0x5A);
        });
        return place.Add<Campfire>(it => (it.Flame, it.Sparks) = (flame.Get<MeshRenderer>()!, rising));
    }

    static void BuildGround(Campfire fire)
    {
        var ground = new SceneObject("Ground");
        var shown = ground.Add<MeshRenderer>(it =>
        {
            it.Mesh = MeshBuilder.Ground(60, 60).Build();
            it.Material = new Material(Shaders.Get("printed")) { DepthWrite = false };
            it.Order = -2;
        });
        ground.Add<GroundPicture>(it => (it.Shown, it.Fire) = (shown, fire));
        new SceneObject("Shadows").Add<Shadows>(it =>
        {
            it.Fire = fire;
            it.Material = new Material(Shaders.Get("shadow")) { Cull = Cull.None, DepthWrite = false };
            it.Order = -1;
        });
    }

    /// <summary>A flat picture that stands on the board.</summary>
    static SceneObject Stand(string picture, float width, float height, Vector3 place, SceneObject? parent = null, int order = 0)
    {
        var thing = new SceneObject(picture, parent);
        thing.Transform.LocalPosition = place;
        thing.Add<MeshRenderer>(it =>
        {
            it.Mesh = MeshBuilder.Standing(width, height).Build();
            it.Material = new Material(Shaders.Get("standing"))
            {
                Pictures = { ["image"] = Sprites.Get(picture) },
                Values = { ["tint"] = new Vector4(1, 1, 1, 0) },
            };
            it.Order = order;
        });
        return thing;
    }

    /// <summary>A solid thing with an ink line round it.</summary>
    internal static SceneObject Thing(string name, int mesh, Vector4 colour, float outline, SceneObject? parent = null)
    {
        var thing = new SceneObject(name, parent);
        thing.Add<MeshRenderer>(it =>
        {
            it.Mesh = mesh;
            it.Material = new Material(Shaders.Get("thing")) { Values = { ["tint"] = colour, ["marked"] = Vector4.Zero } };
            it.Outline = new Material(Shaders.Get("ink")) { Cull = Cull.Front, Values = { ["width"] = new Vector4(outline, 0, 0, 0) } };
        });
        return thing;
    }

    static Vector4 Colour(byte red, byte green, byte blue) => new(red / 255f, green / 255f, blue / 255f, 1);
}
