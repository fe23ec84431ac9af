namespace Movra.Runtime;

/// <summary>Draws a mesh at its object's place.</summary>
public sealed class MeshRenderer : Visual
{
    public int Mesh { get; set; }
    public Material Material { get; set; } = null!;

    /// <summary>Drawn first with the same mesh, such as an ink line round the thing.</summary>
    public Material? Outline { get; set; }

    protected override void Draw(Camera camera)
    {
        if (Outline != null)
            Devices.Graphics.Draw(Mesh, Outline, Transform.World);
        Devices.Graphics.Draw(Mesh, Material, Transform.World);
    }
}
