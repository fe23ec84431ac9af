using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Lets the fire light the canvas of a card on the board, and burn it.</summary>
public sealed class InFirelight : Component
{
    readonly Material _material = new(Shaders.Get("card", vertices: "canvas"))
    {
        Blend = Blend.Alpha,
        Cull = Cull.None,
        DepthWrite = false,
        Values = { ["state"] = Vector4.Zero },
    };

    /// <summary>Whether the card lies face down, so that the dark may swallow it.</summary>
    public bool Hidden { set => State = State with { X = value ? 1 : 0 }; }

    /// <summary>Whether it stands away from the fire, where another light falls on it.</summary>
    public bool IsElsewhere { set => State = State with { Y = value ? 1 : 0 }; }

    /// <summary>How much of it is burnt, 0 to 1.</summary>
    public float Burnt { get => State.Z; set => State = State with { Z = value }; }

    Vector4 State { get => _material.Values["state"]; set => _material.Values["state"] = value; }

    protected override void OnCreated() => Owner.Get<Canvas>()!.Material = _material;
}
