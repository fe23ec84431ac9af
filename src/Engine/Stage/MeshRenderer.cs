namespace Movra.Runtime;

/// <summary>Draws a mesh at its object's place, with the <see cref="MeshOutline"/>s of the object behind it.</summary>
public sealed class MeshRenderer : Visual
{
    public int Mesh { get; set; }
    public Material Material { get; set; } = null!;

    internal List<MeshOutline> Outlines { get; } = [];

    protected override bool IsReady => Material.IsReady;

    protected override void Draw(Camera camera)
    {
        if (Outlines.Count > 1)
            Outlines.Sort(static (one, other) => other.Width.CompareTo(one.Width));
        foreach (var outline in Outlines)
            outline.Draw(Mesh, Transform.World);
        Devices.Graphics.Draw(Mesh, Material, Transform.World);
    }
}
