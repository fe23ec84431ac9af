/*
 * Remembers one colour and writes it as the tint of each listed renderer that still exists.
 */
using System.Numerics;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Gives several solid things one colour.</summary>
public sealed class ChangeMeshColor_core : Component
{
    Vector4 color = Vector4.One;

    public List<MeshRenderer> renderers = [];

    public Vector4 GetColor() => color;

    public void SetMeshColor(Vector4 color)
    {
        this.color = color;
        foreach (var renderer in renderers)
            if (renderer.Exists())
                renderer.Material.Values["tint"] = color;
    }

    /// <summary>
    /// Applies white unless another colour was set before.
    /// </summary>
    protected override void OnCreated() => SetMeshColor(color);
}
