using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Shows a carved thing. It costs nothing while it is out of sight, and gives its mesh back in the end.</summary>
sealed class Carved : Visual
{
    readonly Material _lines = new(Shaders.Get("inked"));

    public int Mesh { get; set; }

    /// <summary>The lines round all forms, turned inside out.</summary>
    public int Ink { get; set; }
    public Material Material { get; set; } = null!;

    public Carved() => IsStill = true;

    /// <summary>How far it reaches from its object's place.</summary>
    public float Size { get; set; }

    /// <summary>The corners of the box that it fills, in its object's own space.</summary>
    public Vector3 Low { get; set; }
    public Vector3 High { get; set; }

    protected override void Draw(Camera camera)
    {
        if (!IsInSight(camera))
            return;
        Devices.Graphics.Draw(Mesh, Material, Transform.World);
        Devices.Graphics.Draw(Ink, _lines, Transform.World);
    }

    protected override void OnDestroyed()
    {
        Devices.Graphics.DeleteMesh(Mesh);
        Devices.Graphics.DeleteMesh(Ink);
    }

    bool IsInSight(Camera camera)
    {
        var middle = Vector3.Transform(Transform.Position, camera.View);
        var projection = camera.Projection;
        return middle.Z > -Size && IsWithin(MathF.Abs(middle.X), projection.M11) && IsWithin(MathF.Abs(middle.Y), projection.M22);

        // The sides of the view widen with the distance, the faster the smaller the scale of the projection is.
        bool IsWithin(float aside, float scale) => aside * scale - middle.Z < Size * MathF.Sqrt(scale * scale + 1);
    }
}
