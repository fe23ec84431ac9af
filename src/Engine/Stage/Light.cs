using System.Numerics;

namespace Movra.Runtime;

public enum LightKind
{
    /// <summary>Shines from its object's place as far as its range.</summary>
    Point,
    /// <summary>Cuts cold lines into whatever the fire doesn't reach. One at a time; without one it shines as usual.</summary>
    Moon,
    /// <summary>How bright and in which colour the campfire shines. One at a time; without one it shines as usual.</summary>
    Fire,
}

/// <summary>A light of the board. All of it may change at any time, such as in a flicker.</summary>
public sealed class Light : Component
{
    public LightKind Kind { get; set; }
    public Vector4 Colour { get; set; } = Colours.White;
    public float Intensity { get; set; } = 1;
    public float Range { get; set; } = 4;

    /// <summary>Colour and, as the last number, intensity.</summary>
    internal Vector4 Glow => Colour with { W = Intensity };

    /// <summary>Those that shine, the oldest first.</summary>
    internal static List<Light> All { get; } = [];

    protected internal override void OnEnabled() => All.Add(this);
    protected internal override void OnDisabled() => All.Remove(this);
}
