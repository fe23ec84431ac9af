using System.Numerics;
using Movra.ControllersAndViews;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Builds the clearing at night, the place where everything happens.</summary>
public static class NightCamp
{
    public const string Scene = "EnviroScene";

    /// <summary>Behind this the land falls away.</summary>
    internal const float EdgeOfLand = 8.5f;

    /// <summary>The nearest ones bend in gusts.</summary>
    const int TreesInTheWind = 5;

    /// <summary>How pictures beyond the fire glow: as bright as the night is.</summary>
    const float InTheNight = 2;

    static readonly Vector3 FirePlace = new(-1.28f, 0, -3.1f);

    /// <summary>Trees behind and beside the clearing, the furthest first: picture, place and size.</summary>
    static readonly (string Picture, float X, float Z, float Size)[] Trees =
    [
        ("PineLeft2", -1.8f, 8.2f, 1.15f), ("PineLeft2", 4f, 8f, 1.1f), ("PineLeft1", 1.2f, 7.6f, 0.95f), ("PineLeft1", -4.6f, 7.5f, 1f),
        ("PineLeft1", 7f, 7.4f, 1f), ("PineRight1", -9f, 7f, 1.1f), ("PineLeft2", 9.6f, 6.6f, 1.15f), ("PineLeft1", 2.8f, 5.8f, 0.72f),
        ("PineLeft2", -3f, 5.6f, 0.8f), ("PineRight2", -6.6f, 5.2f, 0.95f),
        ("PineLeft1", 11.6f, 4.8f, 0.9f), ("PineRight1", -7.4f, 5.6f, 1f),
    ];

    public static void Build()
    {
        var camera = BuildCamera();
        var moon = new SceneObject("Moon").Add<Light>(light => light.Kind = LightKind.Moon);
        var backdrop = BuildBackdrop();
        var fire = BuildFire(backdrop);
        new SceneObject("Shadows").Add<Shadows>(it => it.Order = -1);
        new SceneObject("Still shadows").Add<Shadows>(it => (it.Order, it.IsStill) = (-1, true));
        var living = new SceneObject("Living things");
        foreach (var (i, (picture, x, z, size)) in Trees.Index())
        {
            var tree = Stand($"Board/{picture}", 2.4f, 5.2f, new Vector3(x, -0.3f * size, z), living, top: 0.2f);
            tree.Transform.LocalScale = new Vector3(size);
            if (i >= Trees.Length - TreesInTheWind)
                InTheWind.Add(tree, lean: 2.2f);
        }
        Owl.Build(living, new Vector3(-1.3f, 0, 5.4f));
        Mist.Build(living, new Vector3(1, 0.5f, 6.4f));
        Mist.Build(living, new Vector3(-9, 0.5f, 6.6f));
        Smoke.Build(living, FirePlace + new Vector3(0, 1.1f, 0.1f));
        BurstOfEmbers.Build(living, fire.Owner.GetInChildren<ParticleSource>(inactive: true)!);
        CampSounds.Build(living, fire.Owner.Get<Campfire>()!);
        living.Add<BoardAnimationManager_core>(it => it.onBoardAnimationContainers.Add(living));
        new SceneObject("Picture").Add<PostprocessVolumeManager>();
        var camp = CampSite.Build(backdrop);
        Graveyard.Build(backdrop);
        BossPlace.Build(backdrop);

        Services.Bind(EyesInTheDark.Build());
        EnviroTransformsProviderInstaller.InstallBindings(camp, WorldPositionsProvider.Build());
        CameraServiceInstaller.InstallBindings(CameraService.Build(camera));
        EnviroLightServiceInstaller.InstallBindings(EnviroMood.BuildAll(moon, fire));
        RunesVFXServiceInstaller.InstallBindings(camp.Owner.GetInChildren<RunesVFXService>(inactive: true)!);
        UIVFXServiceInstaller.InstallBindings(new SceneObject("Effects").Add<UIVFXService>());
    }

    static Camera BuildCamera()
    {
        var camera = new SceneObject("Camera");
        camera.Add<CameraGuide>();
        return camera.Add<Camera>(it => it.FieldOfView = 38);
    }

    /// <summary>The ground with its thousand cuts, and the night beyond it.</summary>
    static Backdrop BuildBackdrop()
    {
        var backdrop = new SceneObject("Backdrop");
        // While the menu is open, the moon rises between the party and the buttons.
        var sky = new SceneObject("Sky", backdrop).Add<BehindTheMenu>(it => it.Way = -6.6f).Owner;
        StandBeyond("Board/Sky", 34, 10.6f, -2.2f, EdgeOfLand + 3.5f, sky, order: -3, "Board/HighSky",
            copies: [(-1, 0), (1, 0), (-1, 1), (0, 1), (1, 1)]);
        var ground = new SceneObject("Ground", backdrop);
        ground.Transform.LocalPosition = new Vector3(0, 0, EdgeOfLand - 20);
        ground.Add<MeshRenderer>(it =>
        {
            it.Mesh = MeshBuilder.Ground(110, 40).Build();
            it.Material = new Material(Shaders.Get("ground")) { DepthWrite = false };
            (it.Order, it.IsStill) = (-2, true);
        });
        StandBeyond("Board/Thicket", 30, 4, -0.2f, EdgeOfLand, backdrop, order: 0, copies: (-1, 0));
        return backdrop.Add<Backdrop>();
    }

