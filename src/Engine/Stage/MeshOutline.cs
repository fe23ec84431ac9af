using System.Numerics;

namespace Movra.Runtime;

/// <summary>A line round the mesh on the same object. Several lie round each other, such as amber round ink.</summary>
public sealed class MeshOutline : Component
{
    readonly Material _material = new(Shaders.Get("outline")) { Cull = Cull.Front, Blend = Blend.Alpha };
    MeshRenderer? _mesh;

    /// <summary>From the mesh outwards, in the mesh's own units.</summary>
    public float Width { get; set; } = 0.026f;
    public Vector4 Colour { get; set; } = Renderer.Background;

    internal void Draw(int mesh, in Matrix4x4 world)
    {
        if (Width <= 0 || Colour.W <= 0)
            return;
        _material.Values["colour"] = Colour;
        _material.Values["width"] = new Vector4(Width);
        Devices.Graphics.Draw(mesh, _material, world);
    }

    protected internal override void OnEnabled()
    {
        _mesh = Owner.Get<MeshRenderer>();
        _mesh?.Outlines.Add(this);
    }

    protected internal override void OnDisabled() => _mesh?.Outlines.Remove(this);
}
