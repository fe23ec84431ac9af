using System.Numerics;
using Movra.Runtime;

namespace Movra.DeveloperTools;

/// <summary>Holds the figures of a trial with stronger colours. It changes nothing by itself.</summary>
public sealed class Testing_ModifySaturation_Core : Component
{
    public MeshRenderer? render { get; set; }
    public Graphic? image { get; set; }
    public float saturationModifer { get; set; } = 1.15f;
    public float brightnessModifer { get; set; } = 1.15f;
    public Vector4 lastColor { get; set; } = Colours.White;
}
