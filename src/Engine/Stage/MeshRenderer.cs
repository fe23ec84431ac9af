using System.Numerics;

namespace Movra.Runtime;

/// <summary>Draws a mesh at its object's place, with the <see cref="MeshOutline"/>s of the object behind it.</summary>
public sealed class MeshRenderer : Visual
{
    public int Mesh { get; set; }
    public Material Material { get; set; } = null!;

    /// <summary>How straight it is seen: 0 as the lens shows it, 1 as if it were in the middle of the window, wherever it is.</summary>
    public float Straightness { get; set; }

    internal List<MeshOutline> Outlines { get; } = [];

    protected override bool IsReady => Material.IsReady;

    protected internal override void Draw(Camera camera)
    {
        var world = Straightness > 0 ? Straightened(camera.View) : Transform.World;
        if (Outlines.Count > 1)
            Outlines.Sort(static (one, other) => other.Width.CompareTo(one.Width));
        foreach (var outline in Outlines)
            outline.Draw(Mesh, world);
        Devices.Graphics.Draw(Mesh, Material, world);
    }

    /// <summary>Slants the thing along the line of sight. Its middle, its distance and its size stay as they are.</summary>
    Matrix4x4 Straightened(in Matrix4x4 view)
    {
        Matrix4x4.Invert(view, out var back);
        var middle = Vector3.Transform(Transform.Position, view);
        var (x, y) = (middle.X * Straightness, middle.Y * Straightness);
        var slant = Matrix4x4.Identity with { M31 = x / middle.Z, M32 = y / middle.Z, M41 = -x, M42 = -y };
        return Transform.World * view * slant * back;
    }
}
