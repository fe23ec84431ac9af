using System.Numerics;
using Movra.Runtime;

namespace Movra.Game.View;

/// <summary>Lets the fire light the canvas of a card on the board.</summary>
public sealed class InFirelight : Component
{
    readonly Material _material = new(Shaders.Get("card"))
    {
        Blend = Blend.Alpha,
        Cull = Cull.None,
        DepthWrite = false,
        Values = { ["hidden"] = Vector4.Zero },
    };

    int _seen = -1;

    /// <summary>Whether the card lies face down, so that the dark may swallow it.</summary>
    public bool Hidden { set => _material.Values["hidden"] = new Vector4(value ? 1 : 0, 0, 0, 0); }

    protected override void OnCreated() => Owner.Get<Canvas>()!.Material = _material;

    protected override void OnLateUpdate()
    {
        if (_seen == Transform.Version)
            return;
        _seen = Transform.Version;
        var world = Transform.World;
        _material.Values["place"] = new Vector4(world.Translation, 1);
        _material.Values["across"] = new Vector4(world.M11, world.M12, world.M13, 0);
        _material.Values["upwards"] = new Vector4(world.M21, world.M22, world.M23, 0);
    }
}
