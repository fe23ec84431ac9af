using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Lets the fire light the canvas of a card on the board.</summary>
public sealed class InFirelight : Component
{
    readonly Material _material = new(Shaders.Get("card", vertices: "canvas"))
    {
        Blend = Blend.Alpha,
        Cull = Cull.None,
        DepthWrite = false,
        Values = { ["hidden"] = Vector4.Zero },
    };

    /// <summary>Whether the card lies face down, so that the dark may swallow it.</summary>
    public bool Hidden { set => _material.Values["hidden"] = new Vector4(value ? 1 : 0, 0, 0, 0); }

    protected override void OnCreated() => Owner.Get<Canvas>()!.Material = _material;
}
