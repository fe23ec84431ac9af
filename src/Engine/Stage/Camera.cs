using System.Numerics;

namespace Movra.Runtime;

/// <summary>Looks along its object's forward. Cameras draw one after the other, the lowest order first.</summary>
public sealed class Camera : Component
{
    const float UsualAspect = 16f / 9;

    static readonly List<Camera> Awoken = [];

    /// <summary>The camera of the board.</summary>
    public static Camera? Main => Awoken.Find(camera => camera.IsMain) ?? Awoken.FirstOrDefault();

    /// <summary>The awake cameras in drawing order.</summary>
    public static IReadOnlyList<Camera> All => Awoken;

    public bool IsMain { get; set; }

    public int Order
    {
        get;
        set
        {
            field = value;
            Sort();
        }
    }

    /// <summary>The vertical angle of view in degrees; 0 draws without perspective, <see cref="Height"/> units high.</summary>
    /// <remarks>Narrow windows see more above and below, so that nothing is cut off at the sides.</remarks>
    public float FieldOfView { get; set; } = 40;
    public float Height { get; set; } = 10;
    public float Near { get; set; } = 0.1f;
    public float Far { get; set; } = 100;

    /// <summary>One bit for each layer that it sees.</summary>
    public uint Layers { get; set; } = ~0u;

    /// <summary>One bit for each layer on which the pointer finds bodies.</summary>
    public uint PointerLayers { get; set; } = ~0u;

    static (int Width, int Height) Screen => Devices.Graphics.Size;
    static float Aspect => Screen.Width / (float)Math.Max(1, Screen.Height);
    static float Heightened => Math.Max(1, UsualAspect / Aspect);

    public Matrix4x4 View
    {
        get
        {
            var rotation = Transform.Rotation;
            return Matrix4x4.CreateLookToLeftHanded(Transform.Position, Vector3.Transform(Vector3.UnitZ, rotation),
                Vector3.Transform(Vector3.UnitY, rotation));
        }
    }

    public Matrix4x4 Projection => FieldOfView > 0
        ? Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(
            2 * MathF.Atan(MathF.Tan(FieldOfView * MathF.PI / 360) * Heightened), Aspect, Near, Far)
        : Matrix4x4.CreateOrthographicLeftHanded(Height * Heightened * Aspect, Height * Heightened, Near, Far);

    public bool Sees(SceneObject thing) => (Layers & 1u << thing.Layer) != 0;
    public bool PointsAt(SceneObject thing) => (PointerLayers & 1u << thing.Layer) != 0;

    /// <summary>Pixels from the lower left corner of the window; z is the distance before the camera.</summary>
    public Vector3 WorldToScreen(Vector3 point)
    {
        var seen = Vector4.Transform(new Vector4(point, 1), View);
        var clip = Vector4.Transform(seen, Projection);
        var w = MathF.Abs(clip.W) < 1e-6f ? 1e-6f : clip.W;
        return new Vector3((clip.X / w + 1) / 2 * Screen.Width, (clip.Y / w + 1) / 2 * Screen.Height, seen.Z);
    }

    /// <summary>The ray from the camera through a point of the window; its direction has length 1.</summary>
    public (Vector3 Origin, Vector3 Direction) ScreenToRay(Vector2 pixel)
    {
        Matrix4x4.Invert(View * Projection, out var back);
        Vector3 At(float depth)
        {
            var point = Vector4.Transform(new Vector4(pixel.X / Screen.Width * 2 - 1, pixel.Y / Screen.Height * 2 - 1, depth, 1), back);
            return new Vector3(point.X, point.Y, point.Z) / point.W;
        }
        var near = At(0);
        return (near, Vector3.Normalize(At(1) - near));
    }

    /// <summary>The point in the world that appears at a pixel, at a distance before the camera.</summary>
    public Vector3 ScreenToWorld(Vector2 pixel, float distance)
    {
        var (origin, direction) = ScreenToRay(pixel);
        var along = Vector3.Dot(direction, Transform.Forward);
        return origin + direction * ((distance - Near) / along);
    }

    /// <summary>Draws what it sees into a picture. To be called while the renderer prepares a frame.</summary>
    public void DrawInto(RenderTarget picture)
    {
        Devices.Graphics.Begin(picture, Colours.Clear);
        Lighting.Use(steady: false);
        Material.Common["eye"] = new Vector4(Transform.Position, 1);
        Devices.Graphics.SetCamera(View, Projection);
        Visual.DrawAll(this);
    }

    protected internal override void OnEnabled()
    {
        Awoken.Add(this);
        Sort();
    }

    protected internal override void OnDisabled() => Awoken.Remove(this);

    static void Sort() => Awoken.Sort((one, other) => one.Order.CompareTo(other.Order));
}