    /// <summary>Closes off the land with a picture, which goes on as its own mirror image.</summary>
    /// <param name="above">The picture for the copies above.</param>
    /// <param name="copies">-1 in the west, 1 in the east; 1 above, which narrow windows see.</param>
    static void StandBeyond([ContentName("art/")] string picture, float width, float height, float y, float z, SceneObject backdrop,
        int order, [ContentName("art/")] string? above = null, params ReadOnlySpan<(int East, int Up)> copies)
    {
        const float middle = 0.72f;
        Glowing(Stand(picture, width, height, new Vector3(middle, y, z), backdrop, order), InTheNight);
        foreach (var (east, up) in copies)
        {
            var place = new Vector3(middle + east * width, y + up * 2 * height, z);
            var copy = Glowing(Stand(up == 0 || above == null ? picture : above, width, height, place, backdrop, order), InTheNight);
            copy.Transform.LocalScale = new Vector3(east == 0 ? 1 : -1, up == 0 ? 1 : -1, 1);
            copy.Get<MeshRenderer>()!.Material.Cull = Cull.None;
        }
    }

    static Light BuildFire(Backdrop backdrop)
    {
        var place = new SceneObject("Campfire");
        place.Transform.Position = FirePlace;

        var flame = Glowing(Stand("Board/Flame1", 1.16f, 1.45f, new Vector3(0, 0.02f, 0), place, order: 2));
        flame.Transform.LocalEuler = new Vector3(8, 0, 0);
        flame.Get<MeshRenderer>()!.IsStill = false;
        Glowing(Stand("Board/Logs", 1.15f, 0.43f, new Vector3(0, -0.04f, -0.12f), place, order: 3));

        const int stones = 11;
        var ball = MeshBuilder.Ball().Build();
        for (var i = 0; i < stones; i++)
        {
            var around = i * MathF.Tau / stones + 0.2f;
            var stone = Thing("Stone", ball, Colours.Stone, place, outline: 0.13f);
            stone.Transform.LocalPosition = new Vector3(MathF.Cos(around) * 0.76f, 0.04f, MathF.Sin(around) * 0.62f);
            stone.Transform.LocalEuler = new Vector3(0, i * 47, 0);
            stone.Transform.LocalScale = new Vector3(0.15f + 0.04f * (i % 3), 0.12f, 0.13f);
            stone.Get<MeshRenderer>()!.IsStill = true;
            stone.Add<CastsShadow>(it => (it.Width, it.Top, it.IsStill) = (0.24f, 0.1f, true));
        }

        var sparks = new SceneObject("Sparks", place);
        sparks.Transform.LocalPosition = new Vector3(0, 0.6f, 0);
        var rising = sparks.Add<ParticleSource>(it =>
        {
            it.Material = new Material(Shaders.Get("spark")) { Cull = Cull.None };
            it.Order = 4;
            (it.Size, it.Lifetime, it.Sway, it.Most) = (0.075f, 2.2f, 2.4f, 128);
            it.Area = new Vector3(0.28f, 0.2f, 0.05f);
            it.Velocity = new Vector3(0.1f, 1.1f, 0);
            it.Scatter = new Vector3(0.35f, 0.4f, 0.2f);
            it.Colours = [.. Enumerable.Reverse(Colours.Flames)];
        });
        place.Add<Campfire>(it => (it.Flame, it.Sparks, it.Ground) = (flame.Get<MeshRenderer>()!, rising, backdrop));
        return place.Add<Light>(light => light.Kind = LightKind.Fire);
    }

    /// <summary>A flat picture that stands on the board, still until somebody says otherwise.</summary>
    /// <param name="top">How much of its width it still has at the top.</param>
    internal static SceneObject Stand([ContentName("art/")] string picture, float width, float height, Vector3 place, SceneObject? parent = null, int order = 0,
        float top = 1)
    {
        var thing = new SceneObject(picture, parent);
        thing.Transform.LocalPosition = place;
        thing.Add<MeshRenderer>(it =>
        {
            it.Mesh = MeshBuilder.Standing(width, height, top).Build();
            it.Material = new Material(Shaders.Get("standing"))
            {
                Blend = Blend.Alpha,
                Pictures = { ["image"] = Sprites.Get(picture) },
                Values = { ["tint"] = new Vector4(1, 1, 1, 0) },
            };
            (it.Order, it.IsStill) = (order, true);
        });
        return thing;
    }

    /// <summary>Lets a picture shine by itself.</summary>
    internal static SceneObject Glowing(SceneObject thing, float glow = 1)
    {
        thing.Get<MeshRenderer>()!.Material.Values["tint"] = Vector4.One with { W = glow };
        return thing;
    }

    /// <summary>A solid thing with an ink line round it.</summary>
    internal static SceneObject Thing(string name, int mesh, Vector4 colour, SceneObject? parent = null, float outline = 0.026f)
    {
        var thing = new SceneObject(name, parent);
        thing.Add<MeshRenderer>(it =>
        {
            it.Mesh = mesh;
            it.Material = new Material(Shaders.Get("thing"))
            {
                Blend = Blend.Alpha,
                Values = { ["tint"] = colour, ["marked"] = Vector4.Zero, ["up"] = new Vector4(Vector3.UnitY, 0) },
            };
        });
        thing.Add<MeshOutline>(it => it.Width = outline);
        return thing;
    }
}
